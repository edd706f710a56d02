import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { TraceUtils } from "../../utils/TraceUtils";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { CreateRoleModel } from "../createRole/CreateRoleModel";
import { LayerManager } from "../layer/LayerManager";
import { Launcher } from "../login/Launcher";
import type { BaseTuple } from "../login/messages";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { BOUND_INGOT, COPPER, EXPERIENCE, INGOT, itemOfIncome, SKILL_CURRENCY, STAR_GLOW } from "./currencies";
import type { ItemRecord } from "./messages";
import * as messages from "./messages";
import { PlayerModel } from "./PlayerModel";

const TREASURE_HUNT = 37;
const FIGHT = 2;
/** Draws show their gains when their animation has ended. */
const DRAWS = [60, 81, 112, 135, 146, 151];
const AT_BOTTOM = 2;
const UI_LAYER = 4;

const gain = (itemId: number, amount: number): ItemRecord => [itemId, amount, 0, null];

/** Takes the gains of one source instead of the drop notices. */
export type GainTaker = (gains: readonly ItemRecord[]) => void;

/** Feeds the player's model with what the server tells, and announces gains. */
export class PlayerCtrl extends BaseCtrl {
  static get instance(): PlayerCtrl {
    return BaseCtrl.single(PlayerCtrl);
  }

  /** Features that show the gains of a source themselves. */
  readonly gainTakers = new Map<number, GainTaker>();
  private _delayedArrItem: ItemRecord[] = [];

  private get model(): PlayerModel {
    return PlayerModel.instance;
  }

