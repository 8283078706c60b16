// Small services of cameras and video inputs: RTSP addresses, the mode of a panoramic camera, the small pictures in a
// composite picture, snapshots, and the timing of input signals.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CReqGetRtspUrlInstance : Instance<"StreamApp.factory.instance", NoRecord, Envelope::WithoutObject> {};
struct CReqGetRtspUrlDestroy : Acknowledged<"StreamApp.destroy"> {};
struct RtspUrlQuery {
  uint32_t channel;
};
void Map(Fields f, RtspUrlQuery& r);
struct RtspUrlList {
  uint32_t dwSize;
  int32_t channel;
  int32_t URLNum;
  char URLList[8][128];
};
static_assert(sizeof(RtspUrlList) == 1036);
void Map(Fields f, RtspUrlList& r);
struct CReqGetRtspUrl : Request<"StreamApp.getStreamURLList", RtspUrlQuery, RtspUrlList, Envelope::WithObject> {};

struct MediaModeInput {
  int32_t mode;  // 0 pictures, 1 recording, 2 live
};
void Map(Fields f, MediaModeInput& r);
struct ReqSetOrvanta360MediaMode : Order<"Orvanta360.setMediaMode", MediaModeInput> {};

struct PreviewChannelInput {
  uint32_t dwSize;
  int32_t Channel;
  PointU16 Point;
};
void Map(Fields f, PreviewChannelInput& r);
// Asks which of the small pictures in a composite picture is at a point.
struct CReqGetPreviewSmallChannelByPoint
    : Request<"VideoComposite.getPreviewSmallChannelByPoint", PreviewChannelInput, One<"Channel">> {};

struct SnapshotInput {
  uint32_t dwSize;
  uint32_t Channel;
  int32_t StreamType;  // 1 extra stream; any other value: main stream
  int32_t Reserved;
  DateTime Time;
};
static_assert(sizeof(SnapshotInput) == 40);
void Map(Fields f, SnapshotInput& r);
struct CReqVideoSnapshotGetPic : Order<"VideoSnapshot.getPic", SnapshotInput> {};

struct SrcCollectionInfo {
  uint32_t Width, Height, Fps, Scanformat, Lock;
  int32_t PixelClock;
  int32_t Htotal, Hactive, Hfp, Hsw, Hbp;  // total, visible, front porch, sync width, back porch
  int32_t Vtotal, Vactive, Vfp, Vsw, Vbp;
  int32_t Hspol, Vspol;
  uint32_t CropWidth, CropHeight;
  char SignalType[16];
  int32_t Channel;
  uint8_t Reserved[1020];
};
void Map(Fields f, SrcCollectionInfo& r);
struct CReqAttachSrcCollectionInfo  // accepts notifications of any name
    : Attach<"VideoInputManager.attachSrcCollectionInfo", "", List<"Info", SrcCollectionInfo>, One<"Channel">> {};
struct CReqDetachSrcCollectionInfo : Detach<"VideoInputManager.detachSrcCollectionInfo"> {};

}  // namespace Quorin
