/**
 * A copy of a model with some fields changed. Models in the store are replaced by such copies and not changed
 * themselves, as views only notice new objects.
 */
export function copyWith<Model extends object>(model: Model, changes: Partial<Model> = {}): Model {
  return Object.assign(Object.create(Object.getPrototypeOf(model)), model, changes);
}
