/**
 * Lets TypeScript accept imports of style sheets, without describing their exports.
 */
declare module '*.css';
