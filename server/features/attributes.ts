import { HumanCfg } from "../../src/modules/config/HumanCfg";
import { fightValue, totalAttributes } from "../../src/modules/player/messages";
import type { PowerPart } from "../../src/modules/rankingList/powerParts";
import { Attr } from "../../src/utils/attr/Attr";
import type { AttrPair } from "../../src/utils/attr/attributes";
import type { Player } from "../game/Player";
import { onEntry } from "../game/requests";
import { growth } from "./player";

type Source = (player: Player) => readonly AttrPair[];

/** What a source belongs to, where players ask what their power is made of. */
const partOf = new Map<Source, PowerPart>();

const PLAYERS = 1;
const sources: Source[] = [
  (player) => HumanCfg.instance.getHumanCfgByAiIdAndLv(PLAYERS, growth(player).level)?.attrs ?? [],
];

/** Features that make a role stronger tell by how much. A change counts from `tellAttributes` on. */
export function strengthens(source: Source, part?: PowerPart): void {
  sources.push(source);
  if (part) partOf.set(source, part);
}

function sumOf(attributes: readonly AttrPair[]): Attr {
  const sum = new Attr();
  for (const [id, value] of attributes) sum.addAttrValue(id, value);
  return sum.round();
}

const asFought = (attributes: Attr, level: number): Attr => new Attr().fromMsg([...attributes.getFightAttr(level)]);

/** The power of a list of attributes alone, counted as that of a role is. */
export const fightOf = (attributes: readonly AttrPair[], level = 1): number =>
  asFought(sumOf(attributes), level).convertFight();

/** The power that comes from one part of what a role has. */
export function powerFrom(player: Player, part: PowerPart): number {
  const own = sources.filter((source) => partOf.get(source) === part).flatMap((source) => source(player));
  return own.length > 0 ? fightOf(own, growth(player).level) : 0;
}

const BASE_ATTRIBUTES = 8;

/**
 * What a system gives when its masters raise its base attributes by shares: that of attribute 1 stands in `first`, the
 * others behind it, and one for all of them may stand in `ofAll`.
 */
export function raisedByMasters(
  attrs: readonly AttrPair[],
  masters: readonly AttrPair[],
  first: number,
  ofAll = 0,
): AttrPair[] {
  const [base, bonus] = [sumOf(attrs), sumOf(masters)];
  const isShare = (id: number): boolean => (id >= first && id < first + BASE_ATTRIBUTES) || id === ofAll;
  const gains = Array.from({ length: BASE_ATTRIBUTES }, (_, i): AttrPair => {
    const share = bonus.getAttrValue(first + i) + (ofAll ? bonus.getAttrValue(ofAll) : 0);
    return [i + 1, base.getAttrValue(i + 1) * share];
  });
  return [...attrs, ...masters.filter(([id]) => !isShare(id)), ...gains.filter(([, value]) => value > 0)];
}

/** Every blow asks for them. */
const known = new WeakMap<Player, { readonly total: Attr; readonly fight: Attr }>();

function work(player: Player): { readonly total: Attr; readonly fight: Attr } {
  const total = sumOf(sources.flatMap((source) => source(player)));
  const worked = { total, fight: asFought(total, growth(player).level) };
  known.set(player, worked);
  return worked;
}

/** What the role fights with, all bonuses worked in. */
export const fightAttributes = (player: Player): Attr => (known.get(player) ?? work(player)).fight;

/** As the features give them, without what bonuses make of them. */
export const totalOf = (player: Player): Attr => (known.get(player) ?? work(player)).total;

/** Hears when a role has become stronger or weaker. */
export const onAttributes: ((player: Player) => void)[] = [];

/** To be called after every change, before the answer to the request that brought it: the client compares then. */
export function tellAttributes(player: Player): void {
  const { total, fight } = work(player);
  player.send(totalAttributes, [total.toMsg()]);
  player.send(fightValue, [fight.convertFight()]);
  for (const hear of onAttributes) hear(player);
}

onEntry(tellAttributes);
