/* The functions of the library for C and any language that can call it. All may be called on any thread. A result of 0
 * means failure, and the log tells why (Utils/log_open.h).
 *
 * Records are the plain structs of the headers beside this one. A command's struct has its name, or names it in its
 * comment: search them for "IPConflict". The headers are C++20; other languages declare a struct themselves, and its
 * size stands behind it there. Fill a record with zeros before each reply that is read into it. Some records keep what
 * a reply lacks, as they also hold what only their caller sets:
 * - dwSize: the size of the record as the caller knows it. Records in it have one of their own; 0 stands for today's.
 * - A pointer to a list of the caller's and, beside it, how many entries that has room for.
 *
 * A record holds what the library knows. Members of a text that it has no field for, and analysis rules of types that
 * it doesn't know, are gone once the record is written back. */
#ifndef QUORIN_CLIENT_H
#define QUORIN_CLIENT_H
#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif
#define QUORIN_API __attribute__((visibility("default")))

/* Reads a device's reply to "configManager.getConfig" for one of the configuration commands ("Encode", "NTP" ...) into
 * the caller's record, or into as many records as outSize holds. returnedLength, if given, tells how many bytes were
 * filled; set it to 0 before, since some commands add to it. */
QUORIN_API int32_t CLIENT_ParseData(const char* command, const char* json, void* out, uint32_t outSize,
                                    int32_t* returnedLength);

/* Writes the text that sets a configuration from the caller's records: the member "table" of what is sent with
 * "configManager.setConfig". 0 also when out is too small: 32 channels of "Encode" need 90 kB. */
QUORIN_API int32_t CLIENT_PacketData(const char* command, const void* in, uint32_t inSize, char* out, uint32_t outSize);

/* The same for the rules of several analysis schemes: one rule list for each. For "VideoAnalyseRule" only. */
QUORIN_API int32_t CLIENT_ParseIntelliSchemeData(const char* command, const char* json, void* out, uint32_t outSize,
                                                 int32_t* returnedLength);
QUORIN_API int32_t CLIENT_PacketIntelliSchemeData(const char* command, const void* in, uint32_t inSize, char* out,
                                                  uint32_t outSize);

/* Reads what a device proposes for the analysis of a video input: see config/analysis/templates.h. The text ends with a
 * zero byte, whatever length says. */
QUORIN_API int32_t CLIENT_ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, int32_t length,
                                              void* out, int32_t outSize);

/* Receives what a notification holds: its type and its structure, which is gone when the function returns. reserved is
 * null, reserved2 is 0, and user is what the caller gave. */
typedef void (*EventDataCallback)(uint32_t type, void* data, uint32_t size, void* reserved, int32_t reserved2,
                                  void* user);

/* Hands each intelligent event of a device's notification to the callback, with the number of its type. The text ends
 * with a zero byte, whatever length says. It holds the events alone, as {"Event":[...]} or {"EventList":[...]}: whole
 * notifications are read by CReqRealPicture (zqprotocolstack/events/notification.h) and CReqListenEvent
 * (zqprotocolstack/stream/listener.h). EventTypeCodeToName (Texts/dictionary.h) names a type. */
QUORIN_API int32_t CLIENT_ParseAnalyzerEventData(const char* json, int32_t length, EventDataCallback callback,
                                                 void* user);

/* The same for all that a notification may hold besides events: analysis rules (type 0x1000001), statistics (0x1000000
 * and 0x1000003) and detected objects (0x1000002). */
QUORIN_API int32_t CLIENT_ParseDataByCallback(const char* json, int32_t length, EventDataCallback callback, void* user);

#ifdef __cplusplus
}
#endif
#endif
