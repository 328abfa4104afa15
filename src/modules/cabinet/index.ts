export { MessageModal } from './MessageModal';
export { SideProblemBlockModal } from './SideProblemBlockModal';
export { WhyDoNotStartModal } from './WhyDoNotStartModal';
