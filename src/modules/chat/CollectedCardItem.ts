/*
 * Writes a card's star count as a grade on the star background. The base class draws the card
 * first, from a copy with 0 stars, and the label is filled in afterwards.
 */
import { Text } from "../../engine/text/Text";
import { getColorByQuality } from "../common/colours";
import { CardItem, type CardVO } from "../widgets/CardItem";

/** What somebody has collected, with how far it has come in place of stars. */
export class CollectedCardItem extends CardItem {
  private readonly gradeTxt = new Text();

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.gradeTxt, { align: "center", valign: "middle", fontSize: 20, bold: true, color: "#ffd592" });
    this.gradeTxt.size(144, 30);
    this.starBG.addChild(this.gradeTxt);
  }

  override setData(card: CardVO | null): void {
    // The spread makes a copy, so the caller's card keeps its count; null is passed on as null.
    super.setData(card && { ...card, star: 0 });
    if (!card) return;
    this.nameTxt.color = getColorByQuality(card.quality);
    this.starBG.visible = true;
    this.gradeTxt.text = `${card.star}阶`;
  }
}
