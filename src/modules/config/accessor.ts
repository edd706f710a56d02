const made = new Map<new () => object, object>();

/** The one instance of a table accessor. It indexes its tables at its first use, so that is after they are in. */
export function accessor<T extends object>(Class: new () => T): T {
  let instance = made.get(Class);
  if (!instance) made.set(Class, (instance = new Class()));
  return instance as T;
}

/** The same for a class that has no `instance` of its own. */
export const accessorOf = <T extends object>(Class: new () => T): { readonly instance: T } => ({
  get instance() {
    return accessor(Class);
  },
});

/** Drops all indexes, for tables that have been taken in anew. */
export function resetAccessors(): void {
  made.clear();
}
