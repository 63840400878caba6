export interface AppAction {
  type: string;
  [field: string]: any;
}

/** Gives the fields that an action changes, or nothing when the action is another slice's. */
export type Transition<State> = (state: State, action: AppAction) => Partial<State> | undefined;
export type Transitions<State> = Record<string, Transition<State>>;

/** The signed-in host's data leaves the store: he signed out, or another host came. */
export const FORGET_HOST = 'FORGET_HOST';

/** A reducer from a table of action types. What no entry changes stays the same object. */
export function sliceReducer<State extends object>(
  initial: State,
  transitions: Transitions<State>,
) {
  return (state: State = initial, action: AppAction): State => {
    const transition = Object.hasOwn(transitions, action.type) && transitions[action.type];
    const change = transition && transition(state, action);
    return change ? { ...state, ...change } : state;
  };
}
