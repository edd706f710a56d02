import { enterScene, visitOf } from "../../../server/features/scene";
import type { Player } from "../../../server/game/Player";
import type { GameHandle } from "../../../src/boot/handle";
import type { GameInPage } from "./GameInPage";

/** A field, a tomb and a highland: a player who changes maps every two minutes does so thirty times an hour. */
const MAPS = [1001, 1101, 10031];
const CHANGES = 30;
/** Until then the game still meets monsters, effects and windows that it hasn't shown yet. */
const WARM_UP = 8 * MAPS.length;
const STAY_MS = 300;

interface Held {
  readonly heap: number;
  readonly textures: number;
  readonly textureBytes: number;
}

/** What an hour of map changes leaves behind in the browser. */
export async function measureMapChanges({ client, player }: GameInPage): Promise<void> {
  const tools = await client.page.context().newCDPSession(client.page);
  const held = async (): Promise<Held> => {
    const textures = await client.page.evaluate(() => {
      const { profiler, messages } = (globalThis as unknown as { game: GameHandle }).game;
      // The list of the last messages is for checks and fills up at first.
      (messages as unknown[]).length = 0;
      return (profiler?.records ?? []).map(({ size }) => size);
    });
    await tools.send("HeapProfiler.collectGarbage");
    const { usedSize } = await tools.send("Runtime.getHeapUsage");
    const bytes = textures.reduce((sum, size) => sum + size, 0);
    return { heap: usedSize / 1e6, textures: textures.length, textureBytes: bytes / 1e6 };
  };
  let before: Held | null = null;
  for (let change = 1; change <= WARM_UP + CHANGES; change++) {
    await changeTo(player, MAPS[change % MAPS.length] ?? 0);
    if (change === WARM_UP) before = await held();
  }
  const after = await held();
  const line = ({ heap, textures, textureBytes }: Held): string =>
    `${heap.toFixed(1)} MB heap and ${textures} textures of ${textureBytes.toFixed(1)} MB`;
  if (before) console.log(`${CHANGES} map changes: from ${line(before)} to ${line(after)}`);
}

async function changeTo(player: Player, mapId: number): Promise<void> {
  enterScene(player, mapId);
  const room = visitOf(player)?.room;
  for (const end = Date.now() + 20_000; !room?.fighters.has(player.id); ) {
    if (Date.now() > end) throw new Error(`map ${mapId} never loads`);
    await new Promise((later) => setTimeout(later, 50));
  }
  await new Promise((later) => setTimeout(later, STAY_MS));
}
