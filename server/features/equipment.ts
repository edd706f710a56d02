import { ItemEquipCfg } from "../../src/modules/config/itemTables";
import {
  askEquips,
  changedEquips,
  type ItemRecord,
  type WornPart,
  wornEquips,
} from "../../src/modules/player/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { strengthens, tellAttributes } from "./attributes";

/** What the role wears, by part of the body. */
export const worn = rolePart("worn", (): Record<number, ItemRecord> => ({}));

answer(askEquips, (player) => {
  const parts = Object.entries(worn(player)).map(([part, record]): WornPart => [Number(part), record]);
  player.send(wornEquips, [parts]);
});

/** Puts pieces on and takes them off; where they come from and go to is the bag's matter. */
export function wear(player: Player, parts: readonly WornPart[]): void {
  const body = worn(player);
  for (const [part, record] of parts) {
    if (record) body[part] = record;
    else delete body[part];
  }
  player.send(changedEquips, [parts]);
  tellAttributes(player);
}

strengthens((player) =>
  Object.values(worn(player)).flatMap(([id]) => ItemEquipCfg.instance.getItemCfgById(id, player.role.sex)?.attrs ?? []),
);
