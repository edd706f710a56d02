/*
 * Draws the sign-in page for either track; which one is decided by the id of the window it was
 * opened as. The milestone slots are built once in initialize, and updateSign then redraws texts,
 * days and milestones from SignModel whenever GET_SIGN or a month card update comes in. Taps
 * change nothing here: they go to SignCtrl, and the page follows once the model fires its events.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { canAddItemsByBagIdCount, openBagItemTip } from "../bag/BagUtil";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { monthCardFacts } from "../monthCard/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { ClaimState } from "../widgets/Claimable";
import { SignCtrl } from "./SignCtrl";
import { SignModel } from "./SignModel";
import { app, daily, type SignTrack, tracks } from "./tracks";
import { RewardItemUI, type SignDay, SignMilestoneUI, SignViewNewUI } from "./ui/SignViewNewUI";

const MONTH_CARD = 40;
const NOT_OPEN = 12701;
const [IN_ROW, MOST_DAYS] = [5, 31];
const LAST_LIGHT = 15;
const TRACK_WIDTH = 588;
const [GREEN, GOLD] = ["#2be45c", "#ffd592"];
/**
 * Spans may be nested, and the inner colour wins; updateHtml uses this to pick out single words in
 * a white line.
 */
const coloured = (colour: string, text: string): string => `<span style='color:${colour}'>${text}</span>`;

class RewardItem extends RewardItemUI {
  override setData(data: SignDay | null): void {
    super.setData(data);
    if (!data) return;
    const isDone = data.state === ClaimState.claimed;
    this.dayTxt.text = `第${data.day}天`;
    this.item.dataSource = data.item;
    // Mask and stamp go with a claimed day, the dot with a ready one. A day that is notYet shows
    // none of them.
    this.maskImg.visible = this.doneImg.visible = isDone;
    this.dotImg.visible = data.state === ClaimState.ready;
    this.groundImg.skin = `common/img_claim_${data.state === ClaimState.ready ? "ready" : "row"}.png`;
  }
}

