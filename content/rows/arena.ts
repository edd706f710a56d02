/*
 * Builds the arena's content rows: its entry, the reward bands by rank, the scene, the honour
 * shop, two prices and the daily letter. The ARENA id ties the entry to the daily row, while bands
 * and honourBuys are each mapped in order, so an entry's position decides its number.
 */
import { ARENA_MAP, ARENA_SCENE, P } from "../../src/modules/arena/places";
import { BOUND_INGOT, LADDER_HONOUR } from "../../src/modules/player/currencies";
import { arenaBrings, honourBuys } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const ARENA = 165;
const [HONOUR_SHOP, DAILY] = [20, 1];
/**
 * Last rank of each band, ascending; a band starts one after the band before it ends, so the
 * fourth covers ranks 4 to 10. Nothing is listed beyond 10,000.
 */
const bands = [1, 2, 3, 10, 20, 50, 100, 200, 500, 1000, 2000, 10_000];

/** Duels for ranks, against players whom the server leads. */
export default {
  ...opens({ [ARENA]: { place: 36, keepFolded: 1, uiName: "btn_jingjichang.png" } }),
  arena: bands.map((last, i) => ({
    first: (bands[i - 1] ?? 0) + 1,
    last,
    bonusItem: BOUND_INGOT,
    ...arenaBrings(i + 1),
  })),
  scene: [{ id: ARENA_MAP, name: "竞技场", res: 1008, type: ARENA_SCENE, music: "scene_tomb" }],
  daily_mode: [{ id: 19, icon: "jingjichang", isCounted: 1, go: 1, target: ARENA, funcId: ARENA, name: "竞技场" }],
  mall: honourBuys.map(([itemId, price, daily], i) => ({
    id: HONOUR_SHOP * 1000 + i + 1,
    itemId,
    count: 1,
    type: HONOUR_SHOP,
    child: 1,
    price: [LADDER_HONOUR, price],
    limit: [DAILY, daily],
  })),
  blend: [
    { id: P.coolDownPrice, note: "竞技场：消除冷却每秒的元宝", numbers: [2] },
    { id: P.refreshPrice, note: "竞技场：更换对手的绑定元宝", numbers: [20] },
  ],
  email: [
    {
      id: 2001,
      title: "竞技场每日奖励",
      content: `今日收擂，你的排名为第<span style="color:#ffd592">#0#</span>名，奖励已随信附上。<br/><br/>明日擂台再会。`,
    },
  ],
  erorr_code: [
    { code: 11081, text: "挑战冷却中，请稍后再来" },
    { code: 11083, text: "对手名次有变，请重新选择" },
  ],
} satisfies Content;
