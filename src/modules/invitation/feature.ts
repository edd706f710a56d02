/*
 * Registers the invitation controller, windows, tab and entry with the game. Controller and
 * windows are given as functions, so the singleton is made and the window code imported only when
 * somebody calls them.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { InvitationCtrl } from "./InvitationCtrl";

/**
 * For both panels the last field equals the window's own id, while the dialog 902480 carries 227,
 * the id of the entry below.
 */
const [INVITATION, AWARDS, MARRIAGE_GIFTS] = [227, 902481, 902482];
const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => InvitationCtrl.instance],
  windows: [
    [902480, DIALOG, () => import("./InvitationAlert"), ATLASES, 0, INVITATION],
    [902481, PANEL, () => import("./InviteAwardPage"), ATLASES, 1, AWARDS],
    [902482, PANEL, () => import("./MarriageGiftPage"), ATLASES, 1, MARRIAGE_GIFTS],
  ],
  tabs: [{ enterFuncId: 399, label: "礼包", icon: "btn_qingyuanlibao", panels: [[902482, "cumulate4RP"]], place: 9 }],
  entries: {
    // Only hosts that can share have it.
    [INVITATION]: { isOver: () => !PlatParams.onAutoShare, redPoints: ["invitationRP", "fenxiangRp", "yaoqingRp"] },
  },
} satisfies Feature;
