import { ItemEquipCfg } from "../../src/modules/config/itemTables";
import {
  askEquips,
  changedEquips,
  type EquipDetail,
  type ItemRecord,
  type WornPart,
  wornEquips,
} from "../../src/modules/player/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { growth } from "./player";

/** What the role wears, by part of the body. */
export const worn = rolePart("worn", (): Record<number, ItemRecord> => ({}));

/** What the role has grown on a part of its body. The piece that is worn there shows it, and is bare again in the bag. */
export interface PartGrowth {
  readonly strengthened?: number;
  /** 0 for none; the exclusive pit comes last. */
  readonly gems?: readonly number[];
  readonly refined?: EquipDetail[3];
  readonly attrs: readonly AttrPair[];
}

/** Features that grow parts tell what is on them, and call `tellWorn` after each change. */
export const partGrowth: ((player: Player, part: number) => PartGrowth)[] = [];

const BARE: EquipDetail = [[], [], [], [], [0, [0, 0, 0, 0, 0]], 0, 0, 0, 0];

function asWorn(player: Player, part: number): WornPart {
  const record = worn(player)[part];
  if (!record) return [part, null];
  const [id, count, uid, detail] = record;
  const [best0, best1, best2, , , , power, , soul] = detail ?? BARE;
  const grown = partGrowth.map((grow) => grow(player, part));
  const { strengthened = 0, gems = [0, 0, 0, 0, 0], refined = [] } = Object.assign({}, ...grown) as Partial<PartGrowth>;
  const attrs = grown.flatMap((growing) => growing.attrs);
  const total = power + (attrs.length > 0 ? fightOf(attrs, growth(player).level) : 0);
  return [part, [id, count, uid, [best0, best1, best2, refined, [0, gems], strengthened, power, total, soul]]];
}

onCard(4, (person) => Object.keys(worn(person)).map((part) => asWorn(person, Number(part))));

/** Tells how parts stand now, with all that has grown on them. */
export const tellWorn = (player: Player, parts: readonly number[]): void =>
  player.send(changedEquips, [parts.map((part) => asWorn(player, part))]);

answer(askEquips, (player) => {
  player.send(wornEquips, [Object.keys(worn(player)).map((part) => asWorn(player, Number(part)))]);
});

/** Puts pieces on and takes them off; where they come from and go to is the bag's matter. */
export function wear(player: Player, parts: readonly WornPart[]): void {
  const body = worn(player);
  for (const [part, record] of parts) {
    if (record) body[part] = record;
    else delete body[part];
  }
  tellWorn(
    player,
    parts.map(([part]) => part),
  );
  tellAttributes(player);
}

strengthens(
  (player) =>
    Object.values(worn(player)).flatMap(
      ([id]) => ItemEquipCfg.instance.getItemCfgById(id, player.role.sex)?.attrs ?? [],
    ),
  "装备",
);
