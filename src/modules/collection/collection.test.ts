/*
 * Checks with the content tables which red points checkRP lights, which window an item's way leads
 * to, and how unique pieces activate themselves. Each test starts with a new CollectionModel; hold
 * sets the bag and told plays the server's message. The request to raise is replaced by a spy, so
 * its calls can be compared and nothing is sent.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import rows from "../../../content/rows/collection";
import { useTables } from "../../../tools/tables/useTables";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { registerBag } from "../player/bag";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { APPRAISAL_POINTS } from "./appraisal";
import { CollectionModel } from "./CollectionModel";
import { collectionCtrl } from "./collectionCtrl";
import feature from "./feature";
import type { CollectionRecord, SlotRecord } from "./messages";

const [MASK, SCROLL, PEARL, MIRROR, TOAD, RELIC] = [18850002, 18850018, 18860043, 18860044, 18860033, 11630001];
const raise = vi.spyOn(collectionCtrl.instance, "RiseCollectionLevel").mockImplementation(() => {});
const model = (): CollectionModel => CollectionModel.instance;

const told = (records: readonly CollectionRecord[] = [], slots: readonly SlotRecord[] = [], level = 1): void =>
  model().dataInit([[0, records, 0, null], slots, 0, 0, 0, [level, 0]]);
const hold = (...items: readonly (readonly [id: number, count: number])[]): void => {
  // A new bag each time, so what is held replaces what was held before.
  ModulesUtil.reInstance(BagModel);
  BagModel.instance.addItemsByBagId(
    0,
    items.map(([id, count], i) => [id, count, i + 2, null]),
  );
};

beforeAll(async () => {
  await useTables(rows);
  registerBag(() => BagModel.instance);
});
beforeEach(() => {
  ModulesUtil.reInstance(CollectionModel);
  // The spy outlives the single test, so earlier calls must be forgotten.
  raise.mockClear();
});

it("lights the kind and the group whose collectible can be paid, and an appraisal that has something to do", () => {
  const lit = (): string[] => {
    model().checkRP();
    const points = vi.spyOn(RedPointCtrl.instance, "setRPProperty");
    model().checkRP();
    const names = points.mock.calls.flatMap(([name, isLit]) => (isLit ? [name as string] : []));
    points.mockRestore();
    return names;
  };
  hold([MASK, 2], [MIRROR, 1], [RELIC, 1], [APPRAISAL_POINTS, 120]);
  // Without the server's message the places are null and checkRP stops early, whatever the bag
  // holds.
  expect(lit()).toEqual([]);
  told([], [[0, 0, 0, 0]]);
  expect(lit()).toEqual([
    "collectionGroup1RP",
    "collectionGroup12RP",
    "collectionAttrRP",
    "collectionPecuRP",
    "collectionAddRP",
  ]);
  hold([MASK, 1]);
  // One mask is too few, and the only place is taken by a finished item, so just the claim lights
  // up.
  told([], [[2, 0, RELIC, 0]]);
  expect(lit()).toEqual(["collectionRP"]);
  expect([MASK, MIRROR, 1].map((id) => model().panDuanpingzhi(id))).toEqual([0, 3, -1]);
});

it("an item leads to the page of what it activates, the entry to the first", () => {
  const open = vi.spyOn(BottomTabCtrl.instance, "openTabByPanel").mockImplementation(() => {});
  for (const item of [MASK, SCROLL, MIRROR, null]) feature.ways[386]?.(386, item);
  expect(open.mock.calls.map(([windowId]) => windowId)).toEqual([901451, 901452, 901453, 901451]);
  open.mockRestore();
});

it("activates a unique piece by itself, the last one found of those that come together", () => {
  // An owned pearl isn't raised again, and the mirror isn't among the self-activating pieces.
  told([[PEARL, 1, 10, []]]);
  model().autoActive([PEARL, 1, 0, null]);
  model().autoActive([MIRROR, 1, 0, null]);
  timer.advance(600);
  expect(raise.mock.calls).toEqual([]);
  model().autoActive([18860004, 1, 0, null]);
  timer.advance(200);
  // 200 ms after the first find the wait of 500 ms starts anew: still nothing 400 ms after the
  // toad, and one request, for the toad, by 600 ms.
  model().autoActive([TOAD, 1, 0, null]);
  timer.advance(400);
  expect(raise.mock.calls).toEqual([]);
  timer.advance(200);
  expect(raise.mock.calls).toEqual([[TOAD]]);
});
