/*
 * Draws turning light rays in 11 frames at two lengths, and lettered words for gift offers. The
 * frame's t only sets the starting angle.
 */
import { type Drawings, framesTo, lettered } from "../ui/drawing";
import type { Pen } from "../ui/paint";
import { gold } from "../ui/palette";

const RAYS = 14;

/** Rays that turn once around while all frames pass. */
const rays = (reach: number) => (pen: Pen, w: number, h: number, t: number): void => {
  pen.save();
  pen.translate(w / 2, h / 2);
  // As t goes from 0 to 1 the turn is one gap between rays, so the pattern ends as it began.
  pen.rotate((t * Math.PI * 2) / RAYS);
  for (let i = 0; i < RAYS; i++) {
    pen.rotate((Math.PI * 2) / RAYS);
    const light = pen.createLinearGradient(0, 0, 0, -h * reach);
    // The appended digits are alpha, so the colour must be a six-digit hex value.
    light.addColorStop(0, `${gold.light}aa`);
    light.addColorStop(1, `${gold.light}00`);
    pen.fillStyle = light;
    pen.beginPath();
    pen.moveTo(0, 0);
    pen.lineTo(-h * 0.045, -h * reach);
    pen.lineTo(h * 0.045, -h * reach);
    pen.fill();
  }
  pen.restore();
};

export default {
  "xuejishow1/*": framesTo(11, rays(0.36)),
  "bigxuejishow2/*": framesTo(11, rays(0.5)),
  "sviplibao/bt_lxtx_xiazhidazhe": lettered("限时豪礼", "gold"),
  "sviplibao/bt_lxtx_xueji": lettered("尊贵豪礼", "gold"),
  "sviplibao/img_svipgift_xiazhidazhe": lettered("限时外观 打折抢购", "gold"),
  "sviplibao/img_svipgift_chongwulibao": lettered("购买即得珍稀外观", "gold"),
} satisfies Drawings;
