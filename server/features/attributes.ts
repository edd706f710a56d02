import { HumanCfg } from "../../src/modules/config/HumanCfg";
import { fightValue, totalAttributes } from "../../src/modules/player/messages";
import { Attr } from "../../src/utils/attr/Attr";
import type { AttrPair } from "../../src/utils/attr/attributes";
import type { Player } from "../game/Player";
import { onEntry } from "../game/requests";
import { growth } from "./player";

type Source = (player: Player) => readonly AttrPair[];

const PLAYERS = 1;
const sources: Source[] = [
  (player) => HumanCfg.instance.getHumanCfgByAiIdAndLv(PLAYERS, growth(player).level)?.attrs ?? [],
];

/** Features that make a role stronger tell by how much. */
export function strengthens(source: Source): void {
  sources.push(source);
}

function total(player: Player): Attr {
  const sum = new Attr();
  for (const source of sources) for (const [id, value] of source(player)) sum.addAttrValue(id, value);
  return sum.round();
}

/** What the role fights with, all bonuses worked in. */
export const fightAttributes = (player: Player): Attr =>
  new Attr().fromMsg([...total(player).getFightAttr(growth(player).level)]);

/** To be called after every change, before the answer to the request that brought it: the client compares then. */
export function tellAttributes(player: Player): void {
  player.send(totalAttributes, [total(player).toMsg()]);
  player.send(fightValue, [fightAttributes(player).convertFight()]);
}

onEntry(tellAttributes);
