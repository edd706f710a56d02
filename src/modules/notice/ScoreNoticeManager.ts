/** Scores are counted where they are won; they are not announced over the game. */
export class ScoreNoticeManager {
  static readonly instance = new ScoreNoticeManager();

  addNotice(_type: number, _value: number): void {}
}
