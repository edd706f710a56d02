/*
 * Shows a portrait as a grid of images, each with a covered or an uncovered skin. setLockInfo
 * takes the order in which pieces come to light and how many already have; it sets the skins and
 * plays an effect on the pieces that are new since the last call. forget empties the skins, so
 * that the atlas behind them can be released.
 */
import type { Node } from "../../engine/display/Node";
import type { Image } from "../../engine/ui/Image";
import { COLUMNS, pieceNumbers, pieceSkin } from "./mosaic";
import { Secretary1UI } from "./ui/Secretary1UI";

/** The portrait of a secretary who hasn't been won yet; piece after piece comes to light. */
export class SecretaryMosaic extends Secretary1UI {
  /** Where light falls on the whole portrait. */
  container: Node | null = null;
  private pieces: readonly Image[] = [];
  private id = 0;
  private order: readonly number[] = [];
  private count = 0;

  protected override initialize(): void {
    super.initialize();
    this.init();
  }

  init(): void {
    const images = this as unknown as Readonly<Record<string, Image>>;
    // Piece 7 is at row 1, column 1 and so is img11. The array index is the piece number less one,
    // which setLockInfo and light rely on.
    this.pieces = pieceNumbers.flatMap(
      (piece) => images[`img${Math.floor((piece - 1) / COLUMNS)}${(piece - 1) % COLUMNS}`] ?? [],
    );
  }

  setLockInfo(id: number, order: readonly number[], count: number): void {
    // For another secretary the count before equals the new one, so switching portraits plays no
    // effect.
    const before = id === this.id ? this.count : count;
    this.id = id;
    this.order = order;
    this.count = count;
    for (const [i, image] of this.pieces.entries()) {
      // With the order 3, 1, 2 and a count of 2, pieces 3 and 1 are uncovered and 2 is not.
      image.skin = pieceSkin(id, i + 1, this.order.indexOf(i + 1) < count);
    }
    if (count > before) this.light(before);
  }

  /** Lets go of the pictures. */
  forget(): void {
    // With the id reset, the next setLockInfo sees another secretary and plays no effect.
    this.id = 0;
    for (const image of this.pieces) image.skin = "";
  }

  private light(from: number): void {
    // Going from 2 to 4 lights the third and fourth entries of the order.
    for (const piece of this.order.slice(from, this.count)) {
      const box = this.pieces[piece - 1]?.getChildByName("box");
      if (box) this.addEffect(`puzzle${piece}`, "puzzle1", box, true, false, true);
    }
    if (this.count >= pieceNumbers.length) this.addEffect("puzzleAll", "puzzle2", this.container, true, false, true);
  }
}
