/*
 * Runs a shower of nine packet images that are used again and again, not created anew. show
 * decides from the rain state and the server's time whether the sky is visible; fall moves the
 * images frame by frame while it is. A tap sends a request and lifts the image back to the top
 * without waiting, and the ingots caught come back as an event.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedBagCtrl } from "./RedBagCtrl";
import { RedBagModel } from "./RedBagModel";
import { RedBagRainUI } from "./ui/RedBagRainUI";

const SECOND = 1000;
const PACKETS = 9;
/** Beyond the lower edge of long screens, too. */
const [WIDTH, HEIGHT, SIDE] = [720, 1500, 110];
/** Pixels in a millisecond. */
const [SLOWEST, FASTEST] = [0.16, 0.34];
/**
 * Caps a long frame: at the top speed of 0.34 a packet moves 34 pixels at most.
 */
const LONGEST_STEP_MS = 100;

/**
 * A packet image with its speed in pixels per millisecond, drawn anew on each raise.
 */
interface Falling {
  readonly image: Image;
  speed: number;
}

/** Red packets fall for a while whenever somebody has come to the top of the mirror; each tap catches one. */
export class RedBagRainPanel extends RedBagRainUI {
  private readonly falling: Falling[] = [];
  private last = 0;

  protected override initialize(): void {
    super.initialize();
    for (let i = 0; i < PACKETS; i++) {
      const image = new Image();
      image.skin = "hongbao/img_lt_hongbaohong.png";
      image.size(SIDE, SIDE * 1.2);
      image.mouseEnabled = true;
      const packet = { image, speed: 0 };
      image.on("click", this, () => this.take(packet));
      this.falling.push(packet);
      this.skyBox.addChild(image);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "REDBAG_TOTAL", this, this.show);
    this.addAutoListener(dispatcher, "REDBAG_CAUGHT", this, (ingots: number) =>
      SystemNoticeManager.instance.addNotice(`获得绑定元宝x${ingots}`),
    );
    // Checks the clock each second, since a rain can end between two messages.
    this.timerLoop(SECOND, this, this.show);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.show);
    timer.clear(this, this.fall);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    RedBagCtrl.instance.ReqRedEnvelopeShowInfo();
    // Scatters the packets over the height, so they don't come down in one line.
    for (const packet of this.falling) this.raise(packet, Math.random() * HEIGHT);
    this.last = timer.now;
    timer.eachFrame(this, this.fall);
    this.show();
  }

  private show(): void {
    const [[uid, end, giver], [left, got]] = RedBagModel.instance.rain ?? [
      [0, 0, ""],
      [0, 0],
    ];
    const isFalling = uid !== 0 && end > GlobalData.serverTime;
    // Also halts fall, and hides the packets once nothing is left to catch.
    this.skyBox.visible = isFalling && left > 0;
    this.giverTxt.text = isFalling ? `${giver}登顶古铜镜，与诸位同乐！` : "有人登顶古铜镜十分钟后，红包雨便会降下";
    this.timeTxt.text = isFalling ? `剩余时间：${timeStampToHHMMSS(end)}` : "";
    this.gotTxt.text = isFalling || got > 0 ? `还可接住${left}个，已得绑定元宝${got}` : "";
  }

  private fall(): void {
    const step = Math.min(LONGEST_STEP_MS, timer.now - this.last);
    // Moves on even while the sky is hidden, so that a new rain starts without a jump.
    this.last = timer.now;
    if (!this.skyBox.visible) return;
    for (const packet of this.falling) {
      packet.image.y += packet.speed * step;
      if (packet.image.y > HEIGHT) this.raise(packet);
    }
  }

  private raise(packet: Falling, below = 0): void {
    packet.speed = SLOWEST + Math.random() * (FASTEST - SLOWEST);
    // With below at 0 it starts at -132, its own height above the edge; the 1632 pixels to the
    // lower bound take from 4.8 to 10.2 seconds.
    packet.image.pos(Math.random() * (WIDTH - SIDE), below - 1.2 * SIDE);
  }

  private take(packet: Falling): void {
    RedBagCtrl.instance.ReqRedEnvelopeDoPoint();
    this.raise(packet);
  }
}
