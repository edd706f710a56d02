/*
 * Registers the controller, windows and tabs of the six sects. Each window row ties an id to a
 * module that is imported when its function is called, and to the atlases it needs. The tabs refer
 * to panels by those ids and name the red points that belong to them.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { SixSectsCtrl } from "./SixSectsCtrl";

const ATLASES = ["common", "item", "liuzhuanyangcheng", "zudui"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The role pictures of SixSectsUpItem lie under immortal/, so the advancement panel needs this
 * atlas too.
 */
const WITH_ROLES = [...ATLASES, "res/atlas/immortal.atlas"];

/**
 * The tabs share the first id as enterFuncId, while each panel row has one of the other four.
 */
const [SECTS, GEAR, ELIXIRS, ADVANCEMENT, CONVERSION] = [93000, 901610, 901611, 901612, 901613] as const;

/**
 * Other modules open dialogs by number: 3047, 3049 and 901653 are repeated as constants there and
 * must change together with these rows.
 */
export default {
  controllers: [() => SixSectsCtrl.instance],
  windows: [
    [901650, PANEL, () => import("./SixSectsJueBingPanel"), ATLASES, 1, GEAR],
    [901651, PANEL, () => import("./SixSectsFaXiangPanel"), ATLASES, 1, ELIXIRS],
    [3043, PANEL, () => import("./SixSectsJinJiePanel"), WITH_ROLES, 1, ADVANCEMENT],
    [901652, PANEL, () => import("./SixSectsZhuanHuanPanel"), ATLASES, 1, CONVERSION],
    [3047, DIALOG, () => import("./SixSectsPickAlert"), ATLASES, 0, 0],
    [3048, DIALOG, () => import("./SixSectsEquipReplaceAlert"), ATLASES, 0, 0],
    [3049, DIALOG, () => import("./SixSectsSoulSkillAlert"), ATLASES, 0, 0],
    [3052, DIALOG, () => import("./SixSectsJiazuChooseAlert"), ATLASES, 0, 0],
    [901653, DIALOG, () => import("./SixSectsLevelRewardAlert"), ATLASES, 0, 0],
    [901654, DIALOG, () => import("./SixSectsPowerSkillAlert"), ATLASES, 0, 0],
    [901655, DIALOG, () => import("./SixSectsSkillPreviewAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: SECTS,
      label: "绝兵",
      icon: "btn_juebing",
      panels: [[901650, "SixSectsJueBingRP", "SixSectsUnlockRP"]],
    },
    { enterFuncId: SECTS, label: "法相", icon: "btn_faxiang", panels: [[901651, "SixSectsFaXiangRP"]] },
    { enterFuncId: SECTS, label: "进阶", icon: "btn_liupaijinjie", panels: [[3043, "SixSectsJinJieRP"]] },
    { enterFuncId: SECTS, label: "转换", icon: "btn_liupaizhuanhuan", panels: [[901652]] },
  ],
} satisfies Feature;
