import { PlayerHeadModel } from "./PlayerHeadModel";

/** The head and the frame that the player has chosen; 0 for the usual ones. */
export const playerHeadFacts = {
  icon: (): number => PlayerHeadModel.instance._selheadiconID,
  frame: (): number => PlayerHeadModel.instance._selheadshotID,
};
