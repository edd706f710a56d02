/*
 * Shows the top player of one category at a time, with figure, scores and records, and lets the
 * player send a message, a like or a stone. Choosing a button asks the server and at once draws
 * what the model already holds; the reply arrives as UPDATE_HALL_SHAME_CROSS and draws it again.
 * Category, top player and anonymity all follow from curIdx, so it has to be set before anything
 * is drawn.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { openLackPropAlert } from "../bag/BagUtil";
import { showCard } from "../chat/showCard";
import { ruleHelp } from "../common/alerts";
import { pownerNumToString } from "../common/numbers";
import { timeToTodayString } from "../common/timeFormats";
import { setSVIPandVIP } from "../common/vip";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerFigure } from "../widgets/PlayerFigure";
import { HallOfFrameCtrl } from "./HallOfFrameCtrl";
import { HallOfFrameModel } from "./HallOfFrameModel";
import { Action, type TopPlayer } from "./hallMessages";
import { HallofFameViewUI } from "./ui/HallofFameViewUI";

/** In the order of the buttons. */
const categories = [
  { type: 4, words: "龙晶积分为", text: pownerNumToString },
  { type: 3, words: "击败粽子数量", text: pownerNumToString },
  { type: 2, words: "消耗钻石数量", text: pownerNumToString },
  { type: 1, words: "楼兰登顶时间", text: timeToTodayString },
] as const;

const [PICKER, PLAYER_CARD, RULES] = [705, 154, 20920];
const MODEL_SCALE = 0.8;
const [CHOSEN, OTHER] = ["common/btn_common_duanlingqu.png", "common/btn_common_duanqianwang.png"];

/** Who was the first in something yesterday, and what others think of it. */
export class HallofFamePanel extends HallofFameViewUI {
  /**
   * Counts from 0, in the buttons as in `categories`: 1 is the second button, whose category type
   * is 3.
   */
  private curIdx = 1;
  /** By button: 1 hides who has sent something. */
  private readonly isShowNameTypes = [0, 0, 0, 0];
  private readonly model = PlayerFigure.create();

  private get buttons() {
    return [this.btn1, this.btn2, this.btn3, this.btn4] as const;
  }

