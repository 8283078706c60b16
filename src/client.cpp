#include "client.h"

#include "Utils/log.h"
#include "Utils/text.h"
#include "config/analysis/templates.h"
#include "config/command.h"
#include "config/rules/rule_list.h"
#include "delivery.h"

using namespace Quorin;

// No exception leaves the library.
template <class Call> static int32_t Guarded(Call call) {
  try {
    return call();
  } catch (...) {
    LOG(LogError, "Failed to malloc memory");
    return 0;
  }
}

static const Command* Find(const char* name, const Command* only = nullptr) {
  const Command* found = name ? FindCommand(name) : nullptr;
  if (only && found) found = StrCaseCompare(name, only->name) ? nullptr : only;
  if (!found) LOG(LogError, "Unknown command: %s", name ? name : "none");
  return found;
}

int32_t CLIENT_ParseData(const char* command, const char* json, void* out, uint32_t outSize, int32_t* returnedLength) {
  return Guarded([&] {
    const Command* found = Find(command);
    return found ? Parse(*found, json, out, outSize, returnedLength) : 0;
  });
}

int32_t CLIENT_PacketData(const char* command, const void* in, uint32_t inSize, char* out, uint32_t outSize) {
  return Guarded([&] {
    const Command* found = Find(command);
    return found ? Pack(*found, in, inSize, out, outSize) : 0;
  });
}

int32_t CLIENT_ParseIntelliSchemeData(const char* command, const char* json, void* out, uint32_t outSize,
                                      int32_t* returnedLength) {
  return Guarded([&] {
    const Command* found = Find(command, &RuleSchemes);
    return found ? Parse(*found, json, out, outSize, returnedLength) : 0;
  });
}

int32_t CLIENT_PacketIntelliSchemeData(const char* command, const void* in, uint32_t inSize, char* out,
                                       uint32_t outSize) {
  return Guarded([&] {
    const Command* found = Find(command, &RuleSchemes);
    return found ? Pack(*found, in, inSize, out, outSize) : 0;
  });
}

static bool AreGiven(const char* function, bool all) {
  if (!all) LOG(LogError, "%s: a parameter is missing", function);
  return all;
}
static int32_t Told(const char* function, bool good) {
  if (!good) LOG(LogError, "%s: the text can't be read, or not as a whole", function);
  return good;
}

int32_t CLIENT_ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, int32_t length, void* out,
                                   int32_t outSize) {
  const char* const name = __func__;
  if (!AreGiven(name, method && json && length && out && outSize > 0)) return 0;
  return Guarded([&] { return Told(name, ParseVideoInAnalyse(method, sceneClass, json, out, uint32_t(outSize))); });
}

int32_t CLIENT_ParseAnalyzerEventData(const char* json, int32_t, EventDataCallback callback, void* user) {
  const char* const name = __func__;
  if (!AreGiven(name, json && callback)) return 0;
  return Guarded([&] { return Told(name, ParseAnalyzerEventData(json, {callback, user})); });
}

int32_t CLIENT_ParseDataByCallback(const char* json, int32_t, EventDataCallback callback, void* user) {
  const char* const name = __func__;
  if (!AreGiven(name, json && callback)) return 0;
  return Guarded([&] { return Told(name, ParseDataByCallback(json, {callback, user})); });
}
