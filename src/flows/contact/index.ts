export { ContactPage } from './ContactPage';
export {
  type Attendance,
  beneficiaryIsQuelba,
  type Channel,
  handleCall,
  openApp,
  quelbaChannels,
  type Sac,
  sacAttendance,
  sacChannels,
} from './channels';
