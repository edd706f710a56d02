import { DataCfg } from "../../src/modules/config/DataCfg";
import { XianfuHandBookCfg } from "../../src/modules/config/estateTables";
import * as messages from "../../src/modules/xianfu/messages";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import type { Session } from "../game/Session";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";

import { isFunctionOpen } from "./functions";
import { announcedByTotal, ownTotals } from "./purse";

/** The handbook of strange beasts. Its pages lie in no bag. */

const FUNCTION = 901601;
const SILENT = 0;

/** By beast. */
const known = rolePart("handbook", (): Record<number, number> => ({}));

const pages = (): number[] => [...new Set(DataCfg.rows("xianfu_handbook").map(({ cost: [page = 0] }) => page))];
const beasts = (): number[] => [0, 1, 2, 3].flatMap((journey) => XianfuHandBookCfg.instance.getIdsByType(journey));

strengthens((player) =>
  Object.entries(known(player)).flatMap(
    ([id, level]) => XianfuHandBookCfg.instance.getCfgByIdAndLv(Number(id), level)?.attrs ?? [],
  ),
);

/** Who hasn't asked yet would take everything that he has for a gain. */
const readers = new WeakSet<Session>();

answer(messages.askHandbook, (player) => {
  if (player.session) readers.add(player.session);
  const entries = beasts().map((id) => [id, known(player)[id] ?? 0] as const);
  player.send(messages.handbook, [entries, pages().map((id) => [id, countOf(player, id)] as const)]);
});

ownTotals.push((player, itemId) => {
  if (!pages().includes(itemId)) return false;
  // The tables, and so the pages, are there only now.
  announcedByTotal.add(itemId);
  if (player.session && readers.has(player.session)) {
    player.send(messages.handbookChanged, [[], [[itemId, countOf(player, itemId)]]]);
  }
  return true;
});

answer(messages.raiseEntry, (player, [id]) => player.send(messages.entryRaised, [raise(player, id)]));

function raise(player: Player, id: number): number {
  const rows = XianfuHandBookCfg.instance;
  const level = known(player)[id] ?? 0;
  const [page = 0, count = 0] = rows.getCfgByIdAndLv(id, level)?.cost ?? [];
  if (!rows.getCfgByIdAndLv(id, level + 1) || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!spend(player, [[page, count]])) return TOO_FEW;
  known(player)[id] = level + 1;
  tellAttributes(player);
  player.send(messages.handbookChanged, [[[id, level + 1]], []]);
  return 0;
}

/** He knows some beasts by heart, has heard of others, and has the pages for a few more. */
veteran((player) => {
  const levels = [10, 7, 4, 2, 1, 0];
  for (const [i, id] of beasts().entries()) known(player)[id] = levels[(i + Math.floor(i / 6)) % 6] ?? 0;
  const held = [12, 3, 9, 1];
  spend(player, pages().map((id) => [id, countOf(player, id)] as const)); // biome-ignore format: short
  give(player, pages().map((id, i) => [id, held[i] ?? 0] as const), SILENT); // biome-ignore format: short
});
