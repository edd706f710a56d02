import { SceneCfg } from "../modules/config/SceneCfg";
import { PlayerModel } from "../modules/player/PlayerModel";
import { RenameModel } from "../modules/rename/RenameModel";
import type { PropertyName } from "./entity/PropertyBag";
import type { Role } from "./entity/Role";
import { MapUtils } from "./map/MapUtils";

const PEACE = 0;
const ALL = 1;
const PLAYERS = 2;
const CAMPS = 3;
const SPARE_FAMILY = 18;
const SPARE_SERVER = 19;

/** Whom the player's role fights in his PK mode. Partners and pets are on their player's side, his own too. */
export function isEnemy(own: Role | undefined, target: Role | null | undefined): boolean {
  if (!target || !own) return false;
  const owner = target.getOwnObj();
  if (!owner) {
    console.log("isRoleEnemy targetOwner is null");
    return false;
  }
  if (owner === own) return false;
  const { pkMode } = PlayerModel.instance;
  const isSame = (name: PropertyName): boolean => own.property.get(name) === owner.property.get(name);
  switch (pkMode < PEACE || pkMode > CAMPS ? PEACE : pkMode) {
    case ALL:
      return true;
    case PLAYERS:
      return !(owner.isPlayer() && isSpared(own, owner, isSame));
    case CAMPS:
      return !isSame("organizationId");
    default:
      return owner.isMonster();
  }
}

/** The spouse always, family and neighbours where the map protects them and the player wants it. */
function isSpared(own: Role, owner: Role, isSame: (name: PropertyName) => boolean): boolean {
  const couple = owner.property.get("coupleName");
  if (couple && couple === own.property.get("name")) return true;
  if ((SceneCfg.instance.getCfgById(MapUtils.currentID)?.isProtected ?? 0) <= 0) return false;
  const wants = (setting: number): boolean => RenameModel.instance.getSettingInfoByID(setting) === 1;
  if (wants(SPARE_FAMILY) && own.property.get("familyKeyId") && isSame("familyKeyId")) return true;
  return wants(SPARE_SERVER) && isSame("pgId");
}
