/*
 * Leads two activities built from template tables through the window manager and the tab bar, and
 * checks which pages stand on the stage. Tables, windows and login are set up once; before each
 * test the bar forgets, all windows close and a message says that everything runs. A test then
 * opens pages, lets settle finish the loading and compares what shown gives.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { loader } from "../../engine/loader/LoaderManager";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { BaseView } from "../core/BaseView";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { windowRules } from "../core/windowRules";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { activities } from "../funcOpen/messages";
import { LayerManager } from "../layer/LayerManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BottomTabConfig } from "./BottomTabConfig";
import { BottomTabCtrl } from "./BottomTabCtrl";

/**
 * One empty view serves all pages; they differ by window id only.
 */
class Page extends BaseView {}

/** Two activities made of templates; each page has the number of its function. */
const [SUMMER, TASKS, PACKS] = [2100, 2101, 2102];
const [WINTER, DRAW, REFUSING] = [2200, 2201, 2202];
const groups = [
  [SUMMER, TASKS, PACKS],
  [WINTER, DRAW, REFUSING],
] as const;
/**
 * Only the subs become windows: 2101, 2102, 2201 and 2202. The main ids just lead to them.
 */
const pages = groups.flatMap(([, ...subs]) => subs);
/**
 * In the bar's own coordinates; the test turns it into a point of the stage before pressing.
 */
const SECOND_TAB = { x: 320, y: 60 };
const refuse = vi.fn(() => 0);
const manager = WindowManager.instance;
const bar = BottomTabCtrl.instance;
let line: GameLine;

/**
 * One message names all six ids: those given get 1 in the fourth place and the rest 0, so leaving
 * an id out ends it.
 */
const run = (ids: readonly number[]): void => {
  line.say(activities, [groups.flat().map((id) => [id, 0, 0, ids.includes(id) ? 1 : 0, 0, []] as const)]);
};

beforeAll(async () => {
  // Calls back at once, so that no test waits for files.
  vi.spyOn(loader, "load").mockImplementation(((_urls: unknown, done?: () => void) => done?.()) as never);
  await useTables({
    action_open: groups.flatMap(([main, ...subs]) => [
      { id: main, isActivity: 1, clientType: 1, group: [subs[0], ...subs] },
      ...subs.map((id) => ({ id, isActivity: 1, clientType: 3, templateId: id })),
    ]),
    activity_common_base: pages.map((id) => ({
      templateId: id,
      panelId: id,
      rp: `activityCommon${id}RP`,
      funcName: `${id}`,
    })),
  });
  LayerManager.instance.init();
  WindowConfig.register(pages.map((id): WindowRow => [id, PANEL, async () => ({ Page }), null, 1, id]));
  windowRules.add({ [REFUSING]: { way: refuse } });
  BottomTabConfig.instance.init();
  line = new GameLine();
  line.logIn();
  FuncOpenCtrl.instance.setup();
});

beforeEach(() => {
  bar.forget();
  manager.closeAll();
  bar.enterScene(true);
  run(groups.flat());
});

async function settle(): Promise<void> {
  // A timeout runs after the promises that are already due, which lets the pages' async loaders
  // finish before the game's own timer moves on.
  await new Promise((later) => setTimeout(later));
  timer.advance(500);
}

/**
 * Ids of the visible pages, then one boolean for the bar; [false] means neither page nor bar.
 */
const shown = (): unknown[] => [
  ...pages.filter((id) => manager.getPanelById(id)?.displayedInStage),
  bar.tab.displayedInStage,
];

it("leads from one activity to another and back again, also by a jump to a single page", async () => {
  const seen: unknown[] = [];
  for (const go of [
    () => manager.openByActionId(SUMMER),
    () => manager.openByActionId(WINTER),
    () => manager.openByActionId(PACKS),
    () => bar.closeTab(),
    () => bar.closeTab(),
    () => bar.closeTab(),
  ]) {
    go();
    await settle();
    seen.push(shown());
  }
  // Three openings, then three closings that walk back: PACKS gives way to DRAW, DRAW to TASKS,
  // and the last leaves nothing. A main id lands on its first sub, as SUMMER does on TASKS.
  expect(seen).toEqual([[TASKS, true], [DRAW, true], [PACKS, true], [DRAW, true], [TASKS, true], [false]]);
});

it("opens on the page with news", async () => {
  // Lit on the second page, since the first would open without any news as well.
  RedPointCtrl.instance.setRPProperty(`activityCommon${PACKS}RP`, true);
  bar.openTabByFunc(SUMMER, true);
  await settle();
  expect(shown()).toEqual([PACKS, true]);
});

it("keeps the chosen tab when the window of another one refuses", async () => {
  manager.openByActionId(WINTER);
  await settle();
  const { x, y } = bar.tab.localToGlobal(SECOND_TAB);
  Stage.instance.pointers.down(x, y);
  Stage.instance.pointers.up(x, y);
  // Compared without settling: the rule is asked during the press itself, and page and index still
  // belong to DRAW.
  expect([refuse.mock.calls.length > 0, bar.tab.panelId, bar.tab.selectedIndex]).toEqual([true, DRAW, 0]);
});

it("closes a page whose activity ends, and leaves the others", async () => {
  manager.openByActionId(WINTER);
  await settle();
  manager.openByActionId(TASKS);
  await settle();
  // TASKS is missing here, so the page in view ends, and DRAW, opened before it, comes back.
  run([SUMMER, PACKS, WINTER, DRAW]);
  await settle();
  expect(shown()).toEqual([DRAW, true]);
});
