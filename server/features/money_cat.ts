/*
 * Sells product 4, lets its buyer activate it, and then pays out the rows of the money_cat table
 * whose era his rebirth has reached. The order is fixed: activation asks for a purchase, and a
 * stage becomes ready only after activation. One role part holds the progress, and every request
 * here ends by sending the whole state through tell.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/money_cat/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { onCard } from "../game/card";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { onAttributes } from "./attributes";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { growth } from "./player";
import { sells, timesBought } from "./recharge";

const [CAT, CAT_FUNCTION] = [4, 73010];
const [ON_CARD, WAITING] = [11, -1];

const part = rolePart("money_cat", () => ({ isActive: false, claimed: [] as number[], got: 0, told: 0 }));
const isBought = (player: Player): boolean => timesBought(player, CAT) > 0;
onCard(ON_CARD, (person) => isBought(person));

function stateOf(player: Player, era: number): ClaimState {
  const { isActive, claimed } = part(player);
  // Claimed is asked first, because a claimed stage still meets the condition for ready.
  if (claimed.includes(era)) return ClaimState.claimed;
  return isActive && growth(player).rebirth >= era ? ClaimState.ready : ClaimState.notYet;
}

function tell(player: Player): void {
  const { isActive, got } = part(player);
  // Remembers which rebirth the client knows, so that the hook on attributes sends again only when
  // it has changed.
  part(player).told = growth(player).rebirth;
  const stages = DataCfg.rows("money_cat").map(({ era }) => [era, stateOf(player, era)] as const);
  player.send(messages.moneyCat, [isBought(player) ? 1 : 0, isActive ? 0 : WAITING, stages, got]);
}
answer(messages.askMoneyCat, tell);
keepsTold(tell);
onAttributes.push((player) => {
  if (part(player).isActive && part(player).told !== growth(player).rebirth) tell(player);
});

sells((index) => index === CAT, {
  refusal: (player) => (!isFunctionOpen(player, CAT_FUNCTION) ? REFUSED : isBought(player) ? SOLD_OUT : 0),
  bought: tell,
});

answer(messages.activateMoneyCat, (player) => {
  const isDue = isBought(player) && !part(player).isActive;
  if (isDue) part(player).isActive = true;
  player.send(messages.moneyCatActivated, [isDue ? 0 : REFUSED]);
  tell(player);
});

/** Everything that the stages have brought. */
answer(messages.claimMoneyCat, (player) => {
  // The ready rows are gathered before their eras are marked, since marking them first would leave
  // none to pay.
  const due = DataCfg.rows("money_cat").filter(({ era }) => stateOf(player, era) === ClaimState.ready);
  const gains = due.flatMap(({ rewards }) => rewards);
  part(player).claimed.push(...due.map(({ era }) => era));
  // Adds up the counts of whatever items came: rewards of 100 and 50 raise it by 150.
  part(player).got += gains.reduce((sum, [, count]) => sum + count, 0);
  if (gains.length > 0) give(player, gains, TOLD);
  player.send(messages.moneyCatClaimed, [gains.length > 0 ? 0 : REFUSED]);
  tell(player);
});

veteran((player) => {
  if (player.role.account !== BACHELOR) Object.assign(part(player), { isActive: true, claimed: [101, 102], got: 300 });
});
