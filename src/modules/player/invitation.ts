import { HttpFileSystem } from "../../base/background/HttpFileSystem";
import { AppConfig } from "../../base/platform/AppConfig";
import { PlatParams } from "../../base/platform/PlatParams";

const TITLE = "zodu 龙年必玩 等你加入！";
const PICTURE = "common/share.jpg";

/** Offers the player's invitation to the host. The server takes what the link tells for public, never for a proof. */
export function shareInvitation(actorId: number): void {
  const query = (token: string): string => `uId=${actorId}&token=${token}`;
  console.log(`邀请自定义参数 query=${query("***")}`);
  PlatParams.onAutoShare?.(
    TITLE,
    query(PlatParams.osdk_user_id),
    HttpFileSystem.getHttpURL(PICTURE),
    AppConfig.hostIds.sharePicture,
  );
}
