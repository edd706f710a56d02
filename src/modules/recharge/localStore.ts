/*
 * Opens the local store's dialog with order and payment as one pair, which
 * LocalStoreAlert.setOpenParam takes apart.
 */
import type { LocalStore } from "../../base/platform/sdk/WebSdk";
import { WindowManager } from "../core/WindowManager";

export const LOCAL_STORE = 902100;
export const NOTHING_CHARGED = "本机试玩商店，不收取任何真实费用";

export const openLocalStore: LocalStore = (order, pay) =>
  WindowManager.instance.openDialog(LOCAL_STORE, [order, pay] satisfies Parameters<LocalStore>);
