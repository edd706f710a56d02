import { timer } from "../../engine/time/Timer";
import { alert } from "../common/alerts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CommonShareBtnUI } from "./ui/CommonShareBtnUI";

const LIMIT_MS = 60_000;

/** Shares something in the chat, usually once a minute. */
export class CommonShareBtn extends CommonShareBtnUI {
  /** What a share does. */
  handler: (() => void) | null = null;
  /** So long nothing can be shared again. */
  restMs = LIMIT_MS;
  private lastTime = Number.NEGATIVE_INFINITY;

  protected override initialize(): void {
    super.initialize();
    this.btnShare.on("click", this, this.ask);
  }

  private ask(): void {
    if (timer.now - this.lastTime <= this.restMs) {
      SystemNoticeManager.instance.addNotice("分享过于频繁", true);
      return;
    }
    this.lastTime = timer.now;
    alert("分享", "是否分享到聊天中展示", [() => this.share()], [], false);
  }

  private share(): void {
    this.lastTime = timer.now;
    this.handler?.();
  }
}
