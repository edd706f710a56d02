import { AnimationLoader } from "../../base/animation/AnimationLoader";
import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";

/** Whether all who stand in a world can be seen. */
export const hasFigures = (center = GameCenter.instance): boolean =>
  center.roleIds.every((id) => (center.getRoleAvatar(id)?.bodyHeight ?? 1) > 0);

const [LOOK_MS, LATEST_MS] = [100, 30_000];

/**
 * Nobody can play with what he doesn't see: a run begins when these pictures are here and all figures stand there, but
 * not too late. It never does once the owner's timers are cleared.
 */
export function whenDrawn(owner: object, atlases: readonly string[], isReady: () => boolean, begin: () => void): void {
  let missing = 0;
  for (const atlas of new Set(atlases)) {
    missing++;
    AnimationLoader.loadAtlas(atlas, () => missing--, true);
  }
  const latest = timer.now + LATEST_MS;
  const look = (): void => {
    if (!(missing <= 0 && isReady()) && timer.now < latest) return;
    timer.clear(owner, look);
    begin();
  };
  timer.every(LOOK_MS, owner, look);
}
