#include "zqprotocolstack/dump.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

using Json::Value;

// The overloads of Show write a value or a record as JSON.
static void Show(Value& to, int32_t number) { to = number; }
static void Show(Value& to, double number) { to = number; }
static void Show(Value& to, Bool on) { to = bool(on); }
static void Show(Value& to, Bool8 on) { to = bool(on); }
static void Show(Value& to, Given on) { to = bool(on); }
template <size_t N> static void Show(Value& to, const char (&text)[N]) { to = std::string(text, strnlen(text, N)); }
static void Show(Value& to, const DateTime& time) { Write(to, time); }
static void Show(Value& to, const DateTimeEx& time) {
  Write(to, DateTimeMs{time.Year, time.Month, time.Day, time.Hour, time.Minute, time.Second, time.Millisecond});
}
template <size_t N> static void Show(Value& to, const uint8_t (&numbers)[N]) {
  for (size_t i = 0; i < N; ++i) to[int(i)] = int32_t(numbers[i]);
}
template <class T> static void ShowList(Value& to, const char* key, const T* items, int32_t count, int32_t room) {
  for (int32_t i = 0; items && i < std::min(count, room); ++i) Show(to[key][i], items[i]);
}

static void Show(Value& to, const Rect64& r) {
  Show(to["left"], int32_t(r.left));
  Show(to["top"], int32_t(r.top));
  Show(to["right"], int32_t(r.right));
  Show(to["bottom"], int32_t(r.bottom));
}
template <class Point>
requires requires(Point& r) { r.x; }
static void Show(Value& to, const Point& r) {
  Show(to["nx"], int32_t(int16_t(r.x)));
  Show(to["ny"], int32_t(int16_t(r.y)));
}

static void Show(Value& to, const ImageRefPath& r) {
  Show(to["dwOffSet"], int32_t(r.Offset));
  Show(to["dwFileLenth"], int32_t(r.Length));
  Show(to["wWidth"], r.Width);
  Show(to["wHeight"], r.Height);
  Show(to["bIsDetected"], int32_t(r.IsDetected.value));
  Show(to["byQulityScore"], r.QulityScore);
  Show(to["stuPoint"], r.stuPoint);
  to["nIndexInData"] = uint32_t(r.IndexInData);
}
static void Show(Value& to, const MEDIAFILE_IMAGE_PATH& r) {
  Show(to["dwFileLenth"], r.Length);
  Show(to["szFilePath"], r.FilePath);
}
static void Show(Value& to, const CandidateImages& r) {
  Show(to["nFileCount"], r.ImageNum);
  ShowList(to, "stFiles", r.Image, r.ImageNum, 48);
}

static void Show(Value& to, const ZQ_MSG_OBJECT& r) {
  Show(to["nObjectID"], r.ObjectID);
  Show(to["szObjectType"], r.ObjectType);
  Show(to["nConfidence"], r.Confidence);
  Show(to["nAction"], r.Action);
  Show(to["BoundingBox"], r.BoundingBox);
  Show(to["Center"], r.Center);
  Show(to["nPolygonNum"], r.ContourNum);
  ShowList(to, "Contour", r.Contour, r.ContourNum, 16);
  Show(to["rgbaMainColor"], int32_t(r.MainColor));
  Show(to["szText"], r.Text);
  Show(to["szObjectSubType"], r.Category);
  Show(to["wColorLogoIndex"], r.CarLogoIndex);
  Show(to["wSubBrand"], r.SubBrand);
  Show(to["bPicEnble"], r.HasImage);
  Show(to["stPicInfo"], r.Image);
  Show(to["bShotFrame"], r.ShotFrame);
  Show(to["bColor"], r.HasMainColor);
  Show(to["byTimeType"], r.TimeType);
  Show(to["stuCurrentTime"], r.CurrentTimeStamp);
  Show(to["stuStartTime"], r.StartTimeStamp);
  Show(to["stuEndTime"], r.EndTimeStamp);
  Show(to["stuOriginalBoundingBox"], r.OriginalBoundingBox);
  Show(to["stuSignBoundingBox"], r.SignBoundingBox);
  Show(to["dwCurrentSequence"], int32_t(r.CurrentSequence));
  Show(to["dwBeginSequence"], int32_t(r.BeginSequence));
  Show(to["dwEndSequence"], int32_t(r.EndSequence));
  to["nEndFileOffset"] = int64_t(r.EndFileOffset);
  Show(to["byColorSimilar"], r.ColorSimilar);
  Show(to["byUpperBodyColorSimilar"], r.UpperBodyColorSimilar);
  Show(to["byLowerBodyColorSimilar"], r.LowerBodyColorSimilar);
  Show(to["nRelativeID"], r.RelativeID);
  Show(to["wBrandYear"], r.BrandYear);
}

