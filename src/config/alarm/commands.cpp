#include "config/command.h"

namespace Quorin {

QUORIN_LIST(Command, AlarmCommands,
            AlarmCapsCommands,
            AlarmInputCommands,
            AlarmOutputCommands,
            AlarmServerCommands,
            AnalogAlarmCommands,
            ArmingCommands,
            DeviceAlarmCommands,
            LinkageAlarmCommands,
            LinkageCapsCommands,
            RangeAlarmCommands,
            SerialDeviceCommands,
            VideoDetectionCommands);

}  // namespace Quorin
