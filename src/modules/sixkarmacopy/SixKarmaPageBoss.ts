/*
 * Supplies the cell, the layout and the function id with which SixKarmaPageList builds its list.
 * The id is a getter, so each refresh follows the current mapId.
 */
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaPageList } from "./SixKarmaPageList";
import { SixKarmaUnitItem } from "./SixKarmaUnitItem";

/** Who lives in one of the palaces. */
export class SixKarmaPageBoss extends SixKarmaPageList {
  protected readonly cell = SixKarmaUnitItem;
  protected readonly perLine = 1;
  protected readonly listWidth = 196;

  protected get funcId(): number {
    return SixKarmaCopyModel.instance.getFuncIdByMapId(this.mapId);
  }
}
