// Subscribes to snapshots with measurements: the temperatures of pigs.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ATTACH_CUSTOM_SNAP {
  uint32_t dwSize;
  int32_t Channel;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ATTACH_CUSTOM_SNAP) == 24);
void Map(Fields f, NET_IN_ATTACH_CUSTOM_SNAP& r);

struct NET_PIG_INFO {
  struct Rect Rect;
  uint32_t ID;
  float Temper[3];
  uint8_t Reserved[1024];
};

struct NET_PIG_TEMPER_DETAIL {
  uint32_t PigInfoNum;
  NET_PIG_INFO PigInfo[48];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_PIG_TEMPER_DETAIL) == 51716);

struct NET_CUSTOM_SNAP_INFO {
  int32_t Channel;
  DateTime Time;
  int32_t PicType;                 // 1 temperatures of pigs
  NET_PIG_TEMPER_DETAIL* pDetail;  // null unless PicType is 1
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_CUSTOM_SNAP_INFO) == 1064);
void Map(Fields f, NET_CUSTOM_SNAP_INFO& r);

struct CustomSnapSubscription {
  uint32_t SID, proc, Channel;
};
void Map(Fields f, CustomSnapSubscription& r);

struct CReqAttachCustomSnapPic : Subscribe<"CustomSnap.attachProc", NET_IN_ATTACH_CUSTOM_SNAP> {
  CReqAttachCustomSnapPic() { m_emProc = Proc::Id; }
};
struct CNotifyCustomSnapPic : Notified<"client.notifyCustomSnapData", NET_CUSTOM_SNAP_INFO> {};
struct CDetachReqCustomSnapPic : Detach<"CustomSnap.detachProc", CustomSnapSubscription> {};

}  // namespace Quorin
