import { useState } from 'react';
import { useHeldScreen } from '../useHeldScreen';
import { LoadingDocument } from './LoadingDocument';

/** Whether a screen uploads a document, and what it then shows in the place of everything else. */
export function useLoadingDocument() {
  const [activeLoading, setActiveLoading] = useState(false);
  useHeldScreen(activeLoading);
  return { activeLoading, setActiveLoading, LoadingDocumentView };
}

const LoadingDocumentView = () => <LoadingDocument />;
