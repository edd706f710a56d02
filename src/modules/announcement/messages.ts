/*
 * Describes the messages for notices and gift codes, two sent and two received.
 */
import { none, reply, request, text, tuple } from "../../net/message";

/** The text is HTML of the game's makers. */
export type Announcement = readonly [id: number, title: string, html: string];

export const askNotices = request(7341035, none);
export const notices = reply<readonly [notices: readonly Announcement[]]>(16785127);
export const redeemCode = request(7341132, tuple(text));
/**
 * AnnouncementCtrl takes a code of 0 as success and hands others to noticeError.
 */
export const codeRedeemed =
  reply<readonly [items: readonly (readonly [itemId: number, count: number])[], code: number]>(16785126);
