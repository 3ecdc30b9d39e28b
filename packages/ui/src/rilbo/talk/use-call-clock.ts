import { useEffect, useState } from 'react'

/** Minutes and seconds, such as "00:59" or "62:05". */
const callTime = (seconds: number): string =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':')

/** How long a call has lasted. The device's clock tells, since timers of a page in the background run late. */
export function useCallClock(startSeconds: number): string {
  const [seconds, setSeconds] = useState(startSeconds)
  useEffect(() => {
    const began = Date.now()
    const read = () => setSeconds(startSeconds + Math.round((Date.now() - began) / 1000))
    read()
    const timer = setInterval(read, 1000)
    return () => clearInterval(timer)
  }, [startSeconds])
  return callTime(seconds)
}
