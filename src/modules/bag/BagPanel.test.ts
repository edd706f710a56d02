/*
 * Drives the bag panel on the stage with small config tables and a newly built bag model. Before
 * each test, four items go into bag 0 and one into bag 8, and a panel is created that the tests
 * show through `open`. They read the grid's array, texts and buttons back after tab changes and
 * dispatcher events.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { ModulesUtil } from "../common/ModulesUtil";
import { DIALOG, WindowConfig } from "../core/WindowConfig";
import type { ItemRecord } from "../player/messages";
import { vipFacts } from "../vip/facts";
import type { BagItem } from "./BagItem";
import { BagModel } from "./BagModel";
import { BagPanel } from "./BagPanel";

/**
 * The fourth digit becomes the quality in the tables: 10150001 gives 1015 and then 5, the other
 * four ids give 1.
 */
const [FINE, COMMON, USABLE, GIFT, SKIN] = [10150001, 10110001, 20110001, 30110001, 15410001];
let panel: BagPanel;

beforeAll(() =>
  useTables({
    blend: [
      { id: 10000, numbers: [4] },
      { id: 10001, numbers: [6] },
      { id: 10002, numbers: [5] },
      { id: 900301, numbers: [54] },
    ],
    privilege: [0, 10, 10, 30].map((cells, level) => ({ level, nodes: [[2, cells]] })),
    item_material: [FINE, COMMON, USABLE, GIFT, SKIN].map((id) => ({ id, quality: Math.floor(id / 10_000) % 10 })),
  }),
);
afterAll(() => useTables({}));

// Unique ids run from 2 in the order of the list, so USABLE gets 5, the id by which a later test
// takes it away.
beforeEach(() => {
  ModulesUtil.reInstance(BagModel);
  const records = [COMMON, FINE, GIFT, USABLE].map((id, i): ItemRecord => [id, 1, i + 2, null]);
  BagModel.instance.addItemsByBagId(0, records);
  BagModel.instance.addItemsByBagId(8, [[SKIN, 1, 9, null]]);
  panel = BagPanel.create();
});

/**
 * Taken off first, the panel only remembers the parameter and applies it when it is shown again.
 */
function open(param: unknown): void {
  panel.removeSelf();
  panel.setOpenParamInterface(param);
  Stage.instance.addChild(panel);
}

const ids = (): (number | undefined)[] => (panel.list.array as (ItemRecord | null)[]).map((record) => record?.[0]);

it("shows the bag of its tab, what can be used first, and the free cells behind", () => {
  open("no number");
  expect(ids()).toEqual([USABLE, GIFT, FINE, COMMON, undefined, undefined]);
  expect([panel.countTxt.text, panel.capacityTxt.text]).toEqual(["4", "/6"]);
  const marked = panel.list.cells.map((cell) => (cell as BagItem).rpImg.visible);
  expect(marked.slice(0, 4)).toEqual([true, true, false, false]);
  open(3);
  expect(ids()[0]).toBe(SKIN);
  tap(panel.propBtn);
  expect(ids()[0]).toBe(USABLE);
  // It is opened anew while it is open.
  panel.setOpenParamInterface(3);
  expect(ids()[0]).toBe(SKIN);
});

it("follows the bag that it shows, and no other", () => {
  open(0);
  // Each refresh assigns a new array, so the same reference afterwards proves that bag 4 was
  // ignored.
  const shown = panel.list.array;
  GlobalData.dispatcher.event("BAG_UPDATE", 4);
  expect(panel.list.array).toBe(shown);
  // Index 1 is GIFT; once USABLE is gone it stands at 0 and must still be selected.
  panel.list.selectedIndex = 1;
  BagModel.instance.changeItem(0, [USABLE, 0, 5, null]);
  GlobalData.dispatcher.event("BAG_UPDATE", 0);
  expect((panel.list.selectedItem as ItemRecord)[0]).toBe(GIFT);
  BagModel.instance.addItemsByBagId(0, []);
  GlobalData.dispatcher.event("BAG_UPDATE", 0);
  expect(panel.countTxt.text).toBe("0");
});

it("offers more cells for equipment as long as a VIP level has more", () => {
  WindowConfig.register([[59, DIALOG, async () => ({}), null, 0, 0]]);
  // Cells by level are 0, 10, 10, 30: level 0 gains at 1, level 1 only at 3, and level 3 has
  // nothing above it.
  const offered = [0, 1, 3].map((level) => {
    vi.spyOn(vipFacts, "vipLevel").mockReturnValue(level);
    open(1);
    return panel.addBtn.visible;
  });
  vi.spyOn(vipFacts, "vipLevel").mockReturnValue(0);
  expect(offered).toEqual([true, true, false]);
});
