/*
 * Shows one reward as a card with its quality, item and name. The card can lie on its face: hide
 * puts the back over it, and show takes it away at once or by narrowing and widening the card.
 * turning holds the running tween, so that new data, another show or the destruction can stop it.
 */
import { Tween } from "../../engine/time/Tween";
import { fitLine } from "../common/fitLine";
import { getColorById, getItemQualityById, getNameById } from "../common/items";
import { getIconBGByQuality } from "../common/qualityPictures";
import type { Reward } from "./messages";
import { DrawCardUI } from "./ui/DrawCardUI";

const TURN_MS = 110;
const NAME = { room: 120, size: 20, smallest: 14 };

/** What a draw can bring, or has brought: then it lies on its face until it is turned. */
export class DrawCard extends DrawCardUI {
  private turning: Tween | null = null;

  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
  }

  /**
   * A stopped turn could leave the card narrow, so the scale is put back, even when the data is
   * null. The back stays as it is; covering the card is up to hide.
   */
  override setData(reward: Reward | null): void {
    super.setData(reward);
    this.turning?.stop();
    this.cardBox.scaleX = 1;
    if (!reward) return;
    const [itemId, count] = reward;
    this.qualityImg.skin = getIconBGByQuality(getItemQualityById(itemId));
    this.item.dataSource = [itemId, count, 0, null];
    this.nameTxt.color = getColorById(itemId);
    fitLine(this.nameTxt, getNameById(itemId), NAME.room, NAME.size, NAME.smallest);
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }

  hide(): void {
    this.backImg.visible = true;
  }

  show(isAnimated: boolean): void {
    // An open card stays as it is, so show may be called again for the whole set.
    if (!this.backImg.visible) return;
    this.turning?.stop();
    this.cardBox.scaleX = 1;
    if (!isAnimated) {
      this.backImg.visible = false;
      return;
    }
    // The back goes away at scale 0, when the card has no width and the change is not seen. Both
    // halves take 110 ms, so a turn lasts 220 ms.
    this.turning = new Tween(this.cardBox).to({ scaleX: 0 }, TURN_MS).onComplete(() => {
      this.backImg.visible = false;
      // Replaces the finished tween in the field, so that stop also reaches the second half.
      this.turning = new Tween(this.cardBox).to({ scaleX: 1 }, TURN_MS).start();
    });
    this.turning.start();
  }

  protected override onDestroy(): void {
    // Otherwise the tween would go on changing the box of a destroyed card.
    this.turning?.stop();
    super.onDestroy();
  }
}
