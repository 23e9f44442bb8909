import { Refusal } from './refusal';
import { say } from './texts';

/**
 * How much one may ask of a service that all share: a lot at once, then so much more every second. Nobody who uses the app
 * as it is meant gets to the end of it.
 */
export class Allowance {
  private readonly left = new Map<string | number, { amount: number; at: number }>();

  constructor(
    private readonly most: number,
    private readonly perSecond: number,
  ) {}

  /** Takes its part of what somebody has left, or refuses. */
  take(who: string | number, amount = 1) {
    const now = Date.now();
    const before = this.left.get(who) ?? { amount: this.most, at: now };
    const left = Math.min(this.most, before.amount + (Math.max(0, now - before.at) / 1000) * this.perSecond) - amount;
    if (left < 0) throw new Refusal(say('That was a lot at once. Please try again in a moment'), 429, 429);
    // Whoever was here long ago has everything again.
    if (this.left.size === 10_000) this.left.delete(this.left.keys().next().value!);
    this.left.delete(who);
    this.left.set(who, { amount: left, at: now });
  }
}
