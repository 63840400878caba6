/** What visitors see who look around before they sign up; it loads as one piece. */
export { CarouselScreen } from './carousel/carousel-screen';
export { DetailsScreen } from './details/details-screen';
export { EditLocationScreen } from './location/edit-location-screen';
export { QuestionnaireScreen } from './questionnaire/questionnaire-screen';
