/**
 * A model with these fields changed. What lies in the store is replaced, never written: views notice new objects only.
 */
export function copyWith<Model extends object>(model: Model, changes: Partial<Model> = {}): Model {
  return Object.assign(Object.create(Object.getPrototypeOf(model)), model, changes);
}
