/*
 * Keeps the sale as the server tells it and, beside it, a stock that falls by chance on this
 * device. News goes through keep, after which dateUpdate takes up the stored stock or deals a new
 * one. Then chooseTimer picks one of two timers: minusCount while the player may still buy,
 * isBuyThenMinus once he has had his share. Stock and stop are stored under the player's id, so
 * the play goes on after a restart. Events tell the panel and the controller what has changed.
 */
import type { RowOf } from "../../../content/table";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Sale } from "./messages";

/**
 * Ids of settings in BlendCfg. START, STEP and STOP hold a lower and an upper bound for between;
 * of INTERVAL the first number is used.
 */
const [START, INTERVAL, STEP, STOP] = [57001, 57002, 57003, 57004];
const MINUTE = 60_000;
const DAY = 86_400_000;
const BEFORE_MIDNIGHT = 2000;
/** Once the player has had his share, the rest goes quickly, but never quite. */
const [LATE_STEP, LATE_REST] = [5, 2];

const between = (paramId: number): number => {
  const [least = 0, most = 0] = BlendCfg.instance.getIntParam(paramId) ?? [];
  // The upper bound is not reached when both are whole numbers: 3 and 8 give 3 to 7. A missing
  // setting gives 0.
  return Math.floor(Math.random() * (most - least) + least);
};
/** Days of this device. */
const dayAt = (time: number): number => (time - new Date(time).getTimezoneOffset() * MINUTE) / DAY;

/**
 * The flash sale beside the ranking by points. The server counts what the player has bought; how many are left for all is
 * this device's own play: each day it begins somewhere, falls step by step and stops before all are gone.
 */
export class SoaringPanicBuyingGiftModel {
  static get instance(): SoaringPanicBuyingGiftModel {
    return ModulesUtil.getInstance(SoaringPanicBuyingGiftModel);
  }

  cuyType = 1;
  count = 0;
  totalCount = 0;
  /**
   * The moment at which the time runs out, on the server's clock, not a span.
   */
  restTm = 0;
  /** It counts as over until the server says otherwise. */
  endFlag = 1;
  totalCountRandom = 0;
  stopCountRandom = 0;
  /**
   * Tells that minusCount is at work; buyTimeIsRum does the same for isBuyThenMinus. Both are
   * raised by the first tick, not when the timer is set.
   */
  timerIsRun = false;
  buyTimeIsRum = false;
  outTime = 0;

  constructor() {
    timer.every(1000, this, this.timeOut);
  }

  /** Nothing goes on for an account that has left. */
  reset(): void {
    // This also ends the check for midnight that the constructor has started.
    timer.clearOwner(this);
  }

  get row(): RowOf<"rush_buy_fs"> | null {
    return DataCfg.getCfgById("rush_buy_fs", this.cuyType);
  }

  /** How often the player may still buy. */
  get ownRest(): number {
    // Without a row the answer is 1, not 0, so that chooseTimer does not take the player for one
    // who has had his share.
    return this.row ? this.row.count - this.count : 1;
  }

  // ---- what the server tells

  private keep([, totalCount, count, [cuyType, left, endFlag]]: Sale): void {
    Object.assign(this, { totalCount, count, cuyType, endFlag, restTm: left + GlobalData.serverTime });
  }

  getInfo(sale: Sale): void {
    // The news must be kept first, because dateUpdate may choose a timer by ownRest, which depends
    // on the new count.
    this.keep(sale);
    this.dateUpdate();
    this.setRP();
  }

  updateInfo(sale: Sale | null): void {
    if (!sale) return;
    this.keep(sale);
    GlobalData.dispatcher.event("SOARING_PANICBUYINGGIFT_UPDATE");
    // The controller answers this event with dateUpdate, and that is how the stock is taken up
    // after a change.
    GlobalData.dispatcher.event("SOARING_PANICBUYINGGIFT_NEXT_DAY_UPDATE");
  }

  setRP(): void {
    const canBuy = this.endFlag === 0 && this.row !== null && this.row.count !== this.count;
    RedPointCtrl.instance.setRPProperty("soaringPanicBuyingGifRP", canBuy);
  }

  getIsLingQu(): boolean {
    return this.row !== null && this.totalCount !== 0 && this.row.count !== this.count;
  }

  // ---- what this device plays

  private read(stem: string): string | null {
    // A blank entry counts as missing, which is how removeItem clears one. A stock of 0 is stored
    // as the text "0" and is still found.
    return deviceStorage.get(`${PlayerModel.instance.actorId}${stem}`) || null;
  }

  private write(stem: string, value: number | ""): void {
    deviceStorage.set(`${PlayerModel.instance.actorId}${stem}`, `${value}`);
  }

  private keepStock(): void {
    this.write(localStorageStrKey.stock, this.totalCountRandom);
  }

