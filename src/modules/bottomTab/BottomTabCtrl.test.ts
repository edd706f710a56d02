/*
 * Plays the tab bar through with the real controller, configuration and window manager, while the
 * pages are stubs and the loader answers at once. The windows, tabs and tables are registered once
 * for all tests, and the singletons keep their state, so the bar and the windows are reset before
 * each test. A test opens or closes something, waits for it to settle, then compares the panels on
 * stage, the bar and often the stack that leads back.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { BaseView } from "../core/BaseView";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BottomTabConfig } from "./BottomTabConfig";
import { BottomTabCtrl } from "./BottomTabCtrl";
import { collected, tabs } from "./tabRows";

/**
 * Keeps the parameter it was opened with, so that a test can read it.
 */
class Page extends BaseView {
  param: unknown = null;
  protected override setOpenParam(param: unknown): void {
    this.param = param;
  }
}

const [BAG, SMELTING, ALONE, LOCKED, BROKEN, LATER] = [11, 12, 13, 14, 15, 16];
const CLOSED_FUNCTION = 500;
/** A function and its pages. */
const [GIFTS, POINTS, LUCK] = [700, 701, 702];
const manager = WindowManager.instance;
const bar = BottomTabCtrl.instance;
const SLOW_ATLAS = "res/atlas/slow.atlas";
/**
 * Without a function id a page gets 0, and the tests count on such pages being open to the player.
 */
const page = (id: number, funcId = 0, atlas: string | null = null): WindowRow => {
  return [id, PANEL, async () => ({ Page }), atlas, 1, funcId];
};

beforeAll(async () => {
  // Calls back synchronously, so only the import of a page's code still takes a moment.
  vi.spyOn(loader, "load").mockImplementation(((_urls: unknown, done?: () => void) => done?.()) as never);
  // The first id of a group is its key and the rest are the sub-functions, hence POINTS twice.
  await useTables({ action_open: [{ id: GIFTS, group: [POINTS, POINTS, LUCK] }, { id: POINTS }, { id: LUCK }] });
  LayerManager.instance.init();
  WindowConfig.register([page(BAG), page(SMELTING, 0, SLOW_ATLAS), page(ALONE), page(LOCKED, CLOSED_FUNCTION)]);
  WindowConfig.register([
    page(LATER, CLOSED_FUNCTION),
    [BROKEN, PANEL, () => Promise.reject(new Error("no code")), null, 1, 0],
  ]);
  // BAG and LATER are two pages of one tab, and SMELTING is the next tab under the same enter
  // function. The other pages belong to other enter functions.
  tabs.push({ enterFuncId: 1, label: "背包", icon: "bag", panels: [[BAG, "bagRP"], [LATER]] });
  tabs.push({ enterFuncId: 1, label: "熔炼", icon: "smelt", panels: [[SMELTING]] });
  tabs.push({ enterFuncId: 2, label: "关闭", icon: "lock", panels: [[LOCKED]] });
  tabs.push({ enterFuncId: 3, label: "坏", icon: "broken", panels: [[BROKEN]] });
  WindowConfig.register([page(POINTS, POINTS), page(LUCK, LUCK)]);
  tabs.push({ enterFuncId: GIFTS, label: "积分", icon: "points", panels: [[POINTS]] });
  tabs.push({ enterFuncId: GIFTS, label: "欧气", icon: "luck", panels: [[LUCK, "drawoqRp"]] });
  // Comes last because it reads the tabs and the table, and asks WindowConfig for the function of
  // each panel.
  BottomTabConfig.instance.init();
});

// forget empties both stacks and leaves the bar in the state for a copy. Entering the field
// afterwards makes panelsStack the stack that the tests fill.
beforeEach(() => {
  bar.forget();
  manager.closeAll();
  bar.enterScene(true);
});

