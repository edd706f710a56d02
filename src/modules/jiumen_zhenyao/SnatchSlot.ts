/*
 * Shows one place for a box in one of four states: empty, not dug, running or ready. show derives
 * the state from the box's times, switches the parts on and off, and starts a timer for a running
 * box only. tick then renews the time once a second, and when the end is reached it stops and asks
 * the server for the treasure state. The buttons send the place given in the last call of show.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { getColorByQuality } from "../common/colours";
import { timeStampToHHMMSS2 } from "../common/timeFormats";
import { goldButton } from "../common/ui/dialogParts";
import { BaseView } from "../core/BaseView";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import type { Box } from "./messages";
import { dot, line, outlined, plate } from "./ui/clanParts";

const [SECOND, NO_BOX] = [1000, "resources/icon/item/30010.png"];
const button = { ...goldButton, x: 10, y: 204, width: 136, height: 56, labelSize: 24 } as const;
const middle = { ...outlined, width: 156, align: "center", fontSize: 20 } as const;

/** A place for a box: it is dug out, waits, and is opened. */
export class SnatchSlot extends layout(BaseView, { width: 156, height: 274 }, [
  { ...plate, width: 156, height: 274 },
  { ...middle, var: "NAME_TXT", y: 8 },
  { type: "Image", var: "ICON", x: 34, y: 44, width: 88, height: 88 },
  { ...line, var: "DESC", text: "击杀守卫\n即可夺宝", y: 186, width: 156, height: 60, align: "center", fontSize: 20 },
  {
    type: "Box",
    var: "TIME_NODE",
    y: 138,
    width: 156,
    height: 32,
    child: [{ ...middle, var: "TIME_TXT", color: "#2be45e" }],
  },
  {
    type: "Box",
    var: "QIECUO_NODE",
    y: 200,
    width: 156,
    height: 60,
    child: [
      { ...middle, text: "协助中" },
      { ...middle, var: "XIEZHU_TXT", y: 28, color: "#ffd592" },
    ],
  },
  { ...button, var: "WAJUE", label: "挖掘" },
  { ...button, var: "LINGQU", label: "开启" },
  { ...button, var: "XIEZHU", label: "求助" },
  { ...dot, var: "REDPOINT", x: 128, y: 196 },
]) {
  /**
   * Read at the moment of a click, so the listeners set up once in initialize stay right when show
   * is called with another place.
   */
  private place = 0;
  /**
   * End of the running box, on the same clock as GlobalData.serverTime; 0 in the other states.
   */
  private end = 0;

  protected override initialize(): void {
    super.initialize();
    const { instance: ctrl } = JiuMenZhenYaoCtrl;
    this.WAJUE.on("click", this, () => ctrl.c2sNinedoorBoxStartReq(this.place));
    this.LINGQU.on("click", this, () => ctrl.c2sNinedoorBoxOpenReq(this.place));
    this.XIEZHU.on("click", this, () => ctrl.c2sNinedoorBoxCallAssistReq(this.place));
  }

  /** Its host closes around it. */
  override close(): void {}

  protected override removeListeners(): void {
    // Without this the timer could go on and send a request for a view that has been taken down.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  show(place: number, box: Box | undefined): void {
    const now = GlobalData.serverTime;
    const [start = 0, end = 0, id = 0, helps = 0, isAsked = 0] = box ?? [];
    const row = JiuMenZhenYaoModel.instance.GetNineDoorBoxCfg(id);
    // With now at 1000, times 900 and 1000 are ready, 900 and 1200 still run, and 0 and 0 are not
    // dug. A started box whose end is 0 or equal to its start has no waiting time and is ready at
    // once.
    const isReady = !!box && start > 0 && (end === 0 || start === end || end <= now);
    const runs = !!box && start > 0 && !isReady;
    this.place = place;
    this.end = runs ? end : 0;
    // Clears the timer of an earlier call first, since the place may now hold a box that no longer
    // runs.
    this.clearTimer(this, this.tick);
    this.DESC.visible = !box;
    this.WAJUE.visible = !!box && start === 0;
    this.LINGQU.visible = isReady;
    // Help can be asked for once per box; after that the count of helpers takes the button's
    // place.
    this.XIEZHU.visible = runs && isAsked === 0;
    this.QIECUO_NODE.visible = runs && isAsked !== 0;
    this.TIME_NODE.visible = runs;
    // Has to stay below the three lines that set these buttons, because it reads their new state.
    this.REDPOINT.visible = this.WAJUE.visible || this.LINGQU.visible || this.XIEZHU.visible;
    this.ICON.gray = !box;
    this.ICON.skin = row ? `resources/icon/item/${row.boxRes}.png` : NO_BOX;
    this.NAME_TXT.text = row?.name ?? "待夺宝";
    this.NAME_TXT.color = row ? getColorByQuality(row.quality) : "#b8bfc9";
    this.XIEZHU_TXT.text = `${helps}/${row?.assistLimit ?? 0}`;
    if (!runs) return;
    this.timerLoop(SECOND, this, this.tick);
    // The first tick comes at once, so the text does not show an old time for a second.
    this.tick();
  }

  private tick(): void {
    this.TIME_TXT.text = timeStampToHHMMSS2(this.end);
    if (this.end > GlobalData.serverTime) return;
    // The timer is stopped before the request, so that waiting for the reply does not send another
    // one every second.
    this.clearTimer(this, this.tick);
    JiuMenZhenYaoCtrl.instance.c2sJiuMenDuoBaoInfo();
  }
}
