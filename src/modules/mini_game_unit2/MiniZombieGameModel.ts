/*
 * Holds the state of one run: its level, its map, whether there is a reward, and the exp gathered
 * so far. Setting enterScene wipes the former run and fills in the new one, so it must come before
 * anything that asks for avatars or places. Exp is kept as one total from which the shown level
 * and its progress are worked out anew. The model also rewrites the server's record of the player,
 * so that he appears as the level's first avatar.
 */
import { GlobalData } from "../../base/GlobalData";
import type { EnterScene, humansShown, ShowRecord } from "../../game/scene/messages";
import { SHOWN } from "../../game/scene/messages";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import { ZOMBIES } from "../miniGame/games";
import { MiniGameModel } from "../miniGame/MiniGameModel";
import { PlayerModel } from "../player/PlayerModel";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";

const NORTH_FROM_ABOVE = 90;
/** What the player leaves at home: all of his look but his face. */
const PLAIN = [
  SHOWN.weapon,
  SHOWN.pet,
  SHOWN.mount,
  SHOWN.wing,
  SHOWN.skyEye,
  SHOWN.title,
  SHOWN.aura,
  SHOWN.rise,
  SHOWN.tattoo,
];
/**
 * These places hold text and are emptied with "" where the others get 0.
 */
const WORDS = [SHOWN.name, SHOWN.factionName, SHOWN.coupleName];

/** The run against the dead: which level, and how far its player has risen. */
export class MiniZombieGameModel {
  static get instance(): MiniZombieGameModel {
    return ModulesUtil.getInstance(MiniZombieGameModel);
  }

  lvlId = 0;
  mapId = 0;
  hasReward = false;
  level = 0;
  exp = 0;
  /**
   * What the present level asks for in all; the view takes 0 at a level above 0 as the top.
   */
  t_exp = 0;
  level_max: number | false = false;
  private total = 0;

  set enterScene([, , , , game, level]: EnterScene) {
    // Scenes of other games leave the values as they are.
    if (game !== ZOMBIES) return;
    // Must come first, since it would wipe the fields set below.
    this.clear();
    this.lvlId = level;
    this.mapId = MiniGameCfg.instance.getMapIdByGameId(ZOMBIES, level);
    this.hasReward = MiniGameModel.instance.hasReward(ZOMBIES, level);
  }

  /** The player stands there in plain clothes, with the life that the game gives him. */
  convertHumanShowReply(record: Replied<typeof humansShown>): Replied<typeof humansShown> {
    const [humans, ...followers] = record;
    const [own, ...others] = humans ?? [];
    const row = MiniZombieCfg.instance.getAvatarCfg(this.avatars[0] ?? 0);
    // Without an own record or a row for the avatar the reply passes through unchanged.
    if (!own || !row) return record;
    // Showing the player is also what gives him his first skill. A second reply replaces the entry
    // and doesn't double it.
    if (row.skill > 0) MiniZombieSkillModel.instance.addSkill(row.skill);
    const [speed, , , cell, target, show, , dead, source] = own;
    // Works on a copy, so the look in the incoming record stays as it was.
    const plain = [...show] as (number | string)[];
    for (const place of PLAIN) plain[place] = 0;
    for (const place of WORDS) plain[place] = "";
    plain[SHOWN.clothes] = row.res;
    const shown = plain as unknown as ShowRecord;
    // Only the first human is rewritten; the other humans and the followers are handed on as they
    // came. Life and full life both come from the avatar's row.
    return [[[speed, row.hp, row.hp, cell, target, shown, NORTH_FROM_ABOVE, dead, source], ...others], ...followers];
  }

  /** The own figure, then those of the partners. */
  get avatars(): readonly number[] {
    return MiniZombieCfg.instance.getLvCfg(this.lvlId)?.defaultAvatar ?? [];
  }

  /** 0 for the player, then his partners in their order; -1 for nobody. */
  placeOf(ownerId: number): number {
    // With the avatars 7, 8 and 9, owner 8 gives 1, owner 9 gives 2 and owner 5 gives -1.
    return ownerId === PlayerModel.instance.actorId ? 0 : this.avatars.indexOf(ownerId);
  }

  hasPlace(place: number): boolean {
    // With two avatars the places 0 and 1 exist and 2 does not, which keeps buffs for a missing
    // partner out of the draw.
    return place < this.avatars.length;
  }

  getAssistPos(id: number): readonly [column: number, row: number] {
    return id === 1 ? [26, 60] : id === 2 ? [36, 60] : [0, 0];
  }

  addExp(value: number, counts = true): void {
    // With `counts` false the total grows but the level stays until the next calcLevel(), which
    // then catches up.
    this.total += value;
    if (counts) this.calcLevel();
    GlobalData.dispatcher.event("MINI_GAME_ZOMBIE_UPDATE_EXP");
  }

  calcLevel(): void {
    [this.level_max, this.level, this.exp, this.t_exp] = MiniZombieCfg.instance.getBuffLevelByExp(this.total);
  }

  clear(): void {
    this.lvlId = this.mapId = this.total = this.level = this.exp = this.t_exp = 0;
    this.hasReward = this.level_max = false;
  }
}
