/*
 * Turns server messages about the player into changes of PlayerModel and into notices of what was
 * won. setup() binds a handler to each message; initBaseInfo() then stores the role's base tuple,
 * tells the host and starts the features. Handlers for totals work out the gain before they
 * overwrite the old total, and until the tuple has come no gain is announced. Gains go to
 * DropNoticeManager, to a feature's own taker, or into a list that waits for a draw's animation.
 */
import { GlobalData } from "../../base/GlobalData";
import { LocalData } from "../../base/LocalData";
import { AppPlatform } from "../../base/platform/AppPlatform";
import { PlatParams } from "../../base/platform/PlatParams";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { TraceUtils } from "../../utils/TraceUtils";
import { BagModel } from "../bag/BagModel";
import type { ShowRewardType } from "../bag/GainNotices";
import { BaseCtrl } from "../common/BaseCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { CreateRoleModel } from "../createRole/CreateRoleModel";
import { LayerManager } from "../layer/LayerManager";
import { Launcher } from "../login/Launcher";
import type { BaseTuple } from "../login/messages";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { bagOfPlayer } from "./bag";
import { BOUND_INGOT, COPPER, EXPERIENCE, INGOT, itemOfIncome, SKILL_CURRENCY, STAR_GLOW } from "./currencies";
import { shareInvitation } from "./invitation";
import type { ItemRecord } from "./messages";
import * as messages from "./messages";
import { PlayerModel } from "./PlayerModel";

const TREASURE_HUNT = 37;
const FIGHT = 2;
/** Draws show their gains when their animation has ended. */
const DRAWS = [60, 81, 112, 135, 146, 151];
/**
 * The show type that sends notices to the bottom; 0 means no notice, and any other value leaves
 * them in the usual place.
 */
const AT_BOTTOM = 2;
const UI_LAYER = 4;
/**
 * The equipment parts searched for something better in the bag.
 */
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/** This host takes a login only a moment after its page has told of the game. */
const SLOW_WEB_KIND = 4;
const SLOW_LOGIN_MS = 1500;

