/*
 * Shows what a day's payments bring, one tab per tier, and lets the player claim a gift or go to
 * recharge. Opening asks the server and draws what is already known; on DAY_PAY_UPDATE `refresh`
 * fills the texts, picks the tier and calls `showTier`, which fills the slots and then runs
 * `showcase` and `showStates`. They all read `tier`, so it must be set first. A tap on a tab goes
 * straight to `showTier`.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { buttonLight } from "../common/buttonLight";
import { TimeUtil } from "../common/TimeUtil";
import { msToDayHourMin } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { NOTHING_CHARGED } from "../recharge/localStore";
import { AvatarClip } from "../widgets/AvatarClip";
import { ClaimState } from "../widgets/Claimable";
import { DayPayCtrl } from "./DayPayCtrl";
import { DayPayModel } from "./DayPayModel";
import { DayPayAlertUI } from "./ui/DayPayAlertUI";

const RECHARGE = 111;
const SECOND = 1000;
const [BOB, BOB_MS] = [10, 600];
/**
 * The text starts 12 inside its bubble, which leaves 13 on the right.
 */
const WITH_TEXT = 25;
const PICTURE = 1;
/**
 * The row of slots is centred on 6 + 680 / 2 = 346, half of the dialog's width of 692.
 */
const [ROOM, SLOT, GAP, LEFT] = [680, 100, 12, 6];
const WORDS = ["liu", "sanshi", "jiushiba"] as const;
const TIERS = [0, 1, 2] as const;

/** What the payments of this day bring; may be opened with a tier, counted from 0. */
export class DayPayPanel extends DayPayAlertUI {
  private readonly model = AvatarClip.create();
  private bobbing: readonly Tween<Box>[] = [];
  private tier = 0;
  /**
   * `showStates` calls this, so `initialize` has to have run before the first refresh.
   */
  private lightSure!: (isLit: boolean) => void;
  /** The tier stays whatever comes. */
  private isSettled = false;

