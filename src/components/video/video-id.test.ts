/*
 * Runs the parser over bare ids, links in several forms, and two inputs without a video: one from
 * another site and an empty text.
 */
import { videoIdOf } from './video-id';

test.each([
  ['a1_b2-c3D4e', 'a1_b2-c3D4e'],
  ['https://www.youtube.com/watch?v=a1_b2-c3D4e', 'a1_b2-c3D4e'],
  ['youtube.com/watch?list=x&v=a1_b2-c3D4e&t=3', 'a1_b2-c3D4e'],
  ['http://www.youtube.com/embed/a1_b2-c3D4e', 'a1_b2-c3D4e'],
  ['https://youtu.be/a1_b2-c3D4e?si=x', 'a1_b2-c3D4e'],
  ['youtube.com/a1_b2-c3D4e', 'a1_b2-c3D4e'],
  ['https://example.com/watch?v=a1_b2-c3D4e', undefined],
  ['', undefined],
])('%s names the video %s', (given, id) => {
  expect(videoIdOf(given)).toBe(id);
});
