export const firstPayFacts = {
  /** -1 until it is known, 0 until the first payment, 1 while its gift waits, 2 when it is claimed. */
  giveState: (): number => 0,
  /** When the gift is gone, on the server's clock. */
  end: (): number => 0,
};
