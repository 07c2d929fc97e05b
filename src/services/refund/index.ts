export { acceptedRequestOf } from './acceptedRequests';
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
export { addRefundProduct, isCoveredBy, removeRefundProduct } from './products';
export {
  deleteCurrentRefund,
  formatCurrentRefund,
  getCurrentRefund,
  getIncompleteRefunds,
  keepAcceptedRequest,
  setRefundSent,
} from './record';
export { saveInvoiceData, saveMotive, savePaymentAccountInfo, startRefund } from './saves';
export { useRefund } from './useRefund';
