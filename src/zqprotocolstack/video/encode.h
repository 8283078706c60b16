// Requests to the encoders of a device: their state, and encoding plans, which consist of a resolution, a bit rate, an
// expected time and a capacity. Also has records for lists of configurations, capabilities, channels and bit rates.
// emResolution and emResolutionTypes have the codes that ResolutionNameToCode (Texts/resolution.h) returns.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_ENCODE_PLAN {
  uint32_t dwSize;
  uint32_t nChannel, nExpectTime, nCapacity;
};
void Map(Fields f, NET_IN_GET_ENCODE_PLAN& r);
struct NET_OUT_GET_ENCODE_PLAN {
  uint32_t dwSize;
  int32_t nResolutionTypeNum, emResolutionTypes[64];
  int32_t emResolution;
  uint32_t nBitRate;
};
void Map(Fields f, NET_OUT_GET_ENCODE_PLAN& r);

struct NET_IN_GET_ENCODE_PLAN_BY_RESOLUTION {
  uint32_t dwSize;
  uint32_t nChannel;
  int32_t emResolution;
  uint32_t nBitRate, nCapacity;
};
void Map(Fields f, NET_IN_GET_ENCODE_PLAN_BY_RESOLUTION& r);
struct NET_OUT_GET_ENCODE_PLAN_BY_RESOLUTION {
  uint32_t dwSize;
  uint32_t nExpectTime;
};
void Map(Fields f, NET_OUT_GET_ENCODE_PLAN_BY_RESOLUTION& r);

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_ENCODE_CONFIG_ITEM {
  char szCompression[8];
  int32_t nPolicy;
  Bool8 bEnable;
  int32_t nWidth, nHeight;
  float fFPS;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_ENCODE_CONFIG_ITEM) == 32);
struct NET_ENCODE_CONFIG_LIST {
  uint32_t Reserved1;
  int32_t nChannel;
  CountOrNone nConfigNum;
  uint32_t Reserved2;
  NET_ENCODE_CONFIG_ITEM stuConfig[64];
};
void Map(Fields f, NET_ENCODE_CONFIG_LIST& r);

struct NET_ENCODE_CAPS_VALUE {
  uint32_t Reserved;
  int32_t nValue;
};
struct NET_ENCODE_CAPS_LIST {
  uint32_t Reserved;
  int32_t nCapsNum;
  NET_ENCODE_CAPS_VALUE stuCaps[64];
};
bool Map(Fields f, NET_ENCODE_CAPS_LIST& r);

struct NET_ENCODE_CHANNEL_LIST {
  uint32_t Reserved;
  int32_t nChannelNum, nChannels[1024];
};
void Map(Fields f, NET_ENCODE_CHANNEL_LIST& r);

struct NET_ENCODE_BITRATE_LIST {
  uint32_t Reserved;
  int32_t nBitrateNum, nBitrates[1024];
};
void Map(Fields f, NET_ENCODE_BITRATE_LIST& r);

struct CReqEncodeInstance : Instance<"encode.factory.instance"> {};
struct CReqEncodeDestroy : Order<"encode.destroy"> {};
struct CReqEncodeGetWholeState : NeedsNoResult<"encode.getWholeState", NoRecord, One<"state">> {};

template <Key method, class In, class Out> class EncodePlanRequest
    : public Request<method, CallersRecord<In>, CallersRecord<Out>, Envelope::WithoutObject> {
 protected:
  bool PacketParams(Json::Value& root) override {  // without an input record, the request is sent without parameters
    return !this->m_stuIn.record ||
           Request<method, CallersRecord<In>, CallersRecord<Out>, Envelope::WithoutObject>::PacketParams(root);
  }
};
struct CReqEncodePlan : EncodePlanRequest<"encode.getEncodePlan", NET_IN_GET_ENCODE_PLAN, NET_OUT_GET_ENCODE_PLAN> {};
struct CReqEncodePlanByResolution
    : EncodePlanRequest<"encode.getEncodePlanByResolution", NET_IN_GET_ENCODE_PLAN_BY_RESOLUTION,
                        NET_OUT_GET_ENCODE_PLAN_BY_RESOLUTION> {};

}  // namespace Quorin
