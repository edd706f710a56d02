/*
 * Defines the flip game's requests and typed replies, each bound to a numeric message id. Replies
 * are plain tuples read by position, so a field added in the middle shifts all that follow it.
 */
import { bool, int, none, reply, request, tuple } from "../../net/message";

type Item = readonly [itemId: number, count: number];
/**
 * `FlipCell` shows the multiple only above 1: 2 gives a label, 1 leaves it empty.
 */
export type OpenCell = readonly [cell: number, item: Item, multiple: number];

export const askBoard = request(2119970, none);
export type Board = readonly [
  templateId: number,
  layer: number,
  unused: number,
  end: number,
  bigReward: Item | null,
  opened: readonly OpenCell[],
  chosenBefore: readonly number[],
  cells: number,
];
export const board = reply<Board>(16805954);
export const chooseBig = request(2119968, tuple(int));
export const bigChosen = reply<readonly [code: number]>(16805952);
export const flip = request(2119969, tuple(int, bool));
/** 1 when the big reward lay there: then it brings all that was still hidden. */
export const flipped = reply<readonly [code: number, cells: readonly OpenCell[], isBig: number]>(16805953);
