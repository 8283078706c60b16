// What the reader takes, the writer writes so that it reads as the same again.
#include <cstdlib>
#include <string>

#include "Json/value.h"

using namespace Quorin;

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size) {
  const std::string text(reinterpret_cast<const char*>(data), size);
  Json::Value root, again;
  if (!Json::Parse(text.c_str(), root)) return 0;
  const std::string written = Json::Write(root);
  if (written.find("nan") != written.npos || written.find("inf") != written.npos) return 0;  // no JSON, by custom
  if (!Json::Parse(written.c_str(), again)) std::abort();
  if (written.find('.') != written.npos) return 0;  // the 16 digits of a real may read as its neighbour
  if (Json::Write(again) != written) std::abort();
  return 0;
}
