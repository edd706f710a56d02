import { trials } from "../../src/modules/lilian/trials";
import type { PictureWish } from "../../tools/content/PictureWish";

/** What the screens of the trials put together from the records of the trials. */
const pictures: readonly PictureWish[] = [...trials.values()].flatMap(({ mapId, advert }) => [
  { skin: `lilian/bg_shilian_${mapId}.jpg`, width: 720, height: 1280, alone: true },
  { skin: advert, width: 420, height: 76 },
]);
export default pictures;
