/*
 * Puts a boss beside a gathered crowd and passes compare a function that makes 30 of the players
 * strike. The blows are only messages sent to the one real client, so the boss loses no life on
 * the server through them. What the blows need is loaded in a few rounds beforehand, which keeps
 * that out of the comparison.
 */
import { visitOf } from "../../../server/features/scene";
import { Room } from "../../../server/scene/Room";
import { cast, lives } from "../../../src/game/scene/messages";
import { DataCfg } from "../../../src/modules/config/DataCfg";
import { compare, gather } from "./crowd";
import type { GameInPage } from "./GameInPage";

const [PLAYERS, FIGHTING] = [50, 30];
const [MUCH, BLOW] = [1e9, 1234];
const SKILLS = [9001, 1020, 1030];
const [FIRST_ROUNDS, ROUND_MS] = [5, 2000];

/** A boss with many players around it, most of whom strike in every second. */
export async function measureBossFight(game: GameInPage): Promise<void> {
  const { player } = game;
  const visit = visitOf(player);
  if (!visit) throw new Error("the player is nowhere");
  const { room, fighter } = visit;
  // The crowd keeps all others away.
  const spawn = Room.prototype.spawn.bind(room);
  const players = await gather(game, PLAYERS);
  const boss = spawn(DataCfg.rows("scene_multi_boss")[0]?.occ ?? 0, room.grid.around(fighter.cell, 50, 150));
  if (!boss) throw new Error("no boss is there");
  // It only watches.
  boss.rage = 0;
  boss.life = boss.maxLife = MUCH;
  const strike = async (): Promise<void> => {
    for (const [i, id] of players.slice(0, FIGHTING).entries()) {
      // The skills take turns: players 0, 3 and 6 use 9001, players 1, 4 and 7 use 1020.
      const skill = SKILLS[i % SKILLS.length] as number;
      player.send(cast, [id, skill, boss.id, 0, 0, 0, 0, skill * 10_000 + 1]);
      player.send(lives, [[[boss.id, MUCH, MUCH, BLOW, 0, skill, id, 0]]]);
    }
  };
  // What the blows look like is fetched now.
  for (let i = 0; i < FIRST_ROUNDS; i++) {
    await strike();
    // Five rounds of two seconds give the client ten seconds to load before compare starts.
    await new Promise((later) => setTimeout(later, ROUND_MS));
  }
  await compare(game, `${PLAYERS} players at a boss, ${FIGHTING} of whom fight`, strike);
}
