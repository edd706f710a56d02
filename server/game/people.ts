import { clock } from "./clock";
import { giveAll } from "./gifts";
import { Player } from "./Player";
import { weeks } from "./periods";
import { World } from "./World";

/** Below the ids of real players. */
const FIRST_ID = 1_000_000;
const IDS_EACH = 100;
const DAY = 86_400_000;

const FAMILIES =
  "慕容 欧阳 上官 司徒 南宫 陈 沈 霍 解 齐 白 顾 陆 苏 叶 秦 楚 江 萧 谢 柳 宋 唐 林 贺 卫 穆 祁 裴 纪".split(" ");
const NAMES =
  "惊鸿 长风 九歌 听雪 无咎 青崖 知秋 夜行 归尘 问渠 照影 观澜 折柳 临渊 拾光 煮酒 寻龙 望舒 扶摇 烛龙 守夜 点星 踏月 枕石 飞廉 阿九 小满 半夏 白露 云深".split(
    " ",
  );

type Gift = (person: Player, place: number) => void;
const gifts: Gift[] = [];
const known = new Map<number, readonly Player[]>();
/** The weeks for which they were made. */
let madeFor = "";

/** Features tell what the sample people have of them; place 0 is the strongest of a server, 29 its latest. */
export function eachPerson(give: Gift): void {
  gifts.push(give);
}

/**
 * The sample people of a server, the strongest first: they fill rankings, guilds and arenas while few play. They are
 * players like all others to whoever asks what they have, but are never online. `card.ts` shows them. Each week they are
 * made anew: else what is counted by weeks would leave them with nothing from the first Monday on.
 */
export function people(serverId: number): readonly Player[] {
  const now = `${weeks().begin} ${weeks(5).begin}`;
  if (madeFor !== now) known.clear();
  madeFor = now;
  let all = known.get(serverId);
  if (!all) {
    known.set(serverId, (all = FAMILIES.map((_, place) => personAt(serverId, place))));
    for (const [place, person] of all.entries()) giveAll(gifts, person, place);
  }
  return all;
}

/** The player or sample person of an id, whether he is there or not. */
export function personOf(id: number): Player | undefined {
  const role = World.instance.store.roles.find((other) => other.id === id);
  if (role) return World.instance.take(role);
  const serverId = Math.floor((id - FIRST_ID) / IDS_EACH);
  return serverId > 0 && id < FIRST_ID * 2 ? people(serverId).find((person) => person.id === id) : undefined;
}

function personAt(serverId: number, place: number): Player {
  const name = `${FAMILIES[place]}${NAMES[(place + serverId * 7) % NAMES.length]}`;
  const lastLogin = clock.now() - ((place % 5) + 1) * (DAY / 8);
  return new Player({
    id: FIRST_ID + serverId * IDS_EACH + place,
    account: "",
    serverId,
    name,
    sex: 1 + ((place + serverId) % 2),
    createdAt: lastLogin - 30 * DAY,
    lastLogin,
    parts: {},
  });
}
