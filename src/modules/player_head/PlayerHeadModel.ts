/*
 * Keeps the server's records of heads and frames and answers what can be got, raised or counted
 * from them. `save` replaces the records, refreshes the red dots and then tells the views. Being
 * obtainable isn't stored but worked out from the bag at each question, so views should ask
 * `getShowDatabyid` instead of keeping a record.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type heads, State } from "./messages";
import { allOfKind, attrsAt, KINDS, pieceOf, piecesOf } from "./pieces";

const HEADS = 238;

/**
 * The order differs from the message, which puts the kind first; `save` rearranges it.
 */
export type HeadRecord = readonly [id: number, state: number, level: number, kind: number];

/** The heads and frames that the player has, and those that he wears. */
export class PlayerHeadModel {
  static get instance(): PlayerHeadModel {
    return ModulesUtil.getInstance(PlayerHeadModel);
  }

  _currentheadiconID = 0;
  _currentheadshotID = 0;
  _currentchaticonID = 0;
  /** The kinds with something to get or to raise. */
  _redArry: readonly number[] = [];
  /**
   * Keyed by id alone, so ids must not repeat across kinds.
   */
  private records: ReadonlyMap<number, HeadRecord> = new Map();

  get _selheadiconID(): number {
    return this._currentheadiconID;
  }

  get _selheadshotID(): number {
    return this._currentheadshotID;
  }

  save([pieces, icon, frame, chatFrame]: Replied<typeof heads>): void {
    // Compares just the number of pieces, and must do so before the map is replaced.
    const isNew = pieces.length !== this.records.size;
    this.records = new Map(pieces.map(([kind, id, state, level]) => [id, [id, state, level, kind]]));
    this._currentheadiconID = icon;
    this._currentheadshotID = frame;
    this._currentchaticonID = chatFrame;
    // Comes before the events, whose listeners read `_redArry`.
    this.checkRP();
    if (isNew) GlobalData.dispatcher.event("PLAYER_HEAD_OPENUPDATE");
    GlobalData.dispatcher.event("PLAYER_HEAD_UPDATE");
  }

  /** A piece that the player can pay for can be had. */
  getShowDatabyid(id: number): HeadRecord {
    const record = this.records.get(id) ?? [id, State.locked, 0, 0];
    const [, state, level, kind] = record;
    return state === State.locked && this.canPay(record) ? [id, State.obtainable, level, kind] : record;
  }

  /**
   * At the top level nothing is red, whatever the bag holds. An unknown piece counts as top level
   * 0 and isn't red either.
   */
  checkRed(record: HeadRecord): boolean {
    return record[2] < (pieceOf(record[3], record[0])?.topLevel ?? 0) && this.canPay(record);
  }

  /**
   * Obtainable pieces don't count as owned: two owned and one obtainable of five give [2, 5].
   */
  getJjinDu(kind: number, group: number): [owned: number, total: number] {
    const pieces = piecesOf(kind, group);
    return [pieces.filter(({ id }) => this.getShowDatabyid(id)[1] >= State.owned).length, pieces.length];
  }

  isRpOfType(kind: number, group: number): boolean {
    return piecesOf(kind, group).some(({ id }) => this.checkRed(this.getShowDatabyid(id)));
  }

  getAttr(kind: number): AttrPair[] {
    return allOfKind(kind).reduce(
      (sum: AttrPair[], piece) => calcAttr(sum, attrsAt(piece, this.getShowDatabyid(piece.id)[2])),
      [],
    );
  }

  /**
   * While the function is closed the list is emptied, which also puts the dot out.
   */
  checkRP(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(HEADS);
    this._redArry = isOpen ? KINDS.filter((kind) => [1, 2, 3].some((group) => this.isRpOfType(kind, group))) : [];
    RedPointCtrl.instance.setRPProperty("playerHeadRP", this._redArry.length > 0);
  }

  /**
   * A piece without a cost can't be paid for. With a cost of [501, 20], 20 held are enough and 19
   * aren't.
   */
  private canPay([id, , , kind]: HeadRecord): boolean {
    const [item = 0, count = 0] = pieceOf(kind, id)?.cost ?? [];
    return item > 0 && getPropCountById(item) >= count;
  }
}
