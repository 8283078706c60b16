// Connects the calls of an intercom device with a cloud, and reads which protocols and kinds of intercoms a device
// supports. An nChannel of -1 stands for no channel.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_VIDEOTALK2CLOUD_ONRING {
  uint32_t dwSize;
  int32_t nChannel;
  char szCallType[32], szDeviceClass[16];
  uint32_t dwErrorCode;
  char szLongNumber[32];
  uint32_t dwMaxConnectingTime, dwMaxLeaveWordTime, dwMaxRingTime;
  char szSN[32], szShortNumber[32], szLeaveType[16], szVideoMode[32], szAudioMode[32];
  uint8_t byReserved[1024];
  char szCallId[64];
};
static_assert(sizeof(NET_IN_VIDEOTALK2CLOUD_ONRING) == 1336);
void Map(Fields f, NET_IN_VIDEOTALK2CLOUD_ONRING& r);

struct NET_VIDEOTALK2CLOUD_FROM {
  char szDeviceClass[16], szSN[32], szLongNumber[32], szShortNumber[32], szCallResourcesType[16];
  uint8_t byReserved[1024];
};
struct NET_VIDEOTALK2CLOUD_TO {
  char szLongNumber[32], szShortNumber[32], szCallResourcesType[16];
  uint8_t byReserved[1024];
};
struct NET_IN_VIDEOTALK2CLOUD_HANGUP {
  uint32_t dwSize;
  int32_t nChannel;
  char szCallType[32];
  NET_VIDEOTALK2CLOUD_FROM stuFrom;
  NET_VIDEOTALK2CLOUD_TO stuTo;
  Bool bToValid;
  int32_t emHangupReason;  // the number in the JSON plus 1; 0 is not written
  uint8_t byReserved[1024];
  char szCallId[64];
};
static_assert(sizeof(NET_IN_VIDEOTALK2CLOUD_HANGUP) == 3392);
void Map(Fields f, NET_IN_VIDEOTALK2CLOUD_HANGUP& r);
struct NET_OUT_VIDEOTALK2CLOUD_HANGUP {
  uint32_t dwSize;
  char szCallType[32];
  uint32_t dwErrorCode;
  char szForwardShortNumber[32], szForwardLongNumber[32];
  uint8_t byReserved[2052];
};
static_assert(sizeof(NET_OUT_VIDEOTALK2CLOUD_HANGUP) == 2156);
void Map(Fields f, NET_OUT_VIDEOTALK2CLOUD_HANGUP& r);

struct NET_IN_VIDEOTALK2CLOUD_ATTACH {
  uint32_t dwSize;
  int32_t nChannelCount, nChannels[1024];
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_VIDEOTALK2CLOUD_ATTACH) == 4120);
void Map(Fields f, NET_IN_VIDEOTALK2CLOUD_ATTACH& r);

struct NET_VIDEOTALK2CLOUD_EVENT_INFO {
  char szCode[128];
  Given32 bFromValid;
  char szFromDeviceClass[32], szFromSN[256], szFromShortNumber[32], szFromLongNumber[32];
  uint8_t byReserved1[1024];
  Given32 bToValid;
  char szToShortNumber[32], szToLongNumber[32];
  uint8_t byReserved2[1024];
  int32_t nChannel;
  char szCallId[64];
  uint8_t byReserved3[1024];
};
static_assert(sizeof(NET_VIDEOTALK2CLOUD_EVENT_INFO) == 3692);
void Map(Fields f, NET_VIDEOTALK2CLOUD_EVENT_INFO& r);

struct NET_OUT_VIDEOTALK_MANAGER_CAPS {  // em...Class: 1 VTO, 2 VTH, 3 VTS, 4 VTNC, 5 VTA, 6 VTT
  uint32_t dwSize;
  Bool bSupport;
  int32_t emSIPClass, emDVRIPClass, emRPCClass;
  int32_t nProtocolNum, emProtocol[16];  // emProtocol: 1 SIP, 2 DVRIP, 3 RPC, 4 cloud
  Bool bSupportIssuedVTAList, bSupportVTSBasicInfo;
  int32_t emVideoTalk2CloudClass;
  uint32_t dwStreamSupportRUDP;
  Bool bSecondaryVTO, bAll;
  uint8_t byReserved1[128];
  Bool bSupportSIPCascade;
  uint8_t byReserved2[124];
};
static_assert(sizeof(NET_OUT_VIDEOTALK_MANAGER_CAPS) == 368);
void Map(Fields f, NET_OUT_VIDEOTALK_MANAGER_CAPS& r);

struct CReqOnRingVideoTalk2Cloud : Request<"VideoTalk2Cloud.onRing", NET_IN_VIDEOTALK2CLOUD_ONRING> {};
struct CReqHangupVideoTalk2Cloud
    : Request<"VideoTalk2Cloud.hangup", NET_IN_VIDEOTALK2CLOUD_HANGUP, NET_OUT_VIDEOTALK2CLOUD_HANGUP> {};
struct CReqAttachVideoTalk2Cloud
    : Attach<"VideoTalk2Cloud.attach", "client.notifyEventVideoTalk", NET_VIDEOTALK2CLOUD_EVENT_INFO,
             NET_IN_VIDEOTALK2CLOUD_ATTACH, Proc::Session> {};
struct CReqDetachVideoTalk2Cloud : Detach<"VideoTalk2Cloud.detach", One<"SID", uint32_t>, Proc::Session> {};
struct CReqVideoTalkManagerGetCaps : NeedsParams<"VideoTalkManager.getCaps", NoRecord, NET_OUT_VIDEOTALK_MANAGER_CAPS> {
};

}  // namespace Quorin
