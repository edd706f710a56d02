/*
 * Turns signals from the host and the server into updates for the game: a reward event recomputes
 * the red points, and a return to the foreground goes out as ON_GAMESHOW.
 */
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { BaseCtrl } from "../common/BaseCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { WXGalleryModel } from "./WXGalleryModel";

const CIRCLE = 89015;

/** Hears of the host: its rewards, and that it has brought the game back. */
export class PlatformCtrl extends BaseCtrl {
  static get instance(): PlatformCtrl {
    return BaseCtrl.single(PlatformCtrl);
  }

  override setup(): void {
    GlobalData.dispatcher.on("ON_ACTIVITY_DAILYREWARD", this, () => WXGalleryModel.instance.updateRp());
    Stage.instance.on("visibilitychange", this, (isShown: boolean) => {
      // Going to the background is not announced.
      if (isShown) GlobalData.dispatcher.event("ON_GAMESHOW");
    });
  }

  override redDotInit(): void {
    // Ties the function to the flag that WXGalleryModel.updateRp sets.
    RedPointCtrl.instance.registerFuncIDProperty(CIRCLE, "rpWXGalleryRP");
  }
}
