/*
 * Shows one entry at the right edge and adapts it to the function id it is given. The id selects a
 * family with its guide, red points and fly targets; trials also get a scrolling tip, and
 * adventures a nodding arrow. setData has to come before addListeners, which chooses its
 * registrations by the id. What is registered there is undone in removeListeners and close.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Tween } from "../../engine/time/Tween";
import { AdventureModel } from "../adventure/AdventureModel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { exerciseFacts } from "../exercise/facts";
import { GuideModel } from "../guide/GuideModel";
import { setFlyTarget } from "./entries";
import { EnterItemUI } from "./ui/EnterItemUI";
import { NewAdventureArrowUI } from "./ui/NewAdventureArrowUI";

/** What stands behind an entry beside its own function. */
interface Family {
  /**
   * 0 stands for no guide; setData then registers none.
   */
  readonly guide: number;
  readonly redPoints: readonly RedPoint[];
  /** Where new functions are found. */
  readonly flyFuncs: readonly number[];
}

const [TRIALS, COPIES, BOSSES, GUILD, ADVENTURES] = [60, 341, 61, 119, 148];
const GODDESS = 622;
const GUESSING_RP = "jiazuGameGuessRp";
const TRIALS_BRING = "完成日常送128+98充值卡";

/**
 * Keyed by function id. An id without a family falls back to no guide, no red points and no fly
 * targets. The guild's red points are empty because addListeners registers them by function id.
 */
const families: Readonly<Record<number, Family>> = {
  [TRIALS]: {
    guide: 68,
    redPoints: ["exerciseRP", "activityAllItemRP", "dailytaskCalendar", "actionPreviewEnterRP"],
    flyFuncs: [],
  },
  [COPIES]: {
    guide: 43,
    redPoints: [
      "bigTowerRP",
      "dailyDungeonRP",
      "DailyDungeonRP",
      "goldDupRP",
      "teamBattleRP",
      "zhenqiDupRP",
      "xueqingDupRP",
    ],
    flyFuncs: [341, 59, 21, 370, 371, 24, 25, 109, 43, 63, 219, 220, 221, 223],
  },
  [BOSSES]: {
    guide: 57,
    redPoints: [
      "singleBossRP",
      "storyBossRP",
      "multiBossRP",
      "threeWorldsRP",
      "shenYuBossRP",
      "bossHomeRP",
      "yunMengBossRP",
    ],
    flyFuncs: [61, 1, 20, 142, 41, 42],
  },
  [GUILD]: { guide: 0, redPoints: [], flyFuncs: [119, 145, 85050] },
  [ADVENTURES]: { guide: 74, redPoints: ["adventureRP", "adventureShopRP"], flyFuncs: [148, 141, 149] },
  158: { guide: 0, redPoints: [], flyFuncs: [160, 161, 158] },
};

/** Pixels a frame. */
const SCROLL_SPEED = 2;
/** Between these the arrow nods towards the icon. */
const [ARROW_FAR, ARROW_NEAR, ARROW_Y, NOD_MS] = [-150, -130, 7, 200];

/** A large round button at the right edge that leads to a whole family of functions. */
export class EnterItem extends EnterItemUI {
  /**
   * Measured in setData once the text is set; onLoop needs it to know when the text has left
   * completely.
   */
  private textWidth = 0;
  private _hasRoomBeside = true;
  /** Points at the icon while a new adventure waits; made when the first one comes. */
  private arrow: NewAdventureArrowUI | null = null;
  private nodding: Tween<NewAdventureArrowUI> | null = null;

  private get family(): Family | undefined {
    return families[this.data ?? 0];
  }

