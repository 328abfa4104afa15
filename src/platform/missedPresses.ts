/** Phones press with every finger and key by themselves. */
export function answerMissedPresses(): void {}
