import { visitOf } from "../../../server/features/scene";
import { showRecord } from "../../../server/scene/showRecord";
import { type Human, humansShown, SHOWN, type ShowRecord } from "../../../src/game/scene/messages";
import type { GameInPage } from "./GameInPage";

const ROLES = 200;
const SPEED = 120;
const DRESSING_MS = 6000;
const FIRST_ID = 900_000_000;

/** What a frame costs while many players walk around the own one. */
export async function measureCrowd({ client, player }: GameInPage): Promise<void> {
  const visit = visitOf(player);
  if (!visit) throw new Error("the player is nowhere");
  const humans = Array.from({ length: ROLES }, (_, i): Human => {
    const show = [...showRecord(player)];
    show[0] = FIRST_ID + i;
    show[SHOWN.name] = `路人${i}`;
    const { x, y } = visit.room.grid.around(visit.fighter.cell, 0, 350);
    return [SPEED, 500, 500, [x, y], [x, y], show as unknown as ShowRecord, 90, 0, 0];
  });
  player.send(humansShown, [humans, [], []]);
  // Their pictures take a while.
  await new Promise((later) => setTimeout(later, DRESSING_MS));
  const { sprites, own, bare } = await client.page.evaluate(async (path) => {
    const { default: measure } = (await import(path)) as typeof import("../pages/crowd");
    return measure();
  }, "/tools/bench/pages/crowd.ts");
  console.log(
    `${ROLES} walking roles: ${own.toFixed(2)} ms a frame; all ${sprites} pictures in bare PixiJS ${bare.toFixed(2)} ms (${(own / bare).toFixed(2)} times)`,
  );
}
