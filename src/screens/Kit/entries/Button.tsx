import { Button, type ButtonSize, type ButtonType } from '@/components/controls/Button/Button';
import { Sample } from '../Sample';

const TYPES: ButtonType[] = ['fill', 'outline', 'critical', 'success', 'text'];
const SIZES: ButtonSize[] = ['lg', 'md', 'sm'];
const LONG = 'Продолжить и подтвердить покупку загадочной коробки';

export default function Buttons() {
  return (
    <>
      {TYPES.map(type => (
        <Sample key={type} name={type}>
          <Button type={type} title="Start Playing" />
          <Button type={type} title="Feed" iconName="feed" />
          <Button type={type} title="Start Playing" disabled iconName="lock" />
          <Button type={type} title="Start Playing" loading />
          <Button type={type} title={LONG} iconName="shopBag" iconDirection="right" />
        </Sample>
      ))}
      {SIZES.map(size => (
        <Sample key={size} name={size} row>
          {TYPES.map(type => (
            <Button key={type} type={type} size={size} title={type} />
          ))}
          <Button size={size} iconName="plus" aria-label="Add" />
          <Button size={size} iconName="plus" aria-label="Add" loading />
          <Button size={size} type="outline" iconName="close" aria-label="Close" />
          <Button size={size} title="Busy" loading />
        </Sample>
      ))}
      <Sample name="social, one colour">
        <Button social type="outline" iconName="google" iconSize={20} title="Continue with Google" />
        <Button isOneColor type="outline" title="One colour" />
      </Sample>
    </>
  );
}
