export { type Reading, readings, readingsFor } from '../../store/readings';
