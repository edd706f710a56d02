/*
 * Checks PlayerModel without a connection: values go in through its setters and update methods,
 * and come out through getters, dispatcher events and drop notices. Each test gets a new model
 * with its own base tuple, while spies and the faked clock are undone afterwards because they sit
 * on objects that the tests share.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import type { BaseTuple } from "../login/messages";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { registerBag } from "./bag";
import { registerCurrency, registerWealth } from "./currencies";
import { PlayerModel } from "./PlayerModel";

/**
 * Makes a new list per call, since the model writes into the one it is given. Ladder honour is 10
 * here, at place 10.
 */
const tuple = (): BaseTuple => ["霁月", 2, 0, 0, 12, 340, 100, 30, 500, 7, 10, 3, 4, 0, 0, 0, "一服", 9, 1, 2];
let model: PlayerModel;

beforeEach(() => {
  // Drops the old instance, so that equipment, scores and fight value start from their defaults.
  ModulesUtil.clearInstance(PlayerModel);
  model = PlayerModel.instance;
  model.playerBaseAttr = tuple();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

it("tells the amount of every currency, wherever it is kept", () => {
  registerCurrency(94730001, () => 44);
  for (const score of [
    [64, 5, 0],
    [63, 6, 0],
    [91740001, 8, 0],
  ] as const) {
    model.onUpdateItemScore(score);
  }
  // The first six and the star glow of 9 come from the tuple; bound ingots count the free ones, 30
  // + 100 = 130. 94730001 comes from the registered feature. 96440001 and 96350001 find their
  // scores under the short keys 64 and 63, 91740001 under its own id, and an amount known nowhere
  // is 0.
  const amounts: [id: number, amount: number][] = [
    [90140001, 100],
    [90240001, 130],
    [90330001, 500],
    [90430001, 340],
    [90530001, 7],
    [92340001, 10],
    [95330001, 9],
    [94730001, 44],
    [96440001, 5],
    [96350001, 6],
    [91740001, 8],
    [93730001, 0],
  ];
  expect(amounts.map(([id]) => [id, model.getCurrencyById(id)])).toEqual(amounts);
  expect(model.getCurrencyById(90240001, false)).toBe(30);
  // Two of the twelve kinds of wealth get a value and the others count 0, so the sum is 70 + 5 =
  // 75.
  registerWealth("宠物", () => 70);
  registerWealth("缘戒", () => 5);
  expect([model.wealth_get().length, model.wealth_get()[1], model.getShenjia()]).toEqual([
    12,
    { name: "宠物", value: 70 },
    75,
  ]);
});

it("counts the role's days from five in the morning", () => {
  vi.useFakeTimers();
  // A role made at 03:00 still belongs to the day before, so at 06:00 the same morning it is on
  // day 2. One made at 10:00 is still on day 2 at 04:00 two dates later, as the third day begins
  // at five.
  const cases: [created: string, now: string, day: number][] = [
    ["2024-03-10T03:00", "2024-03-10T06:00", 2],
    ["2024-03-10T23:00", "2024-03-11T06:00", 2],
    ["2024-03-10T03:00", "2024-03-11T09:00", 3],
    ["2024-03-10T10:00", "2024-03-11T12:00", 2],
    ["2024-03-10T10:00", "2024-03-12T04:00", 2],
  ];
  for (const [created, now, day] of cases) {
    vi.setSystemTime(new Date(now));
    // Read after the clock is set, so that the server's time equals this case's now.
    vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(Date.now());
    // The tuple type is read-only; the cast lets the test put in a creation time.
    const base = [...tuple()] as unknown as { -readonly [K in keyof BaseTuple]: BaseTuple[K] };
    base[13] = new Date(created).getTime();
    model.playerBaseAttr = base;
    expect([created, now, model.getDayNum1()]).toEqual([created, now, day]);
  }
});

it("keeps the known skills and sets the transformation apart", async () => {
  await useTables({
    skill: [{ id: 1010001 }, { id: 1020002, skillCondition: [1, 0] }, { id: 1030003 }],
    skill_active: [
      { id: 1010001, funcId: 7, subKey: 1, cost: [50010001, 2] },
      { id: 1030003, funcId: 7, subKey: 2, cost: [50010001, 1] },
    ],
  });
  // The setter goes through the list backwards, so 103 ends up before 101. 104 has no row and is
  // dropped, and 102 is set apart because its condition begins with 1.
  model.skills = [
    [101, 1],
    [102, 2],
    [103, 3],
    [104, 1],
  ];
  expect([model.skills, model.tonglingChangeSkillID]).toEqual([
    [
      [103, 3],
      [101, 1],
    ],
    102,
  ]);
  // A full id is cut down to its class, 1010001 to 101. The transformation 102 does not count as a
  // known skill.
  expect([101, 1010001, 102].map((id) => model.hasSkill(id))).toEqual([true, true, false]);
  // The bag holds one of any item: too few for the first skill, which costs 2, and enough for the
  // second, which costs 1.
  registerBag(() => ({ getItemCountById: () => 1, getBestEquipDic: () => new Map() }));
  expect([model.getSkillCanActiveByFuncID(7, 1), model.getSkillCanActiveByFuncID(7, 2)]).toEqual([false, true]);
});

it("announces ladder honour only when it rises while the rewards window is open", () => {
  const opened = vi.spyOn(WindowManager.instance, "isOpened").mockReturnValue(false);
  vi.spyOn(WindowManager.instance, "open").mockReturnValue(undefined);
  const rises = vi.fn();
  GlobalData.dispatcher.on("PLAYER_UPDATE_HONOR", rises, rises);
  // From 10 to 12 with the window closed raises the event but gives no notice. With it open, 12 to
  // 25 announces 13, and the fall to 20 raises the event alone.
  model.tiantiHonor = 12;
  opened.mockImplementation((id) => id === 20);
  model.tiantiHonor = 25;
  model.tiantiHonor = 20;
  expect(DropNoticeManager.instance.getDropRewards()).toEqual([[92340001, 13, 0, null]]);
  expect(rises).toHaveBeenCalledTimes(3);
});

it("has every change of equipment in place before it tells of one", () => {
  const sword = [51110101, 1, 2, null] as const;
  const ring = [51110801, 1, 3, null] as const;
  model.setEquips([[1, sword]]);
  const seen: unknown[] = [];
  // Notes the worn parts at the moment of the event. Both events must already see part 8 alone,
  // though the first one tells of part 1 being taken off.
  const listener = (...args: unknown[]): number => seen.push([...args, model.equipsDic.keys]);
  GlobalData.dispatcher.on("PLAYER_WEAR_EQUIP", seen, listener);
  model.wearEquips([
    [1, null],
    [8, ring],
  ]);
  expect(seen).toEqual([
    [1, null, [8]],
    [8, ring, [8]],
  ]);
  expect([model.getEquipByPart(8) === ring, model.getEquipByPart(1)]).toEqual([true, null]);
});

it("remembers the fight value before its latest rise, and tells of new targets only", () => {
  const told = vi.fn();
  GlobalData.dispatcher.on("PLAYER_TARGET_CHANGE", told, told);
  // The first value follows 0 and is no rise to remember, 1500 stores 1000 as the value before,
  // and the fall to 1200 leaves that alone.
  for (const fight of [1000, 1500, 1200]) model.UpdateFight(fight);
  expect([model.fight, model.beforefight]).toEqual([1200, 1000]);
  // The repeated player target is not told again, but kind 3 is told at each selection, which
  // makes 1 + 2 = 3 events.
  model.selectTarget(2, 77);
  model.selectTarget(2, 77);
  model.selectTarget(3, 12);
  model.selectTarget(3, 12);
  expect(told).toHaveBeenCalledTimes(3);
});
