import { type AppearanceSystem, systems } from "../ride/systems";

/** The kinds of appearances on a card: 1 divine weapon, 2 wing, 3 fashion, 4 tattoo, 5 mount, 6 sky eye. */
export class OtherPlayerInfoUtil {
  static readonly systems: readonly (AppearanceSystem | null)[] = [
    null,
    systems.magicweapon,
    systems.back,
    systems.outfit,
    systems.tattoo,
    systems.ride,
    systems.skyeye,
  ];

  static get names(): readonly string[] {
    return OtherPlayerInfoUtil.systems.map((system) => system?.name ?? "");
  }
}
