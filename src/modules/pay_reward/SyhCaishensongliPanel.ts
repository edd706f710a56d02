/*
 * Runs a wheel of eight slots from the tap on a button to the prize in the bag. A tap passes the
 * checks and goes to the controller; PAYREWARD_RUNREPLY then makes the panel read the notes from
 * the model, spin for a single win and tell the result when the spin ends. The other events redraw
 * the counters and the winners, or open the player's own record.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { delayedPutInBag, showWon } from "../bag/BagUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { PayRewardCfg, payRewardWeightCfg } from "../config/PayRewardCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ClaimState } from "../widgets/Claimable";
import { LapSpin } from "../widgets/LapSpin";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import type { DrawKind } from "./messages";
import { PayRewardCtrl } from "./PayRewardCtrl";
import { PayRewardModel } from "./PayRewardModel";
import { angleOf, MIDDLE_X, MIDDLE_Y, SyhCaishensongliViewUI } from "./ui/SyhCaishensongliViewUI";

const REBATE = 84001;
/**
 * These have to match the ids under which the feature registers its dialogs.
 */
const [WEALTH, RECORD, ODDS] = [197, 198, 1272];
const TEN = 10;
const COOL_DOWN_MS = 1000;
const POINTER_RADIUS = 165;
const WINS_SHOWN = 10;
/** Where the prize of a single draw starts on its way to the bag. */
const START = { x: 300, y: 350 };

const refuse = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);

/** The wheel of the god of wealth: its prizes, the draws that are left, and who has won. */
export class SyhCaishensongliPanel extends SyhCaishensongliViewUI {
  /**
   * The spin reports slots counted from 0, and each report moves light and pointer together.
   */
  private readonly spin = new LapSpin({ count: 8, from: 5, slowFrom: 7 }, (slot) => this.point(slot));
  private bar!: ProgressBarCtrl;
  /**
   * A time on the timer's clock, shared by both draw buttons.
   */
  private lockedUntil = 0;

  private get lights() {
    const { gaoguang1, gaoguang2, gaoguang3, gaoguang4, gaoguang5, gaoguang6, gaoguang7, gaoguang8 } = this;
    return [gaoguang1, gaoguang2, gaoguang3, gaoguang4, gaoguang5, gaoguang6, gaoguang7, gaoguang8];
  }

