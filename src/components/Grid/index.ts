export { Col, type ColProps } from './Col';
export { Row } from './Row';
