/*
 * Checks what lasts for one login and what must not outlive it. The first test follows plain
 * singletons, the second the calls that controllers get, the third what controllers listen to.
 * ModulesUtil keeps its state in static fields, so each test leaves it reset for the next one.
 */
import { expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { serverTime } from "../login/messages";
import { BaseCtrl } from "./BaseCtrl";
import { ModulesUtil } from "./ModulesUtil";

const ended: string[] = [];
class Bag {
  reset(): void {
    ended.push("bag");
  }
}
class Shop {
  /**
   * Making a shop makes the bag too, while the shop itself is still under construction; the shop
   * must still come first in the order.
   */
  readonly bag = ModulesUtil.getInstance(Bag);
  reset(): void {
    ended.push("shop");
  }
}

it("keeps one instance for a login, and resets all in the order of their first use, whoever was made anew since", () => {
  const shop = ModulesUtil.getInstance(Shop);
  expect(ModulesUtil.getInstance(Bag)).toBe(shop.bag);
  // Clearing empties the place of the shop but keeps it, so the new shop is still reset before the
  // bag.
  ModulesUtil.clearInstance(Shop);
  expect(ModulesUtil.hasInstance(Shop)).toBe(false);
  expect(ModulesUtil.getInstance(Shop)).not.toBe(shop);
  ModulesUtil.reset();
  expect(ended).toEqual(["shop", "bag"]);
  ModulesUtil.reset();
  // The second reset finds no instances and adds nothing to the list; the next use makes a new
  // bag.
  expect([ended.length, ModulesUtil.getInstance(Bag) === shop.bag]).toEqual([2, false]);
});

it("sets every controller up once for each login and disposes of all, whichever of them fails", () => {
  const told: string[] = [];
  class Mail extends BaseCtrl {
    override setup(): void {
      told.push("mail set up");
      // The error skips the rest of the set-up for this controller only; Pets must still get its
      // turn.
      throw new Error("no post today");
    }
    override requstData(): void {
      told.push("mail asks");
    }
    override dispose(): void {
      told.push("mail ends");
      throw new Error("no way out");
    }
  }
  class Pets extends Mail {
    override setup(): void {
      told.push("pets set up");
    }
    override redDotInit(): void {
      told.push("pets tied");
    }
    /**
     * Overridden to stay silent, since the inherited method would note "mail asks" a second time.
     */
    override requstData(): void {}
    override dispose(): void {
      told.push("pets end");
    }
  }
  vi.spyOn(console, "error").mockImplementation(() => {});
  ModulesUtil.setInitAry([() => BaseCtrl.single(Mail), () => BaseCtrl.single(Pets)]);
  const login = ["mail set up", "pets set up", "pets tied", "mail asks", "mail ends", "pets end"];
  for (let logins = 1; logins <= 2; logins++) {
    // Each step is called twice, and the second call must change nothing.
    for (let i = 0; i < 2; i++) ModulesUtil.init();
    for (let i = 0; i < 2; i++) ModulesUtil.reqestInit();
    for (let i = 0; i < 2; i++) ModulesUtil.reset();
    // The notes pile up over both logins, so after the second one the whole sequence is expected
    // twice.
    expect(told).toEqual(Array(logins).fill(login).flat());
  }
});

it("begins a second login clean: replies, events and timers of the first one reach nobody any more", () => {
  const heard: string[] = [];
  let logins = 0;
  class Clock extends BaseCtrl {
    /**
     * Numbers the instances, so each note tells which login's controller has heard something.
     */
    readonly login = ++logins;
    override setup(): void {
      Channel.instance.subscribe(serverTime, this, () => heard.push(`reply ${this.login}`));
      GlobalData.dispatcher.on("on_zero_time", this, () => heard.push(`event ${this.login}`));
      timer.every(10, this, () => heard.push(`timer ${this.login}`));
    }
  }
  const line = new GameLine();
  ModulesUtil.setInitAry([() => BaseCtrl.single(Clock)]);
  ModulesUtil.init();
  ModulesUtil.reset();
  ModulesUtil.init();
  line.say(serverTime, [1]);
  GlobalData.dispatcher.event("on_zero_time");
  timer.update(timer.now + 10);
  // The first controller took the same three subscriptions; any "1" in this list would mean that
  // it is still reached.
  expect(heard).toEqual(["reply 2", "event 2", "timer 2"]);
  ModulesUtil.reset();
});
