/*
 * Opens a player's card or refuses with a notice, and tells whether a player belongs to the
 * selected server. Both functions read ZonePlayer by position, so a change to the tuple's order
 * breaks them silently.
 */
import { ChatCtrl } from "../chat/ChatCtrl";
import { WindowManager } from "../core/WindowManager";
import { LoginModel } from "../login/LoginModel";
import { noticeError } from "../notice/noticeError";
import type { ZonePlayer } from "./messages";

const CARD = 154;
const OTHER_ZONE = 50203;

/** Shows a player's card; those of other zones keep theirs to themselves. */
export function viewPlayer([, , , , , , actorId]: ZonePlayer, isOwnZone: boolean): void {
  if (!isOwnZone) {
    noticeError(OTHER_ZONE);
    return;
  }
  // The details are requested first, but their answer may come after the card opens.
  ChatCtrl.instance.getChatDetailedInfo([actorId]);
  WindowManager.instance.open(CARD);
}

/**
 * While no server is selected the left side is undefined, so a player with a server id does not
 * match.
 */
export const isOfOwnServer = ([, , , , , serverId]: ZonePlayer): boolean =>
  LoginModel.instance.selectedServer?.server_id === serverId;
