/*
 * Turns the rewards of a feeding into the item list and the repeat buttons that DrawResult shows.
 * The buttons rest on GuoqingModel.type, which the pet's view sets before it asks for a feeding,
 * so they offer the same food again.
 */
import { DrawResult } from "../commonAlert/DrawResult";
import type { AlertParams, Prize } from "../commonAlert/openAlert";
import type { ItemRecord } from "../player/messages";
import { GuoqingCtrl } from "./GuoqingCtrl";
import { GuoqingModel } from "./GuoqingModel";

/** What feeding has brought, with the way to go on. */
export class FeedingGains extends DrawResult {
  protected override setOpenParam(param: unknown): void {
    const model = GuoqingModel.instance;
    const food = model.foods[model.type];
    const [item = 0, price = 0] = food?.cost[0] ?? [];
    // The Set merges equal counts, so when timesOf gives 1 a single button stays. At a price of 3,
    // ten times cost 30. Without a food row there are no buttons.
    const again = food
      ? [...new Set([1, model.timesOf(food)])].map((times) => ({
          label: `投喂${times}次`,
          cost: [item, price * times] as const,
          draw: () => GuoqingCtrl.instance.ActivityGamePetDrawReq(food.id, times),
        }))
      : [];
    const rewards = (param ?? []) as readonly Prize[];
    const items = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    super.setOpenParam([items, again] satisfies AlertParams[315]);
  }
}
