/*
 * Defines the built-in vector and key from macros that the build supplies.
 */
#include "Utils/settings.h"

namespace Quorin {

const char FixedIV[] = QUORIN_FIXED_IV;
const StoredKey BuiltInKey = {QUORIN_STORED_KEY_PASSWORD, QUORIN_STORED_KEY_SALT, QUORIN_STORED_KEY_IV,
                              QUORIN_STORED_KEY};

}  // namespace Quorin
