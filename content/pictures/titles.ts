/*
 * Lists the pictures of titles, stages and marks, and provides the words of the numbered titles.
 * The keys of titleWords double as file names, so an entry added there also adds its picture at
 * 180 by 54. The picture 80000 is listed by itself because it has another size.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/** What the pictures of titles say, by their names. */
export const titleWords: Readonly<Record<string, string>> = {
  101: "初探地宫",
  102: "摸金校尉",
  103: "寻龙天师",
  104: "盗帅无双",
  105: "千机妙手",
  106: "镇墓战神",
  107: "一夜暴富",
  108: "古今独步",
  201: "肝胆魁首",
  202: "天下第一骑",
  203: "神兵之主",
  204: "云翼无双",
  205: "洞幽天眼",
  206: "纹魂至尊",
  207: "万灵共主",
  208: "百兽之王",
  209: "绝代风华",
};

/**
 * A stage turns into its file number by stage * 100 + 1: stage 1 gives 101.png and stage 9 gives
 * 901.png. These lie in fenghao/, so 101 there is not the title 101 in designation/.
 */
const STAGES = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const square = (skin: string, side: number): PictureWish => ({ skin, width: side, height: side });

/** What hangs over the heads of roles. */
const pictures: readonly PictureWish[] = [
  { skin: "player_title/img_chenghao_huode.png", width: 400, height: 100 },
  { skin: "resources/icon/title/font_shengjichenggong.png", width: 400, height: 100 },
  ...STAGES.map((stage) => square(`resources/icon/fenghao/${stage * 100 + 1}.png`, 28)),
  ...Object.keys(titleWords).map((name) => ({
    skin: `resources/icon/designation/${name}.png`,
    width: 180,
    height: 54,
  })),
  { skin: "resources/icon/designation/80000.png", width: 90, height: 70 },
  { skin: "resources/ui/vip/need_first_pay.png", width: 150, height: 50 },
  { skin: "resources/ui/vip/txtbg_ch_bg.png", width: 240, height: 40 },
  ...[1, 2, 3, "chongwu"].map((kind) => square(`zhujiemian/icon_partner_${kind}.png`, 30)),
  square("zhujiemian/icon_zjm_zu.png", 30),
  square("jiazuliansai/icon_jzls_zhadan.png", 40),
  { skin: "zhujiemian/pro_dl_jdtduanbg.png", width: 118, height: 10 },
  { skin: "zhujiemian/pro_zhandou_xuetiao0.png", width: 116, height: 8 },
  { skin: "zhujiemian/pro_zhandou_xuetiaolv.png", width: 116, height: 8 },
  { skin: "zhujiemian/img_buff_jiji.png", width: 168, height: 40 },
  { skin: "zhujiemian/img_buff_xiaoji.png", width: 168, height: 40 },
];
export default pictures;
