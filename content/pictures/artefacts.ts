/*
 * Joins fixed pictures with two for each spirit, a card named by what artefactOf returns and a
 * head named by the spirit's id.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { artefactOf, spirits } from "../spirits";

const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Part of three file names: 6 gives img_xingming_dengjibg06.png, quality61.png and
 * quality_common_corner6.png, so a change here moves all three together.
 */
const BEST = 6;

/** The souls and artefacts of the spirits. */
const pictures: readonly PictureWish[] = [
  { skin: "tongling/bg_tongling_shenqi.jpg", width: 720, height: 1280, alone: true },
  ...SLOTS.map((slot) => ({ skin: `tongling/icon_tongling_shuxing${slot}.png`, width: 92, height: 92 })),
  ...spirits.flatMap((spirit) => [
    { skin: `assets/icon/skin/${artefactOf(spirit)}.png`, width: 140, height: 204 },
    { skin: `resources/ui/head/img_xingwen_touxiang_${spirit.id}.png`, width: 132, height: 132 },
  ]),
  { skin: `partner_fortune/img_xingming_dengjibg0${BEST}.png`, width: 60, height: 48 },
  { skin: `common/quality${BEST}1.png`, width: 150, height: 215, alone: true },
  { skin: `common/quality_common_corner${BEST}.png`, width: 64, height: 64, alone: true },
];
export default pictures;
