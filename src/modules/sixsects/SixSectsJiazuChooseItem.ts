import { SixSectsCardItem } from "./SixSectsCardItem";

const HEIGHT = 222;

/** A sect on the ring of cards: it stands on its middle, and nobody asks whether it is open. */
export class SixSectsJiazuChooseItem extends SixSectsCardItem {
  protected override initialize(): void {
    super.initialize();
    this.pivot(this.width / 2, this.height / 2);
    this.height = HEIGHT;
  }

  override setData(type: number | null): void {
    super.setData(type);
    this.imgLock.visible = this.equipInfoBox.visible = false;
  }
}