/**
 * Builds a bare item record, so that currencies and experience pass through the same notices as
 * items.
 */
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
  /**
   * Gains of draws, gathered until delayedPutInAddItems() takes them. They outlast a reconnect of
   * the same role but not a change of role.
   */
  private _delayedArrItem: ItemRecord[] = [];
  /** Once in a run, whoever plays. */
  private _autoShare = false;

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
    // The message names no source, so the model's setter works out and announces the gain itself.
    channel.subscribe(messages.honour, this, ([amount]: Replied<typeof messages.honour>) => {
      this.model.tiantiHonor = amount;
    });
    channel.subscribe(messages.loginRewardOnce, this, this.s2cLoginReawrdOneTimeData);
    channel.subscribe(messages.loginDays, this, this.s2cLoginReward2Info);
    channel.subscribe(messages.spiritEnergy, this, this.updateTonglingEnergy);
    // Better equipment can turn up through the bag as well as through a change of what is worn;
    // the two equipment handlers call the check directly.
    GlobalData.dispatcher.on("BAG_DATA_GOT", this, this.checkPartRP);
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.checkPartRP);
  }

  /** The login, or the new role, is accepted: from here on the features live. */
  initBaseInfo(actorId: number, baseInfo: BaseTuple, isCreateRole: boolean): void {
    CreateRoleModel.instance.resetCreateTime();
    // What another role won must not be shown to this one.
    if (actorId !== this.model.actorId) this._delayedArrItem = [];
    // Has to follow the comparison above, which would otherwise find the ids equal and pass one
    // role's held gains on to the next.
    this.model.actorId = actorId;
    AppPlatform.setCrashID(actorId);
    LocalData.init(actorId);
    // From here on showTypeOf() can let gains through, and pushes have a tuple to be written into.
    this.model.playerBaseAttr = baseInfo;
    Launcher.instance.syncTime();
    if (isCreateRole && PlatParams.newRegister === 1) PlatParams.playerRegister();
    // On the slow host the login is told 1500 ms later, thus after the steps below; elsewhere it
    // precedes them.
    if (PlatParams.webKind === SLOW_WEB_KIND) timer.after(SLOW_LOGIN_MS, PlatParams, PlatParams.playerLogin);
    else PlatParams.playerLogin();
    PlatParams.recordStep(10240);
    if (isCreateRole) {
      PlatParams.playerCreate();
      PlatParams.recordStep(10220);
    }
    GlobalData.dispatcher.event("LOGIN_SUCCESS");
    // Goes out before ModulesUtil.init(), so the request for equipment is already on its way when
    // the features set themselves up.
    this.getActorEquip();
    // A new login asks for the day while the features are set up; after a lost connection nobody else does.
    if (this.model.openDay !== 0) this.getServerDay();
    TraceUtils.log("消息 ModulesUtil init start ");
    ModulesUtil.init();
    LayerManager.instance.showDebugInfo("", "", "", "moduleInited");
    TraceUtils.log("消息 ModulesUtil init complete ");
    // Without a share hook the flag stays unset, so a later login in the same run can still share.
    if (this._autoShare || !PlatParams.onAutoShare) return;
    this._autoShare = true;
    shareInvitation(actorId);
  }

  getServerDay(): void {
    Channel.instance.publish(messages.askServerDay);
  }

  getActorEquip(): void {
    Channel.instance.publish(messages.askEquips);
  }

  /** A draw's animation has ended: shows what was held back. */
  delayedPutInAddItems(): void {
    // The list is swapped for an empty one before the notices get it, so a repeated call shows
    // nothing twice.
    const items = this._delayedArrItem;
    this._delayedArrItem = [];
    if (items.length > 0) DropNoticeManager.instance.addItems(items);
  }

  /** Lights the point of better equipment in the bag. */
  checkPartRP(): void {
    // Without a registered bag there is no map, no part matches, and the point goes dark.
    const best = bagOfPlayer()?.getBestEquipDic();
    RedPointCtrl.instance.setRPProperty(
      "equipPartRP",
      PARTS.some((part) => best?.get(part)),
    );
  }

  private updateTotalAttr([attrs]: Replied<typeof messages.totalAttributes>): void {
    this.model.playerTotolAttrs = attrs;
  }

  /**
   * The gain comes with the message and is not a difference of totals, since experience can fall
   * on a new level: from 340 at level 12 to 20 at level 13 with 80 added, the difference would be
   * -320.
   */
  private updateExp([exp, added, source, level]: Replied<typeof messages.experience>): void {
    // Compared before updateLevel() overwrites the old level. Without a tuple the level is
    // compared with itself, so nothing counts as a rise.
    const hasRisen = level > (this.model.playerBaseAttr?.[4] ?? level);
    this.model.updateLevel(level);
    this.model.updateExp(exp);
    if (hasRisen) PlatParams.playerLevelUp();
    if (added > 0) this.announce([gain(EXPERIENCE, added)], source);
  }

  /** Brings the new totals; what is more than before is the gain. */
  private UpdateMoney(push: Replied<typeof messages.money>): void {
    const [ingot, boundIngot, copper, source] = push;
    const { model } = this;
    // Bound ingots are read without the free ones. With 30 bound and 100 free the default would
    // return 130, and a push of 31 would look like a loss of 99 instead of a gain of 1.
    const gains = [
      gain(COPPER, copper - model.copper),
      gain(INGOT, ingot - model.ingot),
      gain(BOUND_INGOT, boundIngot - model.getCurrencyById(BOUND_INGOT, false)),
    ];
    // Must stay below the differences: it writes the new totals into the tuple they are taken
    // from, and each would come out as 0.
    model.UpdateMoney(push);
    // Spending gives a negative difference and an unchanged total gives 0; neither is a gain.
    const won = gains.filter(([, amount]) => amount > 0);
    this.announce(won, source, source === TREASURE_HUNT);
  }

  private updateZQ([amount, source]: Replied<typeof messages.skillCurrency>): void {
    // Read before the model takes the new amount; a total of 10 over a stored 7 announces 3.
    const added = amount - this.model.getCurrencyById(SKILL_CURRENCY);
    this.model.updateZQ(amount);
    if (added > 0) this.announce([gain(SKILL_CURRENCY, added)], source, source === TREASURE_HUNT);
  }

  private UpdateXingmang([amount, source]: Replied<typeof messages.starGlow>): void {
    const added = amount - this.model.getCurrencyById(STAR_GLOW);
    this.model.UpdateXingmang(amount);
    if (added > 0) this.announce([gain(STAR_GLOW, added)], source);
  }

  /**
   * Income pushes only announce; the totals come with messages of their own. The first rule that
   * fits decides: a silent source is dropped, then come a feature's taker, the held list for
   * draws, the fight rule and the plain notice.
   */
  private updateIncome([incomes, source]: Replied<typeof messages.incomes>): void {
    if (this.showTypeOf(source) === 0) return;
    // An income type without an item yields no positive id and is left out, so takers and notices
    // get real items only.
    const gains = incomes
      .map(([type, amount, itemId]) => gain(itemOfIncome(type, itemId), amount))
      .filter(([itemId]) => itemId > 0);
    // A taker gets the list even when no gain is left in it, and the notices are then passed over.
    const taker = this.gainTakers.get(source);
    if (taker) taker(gains);
    else if (DRAWS.includes(source)) this._delayedArrItem.push(...gains);
    else if (source !== FIGHT) this.announce(gains, source);
    else if (gains.length > 0 && LayerManager.instance.getLayerById(UI_LAYER)?.numChildren === 0) {
      DropNoticeManager.instance.addItems(gains);
    }
  }

  /**
   * Looks the source up itself, so callers need not check whether the gain may be shown. The last
   * flag marks treasure hunts, whose gains get a window of their own.
   */
  private announce(gains: readonly ItemRecord[], source: number, isXunbao = false): void {
    const type = this.showTypeOf(source);
    if (type !== 0) DropNoticeManager.instance.addItems(gains, type === AT_BOTTOM, isXunbao);
  }

  /** Before the base tuple has come nothing is a gain: the tuple holds the same totals. */
  private showTypeOf(source: number): ShowRewardType {
    // Returning 0 without a tuple also covers totals pushed early: measured against an empty
    // model, 150 ingots would pass for a gain of 150.
    return this.model.playerBaseAttr ? BagModel.instance.getShowRewardType(source) : 0;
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

  /**
   * Brings the whole set worn and replaces what the model holds, while updateActorEquip() brings
   * changes alone. The check comes after the model is up to date.
   */
  private GetActorEquipReply([parts]: Replied<typeof messages.wornEquips>): void {
    this.model.setEquips(parts);
    this.checkPartRP();
  }

  private updateActorEquip([parts]: Replied<typeof messages.changedEquips>): void {
    this.model.wearEquips(parts);
    this.checkPartRP();
  }

  private GetServerDayReply([openDay, addDay]: Replied<typeof messages.serverDay>): void {
    // Set before the day, because setOpenDay() raises the event and its listeners must find day
    // and offset from the same answer.
    this.model.addDay = addDay;
    this.setOpenDay(openDay);
  }

  /** A new day on the server; before the first answer it would stand without its offset. */
  private UpdateServerDay([openDay]: Replied<typeof messages.serverDayPush>): void {
    if (this.model.openDay !== 0) this.setOpenDay(openDay);
  }

  /**
   * Shared by the answer and the daily push, so that both raise the same event after the day is
   * stored.
   */
  private setOpenDay(openDay: number): void {
    this.model.openDay = openDay;
    GlobalData.dispatcher.event("SERVER_DAY_CHANGE");
  }

  private s2cLoginReawrdOneTimeData([flag]: Replied<typeof messages.loginRewardOnce>): void {
    this.model.loginRewardOneTimeData = flag;
  }

  private s2cLoginReward2Info(info: Replied<typeof messages.loginDays>): void {
    // Keeps the message's whole triple, then tells listeners, who can read it back from the model.
    this.model.loginAddup = info;
    GlobalData.dispatcher.event("LOGIN_REWARD2_UPDATE");
  }

  private updateTonglingEnergy([current, max]: Replied<typeof messages.spiritEnergy>): void {
    this.model.setTonglingEnergy(current, max);
  }
}
