// Functions that convert records to JSON, and the records that only they use. The JSON members have names that
// applications rely on, such as "dwFileLenth". They often differ from the names of the fields, and from those that
// devices send. Each function returns false when `r` is null.
#pragma once
#include "zqprotocolstack/search/face_files.h"
#include "zqprotocolstack/stream/access/doors.h"
#include "zqprotocolstack/stream/places/stations.h"

namespace Quorin {

struct FaceRecognitionQueryResult {
  uint32_t dwSize;
  int32_t nRetNum;
  const MEDIAFILE_FACE_RECOGNITION_RECORD* pstuMediaFileInfo;
};

struct FaceCaptureAngle {
  int32_t nPitch, nYaw, nRoll;
  struct {
    int32_t nMin, nMax;
  } stuAngelRange[3];
};
struct FaceCaptureAngleEvent {
  uint32_t dwSize;
  int32_t nChannelID;
  double PTS;
  DateTimeEx UTC;
  int32_t nEventID, nEventAction;
  int32_t nFaceCount;
  FaceCaptureAngle stuFaces[10];
  uint32_t nPresetID;
  Stream::EventInfoEx stuEventInfoEx;
};

bool DumpFaceRecognitionQueryResult(const FaceRecognitionQueryResult* r, Json::Value& target);
bool DumpElevatorStateEvent(const Stream::ElevatorWorkInfo* r, Json::Value& target);
bool DumpElevatorMotionEvent(const Stream::ElevatorAlarm* r, Json::Value& target);
bool DumpOpenDoorAbnormalEvent(const Stream::DoorStateDetection* r, Json::Value& target);
bool DumpFaceCaptureAngleEvent(const FaceCaptureAngleEvent* r, Json::Value& target);

}  // namespace Quorin
