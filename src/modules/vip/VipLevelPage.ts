/*
 * Shows the player's level in a series of paid levels, and the gift of one level that can be
 * browsed with two arrows. Subclasses supply the series, its naming and range, and the claim; this
 * class does the drawing. Opening picks firstShown, and from then on level is the one shared
 * state: browse changes it, refreshShow draws it, claimShown claims it. Events of the badge redraw
 * the page without changing the level in view.
 */
import type { RowOf } from "../../../content/table";
import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { getPrizeStr } from "../recharge/prices";
import { AvatarClip } from "../widgets/AvatarClip";
import { ClaimState } from "../widgets/Claimable";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { TRACK, VipViewUI } from "./ui/VipViewUI";

const RECHARGE = 111;
const [SLOT, GAP, MOST_SLOTS] = [100, 17, 5];
/** How the big gift of a level is shown. */
const [AURA, PICTURE] = [1, 2];
/**
 * The figure rises by 20 within a second, then returns, without end.
 */
const [BOB, BOB_MS] = [20, 1000];
const MODEL_PLACE = [360, 700] as const;
/** Looks of these kinds stand elsewhere. */
const PLACES: Readonly<Record<number, readonly [x: number, y: number]>> = {
  97: [360, 620],
  40: [360, 520],
  10: [360, 700],
  53: [360, 750],
  70: [345, 700],
};
/**
 * Models are shown at this share of their configured scale.
 */
const SHRUNK = 0.8;

/** How the player stands in a series of levels. */
export interface VipSeries {
  readonly vipLevel: number;
  readonly maxVipLevel: number;
  readonly haveNum: number;
  readonly needNum: number;
  checkCanReceive(level: number): ClaimState;
}

/** The player's level in a series, and the gift of one level at a time. */
export abstract class VipLevelPage extends VipViewUI {
  protected abstract get series(): VipSeries;
  protected abstract readonly prefix: "SVIP" | "VIP";
  /** Is added to levels where they are stored. */
  protected abstract readonly offset: number;
  /**
   * The badge's picture, the events that redraw the page, and the id of the dialog that allLink
   * opens.
   */
  protected abstract readonly badge: readonly [skin: string, changes: readonly GameSignal[], privileges: number];
  /** Levels further up are kept for later. */
  protected abstract get lastShown(): number;
  protected abstract get firstShown(): number;
  protected abstract claim(level: number): void;
  /** What brings a level that isn't reached; "" where a button leads on. */
  protected abstract hintOf(row: RowOf<"privilege">): string;

