import { expect, it } from "vitest";
import { ModulesUtil } from "./ModulesUtil";

const ended: string[] = [];
class Bag {
  reset(): void {
    ended.push("bag");
  }
}
class Shop {
  readonly bag = ModulesUtil.getInstance(Bag);
  reset(): void {
    ended.push("shop");
  }
}

it("keeps one instance for a login, and resets all in the order of their first use, whoever was made anew since", () => {
  const shop = ModulesUtil.getInstance(Shop);
  expect(ModulesUtil.getInstance(Bag)).toBe(shop.bag);
  ModulesUtil.clearInstance(Shop);
  expect(ModulesUtil.hasInstance(Shop)).toBe(false);
  expect(ModulesUtil.getInstance(Shop)).not.toBe(shop);
  ModulesUtil.reset();
  expect(ended).toEqual(["shop", "bag"]);
  ModulesUtil.reset();
  expect([ended.length, ModulesUtil.getInstance(Bag) === shop.bag]).toEqual([2, false]);
});
