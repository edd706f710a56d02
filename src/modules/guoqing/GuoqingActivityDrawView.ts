/*
 * Shows the festival's pet with its growth, the foods to choose from, the prizes and the buttons
 * for feeding, touching and sharing. Choosing a food only changes this view; feeding records it in
 * GuoqingModel and sends a request through GuoqingCtrl. New state comes back as events that run
 * show, which redraws from the model and the bag. A touch is a small sequence of timers running
 * from swing to speak to calm.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatChannel, Kind, virtualItem } from "../chat/messages";
import { sayShared } from "../chat/sayShared";
import { ruleHelp } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { GuoqingCtrl } from "./GuoqingCtrl";
import { GrowthState, GuoqingModel } from "./GuoqingModel";
import { BAR_WIDTH, GuoqingDrawViewUI } from "./ui/GuoqingDrawViewUI";

const [RULE, GIFTS, HISTORY, GROWTH, BROADCAST, BIG_REWARD] = [20927, 86120, 2878, 2875, 562, 360002];
const [SHOWN, SLOT, GAP, SECOND] = [6, 84, 10, 1000];
const [SWING_MS, FARTHEST, SWING_END_MS, SPEECH_MS] = [10, 80, 1500, 2000];

/** The festival's pet, which grows by what players feed it. */
export class GuoqingActivityDrawView extends GuoqingDrawViewUI {
  /**
   * Index of the chosen food, counted from 0 in the order of the boxes and of model.foods. It
   * isn't the row's id, which is what the server gets.
   */
  private food = 0;
  private step = 12;
  /**
   * The slots are created once and reused; show fills or hides them instead of building new ones.
   */
  private readonly prizes = Array.from({ length: SHOWN }, () => BaseItem.create());

  private get model(): GuoqingModel {
    return GuoqingModel.instance;
  }

  private get row(): RowOf<"operation_game_pet"> | undefined {
    return this.model.foods[this.food];
  }

  protected override initialize(): void {
    super.initialize();
    this.avatar.avatarScale = 0.9;
    for (const prize of this.prizes) {
      prize.scale(0.84, 0.84);
      this.m_spAward.addChild(prize);
    }
    for (const [i, box] of this.boxes.entries()) box.on("click", this, () => this.choose(i));
    this.oneBtn.on("click", this, () => this.feed(1));
    // The count is worked out at the click from what the bag holds then, not read back from the
    // label.
    this.moreBtn.on("click", this, () => this.row && this.feed(this.model.timesOf(this.row)));
    this.touchBtn.on("click", this, this.touch);
    this.shareBtn.on("click", this, this.share);
    this.historyBtn.on("click", this, () => WindowManager.instance.openDialog(HISTORY));
    this.boxBtn.on("click", this, () => WindowManager.instance.openDialog(GROWTH));
    this.jumpTex.on("click", this, () => WindowManager.instance.openByActionId(GIFTS));
    this.helpBtn.on("click", this, () => ruleHelp(RULE));
  }

  private get boxes() {
    return [this.com1, this.com2, this.com3];
  }

