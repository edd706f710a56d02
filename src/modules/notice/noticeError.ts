import { ErrorCodeCfg } from "../config/ErrorCodeCfg";
import { SystemNoticeManager } from "./SystemNoticeManager";

/** Shows why the server has refused something; code 0 means that it has not. */
export function noticeError(code: number): void {
  if (code === 0) return;
  SystemNoticeManager.instance.addNotice(ErrorCodeCfg.instance.getErrorCfgById(code)?.[1] ?? `${code}`, true);
}

/** Tells what came of a request: the given text when it worked, else the reason. */
export function codeDispose(code: number, successText = ""): void {
  if (code === 0) SystemNoticeManager.instance.addNotice(successText);
  else noticeError(code);
}
