const isId = /^[\w-]{11}$/;
const link =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?(?:[^#]*&)?v=|))([\w-]{11})/;

/** The id of a YouTube video, given as such or in one of the links that lead to it. */
export const videoIdOf = (given = '') => (isId.test(given) ? given : link.exec(given)?.[1]);