  protected override initialize(): void {
    super.initialize();
    this.showBox.addChild(this.model);
    this.model.pos(115, 200);
    this.chargeTxt.text = NOTHING_CHARGED;
    this.bgClick.on("click", this, () => this.close());
    for (const [tier, tab] of this.tabs.entries()) tab.on("click", this, this.showTier, [tier]);
    this.BtnSure.on("click", this, this.sureTapped);
    this.lightSure = buttonLight(this.BtnSure);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DAY_PAY_UPDATE", this, this.refresh);
    this.timerLoop(SECOND, this, this.showCountdown);
    // These tweens repeat without end, so they are kept for `removeListeners` to stop.
    this.bobbing = this.tips.map(([box]) =>
      new Tween<Box>(box)
        .to({ y: box.y - BOB }, BOB_MS)
        .yoyo()
        .repeat(Number.POSITIVE_INFINITY)
        .start(),
    );
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showCountdown);
    for (const tween of this.bobbing) tween.stop();
    super.removeListeners();
  }

  protected override setOpenParam(tier: number | null): void {
    DayPayCtrl.instance.ask();
    // Tiers 1 and 2 are kept as asked for. Null and 0 both leave the choice to `refresh`, which
    // may move on to a gift that is ready.
    this.isSettled = !!tier;
    this.tier = tier ?? 0;
    this.refresh();
    this.showCountdown();
  }

  private get tabs() {
    return [this.BtnRec1, this.BtnRec2, this.BtnRec3];
  }

  private get tips() {
    return [
      [this.tipBox1, this.tipImg1, this.tipText1],
      [this.tipBox2, this.tipImg2, this.tipText2],
      [this.tipBox3, this.tipImg3, this.tipText3],
    ] as const;
  }

  private get rewards(): readonly ItemRecord[] {
    const { row } = DayPayModel.instance;
    const rewards = [row?.rewards1, row?.rewards2, row?.rewards3][this.tier] ?? [];
    // Pads the table's pairs to full item records, the form that both the slots and the bag check
    // in `sureTapped` are given.
    return rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
  }

  private showTier(tier: number): void {
    this.tier = tier;
    const words = [this.btnrecimg_1, this.btnrecimg_2, this.btnrecimg_3];
    for (const i of TIERS) {
      const [tab, word] = [this.tabs[i], words[i]];
      // The two numberings run opposite ways: with tier 1 chosen, the middle tab gets `yeqian01`
      // and `sanshi0`, the first one `yeqian02` and `liu1`.
      if (tab) tab.skin = `shangyehua/btn_syh_yeqian0${i === tier ? 1 : 2}.png`;
      if (word) word.skin = `shangyehua/btn_syh_${WORDS[i]}${i === tier ? 0 : 1}.png`;
    }
    const slots = [this.DayBase1, this.DayBase2, this.DayBase3, this.DayBase4];
    const shown = this.rewards.slice(0, slots.length);
    const width = shown.length * SLOT + (shown.length - 1) * GAP;
    for (const [i, slot] of slots.entries()) {
      const reward = shown[i];
      slot.visible = reward !== undefined;
      // Two rewards are 2 * 100 + 12 = 212 wide, so they stand at 6 + (680 - 212) / 2 = 240 and at
      // 240 + 112 = 352.
      slot.x = LEFT + (ROOM - width) / 2 + i * (SLOT + GAP);
      if (reward) slot.data = reward;
    }
    this.showcase();
    this.showStates();
  }

  private showcase(): void {
    const { row } = DayPayModel.instance;
    // The first value is a picture's name or an avatar's id, depending on `kind`. Without a row it
    // falls back to an empty picture.
    const [id, kind, scale] = [row?.shown1, row?.shown2, row?.shown3][this.tier] ?? ["", PICTURE, 1];
    const title = [row?.title1, row?.title2, row?.title3][this.tier] ?? "";
    this.m_titletype.skin = title && `resources/icon/zhishenglibao/${title}.png`;
    this.showTweenImg.visible = kind === PICTURE;
    this.model.visible = kind !== PICTURE;
    if (kind === PICTURE) this.showImg.skin = id ? `resources/icon/zhishenglibao/${id}.png` : "";
    else {
      // A scale of 0 or less in the table counts as 1, so the avatar can't vanish or flip.
      this.model.avatarScale = scale > 0 ? scale : 1;
      this.model.reset(Number(id));
    }
  }

  private showStates(): void {
    const model = DayPayModel.instance;
    const dots = [this.dayRP1, this.dayRP2, this.dayRP3];
    for (const [i, [box, , text]] of this.tips.entries()) {
      // The chosen tab hides its own bubble, as its rewards are already on show. Empty texts and
      // claimed tiers hide theirs too.
      box.visible = i !== this.tier && text.text !== "" && model.stateOf(i) !== ClaimState.claimed;
      const dot = dots[i];
      if (dot) dot.visible = model.stateOf(i) === ClaimState.ready;
    }
    const state = model.stateOf(this.tier);
    this.BtnSure.visible = state !== ClaimState.claimed;
    this.receivedImg.visible = state === ClaimState.claimed;
    this.BtnSure.label = state === ClaimState.ready ? "领取" : "前往充值";
    this.lightSure(state === ClaimState.ready);
  }

  /** A new day may bring other rewards. */
  private refresh(): void {
    const model = DayPayModel.instance;
    const { row } = model;
    // Has to come before `showTier`, because `showStates` decides by these texts which bubbles to
    // show. Each ground is sized after its text is set, since it follows the text's width.
    for (const [i, [, ground, text]] of this.tips.entries()) {
      text.text = [row?.tip1, row?.tip2, row?.tip3][i]?.[1] ?? "";
      ground.width = text.width + WITH_TEXT;
    }
    this.moneyTest.text = `已充值${Math.max(0, model.getMoney)}元`;
    if (!this.isSettled) {
      // Takes the lowest ready tier. States 2, 1, 0 give tier 1 and leave the choice open, so a
      // claim there can lead on to tier 2. When none is ready, or the last one is, the tier
      // settles and later updates no longer move it.
      const ready = TIERS.find((tier) => model.stateOf(tier) === ClaimState.ready);
      this.isSettled = ready === undefined || ready === TIERS.length - 1;
      this.tier = ready ?? this.tier;
    }
    this.showTier(this.tier);
  }

  private sureTapped(): void {
    const state = DayPayModel.instance.stateOf(this.tier);
    if (state === ClaimState.ready) {
      // The claim is sent only if the bag can take this tier's rewards. The button changes later,
      // when new states arrive.
      if (canAddItemsByBagIdCount(this.rewards)) DayPayCtrl.instance.getDaypayReward(this.tier);
    } else if (state === ClaimState.notYet) {
      WindowManager.instance.open(RECHARGE);
      this.close();
    }
  }

  private showCountdown(): void {
    // Counts to the next day from the server's time, not the device's.
    this.txtCd.text = msToDayHourMin(TimeUtil.getNextDay() - GlobalData.serverTime, 2);
  }
}
