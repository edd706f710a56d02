import type { superSdk } from "../../base/platform/sdk/superSdk";
import type { SelectedServer } from "../../modules/login/LoginModel";
import type { ServerRecord } from "./backend";

const int = (value: number | string): number => Number.parseInt(`${value}`, 10) || 0;

/** The server as the game takes it over, with the proof of who logs in. Without an SDK only a recommended one is signed. */
export function selectedServerOf(server: ServerRecord, sdk: superSdk | null, isRecommended: boolean): SelectedServer {
  return {
    server_num: int(server.server_id),
    channel_num: int(server.channel_num),
    tick: sdk ? sdk.getTimeTick() : server.open_time,
    sign: sdk ? sdk.getTokenSign() : isRecommended ? server.sign : "",
    login_host: server.login_host,
    login_port: int(server.login_port),
    server_id: server.dc_server_id,
    open_time: int(server.open_time),
    server_name: server.name,
  };
}
