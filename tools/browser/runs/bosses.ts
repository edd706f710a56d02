/*
 * Plays a fight over one boss between a player in the browser and a rival who is only a
 * connection. The run works on the server's own objects in the same process: it moves both
 * players, sets their life and strikes the blows itself. What the page shows is checked after each
 * change of owner, and the next blow waits for that. In the end the spoils must lie in the first
 * player's bag and not in the rival's.
 */
import { itemsIn } from "../../../server/features/bag";
import { bossesFor } from "../../../server/features/bosses";
import { peace } from "../../../server/features/bossRivals";
import { growth } from "../../../server/features/player";
import { enterScene, visitOf } from "../../../server/features/scene";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import { hit } from "../../../server/scene/fight";
import { type Bench, SMALL } from "../client";
import { Fellow } from "../Fellow";
import { until } from "../until";

const [HOME, LAYER] = [2121, 1];
const SPOILS = 7;
const NORMAL_ATTACK = 9001;
const [MUCH, FEW, STRONG] = [1e6, 100, 60];
const RIVAL = "对手";

/**
 * True in whatever room he fights; that it is the bosses' home is checked by standing.
 */
const isThere = (player: Player): boolean => visitOf(player)?.room.fighters.has(player.id) ?? false;

/** Where a player stands in the bosses' home. */
function standing(player: Player) {
  const visit = visitOf(player);
  if (visit?.room.sceneId !== HOME) throw new Error(`${player.role.name} isn't with the bosses`);
  return visit;
}

/**
 * Two players meet at one boss at home. Who strikes first owns it, until the other one kills him; its coffin is for who
 * owns it in the end, and his role opens it by itself.
 */
export default async function bosses(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  await client.seeField();
  // Taken before the rival joins, as afterwards the last one online could be him.
  const player = World.instance.online.at(-1);
  if (!player) throw new Error("nobody is in the game");
  growth(player).level = STRONG;
  peace.ms = MUCH;
  // Of all bosses there only one is left: nobody has to choose.
  const [boss, ...others] = bossesFor(player).filter(({ mapId, level }) => mapId === HOME && level === LAYER);
  if (!boss) throw new Error("nobody is at home");
  for (const other of others) if (!other.isDead) other.fall(undefined, MUCH);
  enterScene(player, HOME, LAYER);
  await until("the boss", () => isThere(player) && boss.beast !== null);
  const { room, fighter } = standing(player);
  const beast = boss.beast;
  if (!beast) throw new Error("the boss has gone");
  // The maximum rises along with the life, so 1000000 is a full bar for both.
  beast.maxLife = beast.life = fighter.maxLife = fighter.life = MUCH;
  await client.seeText("当前归属自己");

  const fellow = new Fellow(client.address, RIVAL, player.role.serverId);
  const rivalIn = (): Player | undefined => World.instance.online.find(({ role }) => role.name === RIVAL);
  // Being online isn't enough: he must be among the fighters of some room before he is moved and
  // his fighter is used.
  await until("the other player", () => {
    const known = rivalIn();
    return known !== undefined && isThere(known);
  });
  const rival = rivalIn();
  if (!rival) throw new Error("the other player has gone");
  growth(rival).level = STRONG;
  enterScene(rival, HOME, LAYER);
  await until("both at the boss", () => isThere(rival));
  fellow.rest();
  const other = standing(rival).fighter;
  other.maxLife = other.life = MUCH;

  // The boss only watches: one blow decides.
  beast.rage = 0;
  fighter.life = FEW;
  hit(room, other, NORMAL_ATTACK, MUCH, [fighter]);
  await client.seeText("您已被");
  await client.seeText("抢夺归属");

  // He was struck down a moment ago and has to live again before he strikes back.
  await until("a new life", () => !fighter.isDead);
  other.life = FEW;
  hit(room, fighter, NORMAL_ATTACK, MUCH, [other]);
  await client.seeText("当前归属自己");
  // Lowered only now that the page shows him as owner again, so the boss falls while it is his.
  beast.life = FEW;
  hit(room, fighter, NORMAL_ATTACK, MUCH, [beast]);
  await until("the fall of the boss", () => boss.isDead);
  await until("what lay in the coffin", () => itemsIn(player, SPOILS).length > 0);
  // Looked at only after the owner has his share, when the coffin has surely been opened.
  if (itemsIn(rival, SPOILS).length > 0) throw new Error("both have got something");
  fellow.close();
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