  /** The one whose gift is shown, as it is stored. */
  protected level = 0;
  private readonly figure = AvatarClip.create();
  private bar!: ProgressBarCtrl;
  /**
   * Endless once started, so it has to be stopped before the next one starts and when the page
   * goes.
   */
  private bobbing: Tween<{ y: number }> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.modelBox.addChild(this.figure);
    this.bar = new ProgressBarCtrl(this.progressUp, TRACK);
    Object.assign(this.priceTex.style, { fontSize: 22, color: "#b8bfc9" });
    for (const button of [this.goBtn, this.goBottomBtn]) {
      button.on("click", null, () => WindowManager.instance.open(RECHARGE));
    }
    // Both arrows share browse; the argument is the step.
    this.leftBtn.on("click", this, this.browse, [-1]);
    this.rightBtn.on("click", this, this.browse, [1]);
    this.receiveBtn.on("click", this, this.claimShown);
    this.allLink.on("click", this, () => WindowManager.instance.openDialog(this.badge[2], this.level));
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of this.badge[1]) this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    if (this.titleTxt) this.titleTxt.text = `${this.prefix}特权`;
    // Each opening starts from firstShown again, not from the level that was browsed last.
    this.level = this.firstShown;
    this.refresh();
  }

  protected override removeListeners(): void {
    // Without this the endless tween would go on moving the figure after the page is gone.
    this.bobbing?.stop();
    super.removeListeners();
  }

  protected refresh(): void {
    this.levelUpdate();
    this.refreshShow();
  }

  private levelUpdate(): void {
    const { prefix, offset } = this;
    const { vipLevel, maxVipLevel, haveNum, needNum } = this.series;
    const isAtTop = vipLevel >= maxVipLevel;
    this.badgeImg.skin = this.badge[0];
    this.levelNum.sheet = "0123456789";
    this.levelNum.skin = "common/sz_tongyong_3.png";
    // Players see levels without the offset: with an offset of 100, a stored 103 reads 3.
    this.levelNum.value = `${vipLevel - offset}`;
    this.levelNum.x = this.badgeImg.x + 82;
    // At the top there is no next level to measure against, so 1 of 1 fills the bar.
    this.bar.setProgress(isAtTop ? 1 : haveNum, isAtTop ? 1 : needNum);
    this.progressShow.text = isAtTop ? "" : `${haveNum}/${needNum}`;
    this.priceTex.visible = !isAtTop;
    this.maxBox.visible = isAtTop;
    const next = `<span style="color:#ffd592">${prefix}${vipLevel - offset + 1}</span>`;
    // Never below zero, even if more was paid than the next level needs.
    const missing = `<span style="color:#ffffff">${getPrizeStr(Math.max(0, needNum - haveNum))}</span>`;
    this.priceTex.innerHTML = `再充值${missing}升至${next}`;
  }

  protected refreshShow(): void {
    // Without a row the page keeps what it showed before.
    const row = PrivilegeCfg.instance.getCfgByType(this.level);
    if (!row) return;
    const { prefix, offset } = this;
    const state = this.series.checkCanReceive(this.level);
    this.levelGiftName.skin = `assets/icon/ui/privilege/${row.titlePicture}.png`;
    this.showTxt.text = `${prefix}${this.level - offset}专属礼包`;
    // Only the first rise is shown; with none, its background is hidden too.
    const [rise = ""] = row.rises;
    this.m_imgIncreaseBg.visible = rise !== "";
    this.increaseNum.text = rise;

    const slots = Math.min(MOST_SLOTS, row.rewards.length);
    // The width follows the number of rewards, so that the row can be centered: 3 give 3 * 100 + 2
    // * 17 = 334. From five on it stays at 568, though the list still gets all rewards.
    this.list_reward.width = slots * SLOT + Math.max(0, slots - 1) * GAP;
    this.list_reward.x = (this.width - this.list_reward.width) / 2;
    this.list_reward.array = row.rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);

    // Just one of four things shows below the gift: the claim button when ready, the mark when
    // claimed, and before that either the hint or, if the hint is empty, the button that leads to
    // recharging.
    const hint = state === ClaimState.notYet ? this.hintOf(row) : "";
    this.receiveBtn.visible = this.imgRp.visible = state === ClaimState.ready;
    this.hasRecive.visible = state === ClaimState.claimed;
    this.goBottomBtn.visible = state === ClaimState.notYet && hint === "";
    this.tipsText.text = hint;

    // The lowest stored level is offset + 1, so there the left arrow disappears.
    this.leftBtn.visible = this.level > offset + 1;
    this.rightBtn.visible = this.level < this.series.maxVipLevel;
    // Gray but still clickable, so that browse can explain why it goes no further.
    this.rightBtn.gray = this.level >= this.lastShown;
    this.showMode(row);
  }

  private showMode({ shown, shownKind, bobs }: RowOf<"privilege">): void {
    // Comes before the figure is placed, or the old tween would keep pulling it away.
    this.bobbing?.stop();
    const isPicture = shownKind === PICTURE;
    this.levelGiftIcon.visible = isPicture;
    this.figure.visible = !isPicture;
    const id = Number(shown);
    if (isPicture) this.levelGiftIcon.pos(230, 430).skin = `resources/icon/vip/${shown}.png`;
    else {
      const { scale = 0 } = ExteriorCfg.instance.getCfgById(id) ?? {};
      // A configured scale of 1.5 becomes 1.2; without one the figure gets 1.
      this.figure.avatarScale = scale > 0 ? scale * SHRUNK : 1;
      if (shownKind === AURA) this.figure.reset(0, 0, 0, 0, id);
      else this.figure.reset(id);
      // The thousands of the id, rounded, pick the place: 97012 gives 97 and stands at 360, 620,
      // while 97600 would give 98 and the default.
      this.figure.pos(...(PLACES[Math.round(id / 1000)] ?? MODEL_PLACE));
    }
    if (bobs !== 1) return;
    // The position was just set anew, so the tween starts from the proper place and not from where
    // the last one stopped.
    const moving: { y: number } = isPicture ? this.levelGiftIcon : this.figure;
    this.bobbing = new Tween(moving)
      .to({ y: moving.y - BOB }, BOB_MS)
      .yoyo()
      .repeat(Number.POSITIVE_INFINITY)
      .start();
  }

  private browse(by: number): void {
    const { maxVipLevel } = this.series;
    // At lastShown a step up is refused. If the series goes on, a notice says why; at its very top
    // nothing happens.
    if (by > 0 && this.level >= this.lastShown) {
      if (this.level < maxVipLevel) {
        SystemNoticeManager.instance.addNotice(`提升${this.prefix.toLowerCase()}等级可查看更多特权信息`, true);
      }
      return;
    }
    // Keeps the level between offset + 1 and the highest one, whatever the step.
    this.level = Math.min(maxVipLevel, Math.max(this.offset + 1, this.level + by));
    this.refreshShow();
  }

  private claimShown(): void {
    const { rewards = [] } = PrivilegeCfg.instance.getCfgByType(this.level) ?? {};
    const items = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    // A missing row or an empty gift sends nothing, and the bag has to have room before the claim
    // goes out.
    if (items.length > 0 && canAddItemsByBagIdCount(items)) this.claim(this.level);
  }
}
