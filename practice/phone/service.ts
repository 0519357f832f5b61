/**
 * One native service: what it does for each of its actions. It may answer again and again,
 * as a service does that reports what happens. The arguments are those of the page's call.
 */
export type Service = Record<string, Action>;
type Action = (answer: Answer, fail: Answer, ...args: never[]) => void;
export type Answer = (reply?: unknown) => void;

/** Functions that are called whenever something happens. */
export class Watchers {
  private readonly all: Answer[] = [];
  watch = (answer: Answer): void => {
    this.all.push(answer);
  };
  tell = (news: unknown): void => {
    for (const answer of this.all) answer(news);
  };
}
