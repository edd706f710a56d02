/*
 * Draws one material with its picture, quality and the numbers chosen and owned, and reports taps
 * to whoever supplied the record. The record itself is never changed: the numbers are copied into
 * the cell, where the owner can set them while the player chooses. Whether the cell is ticked is
 * kept solely in the visibility of `selectImg`.
 */
import { centerChainArr } from "../common/arrange";
import { getIconGradeByQuality, getIconQualityBG } from "../common/qualityPictures";
import { PartnerAwakeItemUI } from "./ui/PartnerAwakeItemUI";

/** A material that an awakening can take. */
export interface AwakeVO<D = unknown> {
  readonly icon: string;
  readonly quality: number;
  /**
   * Only the starting value; later changes live in the cell.
   */
  readonly curNum: number;
  readonly maxNum: number;
  readonly showPiece: boolean;
  readonly showLock: boolean;
  /** It can be ticked. */
  readonly showSelect: boolean;
  /**
   * Called after the tick has been drawn, so it may still undo it with `setSelect`. Null makes
   * taps do nothing here.
   */
  readonly selectFunc: ((cell: AwakeItem, isTicked: boolean) => void) | null;
  readonly userData: D;
}

const GAP = 2;

/** A tap ticks a material, the next one gives it back. */
export class AwakeItem extends PartnerAwakeItemUI {
  private _curNum = 0;
  private _maxNum = 0;

  static getVO<D = null>(
    icon: string,
    quality: number,
    curNum: number,
    maxNum: number,
    showPiece: boolean,
    showLock: boolean,
    showSelect: boolean,
    selectFunc: AwakeVO["selectFunc"] = null,
    userData: D = null as D,
  ): AwakeVO<D> {
    return { icon, quality, curNum, maxNum, showPiece, showLock, showSelect, selectFunc, userData };
  }

  /**
   * Drops the tick and any number set since the last call. With null the pictures stay as they
   * were. `pieceImg.visible` has to be set before `showNumbers`, which arranges by it.
   */
  override setData(vo: AwakeVO | null): void {
    super.setData(vo);
    if (!vo) return;
    this._icon.skin = vo.icon;
    this._qualityBg.skin = getIconQualityBG(vo.quality);
    this.gradeImg.skin = getIconGradeByQuality(vo.quality);
    this._curNum = vo.curNum;
    this._maxNum = vo.maxNum;
    this.pieceImg.visible = vo.showPiece;
    this.lockImg.visible = vo.showLock;
    this.setSelect(false);
    this.showNumbers();
  }

  /** Draws the record that it has again. */
  refresh(): void {
    this.setData(this.vo);
  }

  get vo(): AwakeVO | null {
    return this.data;
  }

  /**
   * Only draws the tick; `selectFunc` is not called, so an owner can call this from inside it
   * without a loop.
   */
  setSelect(isTicked: boolean): void {
    this.selectImg.visible = isTicked;
  }

  get curNum(): number {
    return this._curNum;
  }

  /**
   * Changes the text at once but not the record, so `refresh` returns to the number in the record.
   */
  set curNum(value: number) {
    this._curNum = value;
    this.showNumbers();
  }

  get maxNum(): number {
    return this._maxNum;
  }

  set maxNum(value: number) {
    this._maxNum = value;
    this.showNumbers();
  }

  override clickHandler(): void {
    super.clickHandler();
    const { vo } = this;
    if (!vo?.selectFunc) return;
    // A locked cell, or one that cannot be ticked, yields false on each tap, and `selectFunc`
    // still hears of it.
    const isTicked = vo.showSelect && !vo.showLock && !this.selectImg.visible;
    this.setSelect(isTicked);
    vo.selectFunc(this, isTicked);
  }

  /** Picture and numbers stand in the middle together. */
  private showNumbers(): void {
    this._numTxt.text = `${this._curNum}/${this._maxNum}`;
    const { pieceImg, _numTxt } = this;
    // Arranged anew with each number, since the width of the text changes; a hidden piece picture
    // must take no room.
    centerChainArr(this.bottomVBox.width, pieceImg.visible ? [pieceImg, _numTxt] : [_numTxt], GAP);
  }
}
