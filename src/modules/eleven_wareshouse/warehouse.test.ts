/*
 * Checks the warehouse against real table rows and a fake connection: red points, progress counts,
 * power, the wardrobe's button and the order of rewards. Tests feed the model with server-style
 * records through take, and give the player appearances through the controllers of the other
 * systems. The models are renewed and the appearances emptied before each test, so a test has to
 * set up whatever it needs.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import appearanceRows from "../../../content/rows/appearances";
import warehouseRows from "../../../content/rows/warehouse";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { BackCtrl } from "../back/BackCtrl";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MagicWeaponCtrl } from "../magicweapon/MagicWeaponCtrl";
import { OutfitCtrl } from "../outfit/OutfitCtrl";
import { registerBag } from "../player/bag";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { RideCommonCtrl } from "../ride/RideCommonCtrl";
import { RideCtrl } from "../ride/RideCtrl";
import { ElevenWarehouseFashionPanel } from "./ElevenWarehouseFashionPanel";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { ElevenWarehouseRewardAlert } from "./ElevenWarehouseRewardAlert";
import { lightMember, raiseSet, type SetRecord } from "./messages";

/**
 * The first is a wardrobe set, since 10101 / 100 rounds down to 101; the second is not.
 */
const [RECLUSE, HORSES] = [10101, 201];
const [ROBE, STAFF, WINGS, HORSE] = [33001, 103, 201, 301];
const PATTERN = 11840001;
const line = new GameLine();
/**
 * Function ids that a test wants shut; the mock in beforeEach reports the others as open.
 */
const closed = new Set<number>();

/**
 * Hands the system's model the reply that lists the player's skins. Called without skins it
 * delivers an empty list, which is how beforeEach takes them away.
 */
function owns(ctrl: RideCommonCtrl, ...skins: readonly (readonly [showId: number, star: number])[]): void {
  ctrl.model.getRideInfoReply([[0, 0, []], [0, skins.map(([showId, star]) => [showId, star, 0, []])], 0, 0]);
}
/**
 * Builds a set record whose count always fits its members, each of them in state 2, which is LIT.
 */
const record = (setId: number, state: number, level: number, ...lit: readonly number[]): SetRecord => [
  setId,
  state,
  lit.length,
  level,
  lit.map((id) => [id, [2]]),
];
const hold = (count: number): void => BagModel.instance.addItemsByBagId(0, [[PATTERN, count, 2, null]]);

beforeAll(async () => {
  await useTables(appearanceRows, warehouseRows);
  // Passes a getter and not the instance, because beforeEach renews BagModel after this has run.
  registerBag(() => BagModel.instance);
  line.logIn();
});
// Leaves no table rows behind for whatever runs next.
afterAll(() => useTables({}));

beforeEach(() => {
  closed.clear();
  for (const Class of [BagModel, ElevenWarehouseModel]) ModulesUtil.reInstance(Class);
  for (const ctrl of [OutfitCtrl, MagicWeaponCtrl, BackCtrl, RideCtrl]) owns(ctrl.instance);
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockImplementation((id) => !closed.has(id));
});

it("lights a set that the player can go on with", () => {
  const model = ElevenWarehouseModel.instance;
  const suit = [
    [OutfitCtrl, ROBE],
    [MagicWeaponCtrl, STAFF],
    [BackCtrl, WINGS],
  ] as const;
  // Takes the records first and then asks for the red point, so the answer reflects the state just
  // given.
  const seen = (setId: number, ...records: readonly SetRecord[]): boolean => {
    model.take(records);
    return model.checkRedStateById(setId);
  };
  const without = [seen(RECLUSE), seen(HORSES)];
  for (const [ctrl, showId] of suit) owns(ctrl.instance, [showId, 1]);
  owns(RideCtrl.instance, [HORSE, 1]);
  // Owning the members is enough to light both sets, but the suit goes dark again once its robe is
  // lit, even with staff and wings owned.
  const owned = [seen(RECLUSE), seen(HORSES), seen(RECLUSE, record(RECLUSE, 0, 1, ROBE))];
  // Both sets are ready here, yet only the horses light up: the suit also has a cost, and the bag
  // is still empty.
  const ready = [seen(RECLUSE, record(RECLUSE, 1, 1, ROBE, STAFF, WINGS)), seen(HORSES, record(HORSES, 1, 1))];
  hold(5);
  const paid = seen(RECLUSE);
  // A waiting reward lights the horses but not the wardrobe set.
  const waiting = [seen(RECLUSE, record(RECLUSE, 3, 1)), seen(HORSES, record(HORSES, 3, 1))];
  // The next level wants three stars.
  const next = seen(HORSES, record(HORSES, 0, 2));
  expect({ without, owned, ready, paid, waiting, next }).toEqual({
    without: [false, false],
    owned: [true, true, false],
    ready: [false, true],
    paid: true,
    waiting: [false, true],
    next: false,
  });
});

