/*
 * Registers the clan's feature: its controller, windows, tabs and the scene of its copy. Windows
 * are loaded by dynamic import, so their code is not pulled in together with this module. The
 * functions in windowRules choose the window by membership, which they read from FactionModel at
 * each call: HOME and WELCOME stand in for each other, LIST leads members to HOME, and the pages
 * in FOR_MEMBERS turn others away with a notice.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { WindowRule } from "../core/windowRules";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";

const ATLASES = ["common", "item", "faction", "jiumen", "top"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The function id that all four tabs share; the row of HOME ends with it too.
 */
const CLAN = 158;
const [HOME, WELCOME, LIST] = [901840, 901841, 901842];
/**
 * ServiceTabs.ts holds the same three ids and opens the windows by them, so a change belongs in
 * both places.
 */
const [SKILLS, WHEEL, SHOP] = [295, 269, 443];
const [OWN_BOXES, BOXES_TO_HELP, DAMAGE] = [901848, 901849, 901852];
const MEMBERS = 272;
/**
 * Each id here gets a forMembers rule in windowRules. A new page that needs a clan has to be
 * added, or no rule here checks membership for it.
 */
const FOR_MEMBERS = [MEMBERS, SKILLS, WHEEL, SHOP, OWN_BOXES, BOXES_TO_HELP, DAMAGE];
const SHOP_ATLASES = ["store"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The scene type under which the windows 901853 and 901854 are listed in scenes.
 */
const COPY_TYPE = 182;

/** One tab with two panels: members and all others each see theirs, whichever of them is asked for. */
const ownPage = { way: () => (FactionModel.instance.hasNineDoor ? HOME : WELCOME) };

/**
 * Builds the rule for one page. A member who asks for 269 gets 269 back; anybody else is shown the
 * notice and gets 0, which is no window's id here.
 */
const forMembers = (windowId: number): WindowRule => ({
  way: () => {
    if (FactionModel.instance.hasNineDoor) return windowId;
    SystemNoticeManager.instance.addNotice("请先加入九门", true);
    return 0;
  },
});

/**
 * satisfies checks the object against Feature and still keeps its own narrower type. In
 * windowRules the spread comes last and would replace an earlier rule with the same id, so HOME,
 * WELCOME and LIST must stay out of FOR_MEMBERS.
 */
export default {
  controllers: [() => FactionCtrl.instance],
  windows: [
    [HOME, PANEL, () => import("./FactionPanel"), ATLASES, 1, CLAN],
    [WELCOME, PANEL, () => import("./FactionJoinView"), ATLASES, 1, 0],
    [LIST, PANEL, () => import("./FactionListPanel"), ATLASES, 1, 0],
    [901843, PANEL, () => import("./FactionAutoInvitePanel"), ATLASES, 0, 0],
    [901844, DIALOG, () => import("./FactionAskAlert"), ATLASES, 0, 0],
    [267, DIALOG, () => import("./FactionJoinLimitSetAlert"), ATLASES, 0, 0],
    [MEMBERS, DIALOG, () => import("./FactionMembersAlert"), ATLASES, 0, 0],
    [901845, DIALOG, () => import("./FactionMemberOperaPanel"), ATLASES, 0, 0],
    [901846, DIALOG, () => import("./FactionPostLimitsAlert"), ATLASES, 0, 0],
    [WHEEL, PANEL, () => import("./FactionWealPanel"), ATLASES, 1, 161],
    [SKILLS, PANEL, () => import("./FactionSkillPanel"), [...ATLASES, "res/atlas/partner_talent.atlas"], 1, 160],
    [SHOP, PANEL, () => import("./FactionMallPanel"), [...ATLASES, ...SHOP_ATLASES], 1, 0],
    [444, DIALOG, () => import("./FactionRewardAlert"), ATLASES, 0, 0],
    [901847, DIALOG, () => import("./FactionTenAlert"), [...ATLASES, "res/atlas/treasure.atlas"], 0, 0],
    [OWN_BOXES, PANEL, () => import("./BaozangMinePanel"), ATLASES, 1, 0],
    [BOXES_TO_HELP, PANEL, () => import("./BaozangHelpListPanel"), ATLASES, 1, 0],
    [901850, DIALOG, () => import("./BaozangSpeedAlert"), ATLASES, 0, 0],
    [901851, DIALOG, () => import("./BaozangF5Alert"), ATLASES, 0, 0],
    [DAMAGE, PANEL, () => import("./FactionTaskPanel"), ATLASES, 1, 0],
    [901853, PANEL, () => import("./FactionCopyBottomPanel"), ATLASES, 0, 0],
    [901854, PANEL, () => import("./FactionCopyRBPanel"), ATLASES, 0, 0],
    [901855, DIALOG, () => import("./FactionInspireAlert"), ATLASES, 0, 0],
    [327, DIALOG, () => import("./FactionSetNoticeAlert"), ATLASES, 0, 0],
  ],
  windowRules: {
    [HOME]: ownPage,
    [WELCOME]: ownPage,
    [LIST]: { way: () => (FactionModel.instance.hasNineDoor ? HOME : LIST) },
    ...Object.fromEntries(FOR_MEMBERS.map((id) => [id, forMembers(id)])),
  },
  tabs: [
    {
      enterFuncId: CLAN,
      label: "家族",
      icon: "btn_jiumen",
      panels: [[HOME, "factionApplyJoinRP", "jiumenDuobaoRp", "jiumenZhenyaoRp", "factionTiduRP"], [WELCOME], [LIST]],
    },
    {
      enterFuncId: CLAN,
      label: "福利",
      icon: "btn_jmfuli",
      panels: [[WHEEL, "factionDialRP"], [SKILLS, "factionSkillRP"], [SHOP]],
    },
    {
      enterFuncId: CLAN,
      label: "宝藏",
      icon: "btn_jmbaozang",
      panels: [
        [OWN_BOXES, "mineBaozangListRP"],
        [BOXES_TO_HELP, "helpBaozangListRP"],
      ],
    },
    { enterFuncId: CLAN, label: "诛仙", icon: "btn_jmzhuxian", panels: [[DAMAGE, "factionHurtAwardRP"]] },
  ],
  scenes: { [COPY_TYPE]: { windows: [901853, 901854], begin: () => {} } },
} satisfies Feature;
