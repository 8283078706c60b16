// Subscriptions to the live results of a video analysis: the tracks of objects, and the objects and events in each
// picture. The memory that the records point to is valid until the next notification.
#pragma once
#include "zqprotocolstack/records/analysed_object.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ATTACH_VIDEO_ANALYSE_PROC {
  uint32_t dwSize;
  int32_t nChannel;
  uint64_t Reserved[2];
};
static_assert(sizeof(NET_IN_ATTACH_VIDEO_ANALYSE_PROC) == 24);
void Map(Fields f, NET_IN_ATTACH_VIDEO_ANALYSE_PROC& r);
using NET_IN_ATTACH_VIDEO_TRACK_PROC = NET_IN_ATTACH_VIDEO_ANALYSE_PROC;

struct NET_VIDEO_TRACK_OBJECT {
  char szObjectUUID[128];
  int32_t nObjectTypes[32], nObjectTypeNum;  // nObjectTypes: 0 to 3, -1 any other
  Rect stuBoundingBox;
};
static_assert(sizeof(NET_VIDEO_TRACK_OBJECT) == 276);
struct TrackedShip {
  uint32_t nID;
  int32_t nConfidence;
  double dbLongitude, dbLatitude, dbHeadingAngle;
  PointU16 stuObjectPosition;
  uint8_t Reserved[60];
};
struct NET_VIDEO_TRACK_OBJECT_EX {
  int32_t nAngle[3], nSpeed;
  TrackedShip stuAISFuseObject;  // AIS is the system by which ships report their positions
  double dbCenterPoints[3];
  uint8_t Reserved[888];
};
static_assert(sizeof(NET_VIDEO_TRACK_OBJECT_EX) == 1024);
struct NET_VIDEO_TRACK_INFO {
  uint32_t dwSize;
  int32_t nChannel;
  NET_VIDEO_TRACK_OBJECT stuTrackObject[128];
  int32_t nTrackObjectNum;
  NET_VIDEO_TRACK_OBJECT_EX* pstuTrackObjectEx;  // pstuTrackObjectEx[i] belongs to stuTrackObject[i]
  uint8_t Reserved[248];
};
static_assert(sizeof(NET_VIDEO_TRACK_INFO) == 35600);
void Map(Fields f, NET_VIDEO_TRACK_INFO& r);

struct NET_VIDEO_ANALYSE_INFO {
  int32_t nChannel;
  double dbPTS;
  DateTimeEx stuUTC;
  uint32_t nUTCMS, nSequence;
  NET_VIDEO_ANALYSE_OBJECT* pstuObjects;
  int32_t nObjectNum;
  int32_t nEventNum;        // 0 if the device sends an empty list of objects: then the events aren't read
  int32_t emEventType[32];  // 1115 (CollisionConflict) for each event: events of other types are left out
  void* pstuEventList[32];  // each event is a NET_DEV_EVENT_COLLISION_CONFLICT_INFO
  uint8_t Reserved[1664];
};
static_assert(sizeof(NET_VIDEO_ANALYSE_INFO) == 2128);
void Map(Fields f, NET_VIDEO_ANALYSE_INFO& r);

struct NET_VIDEO_ANALYSE_TEXT {
  char* pszText;     // a single line that ends in a newline
  int32_t nTextLen;  // without the terminating zero
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_VIDEO_ANALYSE_TEXT) == 264);
inline void Map(Fields, NET_VIDEO_ANALYSE_TEXT&) {}

struct CAttachVideoAnalyseTrackProc : Attach<"devVideoAnalyse.attachTrackProc", "client.notifyVideoTrackInfo",
                                             NET_VIDEO_TRACK_INFO, NET_IN_ATTACH_VIDEO_TRACK_PROC> {};
struct CDetachVideoAnalyseTrackProc : Detach<"devVideoAnalyse.detachTrackProc", One<"SID">> {};
struct CAttachVideoAnalyseAnalyseProc : Attach<"devVideoAnalyse.attachAnalyseProc", "client.notifyVideoAnalyse",
                                               NET_VIDEO_ANALYSE_INFO, NET_IN_ATTACH_VIDEO_ANALYSE_PROC> {};
// Stores the "params" of a notification as JSON text, without reading them into a NET_VIDEO_ANALYSE_INFO.
class CAttachVideoAnalyseAnalyseProcEx : public Attach<"devVideoAnalyse.attachAnalyseProc", "client.notifyVideoAnalyse",
                                                       NET_VIDEO_ANALYSE_TEXT, NET_IN_ATTACH_VIDEO_ANALYSE_PROC> {
  bool ReadNotice(const Json::Value& params) override;
};
struct CDetachVideoAnalyseAnalyseProc : Detach<"devVideoAnalyse.detachAnalyseProc", One<"SID">> {};

}  // namespace Quorin
