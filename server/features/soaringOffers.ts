/*
 * Sells a limited flash sale and limited packs during a server's turn, and draws prizes when the
 * turn ends. The kind of turn gives the line, which selects the sale row, the packs and the
 * prizes. Both purchases check the offer and the limit, go through sell, and then raise a counter
 * in the role part that own empties for a new turn. Those counters also decide who takes part in
 * the draw, whose results are kept by server until the next one.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/soaring_panicBuyingGift/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { World, worldPart } from "../game/World";
import { servers } from "../servers";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { luck } from "./lottery";
import { sendMail } from "./mail";
import { pay } from "./purse";
import { tellsWithActivities } from "./schedule";
import { onTurnEnd, turnOf } from "./serverTurns";

const [SALE, GIFTS] = [171, 172];
type Items = readonly (readonly [itemId: number, count: number])[];

/** What a role has bought in a turn, named by when that ends. */
const parts = rolePart("soaringOffers", () => ({ until: 0, sale: 0, gifts: {} as Record<number, number> }));

/**
 * Another end means another turn, so purchases are cleared at the first access and nobody has to
 * reset them when turns change.
 */
function own(player: Player) {
  const part = parts(player);
  const { end } = turnOf(player);
  return part.until === end ? part : Object.assign(part, { until: end, sale: 0, gifts: {} });
}

const lineOf = (player: Player): number => (turnOf(player).byPower ? 0 : turnOf(player).type);
/**
 * Gives the line, the milliseconds until the turn ends, and 0 if the function is open to the
 * player or 1 if not.
 */
const soaringOf = (player: Player, funcId: number) =>
  [lineOf(player), turnOf(player).end - clock.now(), isFunctionOpen(player, funcId) ? 0 : 1] as const;

/** Pays for something and hands it over; answers why not, or 0. */
function sell(player: Player, price: number, rewards: Items): number {
  // Room is checked before payment, and goods follow only a successful payment, so a failure at
  // either step leaves purse and bag as they were.
  if (!hasRoom(player, rewards)) return NO_ROOM;
  if (!pay(player, [[BOUND_INGOT, price]])) return TOO_POOR;
  give(player, rewards, TOLD);
  return 0;
}

// ---- the flash sale

const saleOf = (player: Player): messages.Sale => [0, own(player).sale, own(player).sale, soaringOf(player, SALE)];
answer(messages.askSale, (player) => player.send(messages.sale, saleOf(player)));

answer(messages.buySale, (player) => {
  const row = DataCfg.getCfgById("rush_buy_fs", lineOf(player));
  const isOffered = row && isFunctionOpen(player, SALE);
  // With a count of 3, the third purchase finds 2 < 3 and goes through, while the fourth is sold
  // out.
  const isLeft = row !== null && own(player).sale < row.count;
  const code = !isOffered ? REFUSED : isLeft ? sell(player, row.price, row.rewards) : SOLD_OUT;
  if (code === 0) {
    // Raised only after sell has handed the goods over, and before saleOf is built, so the message
    // carries the new number.
    own(player).sale++;
    // The client chooses by what it knows when the answer comes.
    player.send(messages.saleChanged, saleOf(player));
  }
  player.send(messages.saleBought, [code]);
});

// ---- packs

const giftsOf = (player: Player): messages.SpecialGifts => {
  const rows = DataCfg.rows("soaring_gift").filter(({ type }) => type === lineOf(player));
  return [0, rows.map(({ id }) => [id, own(player).gifts[id] ?? 0] as const), soaringOf(player, GIFTS)];
};
answer(messages.askSpecialGifts, (player) => player.send(messages.specialGifts, giftsOf(player)));

answer(messages.buySpecialGift, (player, [id]) => {
  const row = DataCfg.getCfgById("soaring_gift", id);
  // The client names the id, so the pack must belong to the line of the present turn; one of
  // another line is refused.
  const isOffered = row?.type === lineOf(player) && isFunctionOpen(player, GIFTS);
  const bought = own(player).gifts[id] ?? 0;
  const code = !row || !isOffered ? REFUSED : bought < row.limit ? sell(player, row.price, row.rewards) : SOLD_OUT;
  if (code === 0) {
    // An id gets an entry only through a purchase. The draw relies on this when it takes the
    // presence of keys as proof of buying.
    own(player).gifts[id] = bought + 1;
    player.send(messages.specialGiftsChanged, giftsOf(player));
  }
  player.send(messages.specialGiftBought, [code]);
});

tellsWithActivities(SALE, (player) => player.send(messages.saleChanged, saleOf(player)));
tellsWithActivities(GIFTS, (player) => player.send(messages.specialGiftsChanged, giftsOf(player)));

// ---- what is drawn among all who have bought something

/** The best gifts of the line, each once. */
const prizesOf = (type: number): Items => {
  const rows = DataCfg.rows("soaring_gift").filter((row) => row.type === type);
  // Each reward entry is a prize of its own, so a pack with two rewards adds two draws.
  return rows.flatMap(({ rewards }) => rewards);
};
/** Some of the server's own people take part as well. */
const OWN_PEOPLE = 12;

const kept = worldPart("soaringLottery", () => ({ won: {} as Record<number, messages.SoaringPrize[]> }));

answer(messages.askSoaringLottery, (player) => {
  // Prizes of the present line come first, with server and winner left blank, followed by the
  // results of this server's last draw.
  const open = prizesOf(lineOf(player)).map(([id, count]): messages.SoaringPrize => [id, count, "", ""]);
  player.send(messages.soaringLottery, [[...open, ...(kept().won[player.role.serverId] ?? [])]]);
});

onTurnEnd((serverId, { byPower, type }) => {
  // A turn by power has no line to take prizes from; the results of the draw before it stay.
  if (byPower) return;
  const players = World.instance.store.roles
    .filter((role) => role.serverId === serverId)
    .map((role) => World.instance.take(role));
  // Buyers are found only as long as turnOf still gives the turn that is ending. With another end,
  // own would clear the purchases and this list would be empty.
  const buyers = players.filter((player) => own(player).sale > 0 || Object.keys(own(player).gifts).length > 0);
  const all = [...buyers, ...people(serverId).slice(0, OWN_PEOPLE)];
  const server = servers.find(({ server_id }) => server_id === serverId)?.name ?? "";
  kept().won[serverId] = prizesOf(type).map(([itemId, count]) => {
    // Drawn anew for each prize, so one person can win several. With 3 buyers and 12 others, a
    // roll of 0.5 gives index 7, which is one of the others.
    const winner = all[Math.floor(luck.roll() * all.length)];
    // Only a buyer is sent the prize; one of the server's own people just appears by name in the
    // results. If nobody takes part, the name stays blank.
    if (winner && buyers.includes(winner)) {
      sendMail(winner, "积分冲榜抽奖", "恭喜你在积分冲榜的全服抽奖中获奖，奖品随信附上。", [[itemId, count]]);
    }
    return [itemId, count, server, winner?.role.name ?? ""];
  });
});
