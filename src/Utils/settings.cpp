#include "Utils/settings.h"

namespace Quorin {

const char FixedIV[] = QUORIN_FIXED_IV;

}  // namespace Quorin
