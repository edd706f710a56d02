import { GlobalData } from "../../base/GlobalData";
import { msToMMSS } from "../common/timeFormats";
import { TeamAcientModel } from "./TeamAcientModel";
import { TeamAcientWaveUI } from "./ui/TeamAcientWaveUI";

const [MAIN_UI, TOP, SECOND] = [3, 256, 1000];
const [BEFORE, BEHIND] = [80, 30];

/** How long the floor may still take, and how far the team jumps if it is fast. */
export class TeamAcientWaveInfo extends TeamAcientWaveUI {
  private _start = false;
  private _currentLevel = 0;
  private _targetTime = 0;
  private _jumpInfo: ReturnType<TeamAcientModel["getJumpInfo"]> = [];
  private _isMaxLevel = false;

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.top = TOP;
    this.layer = MAIN_UI;
    this.closeByOthers = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_ACIENT_TIME_SYNC", this, this.syncTime);
    this.addAutoListener(dispatcher, "TEAM_ACIENT_SCENE_INFO", this, this.stop);
    this.addAutoListener(this.levelClip, "resize", this, this.placeGlyphs);
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const model = TeamAcientModel.Instance;
    this._currentLevel = model.getCurrentSceneLv();
    this.levelClip.value = `${this._currentLevel}`;
    this.placeGlyphs();
    this.waveBox.visible = true;
    this._isMaxLevel = this.maxTipTxt.visible = model.isMaxLevel();
    this.syncTime();
    this.tick();
  }

  private syncTime(): void {
    this._targetTime = TeamAcientModel.Instance.targetTime;
    this._jumpInfo = TeamAcientModel.Instance.getJumpInfo();
    this._start = true;
  }

  private stop(): void {
    this._start = false;
    this.tipBox.visible = false;
  }

  private tick(): void {
    const now = GlobalData.serverTime;
    if (!this._start || this._targetTime < now) return;
    this.countDown.text = msToMMSS(this._targetTime - now);
    const skip = this._isMaxLevel ? undefined : this._jumpInfo.find(([time]) => time > now);
    this.tipBox.visible = skip !== undefined;
    if (!skip) return;
    this.noticeTimeShow.text = `${Math.ceil((skip[0] - now) / SECOND)}`;
    this.noticeLevelShow.text = `${this._currentLevel + skip[1]}`;
    this.layout.refresh();
  }

  private placeGlyphs(): void {
    const { levelClip } = this;
    const half = Math.floor(levelClip.displayWidth / 2);
    this.levelImg1.x = levelClip.x - half - BEFORE;
    this.levelImg2.x = levelClip.x + half + BEHIND;
  }
}
