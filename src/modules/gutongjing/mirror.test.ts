/*
 * Tests the model and skillRows on small tables: the result of a wave, whole groups, the order of
 * rows and the red points. All tests share one model and write to its fields directly. The tables
 * and the recorded calls are renewed before each test but the model is not, so the last test
 * relies on no earlier one having set selectData.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { CommonResultDlgVO } from "../result/CommonResultDlgVO";
import { GuTongJingModel } from "./GuTongJingModel";
import type { SkillEntry } from "./messages";
import { skillRows } from "./skillRows";

const [WON, LOST] = [2836, 2837];
/**
 * Keeps real windows shut and records the id and parameters that the first test reads.
 */
const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
const model = GuTongJingModel.instance;

/**
 * The jump equals the pure id, so a result shows which weapon a group leads to.
 */
const skill = (pureId: number, level: number, type: number) => ({
  skillId: pureId * 10_000 + level,
  type,
  jump: pureId,
});
/**
 * A weapon at level 0 still carries the id of level 1: entry(2, 0) has skill 20001 with level 0.
 */
const entry = (pureId: number, level: number, state = 0): SkillEntry => [
  [pureId * 10_000 + Math.max(1, level), level],
  [pureId, state],
];

beforeEach(async () => {
  const gutongjing_skill = [skill(1, 1, 1), skill(1, 2, 1), skill(1, 3, 1), skill(2, 1, 1), skill(3, 1, 2)];
  // Wave n awards n pieces, so the count in the result tells which wave was paid.
  const scene_copy_gutongjing = [1, 2, 3].map((ware) => ({ ware, awardTips: [[90240001, ware]] as const }));
  await useTables({ gutongjing_skill, scene_copy_gutongjing });
  open.mockClear();
});

it.each([
  ["a lost first wave brings nothing", [1, false, 3, 0], LOST, null],
  ["a later one what was reached", [3, false, 3, 0], WON, 2],
  ["between waves the players stay", [2, true, 3, 0], WON, null],
  ["the last one brings all", [3, true, 3, 0], WON, 3],
] as const)("%s", (_, told, windowId, count) => {
  model.BroadcastGuTongJingCopyMonsterWare(told);
  // Without a call the id is undefined and the case fails, so each case needs a window to open,
  // even the one between waves.
  const [[id, param] = []] = open.mock.calls as unknown as [number, [CommonResultDlgVO]][];
  const items = param?.[0].compList.find(([kind]) => kind === "CompItemList")?.[1] as number[][] | undefined;
  expect([id, items?.[0]?.[1] ?? null]).toEqual([windowId, count]);
});

// Type 3 has no weapons at all and still counts as whole, with jump 0.
it("a group is whole when all its weapons are active; else it leads to the first that isn't", () => {
  model.gutongjingSkillInfo = [[entry(1, 2), entry(2, 0), entry(3, 1)]];
  expect([1, 2, 3].map((type) => model.isSkillGroupAllActive(type))).toEqual([
    [false, 2],
    [true, 0],
    [true, 0],
  ]);
});

it("lists weapons and groups by what can be done, then by level", () => {
  model.gutongjingSkillInfo = [[entry(1, 2), entry(2, 1, 2), entry(3, 0)]];
  // Weapon 2 comes last despite its low level, because state 2 sorts behind 0. At level 0 weapon 3
  // precedes its group; at level 2 the group precedes weapon 1.
  const rows = skillRows(model).map(({ type, skill: [id, level] }) => [type, Math.floor(id / 10_000), level]);
  expect(rows).toEqual([
    [0, 3, 0],
    [1, 3, 0],
    [1, 1, 2],
    [0, 1, 2],
    [0, 2, 1],
  ]);
});

it("lights for a zone that pays, for one to choose, and for tries that are left", () => {
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(1000);
  const lit = (): boolean[] => {
    model.checkRP();
    const names = ["gutongjingChatRp", "gutongjingChatRp1", "gutongjingBossRp"] as const;
    return names.map((name) => RedPointCtrl.instance.getRPProperty(name));
  };
  expect(lit()).toEqual([false, true, false]);
  model.selectData = [2, 0, 0, 1001];
  model.reqGutongjingBossReply = [0, 0, 10, 0, 1];
  expect(lit()).toEqual([false, false, true]);
  // A time equal to the server's 1000 already counts as come, while 1001 above did not.
  model.selectData = [2, 0, 0, 1000];
  expect(lit()).toEqual([true, false, true]);
});
