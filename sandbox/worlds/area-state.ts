/**
 * What an area keeps about a host or a world, beside the shared record, made at the first reading:
 * `const bookings = areaState((host: Host) => [...])`, then `bookings(host)`.
 */
export function areaState<Owner extends object, State>(start: (owner: Owner) => State) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner): State => {
    if (!states.has(owner)) states.set(owner, start(owner));
    return states.get(owner) as State;
  };
}
