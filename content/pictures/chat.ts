import type { PictureWish } from "../../tools/content/PictureWish";
import { FRAMES, faceId, faces, movingFaceId, movingFaces } from "../faces";

/** The faces of the chat. */
const pictures: readonly PictureWish[] = [
  ...faces.map((_, i) => ({ skin: `resources/icon/expression/${faceId(i)}.png`, width: 60, height: 54 })),
  ...movingFaces.flatMap((_, i) =>
    Array.from({ length: FRAMES }, (_frame, frame) => ({
      ...{ skin: `face${movingFaceId(i)}/${frame}.png`, width: 98, height: 98 },
    })),
  ),
];
export default pictures;
