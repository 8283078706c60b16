// Translates the names of picture sizes, like "D1" or "704x576", into codes, and back. Ignores case. Null and unknown
// names have the code 255.
#pragma once
#include <cstdint>

namespace Quorin {

// Knows the names that ResolutionCodeToName returns (except "Original") and a few more, but not "704x576", for example.
// The codes 30 to 32 stand for other sizes than in ResolutionTypeFromName.
int32_t ResolutionNameToCode(const char* name);
const char* ResolutionCodeToName(int32_t code);  // "Original" for a code without a name

// These functions return the type and the exact size as codes. "D1", "704x576" (PAL) and "704x480" (NTSC) have the same
// type, 0, but different exact sizes: 0, 1 and 2. Some names that ResolutionCodeToName returns are unknown, like
// "160x120".
int32_t ResolutionTypeFromName(const char* name);
int32_t ExactResolutionFromName(const char* name);

}  // namespace Quorin