  override setData(id: number | null): void {
    // Comes first because the family is looked up through this.data.
    super.setData(id);
    if (!id) return;
    this.iconImg.skin = `left_top/rightbottom_icon_${id}.png`;
    this.nameTxt.text = ActionOpenCfg.instance.getCfgById(id)?.name ?? "";
    const guide = this.family?.guide ?? 0;
    if (guide > 0) this.regGuideSpr(guide, this);
    if (id !== TRIALS) return;
    this.textTipInfo.text = TRIALS_BRING;
    this.textWidth = this.textTipInfo.width = this.textTipInfo.textWidth;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"] as const) {
      this.addAutoListener(dispatcher, event, this, this.setActionPreviewPos);
    }
    if (this.data === GUILD) {
      this.addAutoRegisteRedPointByFuncIDs(this.dotImg, [GUILD, GODDESS]);
      this.addAutoRegisteRedPoint(this.jiazuTip, [GUESSING_RP]);
    } else this.addAutoRegisteRedPoint(this.dotImg, this.family?.redPoints ?? []);
    if (this.data === TRIALS) {
      this.addAutoListener(dispatcher, "LILIAN_UPDATA", this, this.onLilianUpData);
      // The tip's state is read once here, as LILIAN_UPDATA tells just of later changes.
      this.onLilianUpData();
    }
    if (this.data === ADVENTURES) {
      this.addAutoListener(dispatcher, "ADVENTURE_HAS_NEW_EVENT_UPDATE", this, this.updateHasNewEvent);
      AdventureModel.instance.flyTarget = this;
      this.updateHasNewEvent();
    }
    GuideModel.instance.registeFuncIcon(this.data ?? 0, this.iconImg);
    this.setActionPreviewPos();
  }

  protected override removeListeners(): void {
    GuideModel.instance.unRegisteFuncIcon(this.data ?? 0, this.iconImg);
    // onLoop runs on the shared timer, so it has to be cleared by hand.
    timer.clear(this, this.onLoop);
    super.removeListeners();
  }

  override close(): void {
    super.close();
    // Other entries stop here, or closing one of them would take away the adventures' fly target.
    if (this.data !== ADVENTURES) return;
    this.removeArrow();
    AdventureModel.instance.flyTarget = null;
  }

  protected override onDestroy(): void {
    // removeArrow merely takes the arrow off its parent, where destroying this item may no longer
    // reach it.
    this.arrow?.destroy();
    super.onDestroy();
  }

  override clickHandler(): void {
    if (this.data) BottomTabCtrl.instance.openTabByFunc(this.data, true);
  }

  /** Activities that are held now stand where the tip of the trials would hang. */
  set hasRoomBeside(value: boolean) {
    if (this._hasRoomBeside === value) return;
    this._hasRoomBeside = value;
    if (this.data === TRIALS) this.onLilianUpData();
  }

  private onLilianUpData(): void {
    // Cleared before it may be added again, so repeated updates leave a single loop and a hidden
    // tip leaves none.
    timer.clear(this, this.onLoop);
    this.jiazuTip.visible = this._hasRoomBeside && exerciseFacts.showTips();
    if (this.jiazuTip.visible) timer.eachFrame(this, this.onLoop);
  }

  private onLoop(): void {
    this.textTipInfo.x -= SCROLL_SPEED;
    // A text 200 wide takes 100 frames from 0 to -200 and then starts over at 0.
    if (this.textTipInfo.x <= -this.textWidth) this.textTipInfo.x = 0;
  }

  private updateHasNewEvent(): void {
    if (!AdventureModel.instance.hasNewEvent) {
      this.removeArrow();
      return;
    }
    // Arrow and tween are made once and reused. Each call puts the arrow back to -150 before the
    // start, from where it swings to -130 and back, 200 ms each way.
    this.arrow ??= NewAdventureArrowUI.create();
    this.nodding ??= new Tween(this.arrow).to({ x: ARROW_NEAR }, NOD_MS).repeat(Number.POSITIVE_INFINITY).yoyo();
    this.addChild(this.arrow.pos(ARROW_FAR, ARROW_Y));
    this.nodding.start();
  }

  private removeArrow(): void {
    // Both are null until the first new adventure, hence the optional calls.
    this.nodding?.stop();
    this.arrow?.removeSelf();
  }

  /** Several moves in a frame are one. */
  private setActionPreviewPos(): void {
    this.callLater(this.setPosActionPreview);
  }

  private setPosActionPreview(): void {
    setFlyTarget(this, this.family?.flyFuncs ?? []);
  }
}
