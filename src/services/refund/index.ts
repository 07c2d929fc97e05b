export { isSessionBound, renewBinding } from './boundToken';
export {
  handleRefundFailSendDocument,
  handleRefundFailSendRefund,
  handleRefundFailUpatePaymentAccount,
} from './events';
export { REFUND_FAILURE } from './failure';
export {
  deletePrescription,
  finishPrescriptions,
  type PrescriptionDetails,
  savePrescriptionPhotoDetail,
  uploadInvoicePhoto,
  uploadPrescriptionRefund,
} from './photos';
export { isPrescriptionTooOld } from './prescriptionAge';
export { addRefundProduct, isCoveredBy, removeRefundProduct } from './products';
export {
  beginTry,
  deleteCurrentRefund,
  endTry,
  formatCurrentRefund,
  getCurrentRefund,
  getOtherRequestIds,
  getUnsettledRefunds,
  isRefund,
  keepAcceptedRequest,
  readRefund,
  setRefundSent,
  startRefund,
} from './record';
export { saveInvoiceData, saveMotive, savePaymentAccountInfo } from './saves';
export { useRefund } from './useRefund';
export { useScreenParameters } from './useScreenParameters';
