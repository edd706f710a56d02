import type { GameEvent, RedPoint } from "../../base/GameEvents";
import type { SHOWN } from "../../game/scene/messages";
import { BlendCfg } from "../config/BlendCfg";
import { FashionCfg, ImmortalsCfg, type LineCfg, TianZhuCfg, WingCfg } from "../config/LineCfg";
import { type LineMessages, lineMessages } from "./messages";

/** One of the three screens of a line. */
export interface Face {
  readonly windowId: number;
  readonly funcId: number;
  readonly ruleId: number;
  readonly ground: string;
  readonly redPoints: readonly RedPoint[];
}

/** What tells one growth line from the others: a thing that rises by levels, has looks to wear, and carries four souls. */
export interface GrowthLine {
  /** Its rows in the tables carry this name. */
  readonly name: string;
  readonly title: string;
  readonly messages: LineMessages;
  readonly cfg: { readonly instance: LineCfg };
  readonly levels: Face;
  /** A red point for each of the qualities 3, 4 and 5. */
  readonly looks: Face;
  readonly souls: Face;
  readonly events: {
    readonly changed: GameEvent;
    readonly skillRaised?: GameEvent;
    /** A look has been activated or has gained a star. */
    readonly lookRaised?: GameEvent;
    readonly lookShown?: GameEvent;
    readonly soulRaised: GameEvent;
  };
  /** By their kinds from 0. */
  readonly soulNames: readonly string[];
  readonly soulIcon: string;
  readonly lookTotals: string;
  readonly soulTotals: string;
  /** How the tips of its skills call it. */
  readonly ownerKind: number;
  /** The look that is shown while none is worn. */
  readonly plainLook: (sex: number) => number;
  /** Men and women have appearances of their own: the look's id and the role's sex make the appearance. */
  readonly isForSexes?: boolean;
  /** The model sways up and down. */
  readonly floats: boolean;
  /** What others see of it on the role. */
  readonly part: keyof typeof SHOWN | null;
}

const PLAIN_BEADS = 15;
const WEAPON_GROUND = "immortal/image_sb_bg1.jpg";

