// Requests for data about how the cameras of a device are installed, such as their angles.
#pragma once
#include "zqprotocolstack/records/event_type.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_INSTALL_DIAGNOSTIC_CHANNEL {
  int32_t nChannel, nEventNum;
  EventTypeCode emEvent[32];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_INSTALL_DIAGNOSTIC_CHANNEL) == 392);
struct NET_OUT_INSTALL_DIAGNOSTIC_CAPS {
  uint32_t dwSize;
  int32_t nChannelNum;
  NET_INSTALL_DIAGNOSTIC_CHANNEL stuChannel[16];
};
static_assert(sizeof(NET_OUT_INSTALL_DIAGNOSTIC_CAPS) == 6280);
void Map(Fields f, NET_OUT_INSTALL_DIAGNOSTIC_CAPS& r);

struct NET_INSTALL_DIAGNOSTIC_FILTER {
  uint32_t dwSize;
  int32_t nChannelNum, nChannel[16];
  int32_t nEventNum;
  EventTypeCode emEvent[32];
};
void Map(Fields f, NET_INSTALL_DIAGNOSTIC_FILTER& r);

struct NET_INSTALL_DIAGNOSTIC_DATA {
  int32_t nPitchAngle, nYawAngle, nRollAngle, nQuality, nWidth, nHeight;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_INSTALL_DIAGNOSTIC_DATA) == 88);
struct NET_INSTALL_DIAGNOSTIC_RESULT {
  uint32_t nCode;  // code of an alarm (AlarmNameToCode), not of an event type
  int32_t nDataNum;
  NET_INSTALL_DIAGNOSTIC_DATA stuData[128];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_INSTALL_DIAGNOSTIC_RESULT) == 11528);
struct NET_INSTALL_DIAGNOSTIC_INFO {
  int32_t nChannel, nResultNum;
  NET_INSTALL_DIAGNOSTIC_RESULT stuResult[32];
};
void Map(Fields f, NET_INSTALL_DIAGNOSTIC_INFO& r);

struct CReqGetInstallDiagnosticStatCaps
    : Request<"installDiagnosticStat.getCaps", NoRecord, NET_OUT_INSTALL_DIAGNOSTIC_CAPS> {};

// Subscribes to the results. The caller passes the name of the method to the constructor. The library has no request
// that ends the subscription; applications define their own class, a Detach (zqprotocolstack/request.h).
struct CReqInstallDiagnosticStat : Attach<"", "client.notifyInstallDiagnosticInfo",
                                          LargeRecord<NET_INSTALL_DIAGNOSTIC_INFO>, NET_INSTALL_DIAGNOSTIC_FILTER> {
  explicit CReqInstallDiagnosticStat(const char* method) { SetMethod(method); }
};

}  // namespace Quorin
