import { strengthens } from "../../../server/features/attributes";
import { visitOf } from "../../../server/features/scene";
import { World } from "../../../server/game/World";
import { ARENA_MAP } from "../../../src/modules/arena/places";
import { type Bench, SMALL } from "../client";
import { until } from "../until";

const [ARENA, FIELD] = [902001, 1001];
const LIFE = 2;

/** Sample people live long enough here for the veteran to meet them. */
strengthens(({ role }) => (role.account === "" ? [[LIFE, 1e8]] : []));

/** A player chooses somebody of the arena, fights him, and has his rank from then on, after a reload as well. */
export default async function arena(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL, "veteran");
  await client.open();
  await client.enterGame();
  const player = World.instance.online.at(-1);
  if (!player) throw new Error("nobody is in the game");
  await client.openWindow(ARENA);
  await client.seeText("第8名");
  await client.tap("JiuMenArenaPanel.fightBox1");
  await client.tap("JiuMenArenaSelectAlert.gotoBtn");
  // He gets all his life back as the duel begins.
  let hasMet = false;
  await until("the opponent's end", () => {
    const { room } = visitOf(player) ?? {};
    const [opponent] = room?.sceneId === ARENA_MAP ? room.led.values() : [];
    const stands = opponent !== undefined && !opponent.isDead;
    if (stands) opponent.life = 1;
    hasMet ||= stands;
    return hasMet && !stands;
  });
  await client.seeText("当前排名：");
  // The result leads out by itself.
  await until("the field", () => visitOf(player)?.room.sceneId === FIELD);
  await client.page.reload();
  await client.enterGame(false);
  await client.openWindow(ARENA);
  // Who has taken the eighth rank meets those above it.
  await client.seeText("第4名");
  await client.seeText("2/5");
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
