export {
  type ChannelHours,
  getFormattedWorkingHours,
  getGroupedWorkingHours,
  getWorkingTimeByToday,
  isWorkingTime,
  type WorkingHours,
} from './workingHours';
