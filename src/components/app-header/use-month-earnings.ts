import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { useEffect, useState } from 'react';

import type { Id } from '@/core/api/read';
import { GetHomeEarnings, type HomeEarnings } from '@/core/performance/performance-dashboard-api';
import { translate } from '@/translations/translate';

/** The days of this month as the server takes them: the last one without a leading zero. */
function thisMonth() {
  const today = new Date();
  return {
    start_date: format(today, '01/MM/yyyy'),
    end_date: format(endOfMonth(today), 'd/MM/yyyy'),
  };
}

/** What the selected car has earned this month. Nothing is told while the answer is on its way. */
export function useMonthEarnings(carId: Id | null) {
  const [answer, setAnswer] = useState<{ carId: Id | null; earnings: HomeEarnings }>();

  useEffect(() => {
    let isCurrent = true;
    GetHomeEarnings(carId, true, { ...thisMonth(), chart_frequency: 'monthly' })
      // without an answer the pill still says where it leads
      .catch(() => ({}))
      .then((earnings) => isCurrent && setAnswer({ carId, earnings }));
    return () => {
      isCurrent = false;
    };
  }, [carId]);

  if (!answer || answer.carId !== carId) return { text: '', currency: '', amount: 0 };
  const { heading, items: [month] = [] } = answer.earnings;
  const label = translate('app', 'invoice');
  return {
    text: month?.main_title ? (heading ?? label) : label,
    currency: month?.currency ?? '',
    amount: month?.main_title ?? 0,
  };
}
