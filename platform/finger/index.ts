/**
 * For what follows a finger: a frame to put around it, whether the finger drags it now (which the
 * gesture sets), and the finger's place across the frame where the gesture's own can't be trusted.
 * While `isTaken`, the finger scrolls a row inside the frame, and the gesture has to keep still.
 */
export { CUT_OFF, SIDEWAYS, useFinger } from './useFinger';
