/**
 * Copies what the server sent over a model's defaults; fields that the model doesn't declare stay on it too.
 * A missing value never replaces a default, a list stays a list and a method stays a method, so that the rest of the
 * code can trust the declared types.
 */
export function fill(model: object, record: object | null | undefined): void {
  const target = model as Record<string, unknown>;
  for (const [name, value] of Object.entries(record ?? {})) {
    const current = target[name];
    const isMethod = typeof current === 'function' && !Object.hasOwn(target, name);
    const isMissing = value === undefined || (value === null && current !== undefined);
    if (isMethod || isMissing || (Array.isArray(current) && !Array.isArray(value))) continue;
    target[name] = value;
  }
}
