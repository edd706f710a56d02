import { half, someone } from "./figures";
import { cast, say } from "./lettering";
import { at, type Pen } from "./paint";
import { dialog, flourish, inset } from "./panels";

const [X, Y, WIDTH] = [186, 72, 516];

/** The ground of the offer for a proved name: someone who invites, and what there is to say. Slots and button lie on it. */
export function realNameOffer(pen: Pen, _w: number, h: number): void {
  const middle = X + WIDTH / 2;
  at(pen, -128, h - 504, () => half(pen, 420, 504, someone("real-name-host", { calling: "scholar", age: "young", woman: true })));
  at(pen, X, Y, () => dialog(pen, WIDTH, h - Y));
  cast(pen, "实名有礼", middle, Y + 38, 38);
  say(pen, "heading", "完成实名认证", middle, Y + 128, { align: "center", size: 34 });
  flourish(pen, middle, Y + 172, 150);
  ["适度游戏益脑，沉迷游戏伤身", "未成年人请在家长陪伴下游戏"].forEach((line, i) =>
    say(pen, "body", line, middle, Y + 214 + i * 40, { align: "center" }),
  );
  say(pen, "strong", "认证后可领取", middle, 412, { align: "center" });
  at(pen, X + 22, 434, () => inset(pen, WIDTH - 44, 132));
}
