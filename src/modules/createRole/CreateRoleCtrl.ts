/*
 * Sends the request for a new role and handles the server's reply. Success fills in the player's
 * data, closes the window and, on WeChat, may accept a friend's invitation. A full server ends in
 * a message box, while other refusals go back to the model, which draws another name and asks
 * again.
 */
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { Platform } from "../../engine/platform/Platform";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { Launcher } from "../login/Launcher";
import { type CreatedRole, createRole, type RoleCreated, roleCreated } from "../login/messages";
import { PlayerCtrl } from "../player/PlayerCtrl";
import { CreateRoleModel, MAN, WOMAN } from "./CreateRoleModel";
import { acceptInvitation } from "./messages";

const SERVER_FULL = 10012;
const CREATE_ROLE = 8;
/** The game was opened from a card that was shared with one friend or with a group. */
const FROM_CARD = [1007, 1008];

const isCreated = (reply: RoleCreated): reply is CreatedRole => reply[0] === 0;

export class CreateRoleCtrl extends BaseCtrl {
  static get instance(): CreateRoleCtrl {
    return BaseCtrl.single(CreateRoleCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(roleCreated, this, this.actorLoginReply);
  }

  /** Asks for a role with the name and sex that the player has chosen. */
  actorLogin(name: string, sex: number): void {
    // Unlike the model's own request, this one leaves the count of attempts alone.
    PlatParams.recordStep(10210);
    const { logLoad, man } = pageGlobals;
    Channel.instance.publish(createRole, [name, logLoad ? (man ? WOMAN : MAN) : sex]);
  }

  /**
   * Code 0 carries the actor's id and data; 10012 stops here. Any other code, such as 11002, leads
   * to a drawn name, even when the player typed the refused one.
   */
  actorLoginReply(reply: RoleCreated): void {
    if (isCreated(reply)) this.created(reply[1], reply[2]);
    else if (reply[0] === SERVER_FULL) Launcher.instance.showLostInfo("注册人数已满");
    else CreateRoleModel.instance.actorLogin(true);
  }

  private created(actorId: number, base: Parameters<PlayerCtrl["initBaseInfo"]>[1]): void {
    PlayerCtrl.instance.initBaseInfo(actorId, base, true);
    WindowManager.instance.close(CREATE_ROLE);
    console.log("创建角色回调  actorLoginReply");
    if (Platform.isWeChat) this.thankInviter();
  }

  private thankInviter(): void {
    // The host may offer no launch options, and then there is no inviter to thank.
    const options = miniGameHost.launchOptions?.();
    if (!options) return;
    const { scene, query } = options;
    const { uId, token } = query;
    // Whoever has the token can pass for the inviter's guest.
    const shown = token ? { ...options, query: { ...query, token: "***" } } : options;
    console.error(`getLaunchOptionsSync = ${JSON.stringify(shown)}`);
    // The token sent is the real one, for only the logged copy is masked. Scene 1007 with uId "42"
    // and a token sends 42 as a number; another scene sends nothing.
    if (FROM_CARD.includes(scene) && uId && token) {
      Channel.instance.publish(acceptInvitation, [Number.parseInt(uId, 10), token]);
    }
  }
}
