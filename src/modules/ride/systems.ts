import type { SHOWN } from "../../game/scene/messages";
import * as tables from "../config/appearanceTables";
import type { SkinCfg } from "../config/SkinCfg";
import type { GrowthFace } from "./growth";
import { type AppearanceMessages, messagesOf, mountMessages } from "./messages";

/** What tells one appearance system from the others. */
export interface AppearanceSystem extends GrowthFace {
  /** The entry with its row of tabs. */
  readonly enterFuncID: number;
  /** How dialogs call it that celebrate a new skin. */
  readonly activeType: number;
  /** The sub-type of the items that activate its skins. */
  readonly itemSubType: number;
  /** The item that fills the present star of its ranks at once. */
  readonly advancer: number;
  readonly rankWindow: number;
  readonly skinWindow: number;
  /** Which part of a role its worn skin changes. */
  readonly part: keyof typeof SHOWN;
  readonly skins: { readonly instance: SkinCfg };
  readonly ranks: { readonly instance: tables.AppearanceRankCfg };
  readonly messages: AppearanceMessages;
}

const WARDROBE = 442;

/** A new system takes an entry here, a folder with its model, controller and feature, its rows and its drawings. */
export const systems = {
  ride: {
    name: "座驾",
    prefix: "ride",
    enterFuncID: 100,
    rankFuncID: 45,
    skinFuncID: 13,
    rideAdFuncID: 12,
    settingRpID: 31,
    activeType: 8,
    shareType: 1,
    itemSubType: 54,
    advancer: 21240001,
    rankWindow: 126,
    skinWindow: 901401,
    sprintWindow: 126,
    setsWindow: 436,
    part: "mount",
    skins: tables.RideSkinCfg,
    ranks: tables.RideRankCfg,
    messages: mountMessages,
  },
  magicweapon: {
    name: "神武",
    prefix: "magicweapon",
    enterFuncID: 901440,
    rankFuncID: 901402,
    skinFuncID: 30,
    rideAdFuncID: 0,
    settingRpID: 902,
    activeType: 51,
    shareType: 2,
    itemSubType: 55,
    advancer: 21240002,
    rankWindow: 901402,
    skinWindow: 901403,
    sprintWindow: 83,
    setsWindow: WARDROBE,
    part: "weapon",
    skins: tables.MagicWeaponSkinCfg,
    ranks: tables.MagicWeaponRankCfg,
    messages: messagesOf(1),
  },
  outfit: {
    name: "时装",
    prefix: "outfit",
    enterFuncID: 181,
    rankFuncID: 174,
    skinFuncID: 175,
    rideAdFuncID: 0,
    settingRpID: 904,
    activeType: 54,
    shareType: 6,
    itemSubType: 59,
    advancer: 21240003,
    rankWindow: 1025,
    skinWindow: 901404,
    sprintWindow: 1025,
    setsWindow: WARDROBE,
    part: "clothes",
    skins: tables.OutfitSkinCfg,
    ranks: tables.OutfitRankCfg,
    messages: messagesOf(2),
  },
  back: {
    name: "背饰",
    prefix: "back",
    enterFuncID: 124,
    rankFuncID: 32,
    skinFuncID: 33,
    rideAdFuncID: 0,
    settingRpID: 905,
    activeType: 50,
    shareType: 3,
    itemSubType: 56,
    advancer: 21240004,
    rankWindow: 1011,
    skinWindow: 901405,
    sprintWindow: 1011,
    setsWindow: WARDROBE,
    part: "wing",
    skins: tables.BackSkinCfg,
    ranks: tables.BackRankCfg,
    messages: messagesOf(3),
  },
  skyeye: {
    name: "天眼",
    prefix: "skyeye",
    enterFuncID: 182,
    rankFuncID: 177,
    skinFuncID: 178,
    rideAdFuncID: 177,
    settingRpID: 33,
    activeType: 52,
    shareType: 4,
    itemSubType: 58,
    advancer: 21240005,
    rankWindow: 901406,
    skinWindow: 901407,
    sprintWindow: 322,
    setsWindow: 435,
    part: "skyEye",
    skins: tables.SkyeyeSkinCfg,
    ranks: tables.SkyeyeRankCfg,
    messages: messagesOf(4),
  },
  tattoo: {
    name: "纹身",
    prefix: "tattoo",
    enterFuncID: 323,
    rankFuncID: 901409,
    skinFuncID: 321,
    rideAdFuncID: 0,
    settingRpID: 908,
    activeType: 53,
    shareType: 5,
    itemSubType: 57,
    advancer: 21240006,
    rankWindow: 1013,
    skinWindow: 901408,
    sprintWindow: 1013,
    setsWindow: 434,
    part: "tattoo",
    skins: tables.TattooSkinCfg,
    ranks: tables.TattooRankCfg,
    messages: messagesOf(5),
  },
} satisfies Readonly<Record<string, AppearanceSystem>>;
