#include "client.h"

#include "Utils/log.h"
#include "Utils/text.h"
#include "config/analysis/templates.h"
#include "config/command.h"
#include "config/rules/rule_list.h"
#include "zqprotocolstack/events/delivery.h"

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

int32_t CLIENT_ParseData(const char* command, const char* json, void* out, uint32_t outSize, int32_t* returnedLength) {
  return Guarded([&] {
    const Command* found = command ? FindCommand(command) : nullptr;
    return found ? Parse(*found, json, out, outSize, returnedLength) : 0;
  });
}

int32_t CLIENT_PacketData(const char* command, const void* in, uint32_t inSize, char* out, uint32_t outSize) {
  return Guarded([&] {
    const Command* found = command ? FindCommand(command) : nullptr;
    return found ? Pack(*found, in, inSize, out, outSize) : 0;
  });
}

static bool IsForSchemes(const char* command) { return command && StrCaseCompare(command, RuleSchemes.name) == 0; }

int32_t CLIENT_ParseIntelliSchemeData(const char* command, const char* json, void* out, uint32_t outSize,
                                      int32_t* returnedLength) {
  return Guarded([&] { return IsForSchemes(command) ? Parse(RuleSchemes, json, out, outSize, returnedLength) : 0; });
}

int32_t CLIENT_PacketIntelliSchemeData(const char* command, const void* in, uint32_t inSize, char* out,
                                       uint32_t outSize) {
  return Guarded([&] { return IsForSchemes(command) ? Pack(RuleSchemes, in, inSize, out, outSize) : 0; });
}

int32_t CLIENT_ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, int32_t length, void* out,
                                   int32_t outSize) {
  if (!method || !json || !length || !out || outSize <= 0) return 0;
  return Guarded([&] { return ParseVideoInAnalyse(method, sceneClass, json, out, uint32_t(outSize)); });
}

int32_t CLIENT_ParseAnalyzerEventData(const char* json, int32_t, EventDataCallback callback, void* user) {
  return Guarded([&] { return json && callback ? ParseAnalyzerEventData(json, {callback, user}) : 0; });
}

int32_t CLIENT_ParseDataByCallback(const char* json, int32_t, EventDataCallback callback, void* user) {
  return Guarded([&] { return json && callback ? ParseDataByCallback(json, {callback, user}) : 0; });
}
