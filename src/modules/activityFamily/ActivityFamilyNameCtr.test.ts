/*
 * Checks the red point of the guild goals by feeding the controller events and a server message
 * while guild and level are mocked.
 */
import { expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { jiazuFacts } from "../jiazu/facts";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityFamilyNameCtr } from "./ActivityFamilyNameCtr";
import { goals } from "./messages";

it("reminds of a guild's goals from the level on that they ask for until the player has left it", async () => {
  // Goal 1 may be claimed from guild level 1 on.
  await useTables({ family_name: [{ id: 1, limit: 1 }] });
  const line = new GameLine();
  ActivityFamilyNameCtr.instance.setup();
  const guild = vi.spyOn(jiazuFacts, "guildId").mockReturnValue("1");
  const level = vi.spyOn(jiazuFacts, "level").mockReturnValue(0);
  const isLit = (): unknown => RedPointCtrl.instance.getRPProperty("familyNameRP");
  // Lets the controller note guild "1", so that the later event judges the goals it holds instead
  // of asking anew.
  GlobalData.dispatcher.event("JIAZU_SELF_RES");
  // Goal 1 is finished (state 2) and unclaimed (0), but level 0 is below the limit.
  line.say(goals, [0, [[1, [[0, 2, [[0, 5, 5]]], 0]]]]);
  expect(isLit()).toBe(false);
  level.mockReturnValue(1);
  GlobalData.dispatcher.event("JIAZU_HURT_RES");
  expect(isLit()).toBe(true);
  guild.mockReturnValue("");
  GlobalData.dispatcher.event("JIAZU_SELF_RES");
  expect(isLit()).toBe(false);
});
