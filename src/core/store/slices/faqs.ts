/*
 * Stores FAQ categories and, separately for each category, its questions. Two sets of transitions
 * share one state: `names` tells each which status fields to use, and `receive` where its answer
 * goes. The two never write the same field, so both requests can run at once.
 */
import type { ApiError } from '@/core/api/types';

import { resourceTransitions, type Keyed } from '../resource';
import { sliceReducer } from '../slice';

type Entry = Record<string, any>;

export type FaqsState = {
  categories: Entry[];
  categoriesFetching: boolean;
  categoriesFetch: Promise<any> | null;
  categoriesError: ApiError | null;
} & Keyed<'questions_', Entry[]> &
  Keyed<'questionsFetching_', boolean> &
  Keyed<'questionsFetch_', Promise<any> | null> &
  Keyed<'questionsError_', ApiError | null>;

/** The categories, and the questions of each. */
export const faqsReducer = sliceReducer<FaqsState>(
  { categories: [], categoriesFetching: false, categoriesFetch: null, categoriesError: null },
  {
    ...resourceTransitions<FaqsState>({
      type: {
        request: 'REQUEST_ALL_CATEGORIES',
        receive: 'RECEIVE_CATEGORIES',
        error: 'ERROR_CATEGORIES',
      },
      names: () => ({
        isFetching: 'categoriesFetching',
        fetch: 'categoriesFetch',
        error: 'categoriesError',
      }),
      receive: (_, { items }) => ({ categories: items }),
    }),
    ...resourceTransitions<FaqsState>({
      type: {
        request: 'REQUEST_QUESTIONS_FOR_CATEGORY',
        receive: 'RECEIVE_QUESTIONS',
        error: 'ERROR_QUESTIONS',
      },
      // The id becomes part of each field name: category 7 uses `questionsFetching_7` and
      // `questions_7`. Loading one category therefore leaves another's questions and error alone.
      names: ({ categoryId }) => ({
        isFetching: `questionsFetching_${categoryId}`,
        fetch: `questionsFetch_${categoryId}`,
        error: `questionsError_${categoryId}`,
      }),
      receive: (_, { categoryId, items }) => ({ [`questions_${categoryId}`]: items }),
    }),
  },
);
