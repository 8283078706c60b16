#include "config/command.h"

namespace Quorin {

LIST(Command, StorageCommands,
     BurningCommands,
     DiskCommands,
     GroupCommands,
     PointCommands,
     RecordCommands,
     ServerCommands);

}  // namespace Quorin
