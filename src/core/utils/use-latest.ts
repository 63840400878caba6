import { useEffect, useRef } from 'react';

/**
 * For requests of which only the latest counts: `await latest(GetCars(city))` goes on with the
 * answer, or the failure, of the last one asked for. Overtaken requests end there, and so does
 * whatever comes after the component has gone.
 */
export function useLatest() {
  const asked = useRef<unknown>(undefined);
  useEffect(() => () => void (asked.current = undefined), []);

  return <Value>(request: Promise<Value>) => {
    asked.current = request;
    const isLatest = () => asked.current === request;
    return new Promise<Value>((resolve, reject) => {
      request.then(
        (value) => isLatest() && resolve(value),
        (failure) => isLatest() && reject(failure),
      );
    });
  };
}
