import { LOCAL } from "./SixKarmaCopyModel";
import { SixKarmaLordItem } from "./SixKarmaLordItem";
import { SixKarmaPageList } from "./SixKarmaPageList";

/** The six lords of the battlefield, one for each way. */
export class SixKarmaPageLocal extends SixKarmaPageList {
  protected readonly funcId = LOCAL;
  protected readonly cell = SixKarmaLordItem;
  protected readonly perLine = 3;
  protected readonly listWidth = 600;
}