static void Show(Value& to, const FaceDbPersonInfo& r) {
  Show(to["szPersonName"], r.szPersonName);
  Show(to["wYear"], r.wYear);
  Show(to["byMonth"], r.byMonth);
  Show(to["byDay"], r.byDay);
  Show(to["bImportantRank"], r.bImportantRank);
  Show(to["bySex"], r.bySex);
  Show(to["szID"], r.szID);
  Show(to["wFacePicNum"], r.wFacePicNum);
  Show(to["byType"], r.byType);
  Show(to["byIDType"], r.byIDType);
  Show(to["byGlasses"], r.byGlasses);
  Show(to["byAge"], r.byAge);
  Show(to["szProvince"], r.szProvince);
  Show(to["szCity"], r.szCity);
  Show(to["szUID"], r.szUID);
  Show(to["szCountry"], r.szCountry);
  Show(to["byIsCustomType"], r.byIsCustomType);
  Show(to["szCustomType"], r.szCustomType);
  Show(to["szComment"], r.szComment);
  Show(to["szGroupID"], r.szGroupID);
  Show(to["emEmotion"], r.emEmotion);
  Show(to["emEye"], r.emEye);
  Show(to["emMouth"], r.emMouth);
  Show(to["emMask"], r.emMask);
  Show(to["emBeard"], r.emBeard);
  Show(to["nAttractive"], r.nAttractive);
  Show(to["szUUID"], r.szUUID);
}
static void Show(Value& to, const FaceCandidate&) { to["stPersonInfo"]; }
static void Show(Value& to, const FaceCandidateEx& r) {
  Show(to["stPersonInfo"], r.stPersonInfo);
  Show(to["bySimilarity"], r.bySimilarity);
  Show(to["byRange"], r.byRange);
  Show(to["stTime"], r.stTime);
  Show(to["szAddress"], r.szAddress);
  Show(to["nChannelID"], r.nChannelID);
}

static void ShowFace(Value& to, const MEDIAFILE_FACE_RECOGNITION_RECORD& r) {
  Value& image = to["stuImageInfo"];
  Show(image["nLength"], r.Length);
  Show(image["nWidth"], r.Width);
  Show(image["nHeight"], r.Height);
  Show(image["szFilePath"], r.FilePath);
  Show(to["emSex"], r.Sex);
  to["nAge"] = uint32_t(r.Age);
  Show(to["emEmotion"], r.Emotion);
  Show(to["emEye"], r.Eye);
  Show(to["emMouth"], r.Mouth);
  Show(to["emMask"], r.Mask);
  Show(to["emBeard"], r.Beard);
  Show(to["nAttractive"], r.Attractive);
}
static void Show(Value& to, const MEDIAFILE_FACE_RECOGNITION_RECORD& r) {
  Show(to["bGlobalScenePic"], r.IsGlobalScene);
  Show(to["stGlobalScenePic"], r.ImageInfo);
  Show(to["stuObject"], r.Object);
  Show(to["stObjectPic"], r.ObjectImage);
  Show(to["nCandidateNum"], r.CandidatesNum);
  ShowList(to, "stuCandidates", r.Candidates, r.CandidatesNum, 50);
  ShowList(to, "stuCandidatesPic", r.CandidatesImages, r.CandidatesNum, 50);
  ShowList(to, "stuCandidatesEx", r.CandidatesEx, r.CandidatesNum, 50);
  Show(to["stTime"], r.StartTime);
  Show(to["szAddress"], r.MachineAddress);
  Show(to["nChannelId"], r.Channel);
  Show(to["bUseCandidatesEx"], r.UseCandidatesEx);
  ShowFace(to["stuFaceInfoObject"], r);
  Show(to["stuFaceCenter"], r.Center);
  Show(to["nRecNo"], r.RecNo);
  Show(to["bRealUTC"], r.HasRealUTC);
  Show(to["stuStartTimeRealUTC"], r.StartTimeRealUTC);
  Show(to["stuEndTimeRealUTC"], r.EndTimeRealUTC);
}

