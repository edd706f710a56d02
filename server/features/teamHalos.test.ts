/*
 * Checks that the guild halo reaches a player through the shared boosts, and only once he is in a
 * team with a fellow of his guild. The team is built by calling found and join directly, without
 * requests from a client.
 */
import { expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import guildRows from "../../content/rows/jiazu";
import { WAVE_COPY } from "../../src/modules/teamBattle/targets";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { boosts } from "../scene/boosts";
import { guilds } from "./guilds";
import { found, join, teamOf } from "./teamBattle";
import "./teamHalos";

vi.mock("../scene/maps", () => import("../../test/openGround"));

it("lets two of one guild strike harder as long as they are a team", async () => {
  const { family_level } = guildRows;
  await useTables({ scene: [{ id: 1001 }], family_level, team_target: [{ sceneID: WAVE_COPY, level: 1 }] }, attributes);
  const leader = new Visitor(60);
  const fellow = new Visitor(60, leader);
  const guild = guilds.found(leader.player, "问心");
  guilds.join(fellow.player, guild);
  // Adds up all registered boosts, so the first check also shows that nothing else contributes.
  const share = (): number => boosts.reduce((sum, boost) => sum + boost(fellow.player), 0);
  // Both are in the guild already; without a team that gives nothing.
  expect(share()).toBe(0);
  found(leader.player, [WAVE_COPY, 1]);
  const team = teamOf(leader.player);
  if (team) join(team, fellow.player);
  expect(share()).toBeCloseTo(0.012);
});
