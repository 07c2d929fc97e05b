export { acceptedRequestOf, keepAcceptedRequest } from './acceptedRequests';
export { isSessionBound } from './boundToken';
export {
  handleRefundFailSendDocument,
  handleRefundFailSendRefund,
  handleRefundFailUpatePaymentAccount,
} from './events';
export {
  deletePrescription,
  finishPrescriptions,
  type PrescriptionDetails,
  savePrescriptionPhotoDetail,
  uploadInvoicePhoto,
  uploadPrescriptionRefund,
} from './photos';
export { addRefundProduct, isCoveredBy, removeRefundProduct } from './products';
export {
  deleteCurrentRefund,
  formatCurrentRefund,
  getCurrentRefund,
  setRefundSent,
} from './record';
export { saveInvoiceData, saveMotive, savePaymentAccountInfo, startRefund } from './saves';
export { useRefund } from './useRefund';