  protected override addListeners(): void {
    super.addListeners();
    // The bag matters as well as the pet's state, since the held amounts, the dots and the count
    // on the button come from it.
    for (const event of ["PET_DRAW_UPDATE", "PET_REWARD_TARGET", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
    this.addAutoListener(GlobalData.dispatcher, "SEND_RESULT", this, sayShared);
    this.addAutoRegisteRedPoint(this.boxRp, ["guoqingTargetUp"]);
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    // Stops the countdown started in addListeners and whatever step of a touch is still pending,
    // so none of them runs on after the listeners are gone.
    for (const timer of [this.showEnd, this.swing, this.speak, this.calm]) this.clearTimer(this, timer);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const pet = this.model.foods[0]?.pet ?? 0;
    this.avatar.reset(pet);
    this.txtRideName.text = ExteriorCfg.instance.getCfgById(pet)?.name ?? "";
    // The reply comes later. Until then the view draws from what the model already holds, and the
    // events of setState redraw it.
    GuoqingCtrl.instance.askState();
    this.calm();
    this.choose(0);
    this.showEnd();
  }

  private choose(food: number): void {
    this.food = food;
    this.calm();
    this.show();
  }

  private showEnd(): void {
    ActivityCizhouModel.instance.updateCdTxt(this.timeTex, this.model.taskEndTime);
    // Relies on updateCdTxt replacing the whole text on each tick; otherwise the prefix would pile
    // up.
    this.timeTex.text = `活动倒计时：${this.timeTex.text}`;
  }

  private show(): void {
    const { row, model } = this;
    if (!row) return;
    const pool = row.pool.slice(0, SHOWN);
    // Centres the prizes in use. The last one needs no gap, hence the added GAP: in a width of
    // 640, four prizes take 4 * 94 - 10 = 366, so the first stands at 137.
    const left = (this.width - pool.length * (SLOT + GAP) + GAP) / 2;
    for (const [i, slot] of this.prizes.entries()) {
      const prize = pool[i];
      // Slots beyond the pool are hidden, since a food chosen earlier may have filled them.
      slot.visible = prize !== undefined;
      if (prize) slot.dataSource = [prize[0], prize[1], 0, null];
      slot.x = left + i * (SLOT + GAP);
    }
    for (const [i, box] of this.boxes.entries()) {
      const food = model.foods[i];
      const [item = 0, count = 0] = food?.cost[0] ?? [];
      const held = getPropCountById(item);
      box.tipTex.text = `投喂${food?.name ?? ""}`;
      box.item.dataSource = [item, 1, 0, null];
      box.scoreTex.text = `+${food?.porgress ?? 0}点`;
      box.haveTex.text = `拥有：${held}`;
      box.ligth.visible = i === this.food;
      // Compares with the price of a single feed, so the dot means that one feed is affordable.
      box.rp.visible = held >= count;
    }
    const { score, milestone } = model;
    this.curTex.text = `成长值：${score}点`;
    this.preTex.text = `成长值(${score}/${milestone})`;
    // Math.max avoids dividing by zero when there is no milestone, and Math.min keeps the bar in
    // its frame when the score is past the last one. If the bar were 400 wide, 150 of 200 would
    // give 300.
    this.proImg.width = Math.min(BAR_WIDTH, Math.floor((BAR_WIDTH * score) / Math.max(1, milestone)));
    this.proImg.visible = score > 0;
    // The parameter holds the id of a growth reward and the item that stands for it. The id leads
    // to the growth needed and to whether it was claimed.
    const [rewardId = 0, itemId = 0] = BlendCfg.instance.getIntParam(BIG_REWARD) ?? [];
    this.bigItem.dataSource = [itemId, 1, 0, null];
    this.bigTex.text = `${DataCfg.getCfgById("operation_pet_reward", rewardId)?.condition ?? 0}点领取`;
    this.ylqImg.visible = model.getRoleState(rewardId) === GrowthState.claimed;
    const [item = 0, count = 0] = row.cost[0] ?? [];
    this.btnRp1.visible = this.btnRp2.visible = getPropCountById(item) >= count;
    this.moreBtn.label = `投喂${model.timesOf(row)}次`;
  }

  private feed(times: number): void {
    if (!this.row) return;
    // Set before the request, because the dialogs opened by the reply read the food from the
    // model. Choosing another food while waiting doesn't change it.
    this.model.type = this.food;
    GuoqingCtrl.instance.ActivityGamePetDrawReq(this.row.id, times);
  }

  // ---- a touch

  private touch(): void {
    // Drops what an earlier touch left pending. Its calm timer, for one, would hide the picture in
    // the middle of the new swing.
    for (const timer of [this.swing, this.speak, this.calm]) this.clearTimer(this, timer);
    this.calm();
    this.touchImg.x = (this.width - this.touchImg.width) / 2;
    this.touchImg.visible = true;
    this.timerLoop(SWING_MS, this, this.swing);
    this.timerOnce(SWING_END_MS, this, this.speak);
  }

  private swing(): void {
    this.touchImg.x += this.step;
    const off = this.touchImg.x - (this.width - this.touchImg.width) / 2;
    // The new direction comes from the side the picture is on, not from flipping the sign, so it
    // turns back towards the middle however often it is checked out there. With steps of 12 the
    // seventh reaches 84, past 80, and the step becomes -12.
    if (Math.abs(off) > FARTHEST) this.step = -Math.sign(off) * Math.abs(this.step);
  }

  private speak(): void {
    // The swing is a loop and has to be stopped here; the speech then stays for two seconds until
    // calm hides it.
    this.clearTimer(this, this.swing);
    this.touchImg.visible = false;
    this.showTex.text = this.row?.chat ?? "";
    this.showImg.visible = true;
    this.timerOnce(SPEECH_MS, this, this.calm);
  }

  private calm(): void {
    this.showImg.visible = this.touchImg.visible = false;
  }

  /**
   * Tells the server of the share and posts a broadcast to the chat, with the score as text for
   * its one parameter.
   */
  private share(): void {
    GuoqingCtrl.instance.ActiviyuPetFenXiang();
    const growth = `${this.model.score}`;
    ChatCtrl.instance.sendChatMessage([ChatChannel.own, Kind.broadcast, BROADCAST, "", virtualItem, [], [growth]]);
  }
}
