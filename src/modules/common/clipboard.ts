import { AppPlatform } from "../../base/platform/AppPlatform";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { Platform } from "../../engine/platform/Platform";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";

const copied = (): void => SystemNoticeManager.instance.addNotice("复制成功");

const failed = (error: unknown): void => {
  const { errMsg, message } = (error ?? {}) as { errMsg?: string; message?: string };
  console.error(`复制失败:${errMsg ?? message ?? error}`);
};

/** Copies a text. True when it is known at once that it worked. */
export function CopyText(text: string): boolean {
  if (copyByPage(text)) {
    copied();
    return true;
  }
  if (Platform.isApp) {
    AppPlatform.copy(text);
    copied();
    return true;
  }
  if (miniGameHost.copy) void copyByHost(text, miniGameHost.copy);
  else void copyByBrowser(text);
  return false;
}

/** The way that works everywhere where there is a page. */
function copyByPage(text: string): boolean {
  if (typeof document === "undefined") return false;
  try {
    const field = document.createElement("input");
    field.value = text;
    document.body.appendChild(field);
    field.select();
    const done = document.execCommand("copy");
    field.remove();
    return done;
  } catch {
    return false;
  }
}

/** WeChat asks the player first and tells him itself that the text is copied. */
async function copyByHost(text: string, copy: (text: string) => Promise<void>): Promise<void> {
  try {
    if (Platform.isRealWeChat && miniGameHost.askPrivacy) {
      await miniGameHost.askPrivacy().catch(() => Promise.reject(0));
      console.log("请求权限成功");
    }
    await copy(text);
    if (!Platform.isRealWeChat) copied();
  } catch (error) {
    failed(error);
  }
}

async function copyByBrowser(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
    copied();
  } catch (error) {
    failed(error);
    SystemNoticeManager.instance.addNotice("复制失败", true);
  }
}
