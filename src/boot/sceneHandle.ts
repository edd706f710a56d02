/*
 * Gives callers plain values instead of live game objects, and leads from a map cell back to a
 * point on the page. Roles and map measure y with opposite signs, so both directions negate it.
 */
import { Stage } from "../engine/stage/Stage";
import { GameCenter } from "../game/GameCenter";
import { MapUtils } from "../game/map/MapUtils";
import { CameraComponent } from "../game/world/CameraComponent";
import type { GameHandle } from "./handle";

/** What browser checks ask of the world. */
export const sceneHandle: Required<Pick<GameHandle, "scene" | "roles" | "cellOnPage">> = {
  scene: () => ({ mapId: MapUtils.currentID, roles: GameCenter.instance.roleIds }),
  roles: () => {
    const center = GameCenter.instance;
    // A role that is gone or has no transform yet is left out; one without hp counts as life 0.
    return center.roleIds.flatMap((id) => {
      const role = center.getRole(id);
      const place = role?.property.get("transform");
      if (!role || !place) return [];
      const { x, y } = MapUtils.getPosition(place.x, -place.y);
      return [{ id, x, y, life: role.property.get("hp")?.[0] ?? 0, isDead: role.isDeath() }];
    });
  },
  cellOnPage: (column, row) => {
    const { x, y } = MapUtils.getRealPosition(column, row);
    const point = GameCenter.instance.world.getComponent(CameraComponent)?.getUIPos({ x, y: -y }) ?? { x, y };
    return Stage.instance.toPage(point.x, point.y);
  },
};
