// Translates the names of picture sizes, like "D1" or "704x576", into codes, and back. All functions ignore case. Null
// and unknown names have the code 255. There are two sets of codes: "D1", "704x576" (PAL) and "704x480" (NTSC) have the
// same type, 0, but different exact sizes: 0, 1 and 2.
#pragma once
#include <cstdint>

namespace Quorin {

// Returns the type for the names that ResolutionCodeToName returns, except "Original", and for a few other names.
// "704x576", for example, is unknown. Types 30 to 32 stand for other sizes than in ResolutionTypeFromName.
int32_t ResolutionNameToCode(const char* name);
const char* ResolutionCodeToName(int32_t code);  // "Original" for a type without a name

// Return the type and the exact size. They know both "704x576" and "704 * 576", but not every name that
// ResolutionCodeToName returns: "160x120", for example, is unknown.
int32_t ResolutionTypeFromName(const char* name);
int32_t ExactResolutionFromName(const char* name);

}  // namespace Quorin
