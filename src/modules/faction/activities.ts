/*
 * Lists the clan's joint activities as rows of text with two functions, one telling whether the
 * activity is open and one leading there. inWindow supplies both for activities that are simply a
 * window; the others bring their own.
 */
import type { RedPoint } from "../../base/GameEvents";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { enterClanCopy } from "./clanCopy";

/**
 * Serves both as the function that isOpen asks about and as the action that go opens.
 */
const PARTY = 144;

/** Something that the members of the clan do together. */
export interface ClanActivity {
  readonly key: string;
  readonly name: string;
  readonly desc: string;
  /**
   * A function, so that the answer is worked out at each call and not fixed when the module loads.
   */
  readonly isOpen: () => boolean;
  readonly go: () => void;
  readonly redPoints?: readonly RedPoint[];
}

/**
 * Both functions share one id, so the check is made on the same window that go opens.
 */
const inWindow = (id: number): Pick<ClanActivity, "isOpen" | "go"> => ({
  isOpen: () => WindowManager.instance.canOpen(id),
  go: () => WindowManager.instance.open(id),
});

/** In the order of their rows. */
export const activities: readonly ClanActivity[] = [
  {
    key: "jiumenduobao",
    name: "九门夺宝",
    desc: "各门齐聚，争夺地宫秘宝",
    ...inWindow(901941),
    redPoints: ["jiumenDuobaoRp"],
  },
  {
    key: "jiumenzhenyao",
    name: "九门镇妖",
    desc: "镇压地宫妖物，开启封印宝匣",
    ...inWindow(901940),
    redPoints: ["jiumenZhenyaoRp"],
  },
  {
    key: "kaiguanmojin",
    name: "开棺摸金",
    desc: "诛仙之战，伤害越高奖励越丰厚",
    isOpen: () => true,
    go: enterClanCopy,
  },
  {
    key: "jiumenpaidui",
    name: "九门派对",
    desc: "瑶池共浴，打捞香皂赢取好礼",
    isOpen: () => FuncOpenModel.instance.getFuncIsOpen(PARTY),
    go: () => WindowManager.instance.openByActionId(PARTY),
  },
  {
    key: "jiumentidu",
    name: "九龙总督",
    desc: "争夺总督之位，号令九门",
    ...inWindow(901920),
    redPoints: ["factionTiduRP"],
  },
];
