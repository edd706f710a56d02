import { DataCfg } from "../../src/modules/config/DataCfg";
import { wishes } from "../../src/modules/qiyuanchi/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart } from "../game/periods";
import { SOLD_OUT } from "../game/refusals";
import { give } from "./bag";
import { TOLD } from "./gains";
import { pick } from "./lottery";
import { sendMail } from "./mail";
import { onPayment, paidSince, sells } from "./recharge";

/** The product that makes a wish. */
const WISH = 2520;
const MOST_A_DAY = 10;

const today = dayPart("wishes", () => ({ made: 0 }));
const tell = (player: Player): void => player.send(wishes, [today(player).made, 0]);
keepsTold(tell);

/** The grade comes by its chance; whatever lies in it comes as often as the rest of it. */
function prizeOf(): readonly (readonly [itemId: number, count: number])[] {
  const prizes = DataCfg.rows("prayer_pool").filter(({ sort }) => sort > 0);
  const sizeOf = (grade: number): number => prizes.filter(({ sort }) => sort === grade).length;
  return pick(prizes.map((row) => ({ ...row, weight: row.odds / sizeOf(row.sort) })))?.award ?? [];
}

const reached = rolePart("prayerTiers", () => ({ paidOut: [] as number[] }));

/** All that a player has ever paid counts; each tier sends its reward once. */
onPayment.push((player) => {
  const { paidOut } = reached(player);
  const paid = paidSince(player);
  for (const { id, showType, price, award } of DataCfg.rows("prayer_pool")) {
    if (showType !== 1 || price > paid || paidOut.includes(id)) continue;
    paidOut.push(id);
    sendMail(player, "祈愿池", `累计充值已达${price}元，祈愿池的奖励随信奉上。`, award);
  }
});

sells((index) => index === WISH, {
  refusal: (player) => (today(player).made < MOST_A_DAY ? 0 : SOLD_OUT),
  bought(player) {
    today(player).made++;
    give(player, prizeOf(), TOLD);
    tell(player);
  },
});
