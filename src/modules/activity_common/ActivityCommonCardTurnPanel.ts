/*
 * Runs a board of prizes on which a light stops at what was won. Opening builds the board once,
 * asks for the pool and the draws, and shows what the model already holds. A tap goes through
 * draw(), which has the cost confirmed and sends the request; the answer comes as an event to
 * onDrawShow, which starts the light and opens the rewards when it stops. askedUntil and then
 * isDrawing hold back further taps meanwhile.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { delayedPutInBag } from "../bag/BagUtil";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { formatItemData, getColorById, getIconById, getItemNameById } from "../common/items";
import { updateCdTxt } from "../common/timeFormats";
import { showOdds } from "../commonAlert/odds";
import { openAlert, type Prize } from "../commonAlert/openAlert";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { BaseItem } from "../item/BaseItem";
import { LapSpin } from "../widgets/LapSpin";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonCardTurnViewUI, LUCK_WIDTH } from "./ui/ActivityCommonCardTurnViewUI";

const SLOTS = 16;
/**
 * Four steps to a side, 112 from one slot to the next, pictures of 99 and a pointer that stands
 * out by 4 all around.
 */
const [SIDE, STEP, SIZE, RIM] = [4, 112, 99, 4];
/**
 * 224 is two steps, the middle of the board both across and down.
 */
const BIG = { at: 224, scale: 1.2 } as const;
const SECOND = 1000;
/** Which slots show shares of the pool, in the order of the table. */
const SHARES = [8, 4, 12];
const GAINS = 315;
/** Until the answer has come, a second tap is part of the first. */
const ANSWER_MS = 1000;

/** Clockwise around the board, from its upper left corner. */
function placeOf(slot: number): readonly [x: number, y: number] {
  // Each side owns its first corner and leaves the last to the next side, so no corner is counted
  // twice. Slot 6 gives along 2 on side 1, column 4 and row 2, thus 448 and 224. Only 0 to 15 are
  // valid: 16 would find no side and fail.
  const along = slot % SIDE;
  const side = Math.floor(slot / SIDE);
  const [column, row] = [
    [along, 0],
    [SIDE, along],
    [SIDE - along, SIDE],
    [0, SIDE - along],
  ][side] as [number, number];
  return [column * STEP, row * STEP];
}

/** Sixteen prizes around the best one: a light runs over them and stops on what is won. */
export class ActivityCommonCardTurnPanel extends ActivityCommonCardTurnViewUI {
  private luck!: ProgressBarCtrl;
  private readonly pointer = new Image();
  private readonly spin = new LapSpin({ count: SLOTS }, (slot) => this.pointAt(slot));
  /**
   * The children stay on the board when the panel is opened again, so a second filling would lay
   * everything double.
   */
  private isFilled = false;
  /** Its light still runs. */
  private isDrawing = false;
  /**
   * Time on the timer's clock before which draw() refuses.
   */
  private askedUntil = 0;

  protected override initialize(): void {
    super.initialize();
    this.luck = new ProgressBarCtrl(this.proBar, LUCK_WIDTH, this.proTxt);
    this.recordBox.fontSize = 20;
    this.pointer.skin = "common/frame_common_xianzhong.png";
    this.pointer.sizeGrid = "20,20,20,20";
    this.pointer.size(SIZE + 2 * RIM, SIZE + 2 * RIM);
    for (const cost of [this.oneCostTxt, this.tenCostTxt]) Object.assign(cost.style, { fontSize: 22, align: "center" });
    this.oneBtn.on("click", this, () => this.draw(1));
    // The number is worked out at the tap, from the tokens held then.
    this.tenBtn.on("click", this, () => this.draw(this.many));
    this.linkPreview.on("click", this, () => this.card && showOdds(this.card as never));
  }

  getActionId(): number {
    return ActivityCommonModel.instance.getBindFuncId(this.panelId);
  }

  getMainActionId(): number {
    return ActionOpenCfg.instance.getParentFuncID(this.getActionId());
  }

  /**
   * Looked up anew each time and possibly absent; token and many then give 0, and draw() refuses 0
   * times.
   */
  private get card() {
    return ActivityCommonCfg.instance.getCfgCrad(this.getActionId());
  }

  private get token(): number {
    return this.card?.cost[0]?.[0] ?? 0;
  }

  private get many(): number {
    return this.card ? ActivityCommonCfg.instance.getTenCostNum(this.card, getPropCountById(this.token)) : 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // The bag counts too, because costs, red points and the size of the larger draw depend on the
    // tokens held.
    for (const event of ["SERVER_ACTIVITY_BASE_DRAW_REPLY", "BAG_ADD_ITEM", "BAG_REMOVE_ITEM"] as const) {
      this.addAutoListener(dispatcher, event, this, () => this.updateView());
    }
    this.addAutoListener(dispatcher, "SERVER_ACTIVITY_BASE_POOL_VALUE_REPLY", this, this.onPoolValueReqly);
    this.addAutoListener(dispatcher, "SERVER_ACTIVITY_BASE_DRAW_SHOW", this, this.onDrawShow);
    this.timerLoop(SECOND, this, this.onLoop);
  }

  /** Whoever leaves sees at once what he has won. */
  protected override removeListeners(): void {
    this.clearTimer(this, this.onLoop);
    this.spin.skip();
    // Reset here in any case, or a panel opened again could refuse every draw.
    this.isDrawing = false;
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.fillBoard();
    // Puts the pointer on the first slot, so it does not stay where the last draw ended.
    this.pointAt(0);
    const [main, sub] = [this.getMainActionId(), this.getActionId()];
    if (!main || !sub) {
      console.warn("功能id为0");
      return;
    }
    const banner = ActionOpenCfg.instance.templateOf(sub)?.banner;
    if (banner) this.imgBg.skin = `activitycommon/${banner}`;
    // The answers come as events; updateView() below shows what is already known until then.
    ActivityCommonCtl.instance.reqPoolValue(main, sub);
    ActivityCommonCtl.instance.reqServerActivityBase(main, sub);
    this.updateView();
  }

