/*
 * Keeps one client-made Role for each animal that xianfuFacts reports at home. The area and pet
 * events both lead to updateSuperPet, which compares the facts with the pets map and creates or
 * destroys the difference; when the estate isn't shown, all go. This component owns the roles, so
 * it passes its own update on to them and destroys them at teardown.
 */
import { GlobalData } from "../../base/GlobalData";
import { ExteriorCfg } from "../../modules/config/ExteriorCfg";
import { xianfuFacts } from "../../modules/xianfu/facts";
import { PET, Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { MapUtils } from "../map/MapUtils";
import { TitleComponent } from "../title/TitleComponent";
import { LocomotorComponent } from "./LocomotorComponent";
import { SuperPetAvatarComponent } from "./SuperPetAvatarComponent";
import { SuperPetBrainComponent } from "./SuperPetBrainComponent";
import { IDLE } from "./status";

const LAYER = 9;
const SPEED = 100;
const FIRST_NODE = 1;

/** Shows the spirit animals that are at home on the player's estate. Only this client knows them. */
export class SuperPetProxyComponent extends RoleComponent {
  private readonly pets = new Map<number, Role>();

  override setup(): void {
    // The events only tell of later changes, so the present state is read first.
    this.updateSuperPet();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_AREA_UPTATE", this, this.updateSuperPet);
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_PET_UPDATE", this, this.updateSuperPet);
  }

  override update(): void {
    for (const pet of this.pets.values()) pet.update();
  }

  override teardown(): void {
    this.clear();
  }

  updateSuperPet(): void {
    if (!xianfuFacts.isShown()) {
      this.clear();
      return;
    }
    for (const [exterior, isHome] of xianfuFacts.animals()) {
      const pet = this.pets.get(exterior);
      // An animal already in the map is left alone, so repeated events neither double it nor send
      // it back to its start.
      if (isHome && !pet) this.create(exterior);
      else if (!isHome && pet) {
        pet.destory();
        this.pets.delete(exterior);
      }
    }
  }

  private create(exterior: number): void {
    // Every animal carries the owner's id, which is why the map goes by exterior instead.
    const pet = new Role(this.owner.id);
    const { property } = pet;
    const pos = MapUtils.getPathNode(FIRST_NODE);
    property.set("type", PET);
    property.set("occ", exterior);
    property.set("name", ExteriorCfg.instance.getCfgById(exterior)?.name ?? "");
    property.set("direction", Math.random() * 360);
    property.set("speed", SPEED);
    property.set("status", IDLE);
    // The brain reads this as the node it stands on, so its first way leads on from here.
    property.set("spawnpoint", FIRST_NODE);
    if (pos) property.set("pos", pos);
    pet.addComponent(SuperPetAvatarComponent, LAYER);
    pet.addComponent(TitleComponent, TitleComponent.type_name_pk);
    // Must come before the brain, which looks for the locomotor while it is constructed.
    pet.addComponent(LocomotorComponent, false);
    pet.addComponent(SuperPetBrainComponent);
    this.pets.set(exterior, pet);
    pet.enter();
    if (pos) pet.publish("setCoordinate", pos.x, pos.y);
  }

  private clear(): void {
    for (const pet of this.pets.values()) pet.destory();
    this.pets.clear();
  }
}
