/*
 * Checks that the content tables and the code agree on where buttons lead. The real tables and
 * features are registered once, then function ids taken from the rows are sent through the real
 * routing while the last step, opening a window or tab, is replaced by a spy. The tests collect
 * offenders into a list and compare it with an empty one, so a failure names the rows at fault.
 * They share singletons and spies, and the second test needs the first to have run.
 */
import { beforeAll, expect, it, vi } from "vitest";
import previews from "../../content/pictures/activityPreview";
import type { RowOf, TableName } from "../../content/table";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import type { RedPoint } from "../base/GameEvents";
import { BottomTabConfig } from "../modules/bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../modules/bottomTab/BottomTabCtrl";
import { ChatUtil } from "../modules/chat/ChatUtil";
import { ActionOpenCfg } from "../modules/config/ActionOpenCfg";
import { DataCfg } from "../modules/config/DataCfg";
import { registerFeatures } from "../modules/core/registerFeatures";
import { WindowManager } from "../modules/core/WindowManager";
import { factionFacts } from "../modules/faction/facts";
import { FuncOpenModel } from "../modules/funcOpen/FuncOpenModel";
import { LeftTopRPConfig } from "../modules/main/LeftTopRPConfig";
import { SystemNoticeManager } from "../modules/notice/SystemNoticeManager";
import { features } from "./features";

/** The functions that the buttons of a table's rows lead to. */
const ways: { readonly [T in TableName]?: (row: RowOf<T>) => readonly (number | undefined)[] } = {
  activity_all: (row) => [row.funcId],
  activity_common_rebate: (row) => [row.jump],
  activity_common_task: (row) => [row.jump],
  adventure_task: (row) => [row.funcId],
  broadcast: (row) => [row.link[1]],
  // The target is a function only when go is 1. Any other row yields 0, which the test drops as
  // leading nowhere.
  daily_mode: (row) => [row.funcId, row.go === 1 ? row.target : 0],
  eleven_warehouse: (row) => row.jump.map(([, funcId]) => funcId),
  equip_suit: (row) => row.ways.map(([, , funcId]) => funcId),
  feisheng_rank: (row) => [row.funcId],
  fight_talisman: (row) => [row.funcId],
  final_mystic: (row) => [row.funcId],
  great_tombraide: (row) => [row.jumpFunc],
  gushen_task: (row) => [row.funcId],
  get_way: (row) => row.target,
  // The button of an item is there only with its function.
  item_material: ({ funcId }) => [ActionOpenCfg.instance.getCfgById(funcId) ? funcId : 0],
  lilian_task: (row) => row.jump,
  marriage_all_task: (row) => [row.jump],
  marriage_task: (row) => [row.jump],
  pass_task: (row) => [row.jump],
  position_task: (row) => row.link,
  task: (row) => [row.funcId],
  tips: (row) => [row.funcId],
  xianfu_task: (row) => [row.funcId],
};
/** Stands for all that happens in the game, and leads nowhere. */
const EVENTS = 500;

// The tables come first, so that features and tabs are set up with the rows already there.
beforeAll(async () => {
  await useTables(...(await loadRows()));
  registerFeatures(features);
  BottomTabConfig.instance.init();
});

it("arrives wherever the content leads", () => {
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  // Nothing is really opened: the calls end here, and only the routing before them is tried.
  for (const open of ["open", "openDialog"] as const) vi.spyOn(WindowManager.instance, open).mockReturnValue();
  for (const open of ["openTabByPanel", "openTabByFunc", "openTabByTemplate"] as const) {
    vi.spyOn(BottomTabCtrl.instance, open).mockReturnValue();
  }
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  vi.spyOn(factionFacts, "join").mockReturnValue();
  // A way counts as arrived when it raises no notice. Outside broadcasts the function must also
  // have a row of its own; a chat link is judged by the notice alone.
  const arrives = (funcId: number, table: string): boolean => {
    // Without this, one notice would make all later ids look lost too.
    notice.mockClear();
    const isLink = table === "broadcast";
    if (isLink) ChatUtil.linkHandler(`${funcId}`);
    else WindowManager.instance.openByActionId(funcId);
    return notice.mock.calls.length === 0 && (isLink || !!ActionOpenCfg.instance.getCfgById(funcId));
  };
  const lost = Object.entries(ways).flatMap(([table, of]) => {
    const targets = DataCfg.rows(table as "task").flatMap(of as (row: unknown) => readonly (number | undefined)[]);
    // Repeated ids are tried once per table, and undefined, zero, negative and EVENTS are passed
    // over: from [0, 500, 120, 120] only 120 is tried.
    const wrong = [...new Set(targets)].filter((id) => id && id > 0 && id !== EVENTS && !arrives(id, table));
    return wrong.map((id) => `${table}: ${id}`);
  });
  expect(lost).toEqual([]);
});

it("opens a page behind every entry of the main screen that stands for a tab", () => {
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  // The first test left this method as a spy. Its real code is wanted here, while the two methods
  // it may end in stay replaced and count the calls.
  vi.mocked(BottomTabCtrl.instance.openTabByFunc).mockRestore();
  // Keeps the entries that have a place or a positive "more", and of those the ones with a tab.
  const entries = DataCfg.rows("action_open").filter(
    ({ id, place, more }) => (place !== 0 || more > 0) && BottomTabConfig.instance.getTabInfoByEnterId(id),
  );
  const pages = vi.mocked(BottomTabCtrl.instance.openTabByPanel);
  const templates = vi.mocked(BottomTabCtrl.instance.openTabByTemplate);
  const dead = entries.filter(({ id }) => {
    for (const open of [pages, templates]) open.mockClear();
    BottomTabCtrl.instance.openTabByFunc(id, true);
    return pages.mock.calls.length + templates.mock.calls.length === 0;
  });
  // The first half guards against an empty selection, with which the list of dead entries would be
  // empty as well and prove nothing.
  expect([entries.length > 0, dead.map(({ id, name }) => `${id} ${name}`)]).toEqual([true, []]);
});

it("lights the entry for what waits behind any of its tabs, also where a function has several windows", () => {
  // True for a pair whose red point isn't among those that light the function's entry, so an empty
  // result means that all four are wired.
  const missing = ([funcId, name]: readonly [number, RedPoint]) => !LeftTopRPConfig.getRps(funcId).includes(name);
  const waiting = [
    [92, "treasureRp0"],
    [195, "soaringTableRP"],
    [391, "drawbzRp"],
    [902517, "jackpotTableRP"],
  ] as const;
  expect(waiting.filter(missing)).toEqual([]);
});

it("has pictures for every activity that opens by the clock", () => {
  const ESTATE = 15;
  const drawn = new Set(previews.map(({ skin }) => skin));
  // Rows with no scene type, or with the exempt type 15, need no picture. A type of 7 would need
  // one named 7.png.
  const held = DataCfg.rows("activity_all").filter(({ sceneType }) => sceneType && sceneType !== ESTATE);
  const bare = held.filter(
    ({ id, sceneType }) =>
      ActionOpenCfg.instance.getUIName(id) === "" || !drawn.has(`assets/icon/activity_preview/${sceneType}.png`),
  );
  expect(bare.map(({ name }) => name)).toEqual([]);
});
