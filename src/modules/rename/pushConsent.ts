/*
 * Asks for the host's consent to send reminders and stores the outcome as player settings through
 * `RenameCtrl`. On Douyin it also keeps the server time of each answer in device storage, from
 * which `checkNeedPush` tells when the wait is over.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { RenameCtrl } from "./RenameCtrl";
import { RenameModel } from "./RenameModel";

const SIGN_IN = 15;
const TIMED_ACTIVITY = 16;
const ASK_AGAIN_MS = 2 * 86_400_000;
/** The player has switched all messages off. */
const ALL_OFF = 4002;
const NO_SETTINGS = 3001;

const keyOf = (settingId: number): string => `push${settingId}`;
const store = (settingId: number, value: 0 | 1): void => RenameCtrl.instance.getSettingSetReq(settingId, value);

/** Asks the player whether the host may remind him. Each template belongs to the setting at the same place. */
export function requestSubscribeMessage(
  templateIds: readonly string[],
  settingIds: readonly number[],
  opensSettings = false,
): void {
  if (!Platform.isWeChat) return;
  const openSetting = (): void => {
    if (opensSettings) PlatParams.openSetting();
  };
  PlatParams.sdk?.requestSubscribeMessage(
    { tmplIds: templateIds },
    (answers) => {
      for (const [i, settingId] of settingIds.entries()) {
        // Anything but "accept" counts as a refusal, including a template absent from the answers.
        const isAccepted = answers[templateIds[i] ?? ""] === "accept";
        // On Douyin a setting that is on already needs no storing; the host's page opens instead,
        // if the caller allows it.
        if (isAccepted && Platform.isDouyin && RenameModel.instance.getSettingInfoByID(settingId) === 1) openSetting();
        else store(settingId, isAccepted ? 1 : 0);
        setPush(settingId);
      }
    },
    ({ errCode }) => {
      if (!Platform.isDouyin) return;
      // The set keeps a setting from being stored twice: asking for 15 with code 4002 gives 15 and
      // 16, once each.
      const refused = new Set([...settingIds, ...(errCode === ALL_OFF ? [SIGN_IN, TIMED_ACTIVITY] : [])]);
      for (const settingId of refused) store(settingId, 0);
      if (errCode !== NO_SETTINGS) openSetting();
    },
  );
}

/** Whether it is time to ask again. */
export function checkNeedPush(settingId: number): boolean {
  if (!Platform.isDouyin) return false;
  const asked = Number(deviceStorage.get(keyOf(settingId)));
  // Written as `!(asked > 0)` so that NaN, like 0, counts as not asked yet.
  return !(asked > 0) || GlobalData.serverTime - asked > ASK_AGAIN_MS;
}

function setPush(settingId: number): void {
  if (Platform.isDouyin) deviceStorage.set(keyOf(settingId), `${GlobalData.serverTime}`);
}
