import type { PictureWish } from "../tools/content/PictureWish";
import bindPhone from "./rows/bindPhone";
import realName from "./rows/realName";

/** The round buttons of functions in the upper left corner. */
export const entryPictures: readonly PictureWish[] = [...bindPhone.action_open, ...realName.action_open].map(
  ({ uiName }) => ({ skin: `left_top/${uiName}`, width: 72, height: 72 }),
);
