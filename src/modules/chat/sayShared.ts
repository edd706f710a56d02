import { SystemNoticeManager } from "../notice/SystemNoticeManager";

/** Hears "SEND_RESULT" for pages that lie over the chat: whoever shares something there learns that it was said. */
export function sayShared(code: number): void {
  if (code === 0) SystemNoticeManager.instance.addNotice("已分享到聊天频道");
}