/** Lets the code of the windows come and their transitions end. */
async function settle(): Promise<void> {
  // The pending promises run first, since a window's transition can't be advanced before its code
  // has come.
  await new Promise((later) => setTimeout(later));
  timer.advance(500);
}

/**
 * The ids come in this fixed order, with the bar's state at the end: [BAG, true] means the bag
 * with the bar below it.
 */
const shown = (): unknown[] => [
  ...[BAG, SMELTING, ALONE].filter((id) => manager.getPanelById(id)?.displayedInStage),
  bar.tab.displayedInStage,
];

it("stays while its panels take each other's place, and goes with the last one", async () => {
  bar.openTabByPanel(BAG);
  await settle();
  expect(shown()).toEqual([BAG, true]);
  bar.openTabByPanel(SMELTING);
  await settle();
  expect(shown()).toEqual([SMELTING, true]);
  // SMELTING has replaced BAG on the stack, as both are in one row, so nothing is left to go back
  // to.
  bar.closeTab();
  await settle();
  expect([shown(), bar.panelsStack]).toEqual([[false], []]);
});

it("comes with a panel that is opened by its id, and leaves a window without a tab alone", async () => {
  manager.open(BAG);
  await settle();
  expect([shown(), bar.isShowing(BAG), bar.panelsStack]).toEqual([[BAG, true], true, [BAG]]);
  manager.open(SMELTING);
  await settle();
  expect([shown(), bar.isShowing(SMELTING), bar.panelsStack]).toEqual([[SMELTING, true], true, [SMELTING]]);
  manager.open(ALONE);
  await settle();
  expect(shown()).toEqual([ALONE, false]);
});

it("takes a panel away that would cover a copy, and brings it back in the field", async () => {
  manager.open(BAG);
  await settle();
  // Closing through the window manager keeps the stack, which is how BAG can return.
  bar.enterScene(false);
  await settle();
  expect(shown()).toEqual([false]);
  bar.enterScene(true);
  await settle();
  expect(shown()).toEqual([BAG, true]);
});

it("goes when the panel can't be made", async () => {
  // Silences a single error, the one expected from the failed import.
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  manager.open(BROKEN);
  // Read before settling: the bar is there before the page's code has failed.
  const cameAtOnce = bar.tab.displayedInStage;
  await settle();
  expect([cameAtOnce, manager.isOpened(BROKEN), shown()]).toEqual([true, false, [false]]);
});

it("stays with the page before when the next one can't be made", async () => {
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  bar.openTabByPanel(BAG);
  await settle();
  // BROKEN has a row of its own, so it goes on top of BAG instead of replacing it; the failure has
  // to take that entry off again.
  manager.open(BROKEN);
  await settle();
  expect([shown(), bar.isShowing(BAG), bar.panelsStack]).toEqual([[BAG, true], true, [BAG]]);
});

it("goes with the panel of a tab that the player has tapped", async () => {
  bar.openTabByPanel(BAG);
  await settle();
  // Index 1 is SMELTING, because BAG and LATER share index 0.
  if (bar.tab.canSelectHandler(1)) bar.tab.selectedIndex = 1;
  await settle();
  expect([shown(), bar.isShowing(SMELTING), bar.panelsStack]).toEqual([[SMELTING, true], true, [SMELTING]]);
  bar.closeTab();
  await settle();
  expect([shown(), bar.panelsStack]).toEqual([[false], []]);
});

it.each([
  ["another panel", () => manager.open(ALONE), [ALONE, false]],
  ["the panel's feature", () => manager.close(BAG), [false]],
])("goes with a panel that %s has closed, and comes back in the field", async (_, close, rest) => {
  bar.openTabByPanel(BAG);
  await settle();
  close();
  await settle();
  // Whoever else closes the panel, its entry stays on the stack for the return to the field.
  expect([shown(), bar.panelsStack]).toEqual([rest, [BAG]]);
  manager.close(ALONE);
  bar.enterScene(true);
  await settle();
  expect(shown()).toEqual([BAG, true]);
});

