export { Col } from './Col';
export { Row } from './Row';
