/*
 * Joins the texts the client already has with those for the server's result codes and turns them
 * into one table of code and text.
 */
import { BUILT_IN } from "../../src/modules/config/errorTexts";
import type { Content } from "../table";

/** What the server's result codes say to the player, beside the texts that the client always has. */
const texts: Readonly<Record<number, string>> = {
  32: "服务器尚未开放，请稍后再来",
  33: "服务器维护中，请稍后再来",
  10012: "注册人数已满",
  10013: "服务器人数已满，请稍后再试",
  10014: "连接已断开，请重新登录",
  10019: "登录已失效，请重新登录",
  11014: "角色已离开，请重新登录",
  11033: "目标已离开",
  11034: "目标已死亡",
  11035: "现在不能施放技能",
  11036: "请先走近守关人",
  11037: "请先走近目标",
  12002: "背包空间不足",
  12003: "所需道具不足",
  12012: "元宝不足",
  12016: "绑定元宝不足",
  12020: "材料或货币不足",
  12021: "已达限购次数",
  12601: "尚未满足提升条件",
  12803: "真气不足",
  17001: "当前无法合成",
  17004: "所选材料已不在背包中",
  17007: "请先选择要分解的物品",
  19001: "技能已达最高等级",
  41901: "今日服用个数已达上限，提升SVIP可增加次数",
  41902: "已达服用上限，提升封号可继续服用",
  42708: "尚未加入帮会",
};

/**
 * texts is spread last, so its wording wins where both hold a code. Object keys come back as
 * strings, hence Number.
 */
export default {
  erorr_code: Object.entries({ ...BUILT_IN, ...texts }).map(([code, text]) => ({ code: Number(code), text })),
} satisfies Content;
