#include "client.h"

#include <cxxabi.h>

#include "Utils/log.h"
#include "Utils/text.h"
#include "config/analysis/templates.h"
#include "config/command.h"
#include "config/rules/rule_list.h"
#include "delivery.h"

using namespace Quorin;

// Calls the function, and returns 0 if it throws, since callers in C can't catch exceptions.
template <class Call> static int32_t Guarded(Call call) {
  try {
    return call();
  } catch (const abi::__forced_unwind&) {
    throw;  // the thread is ending: the application has cancelled it, or its callback has called pthread_exit
  } catch (...) {
    LOG(LogError, "Failed to malloc memory");
    return 0;
  }
}

// Returns the command of this name. If there is none, logs an error and returns null. If `only` is given, any other
// command counts as unknown.
static const Command* Find(const char* name, const Command* only = nullptr) {
  const Command* found = name ? FindCommand(name) : nullptr;
  if (found && only) found = StrCaseCompare(name, only->name) == 0 ? only : nullptr;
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

static bool CheckParameters(const char* function, bool areGiven) {
  if (!areGiven) LOG(LogError, "%s: a parameter is missing", function);
  return areGiven;
}
static int32_t CheckResult(const char* function, bool good) {
  if (!good) LOG(LogError, "%s: the text can't be read, or not as a whole", function);
  return good;
}

int32_t CLIENT_ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, int32_t length, void* out,
                                   int32_t outSize) {
  const char* const name = __func__;
  if (!CheckParameters(name, method && json && length && out && outSize > 0)) return 0;
  return Guarded(
      [&] { return CheckResult(name, ParseVideoInAnalyse(method, sceneClass, json, out, uint32_t(outSize))); });
}

int32_t CLIENT_ParseAnalyzerEventData(const char* json, int32_t, EventDataCallback callback, void* user) {
  const char* const name = __func__;
  if (!CheckParameters(name, json && callback)) return 0;
  return Guarded([&] { return CheckResult(name, ParseAnalyzerEventData(json, {callback, user})); });
}

int32_t CLIENT_ParseDataByCallback(const char* json, int32_t, EventDataCallback callback, void* user) {
  const char* const name = __func__;
  if (!CheckParameters(name, json && callback)) return 0;
  return Guarded([&] { return CheckResult(name, ParseDataByCallback(json, {callback, user})); });
}
