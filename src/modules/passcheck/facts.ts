import { PassCheckModel } from "./PassCheckModel";

/** The passes whose rewards are keyed on levels. */
export const passcheckFacts = {
  /** The next level of a pass that brings something, from this one on; 0 for none. */
  getNearLevel: (passId: number, level: number): number => PassCheckModel.instance.getNearLevel(passId, level),
  /** The player has looked at the pass of the tomb. */
  isSeen: (): boolean => PassCheckModel.instance.isSeen,
};
