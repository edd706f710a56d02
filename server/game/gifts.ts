/** What can't be given keeps nobody from playing. */
export function giveAll<T extends unknown[]>(gifts: readonly ((...to: T) => void)[], ...to: T): void {
  for (const give of gifts) {
    try {
      give(...to);
    } catch (error) {
      console.error("a sample player goes without:", error);
    }
  }
}
