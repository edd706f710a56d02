import type { PictureWish } from "../../tools/content/PictureWish";
import { FRAMES, faceId, faces, movingFaceId, movingFaces } from "../faces";
import { headPicture, heads } from "../plan/heads";

const bubble = { width: 120, height: 66, sizeGrid: "34,26,22,34" };

/** The faces of the chat, and the frames that players choose for their words. */
const pictures: readonly PictureWish[] = [
  ...heads[3].flatMap(([, names]) => names.map((name) => ({ ...bubble, skin: `chat/${headPicture(name)}.png` }))),
  ...faces.map((_, i) => ({ skin: `resources/icon/expression/${faceId(i)}.png`, width: 60, height: 54 })),
  ...movingFaces.flatMap((_, i) =>
    Array.from({ length: FRAMES }, (_frame, frame) => ({
      ...{ skin: `face${movingFaceId(i)}/${frame}.png`, width: 98, height: 98 },
    })),
  ),
];
export default pictures;
