/*
 * Runs the client's controller against the server's team code in one process, joined by a
 * GameLine, and checks which windows a match request opens. The tables must be loaded and the
 * player logged in before the team is founded.
 */
import { expect, it, vi } from "vitest";
import attributes from "../../../content/rows/attributes";
import bagRows from "../../../content/rows/bag";
import skills from "../../../content/rows/skills";
import teamRows from "../../../content/rows/teamBattle";
import "../../../server/features/teamWaves";
import { found, join, peers } from "../../../server/features/teamBattle";
import { GameLine } from "../../../test/GameLine";
import { Visitor } from "../../../test/Visitor";
import { useTables } from "../../../tools/tables/useTables";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { WAVE_COPY } from "./targets";
import { MATCHING } from "./teamWindows";

// Vitest hoists this above the imports, so the server's code already gets the open ground when it
// loads.
vi.mock("../../../server/scene/maps", () => import("../../../test/openGround"));

it("shows a whole team its countdown as soon as the leader asks for a match", async () => {
  const scene = [{ id: 1001 }, ...teamRows.scene];
  await useTables({ ...teamRows, scene, action_open: [{ id: 43, openCond: [] }] }, attributes, skills, bagRows);
  const { player } = new Visitor(70);
  const line = new GameLine();
  line.answerAs(player);
  line.logIn();
  PlayerModel.instance.actorId = player.id;
  const { instance: windows } = WindowManager;
  // Records the calls without building a window.
  const open = vi.spyOn(windows, "open").mockImplementation(() => {});
  vi.spyOn(windows, "getWindowConfigById").mockReturnValue([MATCHING] as never);
  TeamBattleCtrl.instance.setup();
  const team = found(player, [WAVE_COPY, 1]);
  // With the founder, two peers make a team of three.
  for (const person of peers(player).slice(0, 2)) join(team, person);
  // Forgets windows opened while the team came together, so that only those after startMatch
  // count.
  open.mockClear();
  TeamBattleCtrl.instance.startMatch(WAVE_COPY);
  // Compares the whole list, so a second opening would fail as well as none.
  expect(open.mock.calls.map(([id]) => id)).toEqual([MATCHING]);
});