  private get slots() {
    return [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7, this.item8];
  }

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.drawNum.style, { fontSize: 24, align: "center", color: "#fff3d6" });
    this.bar = new ProgressBarCtrl(this.barImg, this.barImg.width, this.barTxt);
    this.fanliTxt.text = `${BlendCfg.instance.getIntParam(REBATE)?.[0] ?? 0}绑钻`;
    const rows = payRewardWeightCfg.instance.getWeightCfgs();
    // Weights 1 to 8 give 1, so that slot alone is marked as the big prize; equal lowest weights
    // mark each of theirs. Without rows this is Infinity, which no slot's missing weight equals.
    const rarest = Math.min(...rows.map(({ weight }) => weight));
    for (const [i, slot] of this.slots.entries()) {
      // A slot without a row falls back to id 0 and is left empty.
      const { item: [id = 0, count = 0] = [], weight } = rows[i] ?? {};
      slot.data = id > 0 ? [id, count, 0, null] : null;
      slot.setShowBigPrize(weight === rarest);
    }
    this.oneBtn.on("click", this, this.draw, [0]);
    this.tenBtn.on("click", this, this.draw, [1]);
    this.BAOXIANG_BTN.on("click", null, () => WindowManager.instance.openDialog(WEALTH));
    this.INFO_BTN.on("click", null, () => WindowManager.instance.openDialog(ODDS, 1));
    // Asks for the record first; the dialog opens in showRecord when PAYREWARD_OPENRECORD comes.
    this.MYRECORD_BTN.on("click", null, () => PayRewardCtrl.instance.getPayRewardNotes());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PAYREWARD_UPDATE", this, this.showState);
    this.addAutoListener(dispatcher, "PAYREWARD_RUNREPLY", this, this.drawn);
    this.addAutoListener(dispatcher, "PAYREWARD_BROADCAST_LIST", this, this.showWins);
    this.addAutoListener(dispatcher, "PAYREWARD_OPENRECORD", this, this.showRecord);
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(this.panelId);
    this.point(-1);
    PayRewardCtrl.instance.getPayRewardInfo();
    PayRewardCtrl.instance.GetPayRewardServerBroadcast();
    // Shows what the model holds already, without waiting for the two answers asked for above.
    this.showState();
    this.showWins();
  }

  /** What has been won is told even when nobody waits for the wheel. */
  protected override onCloseed(): void {
    // Ending a running spin here calls its callback, which puts the prize in the bag.
    this.spin.skip();
    super.onCloseed();
  }

  private showState(): void {
    const { rewardCount, free, caifu, getgRade } = PayRewardModel.instance;
    // Taken out of the model, the method has lost its object, so the model is handed back as its
    // this.
    const [grade, state] = getgRade.call(PayRewardModel.instance);
    const left = formatHtmlStrByColor(rewardCount > 0 ? COLOR_GREEN : COLOR_RED, rewardCount);
    this.drawNum.innerHTML = free ? "本次免费" : `剩余次数:${left}次`;
    this.oneBtn.label = free ? "本次免费" : "抽奖";
    this.oneDot.visible = free || rewardCount > 0;
    this.zhufu_VAL_TXT.text = "今日财富值";
    this.bar.setProgress(caifu, PayRewardCfg.instance.get_condition(grade));
    this.boxDot.visible = state === ClaimState.ready;
  }

  // ---- drawing

  private draw(kind: DrawKind): void {
    if (timer.now < this.lockedUntil) {
      refuse("操作过于频繁");
      return;
    }
    // Set before the draws are counted, so a refused tap locks too: ten asked for with too few
    // draws makes a single draw right after it "too frequent".
    this.lockedUntil = timer.now + COOL_DOWN_MS;
    const { rewardCount, free } = PayRewardModel.instance;
    // The free draw counts for a single draw alone: free with 0 left lets one through but not ten.
    // A tap while the wheel turns sends nothing and says nothing.
    if (kind === 0 ? !free && rewardCount < 1 : rewardCount < TEN) refuse("抽奖次数不足");
    else if (!this.spin.isRunning) PayRewardCtrl.instance.payRewardRun(kind);
  }

  private drawn(): void {
    const notes = PayRewardModel.instance.getNoteList();
    const [first] = notes;
    if (!first) return;
    const show = (): void => {
      // Only a single win flies from the wheel; ten are told together.
      if (notes.length === 1) GlobalData.dispatcher.event("PAY_REWARD_EFFECT", [[first[0], START, this.height]]);
      delayedPutInBag();
      showWon(notes);
    };
    if (notes.length > 1) show();
    else {
      this.spin.run(first[2], show);
      // The spin must have been started before it can be skipped; skipping then leads straight to
      // show.
      if (this.skipBox.selected) this.spin.skip();
    }
  }

  /** Lights a slot and turns the pointer to it; -1 lights none. */
  private point(slot: number): void {
    for (const [i, light] of this.lights.entries()) light.visible = i === slot;
    // For -1 this is 0 degrees, so the pointer rests straight up with no light on.
    const degrees = angleOf(slot);
    const angle = (degrees * Math.PI) / 180;
    this.zhizhen.rotation = degrees;
    // The y axis points down, hence the minus. Slot 1 stands at 90 degrees, which puts the pointer
    // at 525, 460.
    this.zhizhen.pos(MIDDLE_X + POINTER_RADIUS * Math.sin(angle), MIDDLE_Y - POINTER_RADIUS * Math.cos(angle));
  }

  // ---- who has won

  private showWins(): void {
    // Takes the end of the list and turns it round: of 12 wins, the twelfth comes first and the
    // third last.
    const wins = PayRewardModel.instance.svrBroadcastList.slice(-WINS_SHOWN).reverse();
    this.severPanel.texts = wins.map(([name, itemId, count]) => {
      const item = formatHtmlStrByColor(getColorById(itemId), `${getNameById(itemId)}*${count}`);
      // The line is markup, so a name holding "<" has to be escaped to appear as text.
      return `天赐鸿福,${formatHtmlStrByColor("#ffd592", escapeHtml(name))}获得了${item}`;
    });
  }

  private showRecord(): void {
    const record = PayRewardModel.instance.PayRewardNoteList ?? [];
    if (record.length === 0) refuse("暂无记录");
    else WindowManager.instance.openDialog(RECORD, [record]);
  }
}
