import { useEffect, useState } from 'react';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';

const PatienceMs = 10_000;

/** Until a trivia's first state. A connection never gives up, so its silence is all that tells of a failure. */
export function TriviaConnecting({ onRetry }: { onRetry: () => void }) {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (isOverdue) return;
    const timer = setTimeout(() => setOverdue(true), PatienceMs);
    return () => clearTimeout(timer);
  }, [isOverdue]);

  const handleRetry = () => {
    setOverdue(false);
    onRetry();
  };
  return isOverdue ? <LoadFailed load={{ Retry: handleRetry }} /> : <Spinner />;
}
