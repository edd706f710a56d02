import { Platform } from "../../engine/platform/Platform";
import { SoundManager } from "../../engine/sound/SoundManager";
import { PartnerCfg } from "../config/PartnerCfg";
import { SceneCfg } from "../config/SceneCfg";

/** The app shell plays a kind of its own. */
const pathOf = (name: string): string =>
  Platform.isApp ? `resources/soundogg/${name}.ogg` : `resources/soundm4a/${name}.m4a`;

/** Plays the game's sounds by what they belong to. What has no sound is silent. */
export class SoundCtrl {
  private static _instance: SoundCtrl | null = null;

  static get instance(): SoundCtrl {
    SoundCtrl._instance ??= new SoundCtrl();
    return SoundCtrl._instance;
  }

  /** Sounds of windows by their function; features add theirs. */
  readonly viewSounds = new Map<number, string>();
  /** Music of windows by their function. */
  readonly viewMusic = new Map<number, string>();
  readonly skillSounds = new Map<number, string>();
  /** What partners say, in the order of their lines. */
  readonly partnerVoices = new Map<number, readonly string[]>();
  private sceneMusic: string | null = null;

  playSoundByName(name: string): void {
    SoundManager.playSound(pathOf(name));
  }

  playViewSound(funcId: number): void {
    const name = this.viewSounds.get(funcId);
    if (name) this.playSoundByName(name);
    const music = this.viewMusic.get(funcId);
    if (music) SoundManager.playMusic(pathOf(music));
  }

  /** Mode 1: the window closes, and the scene's music comes back. */
  playViewMusic(funcId: number, mode: number): void {
    if (mode === 1 && this.viewMusic.has(funcId) && this.sceneMusic) SoundManager.playMusic(pathOf(this.sceneMusic));
  }

  playSceneMusic(name: string): void {
    if (this.sceneMusic === name) return;
    this.sceneMusic = name;
    SoundManager.playMusic(pathOf(name));
  }

  playSceneBg(mapId: number): void {
    const name = SceneCfg.instance.getCfgById(mapId)?.music;
    if (name) this.playSceneMusic(name);
  }

  /** The sound of a cast; skills without one of their own are heard as a blow. */
  playSkillSound(skill: number, _career: number): void {
    this.playSoundByName(this.skillSounds.get(skill) ?? "skill_hit");
  }

  /** Both from 0 to 100, as the player has set them. */
  setVolumes(music: number, effects: number): void {
    SoundManager.setMusicVolume(music / 100);
    SoundManager.setSoundVolume(effects / 100);
  }

  /** One of a partner's lines; answers which one, or -1 for those who say nothing. */
  playPartnerSound(partnerId: number): number {
    const lines = PartnerCfg.instance.getTalk(partnerId);
    const line = Math.floor(Math.random() * lines.length);
    const voice = this.partnerVoices.get(partnerId)?.[line];
    if (voice) this.playSoundByName(voice);
    return lines.length > 0 ? line : -1;
  }

  stopAll(): void {
    this.sceneMusic = null;
    SoundManager.stopMusic();
  }
}
