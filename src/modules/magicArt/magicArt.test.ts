/*
 * Checks what the button that raises all arts does for different levels, rebirths and funds. Small
 * tables and a fixed purse replace the real ones, and spies turn the three possible reactions into
 * entries of one list.
 */
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { MagicArtCtrl } from "./MagicArtCtrl";
import { MagicArtModel } from "./MagicArtModel";
import { MagicArtPanel } from "./MagicArtPanel";

const ZQ = 90530001;
const knownArts = [1010, 1020];

beforeEach(async () => {
  Stage.instance.removeChildren();
  // Ten levels for both arts: art 1010 at level 3 is 10100003, and its training row costs 30.
  const ids = knownArts.flatMap((art) => [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((level) => art * 10_000 + level));
  await useTables({
    skill: ids.map((id) => ({ id })),
    skill_train: ids.map((id) => ({ id, cost: 10 * (id % 100) })),
    promotion: [{ level: 0 }, { level: 101 }],
    amulet_rise: Array.from({ length: 10 }, (_, i) => ({ level: i + 1 })),
  });
  // A purse of 60 covers the rows up to level 6, but not level 7 at 70.
  vi.spyOn(PlayerModel.instance, "getCurrencyById").mockImplementation((id) => (id === ZQ ? 60 : 0));
});
afterAll(() => useTables({}));

it.each([
  ["one below the cap that can be paid", 0, [5, 8], /^raised$/],
  ["nothing that can be paid", 0, [7, 8], /^shortage$/],
  ["all at the cap of the rebirth", 0, [8, 8], /转职等级可突破上限/],
  ["the highest level there is", 101, [10, 10], /19001/],
  ["no art at all", 0, [], /需先激活技能/],
])("raises all arts with %s", (_, rebirth, levels, expected) => {
  // Whatever reacts first to the tap stands at index 0, which the expectation reads.
  const seen: string[] = [];
  vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation((text) => void seen.push(`${text}`));
  vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => void seen.push("shortage"));
  vi.spyOn(MagicArtCtrl.instance, "addSkillLevelOfAll").mockImplementation(() => void seen.push("raised"));
  PlayerModel.instance.skills = levels.map((level, i) => [knownArts[i] ?? 0, level] as const);
  PlayerModel.instance.bornLev = rebirth;
  // The caps follow from the rebirth set just above: 8 for rebirth 0, and 8 + 2 = 10 for 101, the
  // second promotion row.
  MagicArtModel.instance.updateMaxLevel();
  const panel = Stage.instance.addChild(MagicArtPanel.create());
  panel.setOpenParamInterface(null);
  tap(panel.oneKeyBtn);
  expect(seen[0]).toMatch(expected);
});
