import { useEffect, useRef, useState } from 'react';

/** A tooltip's visibility and the function that shows it until `duration` milliseconds after the last call. */
export function useToggleTooltip(duration = 1000): [visible: boolean, toggle: () => void] {
  const [visible, setVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const toggle = () => {
    clearTimeout(timer.current);
    setVisible(true);
    timer.current = setTimeout(() => setVisible(false), duration);
  };
  return [visible, toggle];
}
