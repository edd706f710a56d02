/*
 * Posts one chat line, with who wrote it and where, as signed JSON to the configured address.
 * Failures are only logged, so the chat itself goes on.
 */
import { AppConfig } from "../../base/platform/AppConfig";
import { PlatParams } from "../../base/platform/PlatParams";
import { TraceUtils } from "../../utils/TraceUtils";
import { LoginModel } from "../login/LoginModel";
import { PlayerModel } from "../player/PlayerModel";

const PLATFORM = 3;
const SERVICE = "message";

/** Tells the service that watches over chats what the player has written. Without its settings there is none. */
export async function reportToMonitor(msg: string): Promise<void> {
  const { address, key, sender } = AppConfig.chatMonitor;
  if (!address || !key) return;
  const url = `${address}/Api/Chat/msg`;
  // Whole seconds, read once: the record, the timestamp and the sign must agree on them.
  const time = Math.floor(Date.now() / 1000);
  const { serverId, selectedServer } = LoginModel.instance;
  const { actorId, roleName, level } = PlayerModel.instance;
  // A server id of 0 falls back to the selected server, then to 0.
  const id = serverId || (selectedServer?.server_id ?? 0);
  const record = {
    platform_id: PLATFORM,
    app_id: PlatParams.gsdk,
    user_id: PlatParams.userId,
    server_id: PlatParams.sdk?.formatServerID(id) ?? id,
    server_name: selectedServer?.server_name ?? "",
    sended_role_id: actorId,
    sended_role_name: roleName,
    sended_role_level: level,
    sended_ip: sender,
    sended_time: time,
    msg,
  };
  // Loaded only when there is something to sign.
  const { md5 } = await import("../../utils/md5");
  const body = JSON.stringify({
    data: [record],
    service: SERVICE,
    timestamp: time,
    sign: md5(`${SERVICE}${time}${key}`),
  });
  const headers = { "Content-Type": "application/json;charset=UTF-8" };
  // A redirect isn't followed and counts as 302, hence as success. A failed connection becomes 0,
  // so it is logged instead of thrown.
  const status = await fetch(url, { method: "POST", headers, body, redirect: "manual" }).then(
    (answer) => (answer.type === "opaqueredirect" ? 302 : answer.status),
    () => 0,
  );
  if (status < 200 || status > 399) TraceUtils.log("请求失败", url);
}
