/*
 * Makes one rune out of those that a recipe asks for, takes forged runes apart again, and keeps a
 * box that rises a stage once its places are filled. Runes for forging come from the bag by uid or
 * from their worn places by id, and the checks are done before anything is taken. Essence spent
 * beyond the recipe's levels is handed back in both directions. The stage of the box gives
 * attributes, so a rise ends with tellAttributes.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { type RuneRecipe, runeComposeCfg } from "../../src/modules/config/runeComposeCfg";
import { RUNE_BAG } from "../../src/modules/rune/slots";
import { BOX_PLACES, essenceBetween, isSameRune, needsOf, recipeOf } from "../../src/modules/runeCompose/forging";
import * as messages from "../../src/modules/runeCompose/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { countOf, give, hasRoom, itemsIn, spend, takeHeld } from "./bag";
import { isFunctionOpen } from "./functions";
import { takeOutWorn, wornRunes } from "./runes";

const [FORGE, BOX] = [901322, 901311];
const ESSENCE = 91740001;
const SILENT = 0;
const GONE = 17004;

const box = rolePart("runeBox", () => ({ stage: 0, places: {} as Record<number, number> }));

strengthens((player): AttrPair[] => [...(DataCfg.getCfgById("rune_box", box(player).stage)?.attrs ?? [])], "灵宝");

/**
 * An empty list for 0, so that give gets no entry without a count.
 */
const essence = (count: number) => (count > 0 ? [[ESSENCE, count] as const] : []);

// ---- two runes become one, and one becomes two again

answer(messages.composeRune, (player, [id, uids, worn]) => {
  const recipe = runeComposeCfg.instance.getCfg(id);
  player.send(messages.runeComposed, [recipe ? forge(player, recipe, uids, worn) : REFUSED]);
});

function forge(player: Player, recipe: RuneRecipe, uids: readonly number[], worn: readonly number[]): number {
  if (!isFunctionOpen(player, FORGE)) return REFUSED;
  const inBag = itemsIn(player, RUNE_BAG).filter(([, , uid]) => uids.includes(uid));
  // Worn runes are named by id alone, so the same id twice can't be told apart and is turned down.
  const isWorn = new Set(worn).size === worn.length && worn.every((id) => wornRunes(player).includes(id));
  // The filter finds a record once even if its uid is named twice, so this catches doubled uids as
  // well as missing ones.
  if (!isWorn || inBag.length < uids.length) return GONE;
  const given = [...inBag.map(([id]) => id), ...worn];
  const left = [...given];
  const needs = needsOf(recipe);
  // Looks for a rune for each need and notes the essence it holds beyond that need; -1 marks a
  // need that nothing meets. The splice takes the rune out of the choice, so one rune can't serve
  // two needs.
  const levels = needs.map((needed) => {
    const at = left.findIndex((id) => isSameRune(id, needed));
    return at < 0 ? -1 : essenceBetween(needed, left.splice(at, 1)[0] ?? 0);
  });
  // The lengths must agree, or a rune too many would be taken along without being used.
  if (given.length !== needs.length || levels.includes(-1)) return REFUSED;
  const [item = 0, count = 0] = recipe.needItems;
  // The result of spend isn't looked at further down, so the stones have to be counted here.
  if (countOf(player, item) < count) return TOO_FEW;
  // A rune from the bag leaves its place to the forged one. If they are all worn, no place becomes
  // free and room has to be asked for.
  if (uids.length === 0 && !hasRoom(player, [[recipe.id, 1]])) return NO_ROOM;
  spend(player, [[item, count]]);
  if (uids.length > 0) takeHeld(player, RUNE_BAG, uids, () => true);
  takeOutWorn(player, worn);
  // What had raised them above the levels that are asked for comes back.
  const spare = levels.reduce((sum, each) => sum + each, 0);
  give(player, [[recipe.id, 1], ...essence(spare)], SILENT);
  return 0;
}

answer(messages.dismantleRune, (player, [uids]) => player.send(messages.runeDismantled, [dismantle(player, uids)]));

function dismantle(player: Player, uids: readonly number[]): number {
  const [uid] = uids;
  // A uid that isn't in the bag becomes item 0.
  const rune = itemsIn(player, RUNE_BAG).find((record) => record[2] === uid)?.[0] ?? 0;
  const recipe = recipeOf(rune);
  if (!recipe || uids.length !== 1) return REFUSED;
  const runes = needsOf(recipe).map((id) => [id, 1] as const);
  const [item = 0, count = 0] = recipe.needItems;
  if (!hasRoom(player, [...runes, [item, count]])) return NO_ROOM;
  takeHeld(player, RUNE_BAG, uids, () => true);
  // The parts come back at the levels of the recipe, and what raised the forged rune above its own
  // first level comes back as essence.
  give(player, [...runes, [item, count], ...essence(essenceBetween(recipe.id, rune))], SILENT);
  return 0;
}

// ---- the box that forged runes fill

function tell(player: Player): void {
  const { stage, places } = box(player);
  player.send(messages.box, [0, stage, Object.entries(places).map(([place, id]) => [Number(place), id] as const)]);
}

answer(messages.askBox, tell);

answer(messages.stageUp, (player, [place, uid]) => player.send(messages.stagedUp, [putIn(player, place, uid)]));

function putIn(player: Player, place: number, uid: number): number {
  const { places } = box(player);
  const isFree = place >= 1 && place <= BOX_PLACES && !places[place];
  if (!isFree || !isFunctionOpen(player, BOX)) return REFUSED;
  // Checks and takes in one step, so the place and the function must be settled before. The
  // condition lets through runes that have a recipe, that is forged ones.
  const [taken] = takeHeld(player, RUNE_BAG, [uid], ([id]) => recipeOf(id) !== null) ?? [];
  if (!taken) return GONE;
  // The id is enough to give the rune back later, as its level is part of the id; the uid isn't
  // kept.
  places[place] = taken[0];
  tell(player);
  return 0;
}

answer(messages.stageDismantle, (player, [place]) => {
  const { places } = box(player);
  const rune = places[place] ?? 0;
  // An empty place, or one that doesn't exist, reads as 0 and is refused.
  const code = rune === 0 ? REFUSED : hasRoom(player, [[rune, 1]]) ? 0 : NO_ROOM;
  if (code === 0) {
    delete places[place];
    give(player, [[rune, 1]], SILENT);
    tell(player);
  }
  player.send(messages.stageDismantled, [code]);
});

answer(messages.riseUp, (player) => {
  const own = box(player);
  // Counting the keys is enough, because putIn lets in no place outside the range and none twice.
  // The last stage has no next row, so there the runes stay in the box.
  const canRise =
    Object.keys(own.places).length >= BOX_PLACES && DataCfg.getCfgById("rune_box", own.stage + 1) !== null;
  if (canRise) {
    // The runes are used up by the rise, and the next stage starts with empty places.
    Object.assign(own, { stage: own.stage + 1, places: {} });
    tell(player);
    tellAttributes(player);
  }
  player.send(messages.risenUp, [canRise ? 0 : REFUSED]);
});

/** Three places are filled; more forged runes lie in the bag. */
veteran((player) => {
  const [first = 0, second = 0, third = 0] = DataCfg.rows("rune_compose").map(({ id }) => id);
  Object.assign(box(player), { stage: 2, places: { 1: first, 2: second, 3: third } });
});
