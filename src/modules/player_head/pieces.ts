/*
 * Finds pieces in three config tables by kind and group, so that callers pass a plain number and
 * needn't know which table holds the piece. A kind without a table gives an empty list or null,
 * not an error.
 */
import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { ChatIconCfg, HeadIconCfg, HeadShotCfg } from "../config/headTables";

export type Piece = RowOf<"head_icon">;

/**
 * Functions, not instances: importing this module doesn't yet ask for a table.
 */
const tables = { 1: () => HeadIconCfg.instance, 2: () => HeadShotCfg.instance, 3: () => ChatIconCfg.instance } as const;
export const KINDS = [1, 2, 3] as const;
export const GROUPS = [1, 2, 3] as const;

const tableOf = (kind: number) => tables[kind as keyof typeof tables]?.();

export const piecesOf = (kind: number, group: number): readonly Piece[] => tableOf(kind)?.getCfgByType(group) ?? [];
export const pieceOf = (kind: number, id: number): Piece | null => tableOf(kind)?.getCfgById(id) ?? null;
export const allOfKind = (kind: number): Piece[] => GROUPS.flatMap((group) => piecesOf(kind, group));

/** What a piece gives at a level; nothing at level 0. */
export const attrsAt = (piece: Piece | null, level: number): AttrPair[] =>
  level > 0 ? (piece?.attr ?? []).map(([attrId, value]) => [attrId, value * level]) : [];
