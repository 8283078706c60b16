/* The library's functions for C and for any language that can call C functions. They may be called on any thread. All
 * return 0 on failure, and the log says why (Utils/log_open.h).
 *
 * Records are plain structs, declared in the headers beside this one. To find the struct of a command such as
 * "IPConflict", search the headers for that name: the struct's name contains it, or a comment mentions it. The headers
 * are C++20. For another language, declare the struct again; a static_assert behind most C++ structs gives the size.
 *
 * Fill a record with zeros before each reply that is read into it, since some members keep their old values when the
 * reply lacks them. Then set the members that only the caller can set:
 * - dwSize: the size of the struct in the headers that the caller was compiled with. Set it also in the records inside
 *   the record that have this member. 0 stands for the size in the library's own version.
 * - A pointer to an array that the caller owns and, beside it, the number of elements that the array can hold.
 *
 * Read a configuration before you change it, and write back the record that was read. A member that the reply lacks
 * reads as 0, false or empty, unless its comment says otherwise, and is mostly written back like that. A flag of type
 * Given, Given32 or ExactGiven says whether the reply had the member that the flag is named after. That member is only
 * written if the flag is set, so set both. Some values have a short member and a longer one that was added later, with
 * a flag beside them: set the flag when you change the longer member, and clear it when you change the short one.
 *
 * Where a device sends a name, the record holds a code, and a comment lists the codes ("1 left, 2 right"). A name
 * without a code reads as 0, even if 0 stands for another name, unless the comment says otherwise. Integers without a
 * comment are sent by the device as they are.
 *
 * The comments say what a missing member, null and an unknown name read as. They don't say how the library reads values
 * that no device sends, such as a string in place of a number, or a negative number in place of a code.
 *
 * A record can't hold members of the reply that the library doesn't know, nor analysis rules of unknown types. These
 * are missing in the text that is written from the record. The library relies on the device to keep the members that an
 * object in the text lacks. But an array in the text replaces the whole array on the device, so the device loses the
 * rules of unknown types.
 *
 * Most arrays without elements are missing in the text, too, so the device keeps its old elements. To delete the last
 * one, add the empty array to the text. */
#ifndef QUORIN_CLIENT_H
#define QUORIN_CLIENT_H
#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif
#define QUORIN_API __attribute__((visibility("default")))

/* Reads a device's reply to "configManager.getConfig" into the caller's record, or into as many records as fit into
 * outSize bytes. command is the name of the configuration, such as "Encode" or "NTP". Ask the device for one channel:
 * without a channel it sends an array of all channels. Most commands that can't read such an array fail.
 *
 * Some commands read something else:
 * - The reply to another method. Then command is mostly the name of the method, such as "encode.getCaps".
 * - An object with a member that has the name of the command: "WaterMark" reads {"WaterMark":{...}}. Only "IVSFramRule"
 *   reads a member with another name, "VideoAnalyseRule".
 *
 * *returnedLength becomes the number of bytes that were filled. Set it to 0 before the call, since some commands treat
 * it in another way:
 * - Many add the number to the old value.
 * - Some that fill a single record, such as "General", leave the old value.
 * - A few return the current size of a single record, even if the caller's dwSize is smaller.
 * - "AudioDetect" and "Lighting" return for an array the size of all records that fit into outSize.
 * returnedLength may be null, except for "Lighting_V2". */
QUORIN_API int32_t CLIENT_ParseData(const char* command, const char* json, void* out, uint32_t outSize,
                                    int32_t* returnedLength);

/* Writes the caller's records as the JSON text that changes a configuration: the value of the member "table" in a
 * request "configManager.setConfig". Also returns 0 if out is too small: 32 channels of "Encode" may need more than
 * 300 kB.
 *
 * A single record is mostly written as an object, even if it was read from an array of channels. The request must then
 * have the member "channel" beside "table". Commands that read an object such as {"WaterMark":{...}} write one,
 * too. */
QUORIN_API int32_t CLIENT_PacketData(const char* command, const void* in, uint32_t inSize, char* out, uint32_t outSize);

/* Like CLIENT_ParseData, for a device that has several analysis schemes: reads the rules of each scheme into one of the
 * caller's rule lists (RuleListInfo in config/rules/rule_list.h). command must be "VideoAnalyseRule". */
QUORIN_API int32_t CLIENT_ParseIntelliSchemeData(const char* command, const char* json, void* out, uint32_t outSize,
                                                 int32_t* returnedLength);
/* Like CLIENT_PacketData, for a device that has several analysis schemes: writes the caller's rule lists, one for each
 * scheme. command must be "VideoAnalyseRule". */
QUORIN_API int32_t CLIENT_PacketIntelliSchemeData(const char* command, const void* in, uint32_t inSize, char* out,
                                                  uint32_t outSize);

/* Reads the analysis settings that a device proposes for a video input. config/analysis/templates.h lists the methods
 * and their records. json must end with a zero byte: length is ignored, but must not be 0. */
QUORIN_API int32_t CLIENT_ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, int32_t length,
                                              void* out, int32_t outSize);

/* Receives one record of a notification. type says which struct data points to, and size is the size of the record,
 * which is released when the callback returns. reserved is always null, reserved2 is always 0, and user is the pointer
 * that the caller passed along with the callback. */
typedef void (*EventDataCallback)(uint32_t type, void* data, uint32_t size, void* reserved, int32_t reserved2,
                                  void* user);

/* Passes the events of a device's notification to the callback, each with the code of its type. The function
 * EventTypeCodeToName (Texts/dictionary.h) returns the name for a code. Events of unknown types are skipped, and so are
 * all events after the 128th.
 *
 * json holds only the events, as {"Event":[...]} or {"EventList":[...]}, and must end with a zero byte; length is
 * ignored. Most events get the channel -1, since the channel is in another part of the notification. To read a whole
 * notification, use the class CReqRealPicture (zqprotocolstack/events/notification.h) or CReqListenEvent
 * (zqprotocolstack/stream/listener.h). */
QUORIN_API int32_t CLIENT_ParseAnalyzerEventData(const char* json, int32_t length, EventDataCallback callback,
                                                 void* user);

/* Passes everything to the callback that a notification may hold: its events, like CLIENT_ParseAnalyzerEventData, and
 * these records, each with its type:
 * - 0x1000000: a CFG_VIDEO_STAT_SUMMARY_INFO (config/analysis/counts.h)
 * - 0x1000001: the analysis rules, a RuleListInfo (config/rules/rule_list.h)
 * - 0x1000002: an array of detected objects, each a ZQ_MSG_OBJECT (zqprotocolstack/records/object.h)
 * - 0x1000003: an array of queues, each a TrafficQueueState (zqprotocolstack/records/traffic_flow.h)
 * - 0x1000004: a TrafficFlowStatConfig (config/traffic/flow.h)
 * - 0x1000005: a NET_VIDEO_SYNOPSIS_ANALYSE_RULE (zqprotocolstack/synopsis/rule.h)
 * For an array, size is the size of all its elements together. If the array of queues is empty, size is 0 and data is
 * null. Five event types have the codes 0x1000001 to 0x1000005, too: compare size to tell them from these records.
 *
 * If a notification holds several of these, the function may return 1 although one of them couldn't be read, or 0
 * although the callback received others. If it only holds an empty list of rules, the callback receives that list, but
 * the function returns 0. */
QUORIN_API int32_t CLIENT_ParseDataByCallback(const char* json, int32_t length, EventDataCallback callback, void* user);

#ifdef __cplusplus
}
#endif
#endif
