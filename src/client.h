/* The functions of the library for C and any language that can call it. All may be called on any thread. A result of 0
 * means failure, and the log tells why (Utils/log_open.h).
 *
 * Records are the plain structs of the headers beside this one. A command's struct has its name, or names it in its
 * comment: search them for "IPConflict". The headers are C++20; other languages declare a struct themselves, and its
 * size stands behind it there. Fill a record with zeros before each reply that is read into it. Some records keep what
 * a reply lacks, as they also hold what only their caller sets:
 * - dwSize: the size of the record as the caller knows it, also in records inside it; 0 stands for today's.
 * - A pointer to a list of the caller's and, beside it, how many entries that has room for.
 *
 * Read a configuration before you change it: what a reply lacks is 0, false or empty in the record, and mostly written
 * back so. A member of type Given tells whether the one that it is named after was sent. Only what is given is written,
 * so set it together with that one. Where a member has a short copy and a long one, a flag beside them says that the
 * long one counts: set it when you change that one, and clear it when you change the other.
 *
 * Comments tell the numbers that stand for names. A name without a number reads as 0, whatever 0 stands for, unless the
 * comment tells another number for it. Numbers without a comment are the device's own.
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
 * filled; set it to 0 before, since some commands add to it, and some of one record leave it alone ("General"). Ask for
 * one channel: not every command reads the list of all that a device sends otherwise. */
QUORIN_API int32_t CLIENT_ParseData(const char* command, const char* json, void* out, uint32_t outSize,
                                    int32_t* returnedLength);

/* Writes the text that sets a configuration from the caller's records: the member "table" of what is sent with
 * "configManager.setConfig". One record mostly gives an object, also when it came in a list of channels: then its
 * "channel" has to be sent beside the table. 0 also when out is too small: 32 channels of "Encode" need 90 kB. */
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

/* Hands over all that a notification may hold: the events as above, and
 * - 0x1000000: a CFG_VIDEO_STAT_SUMMARY_INFO (config/analysis/counts.h)
 * - 0x1000001: the analysis rules, a RuleListInfo (config/rules/rule_list.h)
 * - 0x1000002: detected objects, as many ZQ_MSG_OBJECT as fit the size (zqprotocolstack/records/object.h)
 * - 0x1000003: queues, as many TrafficQueueState (zqprotocolstack/records/traffic_flow.h)
 * - 0x1000004: a TrafficFlowStatConfig (config/traffic/flow.h)
 * - 0x1000005: a NET_VIDEO_SYNOPSIS_ANALYSE_RULE (zqprotocolstack/synopsis/rule.h)
 * Five events have the numbers 0x1000001 to 0x1000005, too: the size tells them apart. */
QUORIN_API int32_t CLIENT_ParseDataByCallback(const char* json, int32_t length, EventDataCallback callback, void* user);

#ifdef __cplusplus
}
#endif
#endif
