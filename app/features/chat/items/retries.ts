import { userBalance } from '#/session';

/** How many of the day's free new replies are left, and what one costs after them. */
export const retries = () => {
  const { dailyFreeRetryTimes: free, dailyFreeRetryTotalTimes: used, retryCoins: coins } = userBalance;
  return { free, left: Math.max(0, free - used), coins };
};
