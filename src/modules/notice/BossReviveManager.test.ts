/*
 * Tests the queue of reviving bosses through the real manager and card, driven by dispatcher
 * events and taps. Tables are filled with three monsters, window opening is stubbed, and the
 * notice layer is replaced by the stage, which also hands the card to the tests.
 */
import "../../../test/views";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../core/WindowManager";
import type { BossRow } from "../dungeon/messages";
import { LayerManager } from "../layer/LayerManager";
import { BossReviveManager } from "./BossReviveManager";
import type { BossRevivePanel } from "./BossRevivePanel";

const { dispatcher } = GlobalData;
const manager = BossReviveManager.instance;
let card: BossRevivePanel | null = null;
const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});

beforeEach(async () => {
  await useTables({
    monster_res: [1, 3, 5].map((id) => ({ id, name: `首领${id}`, level: id })),
    scene_home_boss: [{ occ: 3 }],
  });
  const add = vi.spyOn(LayerManager.instance, "addToNoticeLayer");
  add.mockImplementation((node) => {
    card = node as BossRevivePanel;
    Stage.instance.addChild(node);
  });
});
// The manager is a single instance, so bosses left waiting would leak into the next test.
afterEach(() => manager.passAll());

const tip = (id: number) => dispatcher.event("DUNGEON_BOSS_REVIVE_TIP", id);
const shown = (): string => (card?.parent ? card.nameTxt.text : "");
const row = (id: number, isDead: boolean): BossRow => [id, ["", 0, 0, 0], [isDead, 0, 0, 0, 0, 1], [0, 0], 0];

it("shows the largest of all that wait, drops those that die again, and passes on what the player closes", () => {
  // The second 3 is a duplicate and 9 has no monster row, so 1 and 3 remain.
  for (const id of [3, 1, 3, 9]) tip(id);
  expect(shown()).toBe("Lv.3 首领3");
  tip(5);
  // Boss 3 is dropped behind the front card; boss 5 isn't dead and stays.
  dispatcher.event("DUNGEON_BOSS_DEAD_REVIVE", [[row(3, true), row(5, false)]]);
  expect(shown()).toBe("Lv.5 首领5");
  if (card) tap(card.closeBtn1);
  expect(shown()).toBe("Lv.1 首领1");
  dispatcher.event("DUNGEON_BOSS_DEAD_REVIVE", [[row(1, true)]]);
  expect(shown()).toBe("");
});

it("leads to the list of a boss and forgets all others", () => {
  for (const id of [1, 3]) tip(id);
  if (card) tap(card.gotoBtn);
  // Boss 3 is in the home table alone, so window 80 opens without a parameter.
  expect([open.mock.calls, shown()]).toEqual([[[80]], ""]);
});
