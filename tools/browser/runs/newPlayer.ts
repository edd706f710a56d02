import { worn } from "../../../server/features/equipment";
import { passedGates } from "../../../server/features/gates";
import { growth } from "../../../server/features/player";
import { visitOf } from "../../../server/features/scene";
import { World } from "../../../server/game/World";
import type { GameHandle } from "../../../src/boot/handle";
import { humansShown } from "../../../src/game/scene/messages";
import type { Replied } from "../../../src/net/message";
import { type Bench, type Client, SMALL } from "../client";
import type { SharedTime } from "../SharedTime";
import { until } from "../until";

const GATE = 5;
const FIELD = 1001;
const SLOWLY_MS = 100;
const ANSWER_MS = 1000;

/** A new player is led from gate to gate, wears what he has found there, and after a reload goes on where he was. */
export default async function newPlayer(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  await client.tap("LeftBottomPanel.onAutoBtn");
  // What has just opened may have taken the tap: the button is gone once he goes on by himself.
  await until("the way from gate to gate", async () => {
    await client.page.waitForTimeout(ANSWER_MS);
    const button = await client.page.evaluate(() =>
      (globalThis as unknown as { game: GameHandle }).game.rect("LeftBottomPanel.onAutoBtn"),
    );
    if (button) await client.page.mouse.click(button.x + button.width / 2, button.y + button.height / 2);
    return !button;
  });
  await bench.time.hold(client.page);
  try {
    await play(client, bench.time);
  } finally {
    bench.time.release();
  }
  const player = World.instance.online.at(-1);
  const exp = player && growth(player).exp;
  await until("the fight goes on", () => player !== undefined && growth(player).exp !== exp);
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}

async function play(client: Client, time: SharedTime): Promise<void> {
  const player = World.instance.online.at(-1);
  if (!player) throw new Error("nobody is in the game");
  const isOnField = (): boolean => visitOf(player)?.room.sceneId === FIELD;
  await time.until(`the way to gate ${GATE}`, () => passedGates(player) === GATE - 1 && isOnField());

  // Doors and announcements lie over the bar until their time has passed.
  const showsRole = (): boolean => !!(globalThis as unknown as { game: GameHandle }).game.textRect("角色");
  await time.until("the way to his role", () => client.page.evaluate(showsRole));
  await client.tapText("角色");
  // No faster than its code can come: the next gate would close it.
  await until("the role panel", async () => {
    await time.pass(SLOWLY_MS);
    return client.page.evaluate(
      () => !!(globalThis as unknown as { game: GameHandle }).game.rect("PlayerPanel.equipBtn"),
    );
  });
  await client.tap("PlayerPanel.equipBtn");
  await time.until("the player wears what he has found", () => Object.keys(worn(player)).length >= GATE - 1);

  await client.page.reload();
  // Then the server has heard his last steps; its time stands still while he is away.
  await until("the end of his connection", () => player.session === null);
  const place = visitOf(player)?.fighter.cell;
  await client.enterGame(false);
  await client.seeText(`第${GATE}关`);
  // He fights on at once.
  await until("the experience that he has", async () =>
    (await client.texts()).some((text) => text.startsWith(`${growth(player).exp}/`)),
  );
  const [shown] = await client.messages(humansShown);
  const [humans = []] = (shown?.body ?? []) as Partial<Replied<typeof humansShown>>;
  const own = humans.find(([, , , , , [id]]) => id === player.id);
  if (`${own?.[3]}` !== `${place?.x},${place?.y}`) {
    throw new Error(`the role was left on ${place?.x}, ${place?.y} and comes back on ${own?.[3]}`);
  }
}
