/*
 * Lists seven pictures for each type in SIX and provides the badge of a type. Most file names are
 * asked of the configuration, so they follow what it returns.
 */
import { SIX, SixKarmaCfg } from "../../src/modules/config/SixKarmaCfg";
import type { PictureWish } from "../../tools/content/PictureWish";

/** The mark of a sect in the corner of its gear. */
export const sectBadge = (type: number) => ({ id: 90 + type, skin: `item/img_lzyc_menpai${type}.png` });

/**
 * Read while this module loads, since the list below is built at once.
 */
const cfg = SixKarmaCfg.instance;

/**
 * The names from cfg must bring their own file ending, as none is added here.
 */
const pictures: readonly PictureWish[] = SIX.flatMap((type) => [
  { skin: sectBadge(type).skin, width: 30, height: 30 },
  { skin: `liushixunbao/${cfg.getXunBaoBg(type)}`, width: 720, height: 1280 },
  ...(
    [
      [cfg.getEquipTabTitle(type), 64, 28],
      [cfg.getEquipTabRectBg(type), 201, 256],
      [cfg.getEquipTabBg(type), 720, 1280],
      [cfg.getEquipTabFont(type), 230, 72],
      [cfg.getEquipTabCircleBg(type), 120, 120],
    ] as const
  ).map(([name, width, height]) => ({ skin: `liuzhuanyangcheng/${name}`, width, height })),
]);
export default pictures;
