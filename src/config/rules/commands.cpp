#include "config/command.h"

namespace Quorin {

QUORIN_LIST(Command, RuleCommands,
            RuleListCommands);

}  // namespace Quorin
