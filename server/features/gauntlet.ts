/*
 * Sells, hands out and improves a gauntlet with six jewels, and turns it into attributes. A
 * purchase makes it bought, a claim makes it owned with all jewels at level 0, and from then on
 * placing jewels raises them one level at a time. The lowest jewel decides which soul is awake,
 * which in turn limits the dragon that can be shown. All of this lives in one part of the role,
 * and changes made by requests and purchases are sent to the client as a whole by `tell`.
 */
import { GauntletCfg } from "../../src/modules/config/GauntletCfg";
import { GauntletDragonCfg } from "../../src/modules/config/GauntletDragonCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import * as messages from "../../src/modules/gloves/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, SOLD_OUT, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { sells } from "./recharge";

/**
 * The states are compared with `<` below, so their numbers have to rise from not bought through
 * bought to owned.
 */
const { State } = messages;
const FUNCTION = 241;
/** Products: the gauntlet, and a pack of jewels for each slot. */
const GAUNTLET = 6;
const [FIRST_PACK, LAST_PACK] = [11, 16];
const KINDS = [1, 2, 3, 4, 5, 6] as const;
const KIND = 1000;

const gauntlet = rolePart("gauntlet", () => ({
  state: State.notBought as number,
  levels: [] as number[],
  pack: 0,
  shown: -1,
}));

veteran((player) => {
  Object.assign(gauntlet(player), { state: State.owned, levels: [6, 5, 5, 3, 2, 0], pack: LAST_PACK, shown: -1 });
});

eachPerson((person, place) => {
  // Place 1 gets level 4 in all kinds and place 4 gets level 1; from place 5 on the gauntlet is
  // left out.
  const level = 5 - place;
  if (level > 0) Object.assign(gauntlet(person), { state: State.owned, levels: KINDS.map(() => level) });
});

const levelOf = (player: Player, kind: number): number => gauntlet(player).levels[kind - 1] ?? 0;
/**
 * A jewel's id holds kind and level: kind 3 at level 5 is 3005. Levels must stay below 1000, or
 * they would run into the next kind.
 */
const jewelsOf = (player: Player): number[] => KINDS.map((kind) => kind * KIND + levelOf(player, kind));

/** The highest soul whose level all jewels have. */
function awakened(player: Player): number {
  const { idList } = GauntletDragonCfg.instance;
  const lowest = Math.min(...KINDS.map((kind) => levelOf(player, kind)));
  if (gauntlet(player).state < State.owned) return -1;
  // Takes the last fitting id, so the list has to be ordered by rising level. With levels 6, 5, 5,
  // 3, 2, 0 the lowest is 0, and a soul that needs level 1 stays asleep. -1 means none.
  return idList.findLast((id) => (GauntletDragonCfg.instance.getCfg(id)?.level ?? 0) <= lowest) ?? -1;
}

strengthens((player): AttrPair[] => {
  const soul = GauntletDragonCfg.instance.getCfg(awakened(player));
  return [
    ...jewelsOf(player).flatMap((id) => GauntletCfg.instance.getCfg(id)?.attrs ?? []),
    ...(soul ? (SkillCfg.instance.getCfgClsById(soul.skillID)?.tipAttrs ?? []) : []),
  ];
}, "鬼玺");

/** The dragon that the player wants to be seen with; 0 for none. */
export const shownDragon = (player: Player): number => Math.max(0, gauntlet(player).shown);

/** Without the gauntlet there are none. */
const placed = (player: Player): (readonly [kind: number, jewel: number])[] =>
  gauntlet(player).state < State.owned ? [] : jewelsOf(player).map((id, i) => [i + 1, id] as const);

onCard(13, placed);
onCard(14, awakened);

function tell(player: Player): void {
  const { state, pack, shown } = gauntlet(player);
  player.send(messages.gauntlet, [state, placed(player), 0, pack, 0, awakened(player), shown]);
}

answer(messages.askGauntlet, tell);

sells((product) => product === GAUNTLET, {
  refusal: (player) => (gauntlet(player).state < State.bought ? 0 : SOLD_OUT),
  bought: (player) => {
    gauntlet(player).state = State.bought;
    tell(player);
  },
});

/** One after the other, each of them once. */
sells((product) => product >= FIRST_PACK && product <= LAST_PACK, {
  refusal: (player, product) => (product === gauntlet(player).pack ? 0 : SOLD_OUT),
  bought: (player, product) => {
    // `pack` holds the one product on sale now: 11 is followed by 12, and 16 by 0, which matches
    // no pack, so all of them are then sold out.
    gauntlet(player).pack = product < LAST_PACK ? product + 1 : 0;
    tell(player);
  },
});

answer(messages.claimGauntlet, (player) => {
  const own = gauntlet(player);
  // Claiming moves the state on to owned, so a second claim is refused and cannot set the levels
  // back to 0.
  const isBought = own.state === State.bought;
  if (isBought) {
    Object.assign(own, { state: State.owned, levels: KINDS.map(() => 0), pack: FIRST_PACK });
    tell(player);
  }
  player.send(messages.gauntletClaimed, [isBought ? 0 : REFUSED]);
});

answer(messages.placeJewel, (player, [slot]) => player.send(messages.jewelPlaced, [place(player, slot)]));

function place(player: Player, slot: number): number {
  const own = gauntlet(player);
  // The cost hangs on the jewel that is there now: slot 2 at level 3 looks up 2003. An id without
  // a cost is refused before anything is spent.
  const cost = GauntletCfg.instance.costOf(slot * KIND + levelOf(player, slot));
  if (!cost || own.state < State.owned || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!spend(player, cost)) return TOO_FEW;
  // Built anew from all six kinds, so a list that was still too short is filled up with zeros.
  own.levels = KINDS.map((kind) => levelOf(player, kind) + (kind === slot ? 1 : 0));
  tell(player);
  tellAttributes(player);
  return 0;
}

/** Only a soul that is awake can be shown. */
answer(messages.showDragon, (player, [id]) => {
  // -1 takes the dragon off. Comparing ids works as long as higher souls have higher ids; a
  // refused choice is answered with the unchanged state.
  if (id === -1 || (id <= awakened(player) && GauntletDragonCfg.instance.getCfg(id))) gauntlet(player).shown = id;
  tell(player);
});