/** The sign-in of the game or, in the other window, of the app. */
export class SignPanel extends SignViewNewUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly milestones: SignMilestoneUI[] = [];

  private get track(): SignTrack {
    // Both windows share this class, so panelId has to match an entry in tracks; any other id
    // falls back to the daily track.
    return tracks.find(({ panelId }) => panelId === this.panelId) ?? daily;
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = RewardItem;
    this.list.hCount = IN_ROW;
    this.light.pos(-5, -9).scale(1.22, 1).mouseEnabled = false;
    this.signBtn.addChild(this.light);
    const rows = DataCfg.rows("sign_milestone");
    // One slot is made for each row, in table order, so a slot's position in milestones is also
    // its milestone index.
    for (const i of rows.keys()) {
      const slot = SignMilestoneUI.create();
      // Slots are spread evenly over 612 pixels: with 4 rows the step is 153, so the slot at index
      // 2 stands at 24 + 306 = 330.
      slot.x = 24 + (i * 612) / rows.length;
      slot.on("click", this, this.onClickItemBtn, [i]);
      this.milestoneBox.addChild(slot);
      this.milestones.push(slot);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "GET_SIGN", this, this.updateSign);
    this.addAutoListener(dispatcher, "SIGN_REPLY", this, this.signReply);
    // Owning the month card changes the card line and hides the button that offers it, so the page
    // is redrawn without waiting for a sign-in reply.
    this.addAutoListener(dispatcher, "UPDATE_MONTH_CARD_INFO", this, this.updateSign);
    this.addAutoListener(this.signBtn, "click", this, this.SignBtnHandler);
    this.addAutoListener(this.getMonthBtn, "click", this, () => WindowManager.instance.openByActionId(MONTH_CARD));
    this.addAutoRegisteRedPoint(this.imgRp, [this.track === app ? "appSignRP" : "signRP"]);
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = this.track.title;
    super.onOpened();
    this.light.play();
    this.updateSign();
  }

  private updateSign(): void {
    this.updateHtml();
    this.updateItem();
    this.updateSignUI();
  }

  private updateHtml(): void {
    const hasCard = monthCardFacts.isOwned();
    const isDaily = this.track === daily;
    this.countTxt.text = `本月已签到${SignModel.instance.of(this.track).count}天`;
    this.resetHtml.innerHTML = coloured("#ffffff", `签到状态每日凌晨${coloured(GREEN, "5")}点重置`);
    const held = hasCard ? coloured(GREEN, "(已激活)") : "";
    const words = `激活${coloured(GOLD, "月卡")}领取${coloured(GOLD, "双倍")}签到奖励${held}`;
    this.cardHtml.innerHTML = isDaily ? coloured("#ffffff", words) : "";
    // The offer belongs to the daily track, the one whose rewards the card doubles.
    this.getMonthBtn.visible = isDaily && !hasCard && !DeviceInfoManager.isIOSShenhe();
  }

  private updateItem(): void {
    const { dayNumber } = SignModel.instance;
    const { count, isOpen } = SignModel.instance.of(this.track);
    // dayNumber is 0 until the first reply, which leaves the list empty. Later the list ends with
    // the month, at 31 days at most.
    const days = DataCfg.rows("sign_day").slice(0, Math.min(dayNumber, MOST_DAYS));
    this.list.datas = days.map((row, i): SignDay => {
      // A cell has room for one item, so just the first reward of the day is shown, or a pair of
      // zeros if the day has none.
      const [itemId, amount] = this.track.ofDay(row)[0] ?? [0, 0];
      const item: ItemRecord = [itemId, amount, 0, null];
      // With 4 days signed and sign-in open, days 1 to 4 are claimed, day 5 is ready and the rest
      // are notYet. Once day 5 is signed and the track closed, no day is ready.
      const isNext = i === count && isOpen;
      return {
        day: i + 1,
        item,
        state: i < count ? ClaimState.claimed : isNext ? ClaimState.ready : ClaimState.notYet,
      };
    });
    // The two buttons lie on the same spot in the layout, so exactly one of them may be visible.
    this.signBtn.visible = isOpen;
    this.yiqiandaoBtn.visible = !isOpen;
  }

  private updateSignUI(): void {
    const rows = DataCfg.rows("sign_milestone");
    const { count } = SignModel.instance.of(this.track);
    for (const [i, slot] of this.milestones.entries()) {
      const row = rows[i];
      if (!row) continue;
      const [itemId, amount] = this.track.ofMilestone(row)[0] ?? [0, 0];
      const state = SignModel.instance.milestoneState(this.track, i);
      slot.addItem.dataSource = [itemId, amount, 0, null];
      slot.day.text = `${row.days}天`;
      slot.itemSelect.visible = slot.redpoint.visible = state === ClaimState.ready;
      slot.yilingqu.visible = state === ClaimState.claimed;
    }
    // The bar's skin keeps 8 pixels unstretched at either end, so 16 is the least width that holds
    // both ends; a count of 0 still shows this stub.
    this.proAddSign.width = Math.max(16, TRACK_WIDTH * this.shareOf(count));
  }

  /** Each step takes the same room, however many days it has. */
  private shareOf(count: number): number {
    const rows = DataCfg.rows("sign_milestone");
    // Finds the first milestone not yet reached; -1 means that all are reached, or that there are
    // none, and the bar is full.
    const next = rows.findIndex(({ days }) => count < days);
    if (next < 0) return 1;
    const before = rows[next - 1]?.days ?? 0;
    // Full steps plus the part done of the current one, over the number of steps. If milestones
    // stood at 3, 7 and 14 days, 5 signed days would give (1 + 2 / 4) / 3 = 0.5, a bar of 294
    // pixels.
    return (next + (count - before) / ((rows[next]?.days ?? 1) - before)) / rows.length;
  }

  private onClickItemBtn(index: number): void {
    const row = DataCfg.rows("sign_milestone")[index];
    if (!row) return;
    const rewards = formatItemData(this.track.ofMilestone(row));
    const [first] = rewards;
    // A tap claims a ready milestone, provided the bag can take all its rewards. In the other
    // states it opens the tip of the first reward instead.
    if (SignModel.instance.milestoneState(this.track, index) === ClaimState.ready) {
      if (canAddItemsByBagIdCount(rewards)) SignCtrl.instance.claimMilestone(index, this.track);
    } else if (first) openBagItemTip(first);
  }

  private SignBtnHandler(): void {
    // The model is asked again at the tap, so a closed track sends no request even if the button
    // is still showing.
    if (SignModel.instance.of(this.track).isOpen) SignCtrl.instance.sign(this.track);
  }

  private signReply(): void {
    // The event carries no code, so SignReply has to be set before SIGN_REPLY is fired. Codes
    // other than these two bring no notice from here.
    const code = SignModel.instance.SignReply;
    if (code === 0) SystemNoticeManager.instance.addNotice("签到成功");
    else if (code === NOT_OPEN) SystemNoticeManager.instance.addNotice("签到未开启", true);
  }
}
