#include "config/command.h"

namespace Quorin {

LIST(Command, StorageCommands,
     BackupCommands,
     BurningCommands,
     DiskCommands,
     GroupCommands,
     PointCommands,
     RecordCommands,
     ServerCommands);

}  // namespace Quorin