  dateUpdate(): void {
    // No stock means a new day or a new player, and a fresh one is dealt. Otherwise the stored one
    // goes on, and the timer is set only if there is still something to fall and minusCount is not
    // running.
    const stock = this.read(localStorageStrKey.stock);
    if (stock === null) this.dealCount();
    else {
      const stop = this.read(localStorageStrKey.stop);
      if (stop === null) this.creatNotBuy();
      else this.stopCountRandom = Number(stop);
      this.totalCountRandom = Number(stock);
      if (this.totalCountRandom > this.stopCountRandom && !this.timerIsRun) this.chooseTimer();
    }
    this.setRP();
    GlobalData.dispatcher.event("SOARING_PANICBUYINGGIFT_UPDATE");
  }

  private dealCount(): void {
    this.creatNotBuy();
    this.totalCountRandom = between(START);
    this.keepStock();
    if (!this.timerIsRun) this.chooseTimer();
  }

  private creatNotBuy(): void {
    this.stopCountRandom = between(STOP);
    this.write(localStorageStrKey.stop, this.stopCountRandom);
  }

  private chooseTimer(): void {
    const [interval = 0] = BlendCfg.instance.getIntParam(INTERVAL) ?? [];
    if (this.ownRest === 0) {
      // The late fall is already running, and setting it anew would be of no use.
      if (this.buyTimeIsRum) return;
      this.timerIsRun = false;
      timer.clear(this, this.minusCount);
      timer.every(interval, this, this.isBuyThenMinus);
      return;
    }
    this.buyTimeIsRum = false;
    timer.clear(this, this.isBuyThenMinus);
    timer.every(interval, this, this.minusCount);
  }

  private minusCount(): void {
    this.timerIsRun = true;
    const next = this.totalCountRandom - between(STEP);
    // A step that would pass the stop is not taken at all. With a stop of 5 and a step of 4, a
    // stock of 20 becomes 16, but a stock of 7 stays 7 and the timer ends.
    const goesOn = this.totalCountRandom > this.stopCountRandom && next >= this.stopCountRandom;
    if (goesOn) this.totalCountRandom = Math.max(0, next);
    this.keepStock();
    if (goesOn) {
      GlobalData.dispatcher.event("SOARING_PANICBUYINGGIFT_COUNT_UPDATE");
      return;
    }
    this.timerIsRun = false;
    timer.clear(this, this.minusCount);
  }

  private isBuyThenMinus(): void {
    this.buyTimeIsRum = true;
    if (this.totalCountRandom > 0) {
      // Takes 0 to 4 at a time: 9 may become 5, and 4 less 3 is held at 2.
      const next = this.totalCountRandom - Math.floor(Math.random() * LATE_STEP);
      this.totalCountRandom = Math.max(LATE_REST, next);
      this.keepStock();
      GlobalData.dispatcher.event("SOARING_PANICBUYINGGIFT_COUNT_UPDATE");
      return;
    }
    this.keepStock();
    this.buyTimeIsRum = false;
    timer.clear(this, this.isBuyThenMinus);
  }

  /** The player has bought one. */
  isBuy(): void {
    this.totalCountRandom = Math.max(0, this.totalCountRandom - 1);
    this.keepStock();
    GlobalData.dispatcher.event("SOARING_PANICBUYINGGIFT_COUNT_UPDATE");
    if (this.ownRest === 0) this.chooseTimer();
  }

  // ---- from day to day

  openPanel(): void {
    this.outTime = GlobalData.serverTime;
    const last = this.read(localStorageStrKey.checked);
    // Whole local days are compared: a visit at 23:50 and one at 00:10 count as two days, though
    // 20 minutes lie between. The old entry has to be read before it is overwritten below.
    if (last && Math.floor(dayAt(this.outTime)) <= Math.floor(dayAt(Number(last)))) return;
    this.write(localStorageStrKey.checked, this.outTime);
    if (!last) return;
    this.removeItem();
    this.dateUpdate();
  }

  private timeOut(): void {
    const day = dayAt(GlobalData.serverTime);
    // The part of the day still to come, in milliseconds: at 23:59:58.5 it is 1500, and the stock
    // is cleared. The window of two seconds suits a check that runs once a second.
    if ((Math.ceil(day) - day) * DAY <= BEFORE_MIDNIGHT) this.removeItem();
  }

  private removeItem(): void {
    // Entries, timers and flags must be cleared before the events go out. The last event leads
    // through the controller to dateUpdate, which then finds no stock, deals a new one and is free
    // to set a timer.
    for (const stem of [localStorageStrKey.stock, localStorageStrKey.stop]) this.write(stem, "");
    timer.clear(this, this.minusCount);
    timer.clear(this, this.isBuyThenMinus);
    this.timerIsRun = false;
    this.buyTimeIsRum = false;
    for (const event of [
      "SOARING_PANICBUYINGGIFT_UPDATE",
      "SOARING_PANICBUYINGGIFT_COUNT_UPDATE",
      "SOARING_PANICBUYINGGIFT_NEXT_DAY_UPDATE",
    ] as const) {
      GlobalData.dispatcher.event(event);
    }
  }
}

/** What the device keeps for each player. */
const localStorageStrKey = {
  stock: "SoaringPanicBuyingGiftModel",
  stop: "SoaringPanicBuyingGiftModelNotBuy",
  checked: "SoaringPanicBuyingGiftModelOutTime",
} as const;