/** A new line takes a record here, a folder with its windows and tabs, its rows and its drawings. */
export const lines = {
  immortals: {
    name: "immortals",
    title: "神兵",
    messages: lineMessages(2098852, 16779216),
    cfg: ImmortalsCfg,
    levels: { windowId: 83, funcId: 29, ruleId: 20013, ground: WEAPON_GROUND, redPoints: ["immortalsShengjiRP"] },
    looks: {
      windowId: 120,
      funcId: 901320,
      ruleId: 20014,
      ground: WEAPON_GROUND,
      redPoints: ["immortalsHuanhuaZhenpinRP", "immortalsHuanhuaJipinRP", "immortalsHuanhuaJuepinRP"],
    },
    souls: { windowId: 121, funcId: 901321, ruleId: 20015, ground: WEAPON_GROUND, redPoints: ["immortalsFuhunRP"] },
    events: {
      changed: "SHENBING_UPDATE",
      skillRaised: "SBSHENGJI_UPDATE",
      lookRaised: "SBHUANHUA_UPDATA",
      lookShown: "SBCHANGE_HUANHUA",
      soulRaised: "SBFUHUN_UPDATA",
    },
    soulNames: ["刑天兵魂", "幽天兵魂", "昊天兵魂", "钧天兵魂"],
    soulIcon: "immortal/btn_shengbing_",
    lookTotals: "幻化修炼总属性",
    soulTotals: "附魂修炼总属性",
    ownerKind: 2,
    plainLook: () => 5001,
    floats: true,
    part: "weapon",
  },
  wing: {
    name: "wing",
    title: "灵翼",
    messages: lineMessages(2098952, 16779316),
    cfg: WingCfg,
    levels: {
      windowId: 91,
      funcId: 901411,
      ruleId: 20016,
      ground: "immortal/image_yy_bg1.jpg",
      redPoints: ["wingShengjiRP"],
    },
    looks: {
      windowId: 122,
      funcId: 901412,
      ruleId: 20017,
      ground: "immortal/image_yy_bg1.jpg",
      redPoints: ["wingHuanhuaZhenpinRP", "wingHuanhuaJipinRP", "wingHuanhuaJuepinRP"],
    },
    souls: {
      windowId: 123,
      funcId: 901413,
      ruleId: 20018,
      ground: "immortal/image_yy_bg1.jpg",
      redPoints: ["wingFuhunRP"],
    },
    events: {
      changed: "WING_UPDATE",
      skillRaised: "XYSHENGJI_UPDATE",
      lookRaised: "XYHUANHUA_UPDATA",
      lookShown: "XYCHANGE_HUANHUA",
      soulRaised: "SBFUHUN_UPDATA",
    },
    soulNames: ["朱雀羽魂", "毕方羽魂", "鲲鹏羽魂", "红鸾羽魂"],
    soulIcon: "immortal/btn_shengbing_",
    lookTotals: "幻化修炼总属性",
    soulTotals: "附魂修炼总属性",
    ownerKind: 3,
    plainLook: () => 37001,
    floats: false,
    part: "wing",
  },
  tianZhu: {
    name: "tianZhu",
    title: "天珠",
    messages: lineMessages(2138612, 16818676),
    cfg: TianZhuCfg,
    levels: {
      windowId: 322,
      funcId: 901421,
      ruleId: 20050,
      ground: "immortal/image_tz_bg1.jpg",
      redPoints: ["tianZhuShengJiRP", "tianZhuShengJiMatRP"],
    },
    looks: {
      windowId: 323,
      funcId: 901422,
      ruleId: 20051,
      ground: "immortal/image_tz_bg1.jpg",
      redPoints: ["tianZhuHuanHuaZhenPinRP", "tianZhuHuanHuaJiPinRP", "tianZhuHuanHuaJuePinRP"],
    },
    souls: {
      windowId: 324,
      funcId: 901423,
      ruleId: 20052,
      ground: "immortal/image_tz_tzfh_bg.jpg",
      redPoints: ["tianZhuFuHunRP"],
    },
    events: { changed: "TIAN_ZHU_INFO_UPDATE", soulRaised: "TIAN_ZHU_REFINE_SUCCESS" },
    soulNames: ["五彩衣魂", "锦绣衣魂", "辉煌衣魂", "霓裳衣魂"],
    soulIcon: "immortal/icon_tz_",
    lookTotals: "幻化总属性",
    soulTotals: "附魂总属性",
    ownerKind: 5,
    plainLook: (sex) => BlendCfg.instance.getIntParam(PLAIN_BEADS)?.[sex - 1] ?? 0,
    floats: false,
    part: null,
  },
  fashion: {
    name: "fashion",
    title: "时装",
    messages: lineMessages(2138622, 16818686),
    cfg: FashionCfg,
    levels: {
      windowId: 319,
      funcId: 901431,
      ruleId: 20047,
      ground: "immortal/image_sz_bg1.jpg",
      redPoints: ["fashionShengJiRP", "fashionShengJiMatRP"],
    },
    looks: {
      windowId: 320,
      funcId: 901432,
      ruleId: 20048,
      ground: "immortal/image_sz_bg1.jpg",
      redPoints: ["fashionHuanHuaZhenPinRP", "fashionHuanHuaJiPinRP", "fashionHuanHuaJuePinRP"],
    },
    souls: {
      windowId: 321,
      funcId: 901433,
      ruleId: 20049,
      ground: "immortal/image_sz_bg1.jpg",
      redPoints: ["fashionFuHunRP"],
    },
    events: { changed: "FASHION_INFO_UPDATE", soulRaised: "FASHION_REFINE_SUCCESS" },
    soulNames: ["青鸾衣魂", "云锦衣魂", "流霞衣魂", "星河衣魂"],
    soulIcon: "immortal/icon_sz_",
    lookTotals: "幻化总属性",
    soulTotals: "附魂总属性",
    ownerKind: 4,
    plainLook: () => 39010,
    isForSexes: true,
    floats: false,
    part: "clothes",
  },
} satisfies Readonly<Record<string, GrowthLine>>;

/** The appearance that a look has on a role. */
export const appearanceOf = (line: GrowthLine, showId: number, sex: number): number =>
  line.isForSexes ? showId + sex : showId;
