import type { ReactNode } from 'react';

export const ModalInsets = ({ children }: { children: ReactNode }) => children;
