#include "config/command.h"

namespace Quorin {

QUORIN_LIST(Command, StorageCommands,
            BackupCommands,
            BurningCommands,
            DiskCommands,
            GroupCommands,
            PointCommands,
            RecordCommands,
            ServerCommands);

}  // namespace Quorin