it("shows the red point of a kind while its function and the warehouse are open", () => {
  const model = ElevenWarehouseModel.instance;
  // The property is only as fresh as the last checkRP2, so it is recomputed before each reading.
  const isLit = (): boolean => {
    model.checkRP2();
    return RedPointCtrl.instance.getRPProperty("elevenWarehouseSuitRP_zuoqi");
  };
  model.take([record(HORSES, 3, 1)]);
  const seen = [isLit()];
  // 87320 is the function of the window for these sets and 360 that of the warehouse tab. Each is
  // opened again before the next is shut, so each must put the point out alone.
  for (const funcId of [87320, 360]) {
    closed.add(funcId);
    seen.push(isLit());
    closed.delete(funcId);
  }
  expect(seen).toEqual([true, false, false]);
});

it("counts finished levels whole, and the power of those that are reached", () => {
  const model = ElevenWarehouseModel.instance;
  // The same set moving forward: nothing lit, level 2 begun with one member, level 2 complete, and
  // all levels finished.
  const told = [
    record(HORSES, 0, 1),
    record(HORSES, 0, 2, HORSE),
    record(HORSES, 1, 2, HORSE, 302, 31001),
    record(HORSES, 2, 3),
  ];
  // A level's key is the set id times 100 plus the level, so these are 20101 to 20103.
  const seen = told.map((set) => {
    model.take([set]);
    return [1, 2, 3].map((level) => model.getActiveprogress(HORSES * 100 + level));
  });
  // Levels below the current one count as full: at level 2 with one horse lit, level 1 gives 3 and
  // level 2 gives 1. The finished record lists no members and still gives 3 throughout.
  expect(seen).toEqual([
    [0, 0, 0],
    [3, 1, 0],
    [3, 3, 0],
    [3, 3, 3],
  ]);
  const powers = told.map((set) => {
    model.take([set]);
    return model.getFight(HORSES);
  });
  // Equal to its own distinct, sorted values only if the power rises with every step; two equal
  // powers would fail.
  expect(powers).toEqual([...new Set(powers)].sort((a, b) => a - b));
});

it("lights all pieces of a suit and activates it a moment later, or leads to the one that is missing", () => {
  const openByActionId = vi.spyOn(WindowManager.instance, "openByActionId").mockImplementation(() => {});
  owns(OutfitCtrl.instance, [ROBE, 1]);
  owns(BackCtrl.instance, [WINGS, 1]);
  hold(5);
  const panel = Stage.instance.addChild(ElevenWarehouseFashionPanel.create());
  // Empties the list of sent requests as it reads it, so each call tells only what was sent since
  // the last one.
  const asked = (): unknown[] => line.asked.splice(0).map(({ id, body }) => [id, body]);
  const KEY = RECLUSE * 100 + 1;
  // Drops what opening the panel may have sent.
  asked();
  tap(panel.getBtn);
  timer.advance(500);
  // The staff is missing, so the robe is lit and the tap then leads to the staff's window. The
  // wings behind it are not asked for though owned, and no activation follows even after the
  // delay.
  expect([asked(), openByActionId.mock.calls]).toEqual([[[lightMember, [KEY, ROBE]]], [[30, 15530001]]]);
  owns(MagicWeaponCtrl.instance, [STAFF, 1]);
  tap(panel.getBtn);
  // The robe is asked for again, since no reply has told the model that it is lit.
  expect(asked()).toEqual([ROBE, STAFF, WINGS].map((showId) => [lightMember, [KEY, showId]]));
  timer.advance(500);
  expect(asked()).toEqual([[raiseSet, [KEY]]]);
  panel.destroy();
});

it("lists claimed rewards last", () => {
  ElevenWarehouseModel.instance.take([record(HORSES, 3, 3)]);
  const alert = ElevenWarehouseRewardAlert.create();
  alert.setOpenParamInterface(HORSES);
  // Level 3 still waits for its claim and comes first; levels 1 and 2 are claimed and follow in
  // their own order.
  expect(alert.list.list.array).toMatchObject([{ id: 20103 }, { id: 20101 }, { id: 20102 }]);
  alert.destroy();
});
