/*
 * Sends several requests with ids that no table has and compares what the role has stored
 * afterwards, so that made-up ids can't pile up in a saved game.
 */
import { expect, it } from "vitest";
import { claimFirstKill } from "../../src/modules/firstKill/messages";
import { sweepTrial } from "../../src/modules/marriage/messages";
import { keepRolled, petMessages, rollSkills } from "../../src/modules/pet/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";

it("keeps nothing of what is asked for ids that the game doesn't know", async () => {
  await useTables(...(await loadRows()));
  const player = newRole();
  const askAll = (id: number): string => {
    ask(player, sweepTrial, [id]);
    ask(player, claimFirstKill, [id, 1]);
    ask(player, rollSkills, [id, [], 0]);
    ask(player, keepRolled, [id]);
    ask(player, petMessages.raisePosition, [id, 0]);
    return JSON.stringify(player.role.parts);
  };
  // The first round may create parts with their starting values, so it serves as the measure and
  // not the untouched role. A second unknown id must then leave the very same text; any stored id
  // would make the two differ.
  const before = askAll(987_001);
  expect(askAll(987_002)).toBe(before);
  expect(before).not.toContain("987001");
});
