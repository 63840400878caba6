/*
 * Samples of the nudges that are drawn in place, action cards and labels, fed with sandbox data
 * that is read through the same schema as a server's answer.
 */
import type { Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { nudgesAnswer } from '@/core/home/card-types';

import { actionCards } from '../../../sandbox/worlds/home/action-cards';
import { nudges } from '../../../sandbox/worlds/home/popups';

import { Nudges } from './nudges';

const host = sandboxHosts['two cars'];
const [car] = host.cars;
/**
 * `actions` and `labels` come after the spread, so they win over those of `nudges(car)`. The last
 * label type is one `NudgeLabels` has no colours for.
 */
const payload = {
  ...nudges(car),
  actions: actionCards(host, car, []).action_cards,
  labels: ['warning_label', 'critical_label', 'info_label', 'of a newer server'].map((type) => ({
    type,
    title: 'Long weekend',
    text: 'Many guests look for cars.',
  })),
};
const nudgesData = fromSandbox(nudgesAnswer, { data: { payload } }).data?.payload;

export const nudgeSamples: Samples = {
  'Action cards': () => (
    <Nudges nudgesData={nudgesData} returnType="actionCards" screenName="performance_dashboard" />
  ),
  Labels: () => (
    <Nudges nudgesData={nudgesData} returnType="labels" screenName="performance_dashboard" />
  ),
};
