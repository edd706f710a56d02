import { BagItem } from "../bag/BagItem";

/** Something that can be composed. */
export class ComposeListItem extends BagItem {
  override needTip = false;
}
