#include "config/command.h"

namespace Quorin {

LIST(Command, RuleCommands,
     RuleListCommands);

}  // namespace Quorin
