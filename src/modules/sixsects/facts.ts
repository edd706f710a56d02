/** The gear of the six sects. */
export const sixsectsFacts = {
  /** Leads to the treasure hunt that brings it; null in a game without it. */
  openHunt: null as (() => void) | null,
};
