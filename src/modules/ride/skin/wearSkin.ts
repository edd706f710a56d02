import { alert } from "../../common/alerts";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { memberOf } from "../members";
import { type AppearanceSystem, systems } from "../systems";

/** Mount, weapon, clothes and back ornament go together. */
const SUIT = [systems.ride, systems.magicweapon, systems.outfit, systems.back] as const;

/** Which suit a skin belongs to; 1 for what is unknown. */
function suitOf({ skinFuncID }: AppearanceSystem, showId?: number): number {
  const model = memberOf(skinFuncID)?.model;
  return model?._cfgSkin.getHuanhuaCfgByIdAndLev(showId ?? model.fazhenId, 0)?.suitType ?? 1;
}

const wear = (system: AppearanceSystem, showId: number): void => memberOf(system.skinFuncID)?.changeSkin(showId);

/** Puts a skin on. One of another suit asks whether all of that suit shall come with it. */
export function wearSkin(system: AppearanceSystem, showId: number): void {
  const suit = suitOf(system, showId);
  const worn = suitOf(system);
  const isOther = suit !== 0 && suit !== worn && (worn !== 0 || suit !== suitOf(systems.outfit));
  if (!SUIT.some((each) => each === system) || !isOther) {
    wear(system, showId);
    return;
  }
  alert("温馨提示", "已幻化外观与当前幻化不是同一套装，是否一键替换", [() => wearSuit(system, showId, suit)], []);
}

function wearSuit(system: AppearanceSystem, showId: number, suit: number): void {
  const chosen = SUIT.map((each) => {
    const model = memberOf(each.skinFuncID)?.model;
    if (each === system) return showId;
    // A mount without a suit goes with all of them.
    return each === systems.ride && suitOf(each) === 0 ? (model?.fazhenId ?? 0) : (model?.getSuitShow(suit) ?? 0);
  });
  if (chosen.includes(0)) SystemNoticeManager.instance.addNotice("其他部位暂无相同套装幻化，无法穿戴", true);
  else for (const [i, each] of SUIT.entries()) wear(each, chosen[i] ?? 0);
}
