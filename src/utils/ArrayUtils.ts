export const ArrayUtils = {
  /** Shuffles a list in place; every order is equally likely. */
  disturb<T>(list: T[]): T[] {
    for (let last = list.length - 1; last > 0; last--) {
      const other = Math.floor(Math.random() * (last + 1));
      [list[last], list[other]] = [list[other] as T, list[last] as T];
    }
    return list;
  },
};
