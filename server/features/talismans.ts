/*
 * Tracks which talismans a role owns and up to which step each is active, where a step is named by
 * the rebirth level that opens it. Buying adds a talisman without an active step, and activation
 * raises it to the highest step that rebirth allows. recordsOf joins the stored step with the
 * reachable one; messages, the card and the activation check all read it. Attributes come from
 * every step up to the active one.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/fight_talisman/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { onAttributes, strengthens, tellAttributes } from "./attributes";
import { growth } from "./player";
import { sells } from "./recharge";

/**
 * Bought but not activated, or no step reached yet. It has to stay below every bornLev, so that a
 * first step at 0 still counts as a rise.
 */
const NONE = -1;

/** How far each talisman is active, by the offer that it was bought by. */
const talismans = rolePart("talismans", () => ({ active: {} as Record<number, number> }));

// Veterans own the first talisman with its first step already active.
veteran((player) => {
  const [first] = DataCfg.rows("fight_talisman");
  if (first) talismans(player).active[first.rechargeId] = first.bornLev;
});

const entriesOf = (rechargeId: number) =>
  DataCfg.rows("fight_talisman").filter((entry) => entry.rechargeId === rechargeId);

const recordsOf = (player: Player): messages.TalismanRecord[] =>
  Object.entries(talismans(player).active).map(([id, active]) => {
    // findLast takes the highest step only if the rows stand in rising order of bornLev: with
    // steps 0, 2 and 5, a rebirth of 3 reaches 2.
    const reached = entriesOf(Number(id)).findLast(({ bornLev }) => growth(player).rebirth >= bornLev);
    return [Number(id), active, reached?.bornLev ?? NONE];
  });

onCard(12, recordsOf);
eachPerson((person, place) => {
  const [first] = DataCfg.rows("fight_talisman");
  // Places 1, 4, 7 and so on get the first talisman.
  if (first && place % 3 === 1) talismans(person).active[first.rechargeId] = first.bornLev;
});

strengthens(
  (player): AttrPair[] =>
    Object.entries(talismans(player).active).flatMap(([id, active]) =>
      entriesOf(Number(id)).flatMap(({ bornLev, attrs }) => (bornLev <= active ? attrs : [])),
    ),
  "魂将",
);

/** What each player was last told: rebirth may open the next step. */
const known = new WeakMap<Player, string>();

function tell(player: Player): void {
  const records = recordsOf(player);
  known.set(player, JSON.stringify(records));
  player.send(messages.talismans, [records]);
}

answer(messages.askTalismans, tell);
onAttributes.push((player) => {
  // Players who have not been told anything yet are skipped. For the rest, comparing the text
  // keeps an attribute change that leaves the talismans alone from sending a message.
  if (known.has(player) && known.get(player) !== JSON.stringify(recordsOf(player))) tell(player);
});

sells((product) => entriesOf(product).length > 0, {
  // Tested by key and not by value, because a talisman that was just bought holds NONE.
  refusal: (player, product) => (product in talismans(player).active ? SOLD_OUT : 0),
  bought: (player, product) => {
    talismans(player).active[product] = NONE;
    tell(player);
  },
});

answer(messages.activateTalisman, (player, [rechargeId]) => {
  // For a talisman the player does not own both values fall back to NONE, so it can't rise and is
  // refused.
  const [, active = NONE, reached = NONE] = recordsOf(player).find(([id]) => id === rechargeId) ?? [];
  const canRise = reached > active;
  if (canRise) {
    // Goes straight to the highest reachable step, so one request may pass over several.
    talismans(player).active[rechargeId] = reached;
    tell(player);
    tellAttributes(player);
  }
  player.send(messages.talismanActivated, [canRise ? 0 : REFUSED]);
});
