import type { PictureWish } from "../tools/content/PictureWish";
import preview from "./rows/preview";

/** The pictures of the functions that are announced before they open. */
export const previewPictures: readonly PictureWish[] = preview.action_preview.flatMap(
  ({ entryIcon, listIcon, previewIcon }) => [
    ...[entryIcon, previewIcon].map((name) => ({
      skin: `resources/icon/richang/preview/${name}.png`,
      width: 100,
      height: 100,
    })),
    { skin: `assets/icon/ui/get_way/${listIcon}.png`, width: 100, height: 100 },
  ],
);
