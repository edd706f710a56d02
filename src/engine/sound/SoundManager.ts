/*
 * Keeps one sound per URL and a list of its running channels, and decides whether a start is
 * allowed. A start takes the sound from the pool or loads it, then registers the channel; when the
 * channel ends it calls back through `_ended` and leaves the list. The last channel of a URL to
 * leave begins a countdown, which a new start cancels and a repeating check completes by
 * destroying the sound. Music is just the URL in `_tMusic`: it has its own mute and volume and
 * skips the limit on repeated effects.
 */
import { Platform } from "../platform/Platform";
import { timer } from "../time/Timer";
import { Sound } from "./Sound";
import type { SoundChannel } from "./SoundChannel";

type Complete = (() => void) | null;
type SoundClass = new () => Sound;

const SAME_EFFECT_MS = 100;
const RELEASE_MS = 20_000;
/**
 * A sound goes at the first check after its time: one stopped at 5 s is due at 25 s, and with
 * checks at 10, 20 and 30 s it goes at 30.
 */
const CHECK_MS = 10_000;
const APP_FORMATS =
  "The sound only supports wav or ogg format,for optimal performance reason,please refer to the official website document.";

/** Starts sounds and music by URL and lets go of those that nobody has played for a while. */
export class SoundManager {
  static musicVolume = 1;
  static soundVolume = 1;
  static _muted = false;
  static _soundMuted = false;
  static _musicMuted = false;
  static _isActive = true;
  static autoReleaseSound = true;
  /** How long a sound is kept after its last playing; below 0 for good. */
  static readonly defaultIntervals: Record<string, number> = {};
  static _soundClass: SoundClass = Sound;
  /**
   * Holds sounds from the moment their loading begins, so that a second start shares the same
   * file.
   */
  private static readonly _pool = new Map<string, Sound>();
  /**
   * Also holds channels that still wait for their file.
   */
  private static readonly _channels: SoundChannel[] = [];
  private static readonly _playTimeDic = new Map<string, number>();
  /**
   * The time on the timer's clock from which an idle URL may be released.
   */
  private static readonly _notUsedUrls = new Map<string, number>();
  private static _tMusic: string | null = null;
  private static _musicChannel: SoundChannel | null = null;

  static playSound(
    url: string,
    loops = 1,
    complete: Complete = null,
    soundClass: SoundClass = SoundManager._soundClass,
    startTime = 0,
  ): SoundChannel | null {
    if (!SoundManager._isActive || !url || SoundManager._muted) return null;
    void Sound.context?.resume();
    const isMusic = url === SoundManager._tMusic;
    if (isMusic ? SoundManager._musicMuted : SoundManager.refusesEffect(url)) return null;
    // The class counts only when the URL isn't in the pool yet.
    const sound = SoundManager._pool.get(url) ?? SoundManager.load(url, soundClass);
    const channel = sound.play(startTime, loops);
    if (!channel) return null;
    // Must be set before `addChannel`, which looks up the countdown by it.
    channel.url = url;
    channel.volume = isMusic ? SoundManager.musicVolume : SoundManager.soundVolume;
    channel.complete = complete;
    channel._ended = () => SoundManager.removeChannel(channel);
    SoundManager.addChannel(channel);
    return channel;
  }

  static playMusic(url: string, loops = 0, complete: Complete = null, startTime = 0): SoundChannel | null {
    // Set before the start, so that `playSound` treats the URL as music. It stays even if the
    // start is refused.
    SoundManager._tMusic = url;
    SoundManager._musicChannel?.stop();
    SoundManager._musicChannel = SoundManager.playSound(url, loops, complete, SoundManager._soundClass, startTime);
    return SoundManager._musicChannel;
  }

  static stopMusic(): void {
    SoundManager._musicChannel?.stop();
    SoundManager._musicChannel = null;
    SoundManager._tMusic = null;
  }

  static stopSound(url: string): void {
    // Goes over a copy, because each stop takes its channel out of the list.
    for (const channel of [...SoundManager._channels]) if (channel.url === url) channel.stop();
  }

