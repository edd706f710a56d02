/*
 * Lets the role fight twice in one room: first against a rival that the server leads, then against
 * a second connected player. The beasts are cleared away beforehand, and both fights share one
 * helper that waits until each side has dealt damage. Life is then set to 1 on the side that is to
 * fall, the rival in the first fight and the role in the second. The room's mode is switched to
 * PLAYERS only between the two, and back to PEACE at the end.
 */
import { visitOf } from "../../../server/features/scene";
import { people } from "../../../server/game/people";
import { World } from "../../../server/game/World";
import { PEACE, PLAYERS } from "../../../server/scene/enemies";
import type { Human } from "../../../server/scene/Human";
import { allDead } from "../../../src/game/scene/messages";
import { type Bench, SMALL } from "../client";
import { Fellow } from "../Fellow";
import { until } from "../until";

/** Nobody falls before he has struck back. */
const MUCH = 100_000;

/** The role strikes back at a rival whom the server leads, and at another player, until one of them falls. */
export default async function rivals(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  await client.seeField();
  const player = World.instance.online.at(-1);
  const visit = player && visitOf(player);
  if (!visit) throw new Error("the player is nowhere");
  const { room, fighter } = visit;
  await until("monsters", () => room.beasts.size > 0);
  // The spread takes a snapshot, so removing beasts can't disturb the walk over the map.
  room.remove([...room.beasts.values()]);

  const fightWith = async (rival: Human): Promise<void> => {
    fighter.life = fighter.maxLife = rival.life = rival.maxLife = MUCH;
    // The totals run on from fight to fight. In the second one the role has already dealt damage
    // to the first rival, so a check against zero would pass before he strikes again.
    const dealt = [fighter.dealt, rival.dealt] as const;
    await until(`both strike, the player and ${rival.name}`, () => fighter.dealt > dealt[0] && rival.dealt > dealt[1]);
  };

  // With no people the slice is empty, weakest is undefined, and the check on led below ends the
  // run.
  const [weakest] = people(player.role.serverId).slice(-1);
  const led = weakest && room.lead(weakest, undefined, room.grid.around(fighter.cell, 200, 400));
  if (!led) throw new Error("nobody came");
  await fightWith(led);
  led.life = 1;
  // Death alone isn't enough: the room must also have let go of the rival before the next one
  // comes.
  await until("the end of the led rival", () => led.isDead && room.led.size === 0);

  room.pkMode = PLAYERS;
  const fellow = new Fellow(client.address, "对手", player.role.serverId);
  await until("the other player", () => room.fighters.size === 2);
  const [other] = [...room.fighters.values()].filter((someone) => someone !== fighter);
  if (!other) throw new Error("the other player is nowhere");
  await fightWith(other);
  fighter.life = 1;
  await until("the player's death", () => fighter.isDead);
  await client.meet(allDead);
  room.pkMode = PEACE;
  fellow.close();
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
