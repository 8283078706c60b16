// Finds parts of texts.
#pragma once
#include <cstdint>

namespace Quorin {

// Copies what stands between two marks and returns its place in the text; null without the marks. The buffer is filled
// up with zeros; a value that does not fit leaves it empty and gives null.
const char* ExtractBetween(const char* text, const char* startMark, const char* endMark, char* dst, int32_t dstSize);

const char* FindLastOccurrence(const char* text, const char* pattern);  // of those that do not overlap, from the start
int32_t FindModuleName(const char* text);                               // the index of the module's file name, or -1
bool IsSuccessText(const char* text);

}  // namespace Quorin
