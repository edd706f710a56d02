import { TIMED } from "./SixKarmaCopyModel";
import { SixKarmaPageList } from "./SixKarmaPageList";
import { SixKarmaUnitItem } from "./SixKarmaUnitItem";

/** The generals of the six sects, who come for some hours. */
export class SixKarmaPageLimit extends SixKarmaPageList {
  protected readonly funcId = TIMED;
  protected readonly cell = SixKarmaUnitItem;
  protected readonly perLine = 1;
  protected readonly listWidth = 196;
  protected override readonly listHeight = 350;
}
