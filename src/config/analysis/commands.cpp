#include "config/command.h"

namespace Quorin {

LIST(Command, AnalysisCommands,
     CalibrationCommands,
     SourceCommands);

}  // namespace Quorin
