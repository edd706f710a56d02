/*
 * Gives one skin its replacement titles and pictures for a set of functions. Three lists, for
 * titles, banners and page backgrounds, are turned into rows of the same shape, and the last step
 * stamps the skin's id on each.
 */
import type { Content } from "../table";

/** The second edition of the great festival: lanterns over the night market. */
const SKIN = 1;
const BANNER = "claims/bg_claims_lanterns.jpg";

/**
 * Object keys come back as strings, so the export turns them into numbers again.
 */
const titles: Readonly<Record<number, string>> = {
  86110: "灯会排行",
  86240: "灯会登录礼",
  86120: "灯会礼包",
  86130: "灯会返利",
  902225: "灯会宝典",
  902228: "灯会兑换",
  86180: "灯会每日充值",
  902232: "灯会消费礼",
  902233: "灯会单笔充值",
  902234: "灯会连续充值",
  86003: "灯会鉴宝",
  86002: "灯会许愿",
  86004: "灯会祈福",
  902244: "灯会历练",
};
/**
 * With the three backgrounds, this covers each titled function except 86110, which changes its
 * title alone.
 */
const withBanner = [86240, 86120, 86130, 902225, 902228, 86180, 902232, 902233, 902234, 902244];
const backgrounds = { 86003: "jianbao", 86002: "xuyuan", 86004: "qifu" };

export default {
  operation_skin: [
    ...Object.entries(titles).map(([funcId, title]) => ({
      funcId: Number(funcId),
      param: "titleTxt",
      replaceParam: title,
    })),
    ...withBanner.map((funcId) => ({ funcId, param: "bannerImg", replaceParam: BANNER })),
    ...Object.entries(backgrounds).map(([funcId, name]) => ({
      funcId: Number(funcId),
      param: "imgBg",
      replaceParam: `cizhou/bg_${name}_lanterns.jpg`,
    })),
  ].map((row) => ({ skinId: SKIN, ...row })),
} satisfies Content;
