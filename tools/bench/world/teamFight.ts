/*
 * Measures what a frame costs while a team and its companions fight a wave of monsters. The player
 * founds the team, fills it and enters the copy; once he and the monsters are there, the copy's
 * clock is stopped and the monsters get plenty of life. The blows are messages made up here and
 * sent to the player's page alone, and `compare` sets them off anew before each stretch of frames.
 */
import { beside, runOf } from "../../../server/features/copies";
import { enterScene, visitOf } from "../../../server/features/scene";
import { found, join, teamOf } from "../../../server/features/teamBattle";
import type { Player } from "../../../server/game/Player";
import { people } from "../../../server/game/people";
import { at, type Room } from "../../../server/scene/Room";
import type { GameHandle } from "../../../src/boot/handle";
import { cast, type Follower, humansShown, lives } from "../../../src/game/scene/messages";
import { WAVE_COPY } from "../../../src/modules/teamBattle/targets";
import { compare } from "./crowd";
import type { GameInPage } from "./GameInPage";

const [FELLOWS, MUCH, BLOW] = [3, 1e9, 1234];
const FIRST_ID = 900_000_000;
const SKILLS = [9001, 1020, 1030];
const [LOADS_MS, FIRST_ROUNDS, ROUND_MS] = [20_000, 5, 2000];

const later = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

/** Fellows who play bring their companions; those of sample people are like the player's own. */
function bringCompanions(player: Player, room: Room): void {
  const [partners, pet] = beside.of(player);
  // The count runs on over all owners, so no two followers share an id; the first is 900000001.
  let id = FIRST_ID;
  for (const { id: owner, cell } of room.led.values()) {
    const follower = (occ: number): Follower => [++id, occ, 300, 100, 100, at(cell), at(cell), 90, 0, owner];
    player.send(humansShown, [[], partners.map(([occ]) => follower(occ)), pet ? [follower(pet[0])] : []]);
  }
}

/** A team of four with their companions, in a wave of the copy that never falls. */
export async function measureTeamFight(game: GameInPage): Promise<void> {
  const { player } = game;
  found(player, [WAVE_COPY, 1]);
  const team = teamOf(player);
  if (!team) throw new Error("there is no team");
  for (const person of people(player.role.serverId).slice(0, FELLOWS)) join(team, person);
  enterScene(player, WAVE_COPY, 1);
  const room = visitOf(player)?.room;
  // Without a visit the room stays undefined, which keeps the loop waiting until the time is up;
  // after the loop there surely is a room.
  for (const end = Date.now() + LOADS_MS; !room?.fighters.has(player.id) || room.beasts.size === 0; ) {
    if (Date.now() > end) throw new Error("no wave comes");
    await later(50);
  }
  // The copy would end before the measurement.
  (runOf(player) as unknown as { stopClock(): void } | undefined)?.stopClock();
  const beasts = [...room.beasts.values()];
  for (const beast of beasts) {
    beast.rage = 0;
    beast.life = beast.maxLife = MUCH;
  }
  const strike = async (): Promise<void> => {
    // Skills and targets go round by the place in the list: with two monsters the fourth human
    // uses 9001 again and strikes the second one. For skill 1020 the last number of the cast is
    // 10200001.
    for (const [i, { id }] of room.humans.entries()) {
      const [skill, target] = [SKILLS[i % SKILLS.length] as number, beasts[i % beasts.length]?.id ?? 0];
      player.send(cast, [id, skill, target, 0, 0, 0, 0, skill * 10_000 + 1]);
      player.send(lives, [[[target, MUCH, MUCH, BLOW, 0, skill, id, 0]]]);
    }
  };
  bringCompanions(player, room);
  // What the blows look like is fetched now.
  for (let i = 0; i < FIRST_ROUNDS; i++) {
    await strike();
    await later(ROUND_MS);
  }
  const shown = await game.client.page.evaluate(() => {
    return (globalThis as unknown as { game: GameHandle }).game.scene?.().roles.length ?? 0;
  });
  // Counted from what the page really shows, not from what was sent to it.
  const companions = shown - room.humans.length - beasts.length;
  const name = `a team of ${room.humans.length} with ${companions} companions and ${beasts.length} monsters`;
  await compare(game, `${name} in the wave copy`, strike);
}
