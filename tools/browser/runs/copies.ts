import { visitOf } from "../../../server/features/scene";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import { swept } from "../../../src/modules/dungeon/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const HALL = 901116;
const [FIELD, COPY] = [1001, 2071];
/** Offers what the veteran has just come by, and would keep the taps. */
const OFFER = 252;
const LEFT = "剩余怪物数量：";
const QUESTION = "是否离开";
const ENDLESS = 1e9;

const isOn = (player: Player, mapId: number): boolean => visitOf(player)?.room.sceneId === mapId;

/** The hall is there again after each return: one tap leads back into the copy. */
async function enter(client: Client, player: Player): Promise<void> {
  await client.seeText("挑战");
  await client.closeWindow(OFFER);
  await client.tap("DailyDungeonItem2#0.petChallengeBtn");
  await until("the monsters of the copy", () => isOn(player, COPY) && (visitOf(player)?.room.beasts.size ?? 0) > 0);
}

/** A veteran strikes down whatever comes, before it can strike him or he can leave. */
function makeEndless(player: Player): void {
  for (const beast of visitOf(player)?.room.beasts.values() ?? []) beast.life = ENDLESS;
}

async function comeBack(client: Client, player: Player, result: string, way: string): Promise<void> {
  await client.seeText(result);
  await client.tap(way);
  await until("the field", () => isOn(player, FIELD));
}

/**
 * A player gives a copy up, loses the line in it, falls in it and wins it in the end; each time he comes back. Then he
 * sweeps it.
 */
export default async function copies(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL, "veteran");
  await client.open();
  await client.enterGame();
  const player = World.instance.online.at(-1);
  if (!player) throw new Error("nobody is in the game");
  await client.openWindow(HALL);

  await enter(client, player);
  makeEndless(player);
  await client.seeText(LEFT);
  let told = 0;
  await until("the question before leaving", async () => {
    if ((await client.texts()).some((text) => text.includes(QUESTION))) return true;
    // What opens with the copy may take the first tap.
    if (Date.now() - told > 5000) {
      told = Date.now();
      await client.tap("DungeonLBPanel.exitBtn");
    }
    return false;
  });
  await client.tap("ConfirmDialog.okBtn");
  await until("the way out", () => isOn(player, FIELD));

  await enter(client, player);
  const { session } = player;
  session?.drop();
  await until("the field behind a broken line", () => player.session !== session && isOn(player, FIELD));
  await client.openWindow(HALL);

  await enter(client, player);
  makeEndless(player);
  await client.seeText(LEFT);
  await until("a fall", () => {
    const fighter = visitOf(player)?.fighter;
    if (fighter && !fighter.isDead) fighter.life = 1;
    return fighter?.isDead ?? false;
  });
  await comeBack(client, player, "失败", "LoseView.okBtn");

  await enter(client, player);
  await comeBack(client, player, "胜利", "PetWinView.tip");
  await client.seeText("扫荡");
  await client.closeWindow(OFFER);
  await client.tap("DailyDungeonItem2#0.petChallengeBtn");
  await client.meet(swept);
  const [answered] = await client.messages(swept);
  if (JSON.stringify(answered?.body) !== "[0]") throw new Error(`the copy wasn't swept: ${JSON.stringify(answered)}`);
  if ((await client.texts()).includes(LEFT)) throw new Error("what belongs to the copy is still there");
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