  static setMusicVolume(volume: number): void {
    SoundManager.musicVolume = volume;
    if (SoundManager._tMusic) SoundManager.setVolumeOf(SoundManager._tMusic, volume);
  }

  static setSoundVolume(volume: number, url?: string): void {
    if (url) {
      // Reaches only the channels there are now; later starts take the general volume again.
      SoundManager.setVolumeOf(url, volume);
      return;
    }
    SoundManager.soundVolume = volume;
    for (const channel of SoundManager._channels) if (channel.url !== SoundManager._tMusic) channel.volume = volume;
  }

  static addChannel(channel: SoundChannel): void {
    if (SoundManager._channels.includes(channel)) return;
    SoundManager._channels.push(channel);
    if (!SoundManager.autoReleaseSound || !SoundManager._notUsedUrls.delete(channel.url)) return;
    if (SoundManager._notUsedUrls.size === 0) timer.clear(SoundManager, SoundManager.disposeSoundIfNotUsed);
  }

  static removeChannel(channel: SoundChannel): void {
    const at = SoundManager._channels.indexOf(channel);
    if (at < 0) return;
    SoundManager._channels.splice(at, 1);
    if (!SoundManager.autoReleaseSound) return;
    const { url } = channel;
    // A missing interval and 0 both give 20 s.
    const delay = SoundManager.defaultIntervals[url] || RELEASE_MS;
    // The channel itself has left the list already, so only others with the same URL keep the
    // sound in use.
    if (delay < 0 || SoundManager._channels.some((other) => other.url === url)) return;
    // Tested before the URL is entered: the first entry starts the check, and later ones share it.
    if (SoundManager._notUsedUrls.size === 0) {
      timer.every(CHECK_MS, SoundManager, SoundManager.disposeSoundIfNotUsed);
    }
    SoundManager._notUsedUrls.set(url, timer.now + delay);
  }

  static disposeSoundIfNotUsed(): void {
    for (const [url, time] of SoundManager._notUsedUrls) {
      if (timer.now < time) continue;
      SoundManager._notUsedUrls.delete(url);
      SoundManager.destroySound(url);
    }
    if (SoundManager._notUsedUrls.size === 0) timer.clear(SoundManager, SoundManager.disposeSoundIfNotUsed);
  }

  static destroySound(url: string): void {
    const sound = SoundManager._pool.get(url);
    if (!sound) return;
    SoundManager._pool.delete(url);
    // The channels are stopped, not finished, so their `complete` isn't called.
    SoundManager.stopSound(url);
    sound.dispose();
  }

  private static load(url: string, soundClass: SoundClass): Sound {
    const sound = new soundClass();
    SoundManager._pool.set(url, sound);
    sound.load(url).catch((error) => {
      // The sound was destroyed or replaced meanwhile; channels of a newer one at this URL must
      // not end.
      if (SoundManager._pool.get(url) !== sound) return;
      console.warn("sound", url, error);
      // The next start tries again; whoever waits for the end of this one hears of it now.
      SoundManager._pool.delete(url);
      // The copy also keeps the loop off channels that a `complete` handler starts.
      for (const channel of [...SoundManager._channels]) if (channel.url === url) channel._finish();
    });
    return sound;
  }

  /** Notes the start of an effect, also one that is turned away after it. */
  private static refusesEffect(url: string): boolean {
    const last = SoundManager._playTimeDic.get(url);
    // A refusal here leaves the noted time alone, so steady calls every 60 ms still start every
    // second one.
    if (last !== undefined && timer.now - last < SAME_EFFECT_MS) return true;
    SoundManager._playTimeDic.set(url, timer.now);
    // The ending must close the URL: "a.OGG" passes, "a.ogg?v=1" doesn't.
    if (Platform.isApp && !/\.(wav|ogg)$/i.test(url)) {
      console.error(APP_FORMATS);
      return true;
    }
    return SoundManager._soundMuted;
  }

  private static setVolumeOf(url: string, volume: number): void {
    for (const channel of SoundManager._channels) if (channel.url === url) channel.volume = volume;
  }
}
