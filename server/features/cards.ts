/*
 * Supplies several parts of a player's card and answers requests for one. A request looks the
 * person up by id, sends whether he has a session, and then sends the card put together from the
 * registered parts. The parts are worked out from the person, so a card can also be shown for
 * somebody who is offline.
 */
import * as messages from "../../src/modules/chat/messages";
import { card, onCard } from "../game/card";
import type { Player } from "../game/Player";
import { personOf } from "../game/people";
import { answer } from "../game/requests";
import { looksOf } from "../scene/showRecord";
import { fightAttributes, totalOf } from "./attributes";
import { growth } from "./player";
import { placeOf } from "./rankings";
import { shownVips } from "./vip_new";

const WORTH = 184;
const BASE_ATTRIBUTES = 8;

/** Power, level, gates, tower. */
const RANKINGS = [1, 2, 16777216, 2097152];

onCard(1, identity);
// The places come in the order of RANKINGS, so changing that order changes what each position in
// the card means.
onCard(2, (person) => RANKINGS.map((rankType) => placeOf(person, rankType)[0]));
onCard(6, (person) => totalOf(person).getAttrValue(WORTH));
// An entry without an id counts as 0 and passes the filter.
onCard(17, (person) =>
  fightAttributes(person)
    .toMsg()
    .filter(([id = 0]) => id <= BASE_ATTRIBUTES),
);

answer(messages.askCard, (player, [id]) => {
  const person = personOf(id);
  // An unknown id gets no reply at all, not even the online state.
  if (!person) return;
  player.send(messages.isOnline, [id, person.session !== null]);
  player.send(messages.card, card(person) as unknown as messages.CardTuple);
});

function identity(person: Player): messages.CardBase {
  const { id, name, sex } = person.role;
  const { factionName = "", title = 0, headShot = 0, headIcon = 0 } = looksOf(person);
  const { level, rebirth } = growth(person);
  const fight = fightAttributes(person).convertFight();
  const [svip, vip] = shownVips(person);
  // Whole hundreds of rebirth count: 250 gives 2.
  const ranks = [Math.floor(rebirth / 100), 0, 0, `${factionName}`, fight, svip, 0] as const;
  return [id, name, sex, level, ...ranks, Number(title), Number(headShot), Number(headIcon), vip];
}
