/*
 * Renders a row for an art that is learned without an item, showing either the mark of activation
 * or the condition, never both. Everything is read in setData, so a newly learned art shows once
 * the data is set again.
 */
import { MagicArtModel } from "./MagicArtModel";
import { MagicArtItemViewUI } from "./ui/MagicArtItemViewUI";

const CLASS = 10_000;

/** An art that comes by itself, and when. */
export class magicArtItem extends MagicArtItemViewUI {
  override setData(configId: number | null): void {
    super.setData(configId);
    if (configId === null) return;
    const model = MagicArtModel.instance;
    const [row, train] = [model.getCfgById(configId), model.getScienceCfgById(configId)];
    // Dropping the last four digits leaves the art: 20100001 gives 2010.
    const isKnown = model.checkHasSkill(Math.floor(configId / CLASS));
    this.skillIcon.skin = `resources/icon/skill/${row?.icon}.png`;
    this.skillIcon.gray = !isKnown;
    this.skillName.text = row?.name ?? "";
    this.skillDes.text = train?.text ?? "";
    this.hasOpen.visible = isKnown;
    this.skillGetCondition.visible = !isKnown;
    this.skillGetCondition.text = train?.unlockText ?? "";
  }
}