  private fillBoard(): void {
    const { card } = this;
    // Without a card isFilled stays false, so the next opening tries again.
    if (!card || this.isFilled) return;
    this.isFilled = true;
    // Counts prizes apart from slots, since the shares at 4, 8 and 12 use up none: slot 3 shows
    // pool[3], slot 5 shows pool[4].
    let next = 0;
    for (let slot = 0; slot < SLOTS; slot++) {
      const [x, y] = placeOf(slot);
      // The position in SHARES picks the picture: slot 8 takes the first skin, 4 the second, 12
      // the third; -1 means an ordinary prize.
      const share = SHARES.indexOf(slot);
      if (share >= 0) {
        const picture = new Image();
        picture.skin = `activitycommon/${card.diamondSkin[share] ?? ""}`;
        picture.size(SIZE, SIZE);
        this.board.addChild(picture.pos(x, y));
      } else this.board.addChild(slotOf(card.pool[next++]).pos(x, y));
    }
    // The first prize of the pool appears twice, at slot 0 and large in the middle.
    const big = slotOf(card.pool[0]);
    big.scale(BIG.scale, BIG.scale);
    // Scaling grows to the right and down, so half the gain, 99 * 0.2 / 2 = 9.9, is taken off and
    // the item stays centred at its place.
    this.board.addChild(big.pos(BIG.at - (SIZE * (BIG.scale - 1)) / 2, BIG.at - (SIZE * (BIG.scale - 1)) / 2));
    // Added last, so that the frame is drawn above the prizes.
    this.board.addChild(this.pointer);
  }

  private pointAt(slot: number): void {
    const [x, y] = placeOf(slot);
    // Shifted by the rim to surround the slot evenly: slot 1 at 112 and 0 puts the frame at 108
    // and -4.
    this.pointer.pos(x - RIM, y - RIM);
  }

  private updateView(): void {
    const { card, token, many } = this;
    const record = ActivityCommonModel.instance.getBaseDraw(this.getActionId());
    // Until the record has come, the texts stay as they are; the event of the answer calls this
    // again.
    if (!record || !card) return;
    const [, , luck, recent] = record;
    this.recordBox.texts = recent.map(([id, count]) => {
      const prize = `<span style="color:${getColorById(id)}">${getItemNameById(id)}x${count}</span>`;
      return `鸿运当头，寻宝获得了${prize}`;
    });
    this.luck.setProgress(luck, card.luckyPool);
    this.luckTxt.text = card.porgress;
    const held = getPropCountById(token);
    this.tenBtn.label = `寻宝${many}次`;
    this.oneCostTxt.innerHTML = costHtml(token, held, 1);
    this.tenCostTxt.innerHTML = costHtml(token, held, many);
    this.oneRP.visible = held > 0;
    this.tenRP.visible = held > 1;
    this.onLoop();
  }

  private onLoop(): void {
    const end = ActivityCommonModel.instance.getEndTime(this.getActionId());
    updateCdTxt(this.endTxt, end);
    // Relies on updateCdTxt writing the text anew each time; otherwise the label would be put in
    // front once more every second.
    this.endTxt.text = `活动倒计时：${this.endTxt.text}`;
  }

  private onPoolValueReqly(funcId: number, value: number): void {
    // The event goes to all listeners, so values for other activities are passed over.
    if (funcId === this.getActionId()) this.poolTxt.text = `当前奖池：${value}元宝`;
  }

  private draw(times: number): void {
    // Refuses while the light runs, when there is nothing to draw, and shortly after a request.
    if (this.isDrawing || times <= 0 || timer.now < this.askedUntil) return;
    useCurrencyConfirm(this.token, times * (this.card?.cost[0]?.[1] ?? 1), () => {
      // Set only once the cost is confirmed, so a tap that ends without it blocks nothing.
      // Confirmed at 5000, it holds further taps back until 6000.
      this.askedUntil = timer.now + ANSWER_MS;
      ActivityCommonCtl.instance.reqServerActivityBaseOperate(this.getMainActionId(), this.getActionId(), [times]);
    });
  }

  private onDrawShow(funcId: number, slot: number, rewards: readonly Prize[]): void {
    if (funcId !== this.getActionId()) return;
    // From here the running light blocks further draws, however long it takes.
    this.isDrawing = true;
    // The rewards wait for the light, or they would give away where it stops.
    this.spin.run(slot, () => {
      this.isDrawing = false;
      delayedPutInBag();
      openAlert(GAINS, [formatItemData(rewards)]);
    });
    // Has to follow run(), as only a spin that has begun can be cut short.
    if (this.skipBtn.selected) this.spin.skip();
  }
}

/**
 * The defaults turn a missing pool entry into id 0 and count 0, so a pool shorter than the board
 * does not fail here.
 */
function slotOf([id = 0, count = 0]: readonly number[] = []): BaseItem {
  const item = BaseItem.create();
  item.data = [id, count, 0, null];
  return item;
}

/**
 * Green when the tokens suffice, red otherwise: 3 held at a price of 10 gives 3/10 in red, while
 * 10 held is already green.
 */
function costHtml(token: number, held: number, price: number): string {
  const icon = `<img src='${getIconById(token, true)}' style='width: 30px; height: 30px;'/>`;
  return `${icon}<span style='color: ${held >= price ? "#2be45c" : "#ef432c"}'>${held}/${price}</span>`;
}
