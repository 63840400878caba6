/*
 * Gathers the events of the landing page, so that its sections need not know how they are sent.
 * Most named events go out twice, through track with the full context and through trackCT with a
 * smaller set of fields; report alone uses track only.
 */
import { track, trackCT } from '@/core/analytics/analytics';
import { useEventContext } from '@/core/analytics/use-event-context';

const SCREEN = 'FTU_landing_screen';

export function useLandingEvents() {
  const context = useEventContext();
  const { city, locale } = context;

  // The fields are spread last, so a caller's value wins over the context, screenName and
  // activity. Nothing waits for the result.
  const report = (activity: string, fields?: object) =>
    void track('link_clicked', { ...context, screenName: SCREEN, activity, ...fields });
  const reportClick = (category_id: string, values: string) =>
    void trackCT('link_clicked', {
      'Event Screen': SCREEN,
      category_id,
      activity: 'click',
      values,
      city,
      locale,
    });

  return {
    report,
    loaded() {
      report('screenload');
      const activity = 'screenload';
      void trackCT('link_clicked', {
        'Event Screen': SCREEN,
        category_id: activity,
        activity,
        city,
        locale,
      });
    },
    scrolled() {
      report('scroll');
      void trackCT('link_clicked', { 'Event Screen': SCREEN, activity: 'scroll' });
    },
    // Positions count from 1, so the first video gives testimonial_played_1.
    videoPlayed(position: number) {
      report('testimonial_click', { player_no: position });
      reportClick('testimonial', `testimonial_played_${position}`);
    },
    faqPressed(title: string) {
      report('faq_click', { faq_title: title });
      reportClick('FAQ', `faq_clicked_${title}`);
    },
    moreQuestions() {
      report('still_have_questions');
      reportClick('FAQ', 'still_have_questions');
    },
  };
}
