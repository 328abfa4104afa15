/** Only browsers miss presses. */
export function answerMissedPresses(): void {}
