import { useState } from 'react';

/** The value of the first drawing, whatever comes later. */
export function useSafeValue<Value>(value: Value): Value {
  return useState({ value })[0].value;
}
