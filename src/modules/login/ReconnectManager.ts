import { timer } from "../../engine/time/Timer";

const MOST_LOGINS = 5;

/** How a lost connection is taken up again. */
export class ReconnectManager {
  private static _instance: ReconnectManager | null = null;

  static get instance(): ReconnectManager {
    ReconnectManager._instance ??= new ReconnectManager();
    return ReconnectManager._instance;
  }

  /** Seconds between two signs of life. */
  static HeartRate = 10;
  /** Resumes the login on the server; otherwise logs in anew. */
  static EnableReconnect = true;
  /** Logins in a row that have not succeeded. */
  private logins = 0;

  resetAll(): void {
    this.logins = 0;
    timer.clearOwner(this);
  }

  /** False once there is no sense in trying again. */
  mayLogIn(): boolean {
    return ++this.logins <= MOST_LOGINS;
  }
}
