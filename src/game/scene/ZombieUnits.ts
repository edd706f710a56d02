/*
 * Turns monster and follower records into roles of the GameCenter, with looks taken from the
 * zombie tables. Both list methods run through addAll, so an entry that throws is logged and the
 * ones behind it still come in. makeRole gives null for an id that is already there, and that
 * entry is passed over. A role gets its main properties first and is then handed to
 * enterZombieRole.
 */
import { zombieFacts } from "../../modules/mini_game_unit2/facts";
import { MONSTER, PARTNER } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { cellOf } from "../map/cells";
import { enterZombieRole } from "../roles/enterRole";
import { IDLE, NO_STATUS } from "../roles/status";
import type { Follower, Monster } from "./messages";
import { addAll, anyAngle, makeRole, setFollower } from "./roleEntry";
import { SceneRoleModel } from "./SceneRoleModel";

/** Who fights in the zombie game beside the player's role. The client makes them up, in records as the server's. */
export class ZombieUnits {
  addZombieMonster(list: readonly Monster[]): void {
    addAll(list, (entry) => {
      const [id, occ, , life, maxLife, cell, target, angle, level, , owner] = entry;
      const row = zombieFacts.monster(occ);
      if (!row) throw new Error(`怪物类型${occ}不存在！`);
      const role = makeRole(id, MONSTER, entry);
      if (!role) return;
      const { property } = role;
      property.set("occ", occ);
      property.set("name", row.type !== 0 ? row.name : "");
      property.set("hp", [life, maxLife]);
      // The speed comes from the table; the one in the record is ignored.
      property.set("speed", row.speed);
      property.set("exterior", [row.res, 0, 0, 0, 0, 0]);
      property.set("pos", cellOf(cell));
      property.set("desPos", cellOf(target));
      // An angle of 0 counts as not given and is replaced by a random one.
      property.set("direction", angle || anyAngle());
      // IDLE is set only after the role has entered, so it arrives as a change of status.
      property.set("status", NO_STATUS);
      property.set("level", level);
      property.set("own", owner);
      enterZombieRole(id);
      property.set("status", IDLE);
      property.set("bossType", row.type);
    });
  }

  addZombiePartners(list: readonly Follower[]): void {
    addAll(list, (entry) => {
      const [id, occ, , , , , , , , owner] = entry;
      const row = zombieFacts.avatar(occ);
      if (!row) throw new Error(`伙伴类型${occ}不存在！`);
      // The owner's weight record decides: without one the partner is refused with an error, and
      // isPartnerCreate may refuse him too.
      const factor = SceneRoleModel.instance.getUnitEntityWeightFactor(owner);
      if (!factor) console.error("伙伴缺少玩家权重信息", id, owner);
      const role = factor?.isPartnerCreate() ? makeRole(id, PARTNER, entry) : null;
      if (!role) return;
      role.property.set("name", "");
      role.property.set("exterior", [row.res, 0, 0, 0, 0, 0]);
      role.property.set("groupType", 1);
      setFollower(role.property, entry);
      SceneRoleModel.instance.addPlayerPartners(owner, id);
      enterZombieRole(id);
    });
  }

  /** Dresses a partner who is there already. */
  updateZombieExterior(id: number, exterior: number): void {
    const property = GameCenter.instance.getRole(id)?.property;
    // An id without a role changes nothing.
    property?.set("exterior", [exterior, 0, 0, 0, 0, 0]);
    const avatar = property?.get("avatar");
    if (avatar) avatar.clothes = exterior;
  }
}