static void Show(Value& to, const Stream::EventInfoEx& r) {
  Show(to["bRealUTC"], r.HasRealUTC.value);
  Show(to["stuRealUTC"], r.RealUTC);
  Show(to["bIsEventsTypeValid"], r.IsEventsTypeValid.value);
  to["szEventsType"] = r.EventsType;
}
static void Show(Value& to, const FaceCaptureAngle& r) {
  Value& angle = to["stuFaceCaptureAngle"];
  Show(angle["nPitch"], r.nPitch);
  Show(angle["nYaw"], r.nYaw);
  Show(angle["nRoll"], r.nRoll);
  for (int i = 0; i < 3; ++i) {
    Show(to["stuAngelRange"][i]["nMin"], r.stuAngelRange[i].nMin);
    Show(to["stuAngelRange"][i]["nMax"], r.stuAngelRange[i].nMax);
  }
}

bool DumpFaceRecognitionQueryResult(const FaceRecognitionQueryResult* r, Value& target) {
  if (!r) return false;
  Show(target["nRetNum"], r->nRetNum);
  ShowList(target, "pstuMediaFileInfo", r->pstuMediaFileInfo, r->nRetNum, r->nRetNum);
  return true;
}

bool DumpElevatorStateEvent(const Stream::ElevatorWorkInfo* r, Value& target) {
  if (!r) return false;
  Show(target["nChannelID"], r->Index);
  Show(target["nAction"], r->Action);
  Show(target["stuUTC"], r->UTC);
  target["nCurrentNumber"] = r->CurrentNumber;
  Show(target["stuEventInfoEx"], r->Info);
  Show(target["dbPTS"], r->PTS);
  Show(target["szElevatorFloor"], r->ElevatorFloor);
  target["nElevatorWorkState"] = r->ElevatorWorkState;
  target["nElevatorWorkSpeed"] = r->ElevatorWorkSpeed;
  Show(target["bIsCheckFloor"], r->IsCheckFloor.value);
  target["nDoorState"] = r->DoorState;
  Show(target["szTemperatureUnit"], r->TemperatureUnit);
  Show(target["szBrightness"], r->Brightness);
  Show(target["fTemperature"], double(r->Temperature));
  return true;
}

bool DumpElevatorMotionEvent(const Stream::ElevatorAlarm* r, Value& target) {
  if (!r) return false;
  Show(target["nChannelID"], r->Index);
  Show(target["nAction"], r->Action);
  Show(target["stuEventInfoEx"], r->Info);
  Show(target["stuUTC"], r->UTC);
  target["nEventID"] = r->EventID;
  Show(target["szName"], r->Name);
  Show(target["szAlarmType"], r->AlarmType);
  Show(target["dbPTS"], r->PTS);
  Show(target["dbMaxAccel"], r->MaxAccel);
  Show(target["dbMaxSpeed"], r->MaxSpeed);
  Show(target["dbSpeed"], r->Speed);
  Show(target["dbAccel"], r->Accel);
  Show(target["szUnderFloor"], r->UnderFloor);
  Show(target["szUpFloor"], r->UpFloor);
  Show(target["nCurrentTemperature"], r->CurrentTemperature);
  target["nPresetID"] = r->PresetID;
  return true;
}

bool DumpOpenDoorAbnormalEvent(const Stream::DoorStateDetection* r, Value& target) {
  if (!r) return false;
  Show(target["nChannelID"], r->Index);
  Show(target["nAction"], r->Action);
  Show(target["dbPTS"], r->PTS);
  Show(target["stuUTC"], r->UTC);
  Value& door = target["stuOpenDoorAbnormal"];
  Write(door["stuODTimeSection"], r->OpenDoorAbnormal.ODTimeSection);
  door["nLongTime"] = r->OpenDoorAbnormal.LongTime;
  return true;
}

bool DumpFaceCaptureAngleEvent(const FaceCaptureAngleEvent* r, Value& target) {
  if (!r) return false;
  Show(target["dwSize"], int32_t(r->dwSize));
  Show(target["nChannelID"], r->nChannelID);
  Show(target["PTS"], r->PTS);
  Show(target["UTC"], r->UTC);
  Show(target["nEventID"], r->nEventID);
  Show(target["nEventAction"], r->nEventAction);
  Show(target["nFaceCount"], r->nFaceCount);
  ShowList(target, "stuFaces", r->stuFaces, r->nFaceCount, 10);
  target["nPresetID"] = r->nPresetID;
  Show(target["stuEventInfoEx"], r->stuEventInfoEx);
  return true;
}

}  // namespace Quorin
