/*
 * Plays one picture through three steps: it shrinks from 2.5 to its own size, rests for 3000 ms,
 * then flies to the entry and is removed. The end of arrival starts the timer, the timer calls
 * flyToEntry, and that starts flight. All notices share one Image, so a new one first stops
 * whatever the last had running.
 */
import { CommonConfig } from "../../base/CommonConfig";
import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { checkIsDisplayInStage } from "../common/checkIsDisplayInStage";
import { ModulesUtil } from "../common/ModulesUtil";
import { LayerManager } from "../layer/LayerManager";
import { AdventureModel } from "./AdventureModel";

const NOTICES = 5;
const PICTURE = "assets/others/adventure/tips_mainui_cfqy.png";
const TOP = 350;
const LARGE = 2.5;
const SMALL = 0.4;
const [SHRINK_MS, READ_MS, FLY_MS] = [300, 3000, 400];
/** Where on the entry it lands. */
const LANDING = { x: 67, y: 27 };

/** Announces a new adventure, which then flies into its entry on the main screen. */
export class AdventureNoticeManager {
  static get instance(): AdventureNoticeManager {
    return ModulesUtil.getInstance(AdventureNoticeManager);
  }

  private readonly notice = new Image();
  private readonly flight = new Tween<Image>(this.notice).onComplete(() => this.notice.removeSelf());
  private readonly arrival = new Tween<Image>(this.notice)
    .to({ scaleX: 1, scaleY: 1 }, SHRINK_MS)
    .onComplete(() => timer.after(READ_MS, this, this.flyToEntry));

  constructor() {
    this.notice.skin = PICTURE;
    this.notice.anchorX = this.notice.anchorY = 0.5;
    this.notice.mouseEnabled = false;
  }

  /** Null while something covers it, too. */
  private get entry(): Sprite | null {
    const { flyTarget } = AdventureModel.instance;
    return flyTarget && checkIsDisplayInStage(flyTarget) ? flyTarget : null;
  }

  addNotice(): void {
    // Without a visible entry the picture would have nowhere to fly, so it isn't shown at all.
    if (!SceneUtil.isCommonScene || !this.entry) return;
    this.stop();
    // Place and scale are set anew, since an earlier flight leaves the picture small and at the
    // entry.
    const notice = this.notice.pos(CommonConfig.viewWidth / 2, TOP).scale(LARGE, LARGE);
    LayerManager.instance.getLayerById(NOTICES)?.addChild(notice);
    this.arrival.start();
  }

  reset(): void {
    this.stop();
    this.notice.destroy();
  }

  private stop(): void {
    // Between the two tweens only the timer runs; left alone, it would still call flyToEntry for a
    // stopped notice.
    timer.clearOwner(this);
    this.arrival.stop();
    this.flight.stop();
  }

  private flyToEntry(): void {
    // The entry is looked up again, as it can have gone or been covered in the 300 + 3000 ms since
    // the start. In that case the picture is just removed.
    const at = this.entry?.localToGlobal(LANDING);
    // LANDING is a point within the entry, so it goes through global coordinates into those of the
    // layer that holds the picture.
    const end = at && LayerManager.instance.getLayerById(NOTICES)?.globalToLocal(at);
    if (end) this.flight.to({ ...end, scaleX: SMALL, scaleY: SMALL }, FLY_MS).start();
    else this.notice.removeSelf();
  }
}
