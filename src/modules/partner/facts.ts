/** What others ask of the partners. */
export const partnerFacts = {
  /** The heads of the partners who fight beside the player, by their duty from 1 to 3; "" for nobody. */
  head: (_duty: number): string => "",
  /** Asks the server to awaken a partner. */
  awaken: (_partnerId: number): void => {},
};
