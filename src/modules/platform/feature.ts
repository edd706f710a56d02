/*
 * Registers the controller, the windows and the conditions under which some functions are over.
 * Two dialog classes serve two windows each and choose their content by dialogId, so an id changed
 * here has to change in the class too.
 */
import { Platform } from "../../engine/platform/Platform";
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { isWeChatProper } from "../rename/hostTouch";
import { PlatformCtrl } from "./PlatformCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);
const DESKTOP_ATLASES = [...ATLASES, "res/atlas/shequ.atlas"];

/**
 * The isOver entries are functions, so the host is examined when they are called, not at loading.
 */
export default {
  controllers: [() => PlatformCtrl.instance],
  windows: [
    [902327, DIALOG, () => import("./WXGalleryDialog"), ATLASES, 0, 89015],
    [28160, DIALOG, () => import("./WXGalleryDialog"), ATLASES, 0, 89014],
    [902328, DIALOG, () => import("./HWGalleryDialog"), DESKTOP_ATLASES, 0, 5100],
    [28165, DIALOG, () => import("./WxAddWindowDialog"), DESKTOP_ATLASES, 0, 5101],
    [28166, DIALOG, () => import("./WxAddWindowDialog"), DESKTOP_ATLASES, 0, 5301],
  ],
  // Only their hosts have communities and desktops.
  entries: {
    89015: { isOver: () => !isWeChatProper() },
    5101: { isOver: () => !isWeChatProper() },
    5301: { isOver: () => !Platform.isMeituan },
  },
} satisfies Feature;
