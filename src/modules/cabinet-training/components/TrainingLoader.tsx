/** The veil over a loading that takes long. */
export function TrainingLoader() {
  return null;
}
