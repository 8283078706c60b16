// Translates the names of picture sizes, like "D1" or "704x576", into codes. All functions ignore case. There are two
// sets of codes: a type stands for the sizes of both PAL and NTSC, and an exact size for one of them. Null and unknown
// names have the code 255.
#pragma once
#include <cstdint>

namespace Quorin {

// Returns the type for the names that ResolutionCodeToName returns, and for a few other names. Types 30 to 32 stand for
// other sizes than in ResolutionTypeFromName.
int32_t ResolutionNameToCode(const char* name);
const char* ResolutionCodeToName(int32_t code);  // "Original" for a type without a name

// Return the type and the exact size for all names: "704x576" and "704 * 576" have the same type as "D1".
int32_t ResolutionTypeFromName(const char* name);
int32_t ExactResolutionFromName(const char* name);

}  // namespace Quorin
