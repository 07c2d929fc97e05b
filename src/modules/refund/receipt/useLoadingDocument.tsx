import { useState } from 'react';
import { useHeldScreen } from '../useHeldScreen';
import { LoadingDocument } from './LoadingDocument';

/** Whether a document is being uploaded, and what the screen shows meanwhile in place of its content. */
export function useLoadingDocument() {
  const [activeLoading, setActiveLoading] = useState(false);
  useHeldScreen(activeLoading);
  return { activeLoading, setActiveLoading, LoadingDocumentView };
}

const LoadingDocumentView = () => <LoadingDocument />;
