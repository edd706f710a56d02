/*
 * Gathers what the platform host is told about the player's role, reading it from the login,
 * player, vip, jiazu and vaultlogs modules. Nothing is cached: each call reads the models anew, so
 * a report holds the values of that moment. The two reports differ in what they do before the
 * role's attributes have arrived.
 */
import type { RoleFacts } from "../../base/platform/PlatParams";
import { PlatParams } from "../../base/platform/PlatParams";
import { jiazuFacts } from "../jiazu/facts";
import { LoginModel } from "../login/LoginModel";
import { vaultlogsFacts } from "../vaultlogs/facts";
import { vipFacts } from "../vip/facts";
import { PlayerModel } from "./PlayerModel";

/** What the host's reports say of the player's role. */
export const roleFacts: RoleFacts = {
  // A getter rather than a copied value, since the id may not be known yet when this object is
  // built.
  get actorId() {
    return PlayerModel.instance.actorId;
  },

  // Usable before a role exists: without attributes the name is empty and the level 0, and without
  // a chosen server the port is 0.
  steps() {
    const { actorId, playerBaseAttr } = PlayerModel.instance;
    const server = LoginModel.instance.selectedServer;
    return {
      vip_level: vipFacts.vipLevel(),
      role_name: playerBaseAttr?.[0] ?? "",
      level: playerBaseAttr?.[4] ?? 0,
      server_id: `${server?.server_id ?? ""}`,
      role_id: actorId ? `${actorId}` : "",
      port: server?.login_port ?? 0,
      dungeon_id: vaultlogsFacts.currentLayer(),
      op_id: PlatParams.op_id,
      user_id: PlatParams.userIdPay,
      device_id: PlatParams.getDeviceIdStr(),
    };
  },

  // Gives null until the base attributes are there, so callers must be ready for no report.
  role() {
    const { actorId, playerBaseAttr, createTime, fight, ingot } = PlayerModel.instance;
    if (!playerBaseAttr) return null;
    const { selectedServer, serverId } = LoginModel.instance;
    // A server id of 0 falls through `||` to the id of the chosen server, then to 0.
    return {
      server_id: serverId || (selectedServer?.server_id ?? 0),
      role_id: `${actorId}`,
      role_name: playerBaseAttr[0],
      level: playerBaseAttr[4],
      server_name: selectedServer?.server_name ?? "",
      create_time: createTime,
      lastLevelUp_time: "",
      extraData: "",
      vip: vipFacts.vipLevel(),
      power: fight,
      gold: ingot,
      familyName: jiazuFacts.guildName(),
      coinNum: ingot,
    };
  },
};
