import { MonsterResCfg } from "../config/MonsterResCfg";
import type { AvatarClip } from "../widgets/AvatarClip";
import { SHOWN } from "./trials";

/** Shows a monster as large as pages show it; answers what it has to say. */
export function showBoss(clip: AvatarClip, monsterId: number): readonly string[] {
  const look = MonsterResCfg.instance.getCfgById(monsterId);
  if (!look) return [];
  clip.reset(SHOWN + look.model);
  return look.lines;
}
