/*
 * Shows what a person sees while a query runs and when it ends without a result: spinners,
 * animations and error pages. It is static markup, and the error pages are rendered directly,
 * without any failed query behind them.
 */
import { Loading } from '@/components/Loading';
import { LoadingLottie } from '@/components/LoadingLottie';
import { OverlaySpinner } from '@/components/OverlaySpinner';
import { LoadingError, NoAccessError, NotFoundError } from '@/components/QueryOutcome';
import { Specimen } from '../Specimen';

/**
 * The specimens get a fixed height where the sample fills or covers its container, as the
 * full-screen Loading does; without one there would be little for it to fill. NotFoundError is
 * given a sample search term to mention.
 */
export const QueryOutcomes = () => (
  <>
    <Specimen name="Loading">
      <Loading size="small" />
      <Loading />
    </Specimen>
    <Specimen name="Loading · tela cheia" height={160}>
      <Loading fullScreen />
    </Specimen>
    <Specimen name="OverlaySpinner" height={160}>
      <OverlaySpinner />
    </Specimen>
    <Specimen name="LoadingLottie · medicationSearch" height={320}>
      <LoadingLottie animationType="medicationSearch" label="Carregando" useDots />
    </Specimen>
    <Specimen name="LoadingLottie · authorizedNetworkSearch" height={320}>
      <LoadingLottie animationType="authorizedNetworkSearch" label="Carregando" useDots />
    </Specimen>
    <Specimen name="LoadingError" flush height={620}>
      <LoadingError />
    </Specimen>
    <Specimen name="NoAccessError" flush height={540}>
      <NoAccessError />
    </Specimen>
    <Specimen name="NotFoundError" flush height={480}>
      <NotFoundError termSearched="Dipirona" />
    </Specimen>
  </>
);
