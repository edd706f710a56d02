/** "" without a spouse. */
export const marriageFacts = {
  spouseName: (): string => "",
  /** Wins that the couple can still have in its sparring. */
  sparringLights: (): number => 0,
  /** Opens the next round of it. */
  sparAgain: (): void => {},
};
