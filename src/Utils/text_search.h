// Finds substrings, and recognises the text "Successed".
#pragma once
#include <cstdint>

namespace Quorin {

// Copies the string between startMark and endMark to dst, fills the rest of dst with zeros, and returns a pointer to
// the place in text where that string begins. Returns null if a mark is missing or the string doesn't fit.
const char* ExtractBetween(const char* text, const char* startMark, const char* endMark, char* dst, int32_t dstSize);

// Returns the last occurrence, or null. Occurrences don't overlap, and are found from the beginning: so the last "aa"
// in "aaa" is at index 0.
const char* FindLastOccurrence(const char* text, const char* pattern);
int32_t FindModuleName(const char* text);  // the index of "viderovu.dll", or -1
bool IsSuccessText(const char* text);      // whether text is "Successed"; ignores case

}  // namespace Quorin
