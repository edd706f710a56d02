/*
 * Checks how SnakeZdView picks targets, in a small world with a boss, two players of the other
 * guild and one of the own. Each test starts from a fresh view and ranking, taps a mode button and
 * reads the target from PlayerModel, moving the timer by hand where the periodic search matters.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { addPlayer, enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import type { Miner } from "./messages";
import { MINE_MAP, MINE_SCENE, SnakeCtrl } from "./SnakeCtrl";
import { SnakeModel } from "./SnakeModel";
import { SnakeZdView } from "./SnakeZdView";

const [OWN_GUILD, OTHER_GUILD] = [7, 8];
const [FRIEND, RIVAL, CHOSEN, BOSS] = [701, 702, 703, 11];

const miner = (id: number, crystals: number, guild: number): Miner => [id, `${id}`, crystals, null, true, guild, false];
const target = (): readonly (number | null)[] => {
  const { selectTargetType, selectTargetId } = PlayerModel.instance;
  return [selectTargetType, selectTargetId];
};

let view: SnakeZdView;
beforeEach(async () => {
  await enterWorld([20, 20], {
    mapId: MINE_MAP,
    scene: { type: MINE_SCENE },
    tables: { scene_copy_snake: [{ occ: BOSS, isBoss: 1 }], monster_res: [{ id: BOSS, kind: 1 }] },
  });
  // Registers the chooser that the first test calls.
  SnakeCtrl.instance.setup();
  vi.spyOn(jiazuFacts, "guildId").mockReturnValue(`${OWN_GUILD}`);
  for (const id of [FRIEND, RIVAL, CHOSEN]) addPlayer(id, [22, 20]);
  // A friend and the player himself rank above the rival, so the search has to pass over both to
  // reach him.
  const rows = [miner(FRIEND, 30, OWN_GUILD), miner(OWN_ID, 20, OWN_GUILD), miner(RIVAL, 10, OTHER_GUILD)];
  // The last value keeps bossEnd false, so the search looks for any rival and not for the leader.
  SnakeModel.instance.takeMiners([[...rows, miner(CHOSEN, 5, OTHER_GUILD)], [], [20, 20, 60], false]);
  view = SnakeZdView.create();
  Stage.instance.addChild(view);
  timer.advance(50);
});
afterEach(() => {
  view.destroy();
  leaveWorld();
});

it("has the role look for players of other guilds, until the player chooses somebody himself", () => {
  tap(view.roleBtn);
  // Longer than the 1500 ms between two looks, so at least one has run.
  timer.advance(2000);
  expect([target(), view.roleImg.visible]).toEqual([[2, RIVAL], true]);
  targetChoosers.get(MINE_SCENE)?.(CHOSEN, false);
  // Gives the search time to take the target back, which it must not do.
  timer.advance(2000);
  expect([target(), view.roleImg.visible]).toEqual([[2, CHOSEN], false]);
});

it("goes for the boss even before its place is known", () => {
  tap(view.bossBtn);
  // No time has to pass: the tap itself selects the boss, by its id from the table.
  expect([target(), view.bossImg.visible]).toEqual([[1, BOSS], true]);
});