it("tells a panel that stands there already what it is opened for", async () => {
  bar.openTabByPanel(BAG, "gear");
  await settle();
  bar.openTabByPanel(BAG, "gems");
  // Compared without settling: a panel on stage must get the new parameter at once.
  expect([(manager.getPanelById(BAG) as Page).param, shown()]).toEqual(["gems", [BAG, true]]);
});

it("shows the tab that was tapped last, whichever page comes first, and none after a way back or into a copy", async () => {
  let bringSmelting = (): void => {};
  // Holds the atlas of SMELTING back until the test calls bringSmelting, so the page arrives after
  // the player has moved on.
  vi.mocked(loader.load).mockImplementation(((urls: readonly string[], done: () => void) => {
    if (urls.includes(SLOW_ATLAS)) bringSmelting = done;
    else done();
  }) as never);
  const seen: unknown[] = [];
  for (const leave of [() => bar.openTabByPanel(BAG), () => bar.closeTab(), () => bar.enterScene(false)]) {
    manager.open(BAG);
    await settle();
    bar.openTabByPanel(SMELTING);
    leave();
    await settle();
    bringSmelting();
    await settle();
    seen.push([shown(), bar.isShowing(BAG), manager.isOpened(SMELTING)]);
    // The hook before each test doesn't run between these rounds, so every round resets the state
    // itself.
    bar.forget();
    manager.closeAll();
    await settle();
    bar.enterScene(true);
  }
  const [bag, nothing] = [
    [[BAG, true], true, false],
    [[false], false, false],
  ];
  expect(seen).toEqual([bag, nothing, nothing]);
});

it("goes back past a panel whose function has closed, and leaves none behind", async () => {
  bar.openTabByPanel(SMELTING);
  // panelsStack is the live array, so LOCKED now lies below SMELTING. closeTab removes SMELTING,
  // tries LOCKED, finds it not opened and drops it, which empties the stack.
  bar.panelsStack.unshift(LOCKED);
  await settle();
  bar.closeTab();
  await settle();
  expect([shown(), bar.panelsStack]).toEqual([[false], []]);
});

it("stays with its panel when another page of the same tab is still closed", async () => {
  bar.openTabByPanel(BAG);
  await settle();
  // The closed function is noticed before the bar changes its current panel, so closeTab below
  // still leaves BAG.
  bar.openTabByPanel(LATER);
  await settle();
  expect([shown(), bar.isShowing(BAG), bar.panelsStack]).toEqual([[BAG, true], true, [BAG]]);
  bar.closeTab();
  await settle();
  expect(shown()).toEqual([false]);
});

it("brings nothing back for the next account", async () => {
  bar.openTabByPanel(BAG);
  await settle();
  bar.forget();
  await settle();
  bar.enterScene(true);
  await settle();
  expect(shown()).toEqual([false]);
});

it("leads to the first page of a function, and when news count to the page that has them", () => {
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  RedPointCtrl.instance.setRPProperty("drawoqRp", true);
  // The open sub-functions are POINTS and LUCK. Without news the first of them wins; with news
  // LUCK does, as its drawoqRp is lit.
  const pages = [false, true].map((checksNews) => {
    bar.openTabByFunc(GIFTS, checksNews);
    return bar.tab.panelId;
  });
  expect(pages).toEqual([POINTS, LUCK]);
});

it("leaves red points alight that it collects for a window without a function", () => {
  // Has to be set before the call below, which works only once. ALONE has no tab row and isn't
  // among the functions set up above, so nothing gets tied to it and bagRP stays as it was.
  collected.set(ALONE, [1]);
  BottomTabConfig.instance.registerOtherRedPoint();
  RedPointCtrl.instance.setRPProperty("bagRP", true);
  expect(RedPointCtrl.instance.registeRedPoint(new Image(), ["bagRP"])).toBe(true);
});
