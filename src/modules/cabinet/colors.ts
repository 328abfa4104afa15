export const INK = '#4A3F6F';
export const SOFT_INK = '#6F6690';
