import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";

const ATLASES = ["common", "item", "faction", "jiumen"].map((name) => `res/atlas/${name}.atlas`);
const CLAN = 158;
const [HOME, WELCOME] = [901840, 901841];

/** One tab with two panels: members and all others each see theirs, whichever of them is asked for. */
const ownPage = { way: () => (FactionModel.instance.hasNineDoor ? HOME : WELCOME) };

export default {
  controllers: [() => FactionCtrl.instance],
  windows: [
    [HOME, PANEL, () => import("./FactionPanel"), ATLASES, 1, CLAN],
    [WELCOME, PANEL, () => import("./FactionJoinView"), ATLASES, 1, 0],
    [901842, PANEL, () => import("./FactionListPanel"), ATLASES, 1, 0],
    [901843, PANEL, () => import("./FactionAutoInvitePanel"), ATLASES, 0, 0],
    [901844, DIALOG, () => import("./FactionAskAlert"), ATLASES, 0, 0],
    [267, DIALOG, () => import("./FactionJoinLimitSetAlert"), ATLASES, 0, 0],
    [272, DIALOG, () => import("./FactionMembersAlert"), ATLASES, 0, 0],
    [901845, DIALOG, () => import("./FactionMemberOperaPanel"), ATLASES, 0, 0],
    [901846, DIALOG, () => import("./FactionPostLimitsAlert"), ATLASES, 0, 0],
    [327, DIALOG, () => import("./FactionSetNoticeAlert"), ATLASES, 0, 0],
  ],
  windowRules: { [HOME]: ownPage, [WELCOME]: ownPage },
  tabs: [
    {
      enterFuncId: CLAN,
      label: "九门",
      icon: "btn_jiumen",
      panels: [[HOME, "factionApplyJoinRP"], [WELCOME]],
    },
  ],
} satisfies Feature;
