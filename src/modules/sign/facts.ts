export const signFacts = {
  /** From when on the sign-in of the event can be done, on the server's clock. */
  start: (): number => Number.POSITIVE_INFINITY,
  /** What the sign-in that runs is called; "" while there is none. */
  title: (): string => "",
};
