import { HttpFileSystem } from "../../base/background/HttpFileSystem";
import { AppConfig } from "../../base/platform/AppConfig";
import { PlatParams } from "../../base/platform/PlatParams";

const TITLE = "zodu 龙年必玩 等你加入！";
const PICTURE = "common/share.jpg";

/** What the host shares. The server takes what the link tells for public, never for a proof. */
export const invitationLink = (
  actorId: number,
): readonly [title: string, query: string, pictureUrl: string, pictureId: string] => [
  TITLE,
  `uId=${actorId}&token=${PlatParams.osdk_user_id}`,
  HttpFileSystem.getHttpURL(PICTURE),
  AppConfig.hostIds.sharePicture,
];

/** Offers the player's invitation to the host. */
export function shareInvitation(actorId: number): void {
  console.log(`邀请自定义参数 query=uId=${actorId}&token=***`);
  PlatParams.onAutoShare?.(...invitationLink(actorId));
}
