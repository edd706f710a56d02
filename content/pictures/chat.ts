/*
 * Joins fixed icons with pictures derived from the tables of heads and faces. A face's file is
 * numbered by its place in the list: the first still one is 1001.png, the first moving one
 * face3001/0.png to face3001/7.png. Reordering either list therefore changes which number belongs
 * to which face.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { FRAMES, faceId, faces, movingFaceId, movingFaces } from "../faces";
import { headPicture, heads } from "../plan/heads";

/**
 * Shared by the frames taken from heads[3], which add only their own skin.
 */
const bubble = { width: 120, height: 66, sizeGrid: "34,26,22,34" };

/**
 * Adds the ending itself, so names are passed without .png.
 */
const icon = (name: string): PictureWish => ({ skin: `${name}.png`, width: 80, height: 80 });

/** The faces of the chat, and the frames that players choose for their words. */
const pictures: readonly PictureWish[] = [
  // The sides of another player's card.
  ...["chat/icon_liaotian_mingpian", "chat/icon_liaotian_yuanjie", "chat/icon_liaotian_zinv"].map(icon),
  ...["chat/icon_liaotian_tongling", "fuwen/icon_fuwen_fuwen"].map(icon),
  ...[159500031, 155700152, 15650008, 15840013, 91140001, 1001, 15430001].map((id) =>
    icon(`resources/icon/item/${id}`),
  ),
  ...heads[3].flatMap(([, names]) => names.map((name) => ({ ...bubble, skin: `chat/${headPicture(name)}.png` }))),
  ...faces.map((_, i) => ({ skin: `resources/icon/expression/${faceId(i)}.png`, width: 60, height: 54 })),
  ...movingFaces.flatMap((_, i) =>
    Array.from({ length: FRAMES }, (_frame, frame) => ({
      skin: `face${movingFaceId(i)}/${frame}.png`,
      width: 98,
      height: 98,
    })),
  ),
];
export default pictures;
