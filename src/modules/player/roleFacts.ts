import type { RoleFacts } from "../../base/platform/PlatParams";
import { PlatParams } from "../../base/platform/PlatParams";
import { LoginModel } from "../login/LoginModel";
import { PlayerModel } from "./PlayerModel";

/** Facts of other features; each sets its own. */
export const featureFacts = {
  /** The level that is paid for, shown as SVIP; who has none shows his free one. */
  vipLevel: (): number => 0,
  freeVipLevel: (): number => 0,
  /** -1 until it is known, 0 until the first payment, 1 while its gift waits. */
  firstPayState: (): number => 0,
  /** 1 while the ranks of the sprint run. */
  sprintRankState: (): number => 0,
  currentLayer: (): number => 0,
  guildName: (): string => "",
};

/** What the host's reports say of the player's role. */
export const roleFacts: RoleFacts = {
  get actorId() {
    return PlayerModel.instance.actorId;
  },

  steps() {
    const { actorId, playerBaseAttr } = PlayerModel.instance;
    const server = LoginModel.instance.selectedServer;
    return {
      vip_level: featureFacts.vipLevel(),
      role_name: playerBaseAttr?.[0] ?? "",
      level: playerBaseAttr?.[4] ?? 0,
      server_id: `${server?.server_id ?? ""}`,
      role_id: actorId ? `${actorId}` : "",
      port: server?.login_port ?? 0,
      dungeon_id: featureFacts.currentLayer(),
      op_id: PlatParams.op_id,
      user_id: PlatParams.userIdPay,
      device_id: PlatParams.getDeviceIdStr(),
    };
  },

  role() {
    const { actorId, playerBaseAttr, createTime, fight, ingot } = PlayerModel.instance;
    if (!playerBaseAttr) return null;
    const { selectedServer, serverId } = LoginModel.instance;
    return {
      server_id: serverId || (selectedServer?.server_id ?? 0),
      role_id: `${actorId}`,
      role_name: playerBaseAttr[0],
      level: playerBaseAttr[4],
      server_name: selectedServer?.server_name ?? "",
      create_time: createTime,
      lastLevelUp_time: "",
      extraData: "",
      vip: featureFacts.vipLevel(),
      power: fight,
      gold: ingot,
      familyName: featureFacts.guildName(),
      coinNum: ingot,
    };
  },
};
