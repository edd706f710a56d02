/*
 * Carries item messages between the server and `BagModel`. The public methods only publish
 * requests; answers arrive later through the handlers that `setup` subscribes. Those handlers
 * write to the model first and then raise events, so listeners read fresh data. Replies with a
 * result code use 0 for success, and other codes go to `noticeError`.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { openAlert } from "../commonAlert/openAlert";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { WarDisplayCtrl } from "../warDisplay/WarDisplayCtrl";
import { BagModel } from "./BagModel";
import * as messages from "./messages";
import { showYields } from "./showYields";

const FURNACE = 108;
/**
 * `BagModel` works out further data for just these two bags: the item red point and the smelting
 * list.
 */
const ITEMS = 0;
const EQUIPMENT_BAG = 1;
/** Changes of the player that let him use other things. */
const GROWTH_EVENTS = ["PLAYER_EQUIPS_INITED", "PLAYER_WEAR_EQUIPS", "PLAYER_UPDATE_LEVEL", "PLAYER_BORN_LEV"] as const;

/** Speaks with the server about the player's items. */
export class BagCtrl extends BaseCtrl {
  static get instance(): BagCtrl {
    return BaseCtrl.single(BagCtrl);
  }

  /** Items that a feature uses with a request of its own. */
  readonly ownUses = new Map<number, (itemId: number, count: number) => void>();

  /**
   * Looked up at each use instead of being stored, so a model that is made anew is picked up.
   */
  private get model(): BagModel {
    return BagModel.instance;
  }

  override setup(): void {
    // Hands over a function, not the model, so that the lookup happens when the bag is needed.
    registerBag(() => BagModel.instance);
    const channel = Channel.instance;
    channel.subscribe(messages.bagContent, this, this.takeBag);
    channel.subscribe(messages.bagChanges, this, this.takeChanges);
    channel.subscribe(messages.itemUsed, this, this.tellResult);
    channel.subscribe(messages.itemsWorn, this, this.takeWorn);
    channel.subscribe(messages.giftOpened, this, this.tellResult);
    channel.subscribe(messages.itemsSmelted, this, this.takeYields);
    channel.subscribe(messages.furnace, this, this.takeFurnace);
    channel.subscribe(messages.itemsRecycled, this, this.showRecycled);
    const { dispatcher } = GlobalData;
    for (const type of GROWTH_EVENTS) dispatcher.on(type, this, this.playerGrew);
    dispatcher.on("BAG_DATA_GOT", this, this.bagsCame);
    // Comes last, so that the handlers are in place before the bags can arrive.
    channel.publish(messages.askBags);
  }

  /** Uses some of a held stack. */
  useBagItemByIdUid(itemId: number, uid: number, count: number): void {
    Channel.instance.publish(messages.useItem, [itemId, uid, count]);
  }

  /** Turns gifts into what the player has chosen, so many of each. */
  openGift(uid: number, choices: readonly (readonly [itemId: number, count: number])[]): void {
    Channel.instance.publish(messages.openGift, [uid, choices]);
  }

  /**
   * Names held pieces by unique id. Nothing changes here until `itemsWorn` answers.
   */
  wear(uids: readonly number[]): void {
    Channel.instance.publish(messages.wearItems, [uids]);
  }

  smelt(uids: readonly number[]): void {
    Channel.instance.publish(messages.smeltItems, [uids]);
  }

  /**
   * Replaces the whole bag. Once bags 0 to 3 are there, the model raises `BAG_DATA_GOT` inside
   * this call, so before `BAG_UPDATE`.
   */
  private takeBag([bagId, records]: Replied<typeof messages.bagContent>): void {
    this.model.addItemsByBagId(bagId, records);
    GlobalData.dispatcher.event("BAG_UPDATE", bagId);
  }

  /** The bags are brought up to date first, since those who hear of a change read them. */
  private takeChanges([source, changes]: Replied<typeof messages.bagChanges>): void {
    // `changeItem` overwrites the stored record, so what it answers must be kept now: the gain
    // can't be worked out afterwards.
    const applied = changes.map(([bagId, record]) => ({
      bagId,
      record,
      before: this.model.changeItem(bagId, record),
    }));
    // A bag with several changes is worked through and announced once.
    const bagIds = new Set(changes.map(([bagId]) => bagId));
    for (const bagId of bagIds) this.model.bagChanged(bagId);
    const { dispatcher } = GlobalData;
    for (const { bagId, record, before } of applied) {
      const [id, count, uid, detail] = record;
      // The server sends new totals: a stack that goes from 4 to 9 has gained 5, and a new stack
      // counts in full.
      const gained = count - (before?.[1] ?? 0);
      // A removal reports the old record, since the new one has a count of 0. A stack that shrinks
      // but stays raises neither item event, just `BAG_UPDATE`.
      if (count <= 0) dispatcher.event("BAG_REMOVE_ITEM", [before ?? record]);
      else if (gained > 0) {
        dispatcher.event("BAG_ADD_ITEM", [record]);
        // The tip gets the gained amount, whereas `BAG_ADD_ITEM` carries the new total.
        const gain: ItemRecord = [id, gained, uid, detail];
        this.model.enterBagTip(bagId, source, gain);
      }
    }
    for (const bagId of bagIds) dispatcher.event("BAG_UPDATE", bagId);
  }

  /**
   * Accepts any reply that starts with a code, whatever follows it, so several messages can share
   * it.
   */
  private tellResult([code]: readonly [code: number, ...rest: readonly unknown[]]): void {
    if (code !== 0) noticeError(code);
  }

  private takeWorn(reply: Replied<typeof messages.itemsWorn>): void {
    this.tellResult(reply);
    if (reply[0] === 0) WarDisplayCtrl.instance.showRise();
  }

  /**
   * A failed reply stops after the notice, so its other fields never reach the furnace or the
   * sums.
   */
  private takeYields(reply: Replied<typeof messages.itemsSmelted>): void {
    this.tellResult(reply);
    if (reply[0] !== 0) return;
    // Adds to the sums before either branch below, because both are about showing them.
    this.model.updateSmeltInfo(reply);
    // A furnace that was closed meanwhile shows nothing any more.
    if (WindowManager.instance.isOpened(FURNACE)) GlobalData.dispatcher.event("SMELT_SUCCEED");
    else showYields();
  }

  /**
   * Turns each yield into an item record with uid 0 and no detail, as it stands for no held stack.
   */
  private showRecycled([yields]: Replied<typeof messages.itemsRecycled>): void {
    openAlert(
      900807,
      yields.map(([id, count]) => [id, count, 0, null] as const),
    );
  }

  private takeFurnace([level, exp]: Replied<typeof messages.furnace>): void {
    this.model.setFurnace(level, exp);
  }

  /**
   * The highest stage is set at once; the bags are gone through later, outside the event that
   * reported the growth.
   */
  private playerGrew(): void {
    this.model.setMaxStage(PlayerModel.instance.bornLev);
    timer.callLater(this, this.lookAgain);
  }

  /**
   * Renews what is derived from the bags. Their content is unchanged, so no `BAG_UPDATE` is
   * raised.
   */
  private lookAgain(): void {
    for (const bagId of [ITEMS, EQUIPMENT_BAG]) this.model.bagChanged(bagId);
  }

  /** Each further bag raises the event again. */
  private bagsCame(): void {
    timer.callLater(this, this.startTimers);
  }

  /**
   * `startAutoResolveTime` clears its timers before setting new ones, so a repeated start replaces
   * them instead of doubling them.
   */
  private startTimers(): void {
    this.model.startAutoResolveTime();
  }
}
