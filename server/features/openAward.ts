/*
 * Sells packs on several pages, each page tied to a function that must be open, and each pack once
 * per role. Packs without a product are bought here for ingots or for nothing, those with a
 * `rechargeId` through the recharge module, and both ways end in the same `taken` list. That list
 * is what refuses a second purchase and what the client is shown.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/openAward/messages";
import { FUNCTIONS } from "../../src/modules/openAward/OpenAwardModel";
import { INGOT } from "../../src/modules/player/currencies";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { pay } from "./purse";
import { sells } from "./recharge";
import { tellsWithActivities } from "./schedule";

const own = rolePart("openAward", () => ({ taken: [] as number[] }));
const rowBy = (product: number) => DataCfg.rows("open_award").find(({ rechargeId }) => rechargeId === product);
/**
 * `tab` is an index into `FUNCTIONS`; a tab outside it falls back to function 0.
 */
const isOffered = (player: Player, tab: number): boolean => isFunctionOpen(player, FUNCTIONS[tab] ?? 0);

function tell(player: Player): void {
  const { taken } = own(player);
  const states = DataCfg.rows("open_award").map(({ id }) => [id, taken.includes(id) ? 1 : 0] as const);
  player.send(messages.openAwardsChanged, [0, states]);
}
answer(messages.askOpenAwards, tell);
tellsWithActivities(FUNCTIONS[1] ?? 0, tell);

function buy(player: Player, id: number): number {
  const row = DataCfg.getCfgById("open_award", id);
  // A pack with a product costs money and is refused here, or it could be had for its ingot price.
  if (!row || row.rechargeId > 0 || !isOffered(player, row.tab)) return REFUSED;
  if (own(player).taken.includes(id)) return SOLD_OUT;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  // `pay` takes the ingots as it checks them, so it comes after the other refusals: nobody pays
  // for a pack that is taken or doesn't fit. A price of 0 skips it.
  if (row.price > 0 && !pay(player, [[INGOT, row.price]])) return TOO_POOR;
  own(player).taken.push(id);
  give(player, row.rewards, TOLD);
  tell(player);
  return 0;
}
answer(messages.buyOpenAward, (player, [id]) => player.send(messages.openAwardBought, [buy(player, id)]));

sells((index) => rowBy(index) !== undefined, {
  refusal(player, index) {
    const row = rowBy(index);
    if (!row || !isOffered(player, row.tab)) return REFUSED;
    return own(player).taken.includes(row.id) ? SOLD_OUT : 0;
  },
  bought(player, index) {
    const row = rowBy(index);
    // Recorded before `tell`, so the list that goes out shows the pack as taken.
    if (row) own(player).taken.push(row.id);
    tell(player);
  },
});

/** One pack of each page is his. */
veteran((player) => {
  // Takes the ids that end in 1, such as 11 and 21.
  own(player).taken.push(...DataCfg.rows("open_award").flatMap(({ id }) => (id % 10 === 1 ? [id] : [])));
});
