/** The halo, a privilege that is paid for. */
export const guanghuanFacts = {
  /** When its draws end, on the server's clock. */
  end: (): number => 0,
  flag: (): boolean => false,
  /** Goes on when the halo allows to spend several attempts at once. The copy is named by its scene type or function. */
  checkCanJoinTimes: (_copy: number, _allowed: () => void): void => {},
};
