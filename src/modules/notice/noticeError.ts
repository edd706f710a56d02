import { ErrorCodeCfg } from "../config/ErrorCodeCfg";
import { SystemNoticeManager } from "./SystemNoticeManager";

/** Shows why the server has refused something. */
export function noticeError(code: number): void {
  SystemNoticeManager.instance.addNotice(ErrorCodeCfg.instance.getErrorCfgById(code)?.[1] ?? `${code}`, true);
}
