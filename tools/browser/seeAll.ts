import { visitOf } from "../../server/features/scene";
import type { Player } from "../../server/game/Player";
import type { GameHandle } from "../../src/boot/handle";
import type { Client } from "./client";
import { until } from "./until";

/** Smaller ids are the client's own. */
const FIRST_OF_SERVER = 10_000;

/** Waits until the player is on a map and the client shows exactly those who are there on the server. */
export async function seeAll({ page }: Client, player: Player, mapId: number): Promise<void> {
  let difference = "";
  await until(`everybody in view on map ${mapId}`, async () => {
    const room = visitOf(player)?.room;
    if (room?.sceneId !== mapId) return false;
    const shown = await page.evaluate(() => (globalThis as unknown as { game: GameHandle }).game.scene?.());
    const there = [...room.fighters.keys(), ...room.npcs.keys(), ...room.beasts.keys()].sort();
    difference = `the client has ${shown?.roles}, the server ${there}`;
    const seen = shown?.roles.filter((id) => id > FIRST_OF_SERVER).sort();
    return shown?.mapId === mapId && `${seen}` === `${there}`;
  }).catch((cause) => {
    throw new Error(difference, { cause });
  });
}
