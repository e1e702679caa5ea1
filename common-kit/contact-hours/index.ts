export {
  type ChannelHours,
  getFormattedWorkingHours,
  getGroupedWorkingHours,
  getWorkingTimeByToday,
  isWorkingTime,
} from './workingHours';
