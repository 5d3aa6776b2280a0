import { type ComponentType, useState } from 'react';

/** Leaves out a dialog until it first shows: a screen has several, and most never open. */
export function onceShown<Props extends { isVisible?: boolean }>(Dialog: ComponentType<Props>) {
  return function OnceShown(props: Props) {
    const [wasShown, setWasShown] = useState(false);
    if (props.isVisible && !wasShown) setWasShown(true);
    return wasShown && <Dialog {...props} />;
  };
}
