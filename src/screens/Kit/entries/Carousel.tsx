import { useState } from 'react';
import { View } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { ImageZolvard, type ZolvardImageType } from '@/components/controls/ImageZolvard/ImageZolvard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { Sample } from '../Sample';

const MOODS: ZolvardImageType[] = ['happy', 'attention', 'cry', 'redX', 'success'];
const LONG = 'Заботьтесь о питомце каждый день, играйте и выполняйте задания, чтобы получать награды. '.repeat(8);

export default function Carousels() {
  const [index, setIndex] = useState(0);
  return (
    <>
      <Sample name={`slides and dots: ${index}`}>
        <Carousel
          data={MOODS}
          itemWidth={300}
          sliderWidth={300}
          height={300}
          pagination
          centredVertical
          onIndexChange={setIndex}
          renderItem={type => (
            <CarouselScrollView>
              <View style={{ alignItems: 'center' }}>
                <ImageZolvard type={type} />
                <TypoText type="BODY_MEDIUM">{type === 'cry' ? LONG : type}</TypoText>
              </View>
            </CarouselScrollView>
          )}
        />
      </Sample>
      <Sample name="smaller and fainter beside, opens on the third">
        <Carousel
          data={MOODS}
          itemWidth={200}
          sliderWidth={300}
          height={220}
          startIndex={2}
          inactiveSlideOpacity={0.3}
          inactiveSlideScale={0.925}
          renderItem={type => (
            <View style={{ height: 200, alignItems: 'center', justifyContent: 'center', backgroundColor: '#8099FF' }}>
              <TypoText>{type}</TypoText>
            </View>
          )}
        />
      </Sample>
      <Sample name="strip">
        <Carousel
          data={[...MOODS, ...MOODS]}
          itemWidth={110}
          height={90}
          snapEnabled={false}
          renderItem={type => (
            <View style={{ width: 100, height: 80, backgroundColor: '#9683FC' }}>
              <TypoText>{type}</TypoText>
            </View>
          )}
        />
      </Sample>
    </>
  );
}
