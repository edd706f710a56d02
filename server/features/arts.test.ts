/*
 * Raises two arts by a client's messages, first without currency, then with a little, then with
 * plenty. The three stages build on one another, and the codes show why raising stopped.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import { allArtsRaised, artRaised, raiseAllArts, raiseArt } from "../../src/modules/magicArt/messages";
import { SKILL_CURRENCY } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import "./arts";
import { give } from "./bag";
import { growth } from "./player";
import { skillsOf } from "./skills";

let player: Player;

// Both arts have ten levels, and going on from level n costs 10 times n. The row for level 1 of
// art 1010 has the id 10100001.
beforeEach(async () => {
  const skill_train = [1010, 1020].flatMap((art) =>
    Array.from({ length: 10 }, (_, i) => ({ id: art * 10_000 + i + 1, cost: 10 * (i + 1) })),
  );
  const amulet_rise = Array.from({ length: 20 }, (_, i) => ({ level: i + 1 }));
  await useTables({ skill_train, amulet_rise, promotion: [{ level: 0 }], action_open: [{ id: 15 }] }, attributes);
  player = newRole();
  growth(player).level = 8;
});

it("raises arts for true breath, the lowest first, as far as it lasts and rebirth allows", () => {
  const raise = (art: number): unknown => ask(player, raiseArt, [art]).get(artRaised as never);
  const raiseAll = (): unknown => ask(player, raiseAllArts, null).get(allArtsRaised as never);
  const levels = (): unknown =>
    skillsOf(player)
      .slice(1)
      .map(([, level]) => level);
  expect([raise(1010), raise(1030), raiseAll()]).toEqual([[12803], [10001], [12020]]);
  give(player, [[SKILL_CURRENCY, 65]], 0);
  // Of 65, one raise takes 10. Raising all then spends 10, 20 and 20, and the 5 left don't pay the
  // next 30.
  expect([raise(1010), raiseAll(), levels()]).toEqual([[0], [12803], [3, 3]]);
  give(player, [[SKILL_CURRENCY, 9000]], 0);
  // Both arts stop at 8, the cap, so a further raise is refused though there is currency left.
  expect([raiseAll(), levels(), raise(1010)]).toEqual([[0], [8, 8], [10001]]);
});
