import * as messages from "../../src/modules/chat/messages";
import { card, onCard } from "../game/card";
import { personOf } from "../game/people";
import { answer } from "../game/requests";
import { fightAttributes, totalOf } from "./attributes";
import { placeOf } from "./rankings";

const WORTH = 184;
const BASE_ATTRIBUTES = 8;

/** Power, level, gates, tower. */
const RANKINGS = [1, 2, 16777216, 2097152];

onCard(2, (person) => RANKINGS.map((rankType) => placeOf(person, rankType)[0]));
onCard(6, (person) => totalOf(person).getAttrValue(WORTH));
onCard(17, (person) =>
  fightAttributes(person)
    .toMsg()
    .filter(([id = 0]) => id <= BASE_ATTRIBUTES),
);

answer(messages.askCard, (player, [id]) => {
  const person = personOf(id);
  if (!person) return;
  player.send(messages.isOnline, [id, person.session !== null]);
  player.send(messages.card, card(person) as unknown as messages.CardTuple);
});
