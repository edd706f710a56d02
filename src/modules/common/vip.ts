import type { FontClip } from "../../engine/text/FontClip";
import type { Image } from "../../engine/ui/Image";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { vipFacts } from "../vip/facts";
import { alert } from "./alerts";
import { COLOR_RED } from "./colours";

const FIRST_PAY = 118;
export const SVIP = 104;
const FREE_VIP = 367;
/** Above this the player has chosen to hide his level. */
export const MOST_SHOWN = 100;

/** The window of the VIP levels that a player sees first: of the paid ones when he has any. */
export const vipWindow = (): number => (vipFacts.vipLevel() >= 1 ? SVIP : FREE_VIP);

export const gotoVip = (): void => WindowManager.instance.open(vipWindow());

const offerVip = (content: string): void => alert("温馨提示", content, [gotoVip]);

export const vipLvNotEnoughAlert = (): void => offerVip("SVIP等级不足，是否前往提升？");

/** Goes on when the SVIP level suffices, else leads to where it is raised. */
export function checkVipBuy(level: number, allowed: () => void): void {
  if (level <= 0) allowed();
  else if (firstPayFacts.giveState() === 0 && WindowManager.instance.canOpen(FIRST_PAY))
    WindowManager.instance.open(FIRST_PAY);
  else if (level > vipFacts.vipLevel()) {
    offerVip(`立即购买需要<span style='color:${COLOR_RED}'>SVIP${level}</span>,是否前往提升？`);
  } else allowed();
}

/** Shows the SVIP badge with its level, or the free VIP badge of who has none. */
export function setSVIPandVIP(vip: number, svip: number, badge: Image | null, digits: FontClip): void {
  digits.sheet = "0123456789";
  digits.skin = "common/sz_tongyong_3.png";
  digits.x = 82;
  digits.value = `${svip >= 1 ? svip : vip}`;
  digits.visible = (vip >= 1 || svip >= 1) && svip <= MOST_SHOWN;
  if (!badge) return;
  if (svip > MOST_SHOWN) badge.skin = "top/btn_zjm_hidesvip.png";
  else badge.skin = svip >= 1 ? "top/btn_zjm_svip.png" : "top/btn_zjm_vip.png";
}