  /** Runs before the first login and at every reconnect. */
  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.totalAttributes, this, this.updateTotalAttr);
    channel.subscribe(messages.experience, this, this.updateExp);
    channel.subscribe(messages.money, this, this.UpdateMoney);
    channel.subscribe(messages.wornEquips, this, this.GetActorEquipReply);
    channel.subscribe(messages.changedEquips, this, this.updateActorEquip);
    channel.subscribe(messages.fightValue, this, this.UpdateFight);
    channel.subscribe(messages.skillCurrency, this, this.updateZQ);
    channel.subscribe(messages.incomes, this, this.updateIncome);
    channel.subscribe(messages.itemScore, this, this.onUpdateItemScore);
    channel.subscribe(messages.serverDayPush, this, this.UpdateServerDay);
    channel.subscribe(messages.serverDay, this, this.GetServerDayReply);
    channel.subscribe(messages.speedTime, this, this.UpdateSpeedTime);
    channel.subscribe(messages.starGlow, this, this.UpdateXingmang);
    channel.subscribe(messages.loginRewardOnce, this, this.s2cLoginReawrdOneTimeData);
    channel.subscribe(messages.loginDays, this, this.s2cLoginReward2Info);
  }

  /** The login, or the new role, is accepted: from here on the features live. */
  initBaseInfo(actorId: number, baseInfo: BaseTuple, isCreateRole: boolean): void {
    CreateRoleModel.instance.resetCreateTime();
    // What another role won must not be shown to this one.
    if (actorId !== this.model.actorId) this._delayedArrItem = [];
    this.model.actorId = actorId;
    this.model.playerBaseAttr = baseInfo;
    Launcher.instance.syncTime();
    if (isCreateRole && PlatParams.newRegister === 1) PlatParams.playerRegister();
    PlatParams.playerLogin();
    PlatParams.recordStep(10240);
    if (isCreateRole) {
      PlatParams.playerCreate();
      PlatParams.recordStep(10220);
    }
    GlobalData.dispatcher.event("LOGIN_SUCCESS");
    this.getActorEquip();
    TraceUtils.log("消息 ModulesUtil init start ");
    ModulesUtil.init();
    TraceUtils.log("消息 ModulesUtil init complete ");
  }

  getServerDay(): void {
    Channel.instance.publish(messages.askServerDay);
  }

  getActorEquip(): void {
    Channel.instance.publish(messages.askEquips);
  }

  /** A draw's animation has ended: shows what was held back. */
  delayedPutInAddItems(): void {
    const items = this._delayedArrItem;
    this._delayedArrItem = [];
    if (items.length > 0) DropNoticeManager.instance.addItems(items);
  }

  private updateTotalAttr([attrs]: Replied<typeof messages.totalAttributes>): void {
    this.model.playerTotolAttrs = attrs;
  }

  private updateExp([exp, added, source, level]: Replied<typeof messages.experience>): void {
    this.model.updateLevel(level);
    this.model.updateExp(exp);
    this.announce([gain(EXPERIENCE, added)], source);
  }

  /** Brings the new totals; what is more than before is the gain. */
  private UpdateMoney(push: Replied<typeof messages.money>): void {
    const [ingot, boundIngot, copper, source] = push;
    const { model } = this;
    const gains = [
      gain(COPPER, copper - model.copper),
      gain(INGOT, ingot - model.ingot),
      gain(BOUND_INGOT, boundIngot - model.getCurrencyById(BOUND_INGOT, false)),
    ];
    this.announce(gains, source, source === TREASURE_HUNT);
    model.UpdateMoney(push);
  }

  private updateZQ([amount, source]: Replied<typeof messages.skillCurrency>): void {
    const added = amount - this.model.getCurrencyById(SKILL_CURRENCY);
    this.model.updateZQ(amount);
    this.announce([gain(SKILL_CURRENCY, added)], source, source === TREASURE_HUNT);
  }

  private UpdateXingmang([amount, source]: Replied<typeof messages.starGlow>): void {
    const added = amount - this.model.getCurrencyById(STAR_GLOW);
    this.model.UpdateXingmang(amount);
    this.announce([gain(STAR_GLOW, added)], source);
  }

  private updateIncome([incomes, source]: Replied<typeof messages.incomes>): void {
    if (BagModel.instance.getShowRewardType(source) === 0) return;
    const gains = incomes
      .map(([type, amount, itemId]) => gain(itemOfIncome(type, itemId), amount))
      .filter(([itemId]) => itemId > 0);
    const taker = this.gainTakers.get(source);
    if (taker) taker(gains);
    else if (DRAWS.includes(source)) this._delayedArrItem.push(...gains);
    else if (source !== FIGHT) this.announce(gains, source);
    else if (LayerManager.instance.getLayerById(UI_LAYER)?.numChildren === 0) this.announce(gains, source);
  }

  private announce(gains: readonly ItemRecord[], source: number, isXunbao = false): void {
    const shown = gains.filter(([, amount]) => amount > 0);
    if (shown.length === 0) return;
    const type = BagModel.instance.getShowRewardType(source);
    if (type !== 0) DropNoticeManager.instance.addItems(shown, type === AT_BOTTOM, isXunbao);
  }

  private onUpdateItemScore(score: Replied<typeof messages.itemScore>): void {
    this.model.onUpdateItemScore(score);
  }

  private UpdateFight([fight]: Replied<typeof messages.fightValue>): void {
    this.model.UpdateFight(fight);
  }

  private UpdateSpeedTime([time]: Replied<typeof messages.speedTime>): void {
    this.model.UpdateSpeedTime(time);
  }

  private GetActorEquipReply([parts]: Replied<typeof messages.wornEquips>): void {
    this.model.setEquips(parts);
  }

  private updateActorEquip([parts]: Replied<typeof messages.changedEquips>): void {
    this.model.wearEquips(parts);
  }

  private GetServerDayReply([openDay, addDay]: Replied<typeof messages.serverDay>): void {
    this.model.addDay = addDay;
    this.setOpenDay(openDay);
  }

  /** A new day on the server; before the first answer it would stand without its offset. */
  private UpdateServerDay([openDay]: Replied<typeof messages.serverDayPush>): void {
    if (this.model.openDay !== 0) this.setOpenDay(openDay);
  }

  private setOpenDay(openDay: number): void {
    this.model.openDay = openDay;
    GlobalData.dispatcher.event("SERVER_DAY_CHANGE");
  }

  private s2cLoginReawrdOneTimeData([flag]: Replied<typeof messages.loginRewardOnce>): void {
    this.model.loginRewardOneTimeData = flag;
  }

  private s2cLoginReward2Info(info: Replied<typeof messages.loginDays>): void {
    this.model.loginAddup = info;
    GlobalData.dispatcher.event("LOGIN_REWARD2_UPDATE");
  }
}
