/*
 * Builds up to two avatars beside a player from the ids in his "pet" property and lets them trail
 * after his transform. A change of that property or of the model's visibility throws the followers
 * away and builds them anew at their places; update then moves them each time. The followers list
 * owns avatars and shadows, and clear gives both back.
 */
import { ModelType, RUN, STAND } from "../avatar/AvatarConst";
import { RoleAvatar } from "../avatar/RoleAvatar";
import { RoleComponent } from "../entity/RoleComponent";
import { GameCenter } from "../GameCenter";
import { type ShadowRecord, shadowOf } from "../world/ShadowComponent";

const LAYER = 6;
/** A follower catches up with nine tenths of its way in this time. */
const CATCH_UP_MS = 700;
const RESTS_WITHIN = 4;
/** Where the pet walks, and where the sky eye floats. */
const BESIDE = [
  { modelType: ModelType.pet, x: -70, y: -18 },
  { modelType: ModelType.flyeye, x: 62, y: 96 },
] as const;

interface Follower {
  readonly avatar: RoleAvatar;
  readonly shadow: ShadowRecord;
  readonly x: number;
  readonly y: number;
}

/** Shows beside a player the pet and the sky eye that he leads. */
export class PetProxyComponent extends RoleComponent {
  private followers: Follower[] = [];

  override setup(): void {
    this.property.on("pet", this, this.change);
    this.addAutoListener(this.owner, "modelVisible", this, this.change);
    this.change();
  }

  override teardown(): void {
    this.property.off("pet", this, this.change);
    this.clear();
  }

  override update(): void {
    if (this.followers.length === 0) return;
    const place = this.getProp("transform");
    if (!place) return;
    // The share depends on the time passed, so the pace doesn't depend on the frame rate: 700 ms
    // give 1 - 0.1 = 0.9, and two steps of 350 ms give 0.684 each, which leaves 0.316 * 0.316 =
    // 0.1 of the way as well.
    const share = 1 - 0.1 ** (GameCenter.instance.getDeltaTime() / CATCH_UP_MS);
    for (const { avatar, x, y } of this.followers) {
      const [left, up] = [place.x + x - avatar.transform.x, place.y + y - avatar.transform.y];
      const rests = Math.hypot(left, up) < RESTS_WITHIN;
      avatar.playAction(rests ? STAND : RUN);
      if (rests) continue;
      avatar.direction = this.getProp("avatar")?.direction ?? 0;
      // The sign puts the pet (y -18) at one more than the player's z and the sky eye (y 96) at
      // one less.
      avatar.transform.set(avatar.transform.x + left * share, avatar.transform.y + up * share, place.z + Math.sign(-y));
    }
  }

  private change(): void {
    this.clear();
    const place = this.getProp("transform");
    const ids = this.getProp("pet") ?? [];
    this.followers = BESIDE.flatMap(({ modelType, x, y }, i) => {
      // The ids go by position: the first is the pet, the second the sky eye. An id that is 0 or
      // missing leaves its place empty.
      const id = ids[i];
      if (!id || !place) return [];
      const avatar = new RoleAvatar();
      avatar.modelType = modelType;
      avatar.ownerID = this.owner.id;
      avatar._isMasterOwner = this.isMaster();
      avatar.clothes = id;
      avatar.transform.set(place.x + x, place.y + y, place.z);
      avatar.showModel(avatar.isShow());
      // Negative and distinct for each follower: role 7 gets -14 and -15, role 8 goes on with -16.
      const shadow = shadowOf(-(this.getID() * BESIDE.length + i), avatar.transform);
      GameCenter.instance.world.publish("addToLayer", LAYER, avatar);
      if (avatar.isVisible) GameCenter.instance.world.publish("castShadow", true, shadow);
      return [{ avatar, shadow, x, y }];
    });
  }

  private clear(): void {
    // splice empties the list as it hands out the old entries, so a second clear finds nothing to
    // destroy.
    for (const { avatar, shadow } of this.followers.splice(0)) {
      GameCenter.instance.world.publish("castShadow", false, shadow);
      avatar.destroy();
    }
  }
}
