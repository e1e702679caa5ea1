import { selectEducationMode } from '@tolvar/app';
import type { RootState } from '../store/rootState';

export const selectHintsEnabled = ({ education }: RootState) => education.hintsEnabled;
export const selectHintDialogVisible = ({ education }: RootState) => education.hintDialogVisible;
export const selectKeepHints = ({ education }: RootState) => education.keepHints;
export const selectShowExplanationModal = ({ educationPersist }: RootState) =>
  educationPersist.showExplanationModal;
export const selectShowPageHints = (state: RootState) =>
  selectEducationMode(state) && selectHintsEnabled(state);
