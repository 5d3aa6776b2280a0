import { Timer } from '@/components/controls/Timer/Timer';
import { TimerWithCaptions } from '@/components/controls/TimerWithCaptions/TimerWithCaptions';
import { font } from '@/theme/font';
import { Sample } from '../Sample';

const later = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

export default function Timers() {
  const digits = { ...font({ size: 16, weight: '700' }), color: '#8099FF' };
  return (
    <>
      <Sample name="plain">
        <Timer endOfTime={later(93_784)} timerStyles={digits} />
        <Timer endOfTime={later(93_784)} showDays withLeadingZero={false} timerStyles={digits} />
        <Timer
          endOfTime={later(65)}
          thresholdTime={60}
          thresholdReachedStyles={{ color: '#E64D4D' }}
          timerStyles={digits}
        />
      </Sample>
      <Sample name="with captions">
        <TimerWithCaptions endOfTime={later(93_784)} />
      </Sample>
    </>
  );
}
