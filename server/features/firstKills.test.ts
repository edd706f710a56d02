/*
 * Checks that the kill of one boss opens the rewards for the killer himself, for the first of the
 * server and for everybody, and that each is paid once. One table row with three different items
 * lets the bag show which reward has come. Kills are fed straight to the listeners, without a
 * fight.
 */
import { beforeEach, expect, it } from "vitest";
import bagRows from "../../content/rows/bag";
import {
  AS_KILLER,
  askFirstKills,
  claimFirstKill,
  firstKillClaimed,
  firstKills,
  OF_SERVER,
  OWN,
} from "../../src/modules/firstKill/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { World } from "../game/World";
import { countOf } from "./bag";
import { type Fallen, onFallen } from "./bossFights";
import "./firstKills";

const BOSS = 5;
const [MINE, ALL, FIRST] = [10120001, 10240001, 10130001];
let player: Player;

beforeEach(async () => {
  await useTables(
    {
      first_kill: [
        { bossId: BOSS, type: 2, personalKill: [[MINE, 1]], serviceKill: [[ALL, 1]], killAward: [[FIRST, 1]] },
      ],
    },
    bagRows,
  );
  player = newRole();
});

function kill(by: Player): void {
  // The made-up event has no room. The listener for last blows returns before it reads one,
  // because owner and killer are the same.
  for (const hear of onFallen)
    hear({ boss: { occ: BOSS, sceneType: 12 }, owner: by, killer: by, ranked: [] } as unknown as Fallen);
}
const claim = (by: Player, kind: number) => ask(by, claimFirstKill, [BOSS, kind]).get(firstKillClaimed)?.[0];

it("gives the first killer of the server his own reward with that of all, and everybody else his part once", () => {
  expect([OWN, AS_KILLER, OF_SERVER].map((kind) => claim(player, kind))).toEqual([10001, 10001, 10001]);
  kill(player);
  const other = World.instance.take(World.instance.store.create({ account: "b", serverId: 3, name: "乙", sex: 1 }));
  kill(other);
  // The claim for the server's reward has already brought that of the first killer, so the last
  // claim is refused.
  expect([claim(player, OF_SERVER), claim(player, OWN), claim(player, AS_KILLER)]).toEqual([0, 0, 10001]);
  expect([MINE, ALL, FIRST].map((id) => countOf(player, id))).toEqual([1, 1, 1]);
  // The second killer isn't the first of the server, but the common reward is his as well, once.
  expect([claim(other, AS_KILLER), claim(other, OF_SERVER), claim(other, OF_SERVER)]).toEqual([10001, 0, 10001]);
  const [[server, claims, killed]] = ask(player, askFirstKills, null).get(firstKills) as never as [
    [unknown[][], unknown, unknown],
  ];
  expect([server[0]?.[2], claims, killed]).toEqual([player.id, [[BOSS, true, true, true]], [BOSS]]);
});
