/*
 * Keeps a small shop for each role: wares drawn from the mall, each sold once, replaced when their
 * time is up or when ingots are paid. The offer is stored with the role and renewed lazily, as
 * tell checks its end before sending. Every request goes through tell, so the client sees the
 * current offer before it gets a result code.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { StoreCfg } from "../../src/modules/config/StoreCfg";
import { INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/store/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NO_INGOTS, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { spend } from "./bag";
import { pick } from "./lottery";
import { buy, ownCounters } from "./store";

const PAVILION = 28;
const REFRESH_PRICE = 902503;
const GOODS = 9;
const OPEN_MS = 6 * 3_600_000;
const [FOR_SALE, SOLD] = [0, 1];

ownCounters.add(PAVILION);

/** What the pavilion offers a role, each thing once, until it offers others. */
const offer = rolePart("pavilion", () => ({ until: 0, goods: [] as { mallId: number; state: number }[] }));

function renew(player: Player): void {
  const left = StoreCfg.instance
    .getChildMallTypeListByType(PAVILION)
    .flatMap((kind) => StoreCfg.instance.getTypeStoreCfgByChildType(PAVILION, kind))
    .map(({ id }) => ({ id, weight: 1 }));
  const goods = Array.from({ length: Math.min(GOODS, left.length) }, () => {
    // splice takes the drawn ware out of what is left, so none can come twice. The length above
    // never exceeds the number of wares, so the list can't run empty on the way.
    const [ware] = left.splice(left.indexOf(pick(left) ?? { id: 0, weight: 0 }), 1);
    return { mallId: ware?.id ?? 0, state: FOR_SALE };
  });
  // Ends at the next full multiple of six hours on the clock, not six hours from now: at hour 13,
  // floor(13 / 6) + 1 = 3 gives hour 18. A paid refresh keeps to the same boundary.
  Object.assign(offer(player), { goods, until: (Math.floor(clock.now() / OPEN_MS) + 1) * OPEN_MS });
}

function tell(player: Player): void {
  // A new role starts with until at 0, so its first look fills the shop.
  if (offer(player).until <= clock.now()) renew(player);
  const { goods, until } = offer(player);
  player.send(messages.pavilionGoods, [goods.map(({ mallId, state }, i) => [i + 1, state, mallId] as const), until]);
}

answer(messages.askPavilion, tell);

answer(messages.buyPavilionGoods, (player, [id]) => {
  // Places count from 1 for the client and from 0 here. An offer whose time is up sells nothing,
  // since the place may hold another ware after the renewal.
  const goods = offer(player).until > clock.now() ? offer(player).goods[id - 1] : undefined;
  const code = goods?.state === FOR_SALE ? buy(player, goods.mallId, 1) : REFUSED;
  if (goods && code === 0) goods.state = SOLD;
  // What has changed in the meantime shows instead of what was refused.
  tell(player);
  player.send(messages.pavilionGoodsBought, [code]);
});

answer(messages.refreshPavilion, (player) => {
  const [price = 0] = BlendCfg.instance.getIntParam(REFRESH_PRICE) ?? [];
  // A missing price counts as 0 and is refused, so a gap in the table never makes the refresh
  // free.
  const isPaid = price > 0 && spend(player, [[INGOT, price]]);
  if (isPaid) renew(player);
  tell(player);
  player.send(messages.pavilionRefreshed, [isPaid ? 0 : NO_INGOTS]);
});
