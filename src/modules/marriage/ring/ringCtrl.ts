/*
 * Adapts the couple's ring to the shared growth pages: they read its state from the marriage model
 * and send each request through the marriage controller, which knows nothing of their callbacks.
 */
import type { GrowthCtrl } from "../../ride/growth";
import { MarriageCtrl } from "../MarriageCtrl";
import { MarriageModel } from "../MarriageModel";
import { Bless } from "../messages";
import { ringFace } from "./ringFace";

/** Carries what the pages of ranks and skins ask for the ring. */
export const ringCtrl: GrowthCtrl = {
  system: ringFace,
  // Looked up on each read, so a replaced MarriageModel is followed at once.
  get model() {
    return MarriageModel.instance.ring;
  },
  rankRide: (isOneKey) => MarriageCtrl.instance.blessRing(isOneKey ? Bless.toNextStar : Bless.once),
  riseRideRefine: (kind, showId) => MarriageCtrl.instance.riseRideRefine(kind, showId),
  addRideSkin: (showId) => MarriageCtrl.instance.raiseRingSkin(showId),
  changeSkin: (showId) => MarriageCtrl.instance.showRingSkin(showId),
};