  private get category() {
    // An open parameter of 9 would give index 8, which has no category; the first one stands in.
    return categories[this.curIdx] ?? categories[0];
  }

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlMessage.style, { fontSize: 24, lineHeight: 28, leading: 8, color: "#b8bfc9" });
    this.model.avatarScale = MODEL_SCALE;
    // Name, power and VIP are read from the figure's card, so a change of the figure draws this
    // part again.
    this.model.on("change", this, this.updateRole);
    this.conAvatar.addChild(this.model);
    this.compPower.setShowBtnAtt(false);
    for (const [i, button] of this.buttons.entries()) button.on("click", this, this.choose, [i]);
    this.btnMessage.on("click", this, this.onBtnMessage);
    this.btnLike.on("click", this, this.onBtnLike);
    this.btnDisLike.on("click", this, this.onBtnDisLike);
    this.btnView.on("click", this, this.onBtnView);
    this.btnHelp.on("click", this, () => ruleHelp(RULES));
    this.btnAnonymous.on("click", this, this.toggleAnonymous);
  }

  protected override setOpenParam(button: number | string | null): void {
    // The parameter counts from 1: 3 or "3" gives index 2. Null and 0 keep the current button.
    if (button) this.curIdx = Number(button) - 1;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "UPDATE_HALL_SHAME_CROSS", this, this.updateView);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateItem);
    this.addAutoRegisteRedPoint(this.messageRp, ["halloffameRP$1"]);
    this.addAutoRegisteRedPoint(this.likeRp, ["halloffameRP2"]);
    this.addAutoRegisteRedPoint(this.disLikeRp, ["halloffameRP3"]);
  }

  override onOpened(): void {
    super.onOpened();
    // Takes the same path as a tap, so that opening also marks the button and asks for its data.
    this.choose(this.curIdx);
  }

  private choose(index: number): void {
    this.curIdx = index;
    for (const [i, button] of this.buttons.entries()) button.skin = i === index ? CHOSEN : OTHER;
    HallOfFrameCtrl.instance.reqHallShameCrossData(this.category.type);
    // Doesn't wait for the reply: until then the view shows the last known top player, or a vacant
    // place.
    this.updateView();
  }

  private get topPlayer(): TopPlayer | null {
    return HallOfFrameModel.instance.getHallShameUser(this.category.type);
  }

  private updateView(): void {
    this.updateRole();
    this.updateRecord();
    this.updateItem();
  }

  private updateRole(): void {
    const top = this.topPlayer;
    const { words, text } = this.category;
    // Without a top player a plain 0 is shown, also where the value would be a time.
    this.txtSubTitle.text = `昨日${words}：${top ? text(top[2]) : 0}`;
    this.txtPeace.text = `${top?.[3] ?? 0}`;
    this.txtBeef.text = `${top?.[4] ?? 0}`;
    this.model.playerId = top?.[1] ?? 0;
    const { card } = this.model;
    // Without a card the buttons for likes, stones and the rest of these parts are hidden
    // together.
    for (const part of [this.btnView, this.vipBox, this.compPower, this.operateBox]) part.visible = card !== null;
    // Three cases: no top player shows the vacant text, one without a card shows no name yet, and
    // one with a card gets his name below.
    this.txtWinner.text = top ? "" : "虚位以待";
    if (!card) return;
    // Each comma counts: name is field 1, fight 8, svip 9 and vip 14.
    const [, name, , , , , , , fight, svip, , , , , vip] = card[1];
    this.txtWinner.text = name;
    setSVIPandVIP(vip, svip, this.vipBg, this.vipLv);
    // Needs the name to be set already, as its width decides. A name 120 wide gives 340 - 60 - 91
    // = 189, so the box moves left as names grow longer.
    this.vipBox.x = 340 - this.txtWinner.textWidth / 2 - 91;
    this.compPower.setValue(fight);
    // Narrows what was set above: a card alone isn't enough if its window can't be opened.
    this.btnView.visible = WindowManager.instance.canOpen(PLAYER_CARD);
  }

  private updateRecord(): void {
    const records = this.topPlayer?.[5] ?? [];
    const lines = records.map((record) => `${HallOfFrameModel.instance.getRecordStr(record)}<br>`);
    this.htmlMessage.innerHTML = lines.join("");
    // The height can be read only once the new lines are in; the scroll then goes to the end,
    // where the last record stands.
    this.htmlMessage.height = this.htmlMessage.contextHeight;
    this.htmlPanel.scrollTo(0, this.htmlMessage.height);
  }

  private updateItem(): void {
    this.btnAnonymous.selected = this.anonymous > 0;
    this.txtLike.text = `点赞${heldFor(Action.like)}`;
    this.txtDisLike.text = `砸蛋${heldFor(Action.stone)}`;
  }

  // ---- what the player does

  private get anonymous(): number {
    return this.isShowNameTypes[this.curIdx] ?? 0;
  }

  private toggleAnonymous(): void {
    // Flips between 0 and 1 for the current button only; the other three keep their own choice.
    this.isShowNameTypes[this.curIdx] = 1 - this.anonymous;
    this.updateItem();
  }

  private onBtnMessage(): void {
    if (HallOfFrameModel.instance.canWrite) {
      // The picker gets category and anonymity as they are now and hands them on with each
      // message.
      WindowManager.instance.open(PICKER, [this.category.type, this.anonymous]);
    } else SystemNoticeManager.instance.addNotice("留言次数不足", true);
  }

  private onBtnLike(): void {
    this.pay(Action.like);
  }

  private onBtnDisLike(): void {
    this.pay(Action.stone);
  }

  private onBtnView(): void {
    showCard(this.topPlayer?.[1] ?? 0);
  }

  private pay(kind: number): void {
    const [item, count] = costOf(kind);
    // With a cost of 5 and 3 held, 2 are missing and the alert opens instead of sending. A kind
    // without a cost gives [0, 0], so nothing is missing and the request goes out.
    const missing = count - BagModel.instance.getItemCountById(item);
    if (missing > 0) openLackPropAlert(item, missing);
    else HallOfFrameCtrl.instance.sendHallShameMessage(0, this.category.type, kind, this.anonymous);
  }
}

/**
 * Stands below the class that uses it, which works because it is read only when a method runs,
 * after the module has loaded.
 */
const costOf = (kind: number): readonly [itemId: number, count: number] =>
  DataCfg.getCfgById("hall_shame_message", kind)?.cost[0] ?? [0, 0];

const heldFor = (kind: number): number => BagModel.instance.getItemCountById(costOf(kind)[0]);
