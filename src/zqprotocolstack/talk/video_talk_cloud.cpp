#include "zqprotocolstack/talk/video_talk_cloud.h"

namespace Quorin {

void Map(Fields f, NET_IN_VIDEOTALK2CLOUD_ONRING& r) {
  if (r.nChannel != -1) f("Channel", r.nChannel);
  f("CallType", r.szCallType);
  const Fields cloud = f["OverSeasCloud"];
  cloud("DeviceClass", r.szDeviceClass);
  cloud("ErrorCode", r.dwErrorCode);
  cloud("LongNumber", r.szLongNumber);
  cloud("MaxConnectingTime", r.dwMaxConnectingTime);
  cloud("MaxLeaveWordTime", r.dwMaxLeaveWordTime);
  cloud("MaxRingTime", r.dwMaxRingTime);
  cloud("SN", r.szSN);
  cloud("ShortNumber", r.szShortNumber);
  cloud("LeaveType", r.szLeaveType);
  cloud["Video"].unlessEmpty("Mode", r.szVideoMode);
  cloud["Audio"].unlessEmpty("Mode", r.szAudioMode);
  f("CallId", r.szCallId);
}

static void Map(Fields f, NET_VIDEOTALK2CLOUD_FROM& r) {
  f.unlessEmpty("DeviceClass", r.szDeviceClass);
  f("SN", r.szSN);
  f("LongNumber", r.szLongNumber);
  f("ShortNumber", r.szShortNumber);
  f.unlessEmpty("CallResourcesType", r.szCallResourcesType);
}
static void Map(Fields f, NET_VIDEOTALK2CLOUD_TO& r) {
  f.unlessEmpty("LongNumber", r.szLongNumber);
  f.unlessEmpty("ShortNumber", r.szShortNumber);
  f.unlessEmpty("CallResourcesType", r.szCallResourcesType);
}
void Map(Fields f, NET_IN_VIDEOTALK2CLOUD_HANGUP& r) {
  f("CallType", r.szCallType);
  const Fields cloud = f["OverSeasCloud"];
  cloud("From", r.stuFrom);
  if (r.bToValid) cloud("To", r.stuTo);
  cloud.plusOne("HangupReason", r.emHangupReason);
  f("CallId", r.szCallId);
  if (r.nChannel != -1) f("Channel", r.nChannel);
}
void Map(Fields f, NET_OUT_VIDEOTALK2CLOUD_HANGUP& r) {
  f("CallType", r.szCallType);
  const Fields cloud = f["OverSeasCloud"];
  cloud("ErrorCode", r.dwErrorCode);
  cloud["CallForward"]("ShortNumber", r.szForwardShortNumber);
  cloud["CallForward"]("LongNumber", r.szForwardLongNumber);
}

void Map(Fields f, NET_IN_VIDEOTALK2CLOUD_ATTACH& r) { f("Channels", r.nChannels, r.nChannelCount); }
void Map(Fields f, NET_VIDEOTALK2CLOUD_EVENT_INFO& r) {
  f("Code", r.szCode);
  if (f.has("From", r.bFromValid)) {
    const Fields from = f["From"];
    from("DeviceClass", r.szFromDeviceClass);
    from("SN", r.szFromSN);
    from("ShortNumber", r.szFromShortNumber);
    from("LongNumber", r.szFromLongNumber);
  }
  if (f.has("To", r.bToValid)) {
    f["To"]("ShortNumber", r.szToShortNumber);
    f["To"]("LongNumber", r.szToLongNumber);
  }
  f("Channel", r.nChannel, -1);
  f("CallId", r.szCallId);
}

void Map(Fields f, NET_OUT_VIDEOTALK_MANAGER_CAPS& r) {
  constexpr Names classes = ",VTO,VTH,VTS,VTNC,VTA,VTT";
  const Fields caps = f["caps"], sip = caps["SIP"], cascade = sip["SIPCascade"];
  caps("Support", r.bSupport);
  caps("Protocol", r.emProtocol, r.nProtocolNum, ",SIP,DVRIP,RPC,VideoTalk2Cloud");
  sip("Class", r.emSIPClass, classes);
  caps["DVRIP"]("Class", r.emDVRIPClass, classes);
  caps["RPC"]("Class", r.emRPCClass, classes);
  caps["VideoTalk2Cloud"]("Class", r.emVideoTalk2CloudClass, classes);
  sip("SupportIssuedVTAList", r.bSupportIssuedVTAList);
  caps("SupportVTSBasicInfo", r.bSupportVTSBasicInfo);
  sip("StreamSupportRUDP", r.dwStreamSupportRUDP);
  cascade("SupportSIPCascade", r.bSupportSIPCascade);
  cascade["CascadeClientClass"]("All", r.bAll);
  cascade["CascadeClientClass"]("SecondaryVTO", r.bSecondaryVTO);
}

}  // namespace Quorin
