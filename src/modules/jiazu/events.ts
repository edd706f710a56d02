import type { Member } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What the player's own guild is has come. */
    JIAZU_HURT_RES: [];
    /** What the player himself has in his guild has come. */
    JIAZU_SELF_RES: [];
    /** The list of all guilds has come. */
    JIAZU_LIST_RES: [];
    /** A guild is founded or renamed. */
    JIAZU_CREATE_RES: [];
    JIAZU_SHENQING_RES: [];
    /** The leader has answered an applicant. */
    JIAZU_SHENPI_RES: [];
    JIAZU_TICHU_RES: [];
    JIAZU_JIESAN_RES: [];
    JIAZU_QUIT_RES: [];
    JIAZU_SET_RES: [];
    JIAZU_JUANXIAN_RES: [];
    JIAZU_GETLEVELTASK_RES: [];
    /** A row of the members is tapped, at this point of the stage. */
    JIAZU_CHENGYUAN_OPR: [member: Member, x: number, y: number];
    /** Another piece of the emblem is chosen. */
    JIAZU_CREATE_SELCET: [];
    /** Others carry the bombs now. */
    JIZU_GAME_BOMB_UPDATE: [];
  }
  interface RedPoints {
    jiazu_shenpilistRP: boolean;
    rp_jiazu_level: boolean;
    rp_jiazu_juanxian: boolean;
    rp_jiazu_juanxian_reward: boolean;
    rp_gongfeng_task_reward: boolean;
    rp_gongfeng_week_reward: boolean;
    rp_jiazu_hunt_join: boolean;
    rp_jiazu_hunt_reward: boolean;
    rp_jiazu_hunt_assist: boolean;
    jiazu_jointRP: boolean;
    jiazu_six_karma: boolean;
  }
}
