import { ExteriorCfg } from "../config/ExteriorCfg";
import { AvatarClip } from "../widgets/AvatarClip";

/** Back ornaments and tattoos stand higher, by the kinds that the chat knows them by. */
const PLACES: Readonly<Record<number, readonly [x: number, y: number]>> = { 3: [380, 550], 5: [350, 460] };
const USUAL = [380, 600] as const;

/** The look of a skin or a rank on its page. */
export class SkinModel extends AvatarClip {
  /** Answers its name. */
  show(lookId: number, shareType: number): string {
    const [x, y] = PLACES[shareType] ?? USUAL;
    this.pos(x, y);
    if (lookId <= 0) return "";
    this.reset(ExteriorCfg.instance.getShowID(lookId) ?? lookId);
    return ExteriorCfg.instance.getCfgById(lookId)?.name ?? "";
  }
}
