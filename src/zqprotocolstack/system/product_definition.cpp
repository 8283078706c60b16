#include "zqprotocolstack/system/product_definition.h"

#include <algorithm>

#include "Mapping/mask.h"
#include "Utils/text.h"

namespace Quorin {

static void ReadNumbers(Fields f, NET_PRODUCT_DEFINITION_INFO& r) {
  f("VideoInputChannels", r.VideoInputChannels);
  f("VideoOutputChannels", r.VideoOutputChannels);
  f("RemoteDecodeChannels", r.RemoteDecodeChannels);
  f("Device", r.Device);
  f("Vendor", r.Vendor);
  f("OEMVersion", r.OEMVersion);
  f("MajorVersion", r.MajorVersion);
  f("MinorVersion", r.MinorVersion);
  f("Revision", r.Revision);
  f("WebVersion", r.WebVersion);
  f("DefaultLanguage", r.DefaultLanguage);
  f("BuildDateTime", r.BuildDateTime);
  f("AudioInputChannels", r.AudioInputChannels);
  f("AudioOutputChannels", r.AudioOutputChannels);
  f("IsGeneralRecord", r.IsGeneralRecord);
  f("IsLocalStore", r.IsLocalStore);
  f("IsRemoteStore", r.IsRemoteStore);
  f("IsLocalurgentStore", r.IsLocalurgentStore);
  f("IsRealtimeCompress", r.IsRealtimeCompress);
  MapMask(f["VideoStandards"], r.VideoStandards, "PAL,NTSC");
  f("DefaultVideoStandard", r.DefaultVideoStandard, Names("PAL,NTSC").ignoreUnknown());
  f("MaxExtraStream", r.MaxExtraStream);
  f("RemoteRecordChannels", r.RemoteRecordChannels);
  f("RemoteSnapChannels", r.RemoteSnapChannels);
  f("RemoteVideoAnalyseChannels", r.RemoteVideoAnalyseChannels);
  f("RemoteTransmitChannels", r.RemoteTransmitChannels);
  f("RemoteTransmitFileChannels", r.RemoteTransmitFileChannels);
  f("StreamTransmitChannels", r.StreamTransmitChannels);
  f("StreamReadChannels", r.StreamReadChannels);
  f("MaxStreamSendBitrate", r.MaxStreamSendBitrate);
  f("MaxStreamRecvBitrate", r.MaxStreamRecvBitrate);
  f("CompressOldFile", r.CompressOldFile);
  f("RAID", r.RAID);
  f("MaxPreRecordTime", r.MaxPreRecordTime);
  f("IsPtzAlarm", r.IsPtzAlarm);
  f("HasPtz", r.HasPtz);
  f("ATM", r.ATM);
  f("3G", r._3G);
  const Fields keyboard = f["Faceboard"];
  keyboard("NumericKey", r.NumericKey);
  keyboard("ShiftKey", r.ShiftKey);
  keyboard("CorrectKeyMap", r.CorrectKeyMap);
  keyboard("NewATM", r.NewATM);
  f("VideoOutputCompositeChannels", r.VideoOutputCompositeChannels);
  f("SupportedWPS", r.SupportedWPS);
  f("VGAVideoOutputChannels", r.VGAVideoOutputChannels);
  f("TVVideoOutputChannels", r.TVVideoOutputChannels);
  f("MaxRemoteInputChannels", r.MaxRemoteInputChannels);
  f("MaxMatrixInputChannels", r.MaxMatrixInputChannels);
  f("MaxRoadWays", r.MaxRoadWays);
}

static void ReadCamera(Fields f, NET_PRODUCT_DEFINITION_INFO& r) {
  const Fields range = f["PtzMotionRange"], light = f["LightingControl"], protocols = f["PtzProtocolList"];
  range["HorizontalAngle"].readNumbers(r.HorizontalAngle, 2);
  range["VerticalAngle"].readNumbers(r.VerticalAngle, 2);
  f["PtzFunctionMenu"]("Support", r.PtzFunctionMenu);
  light("Support", r.LightingControl);
  MapMask(light["ModeList"], r.LightingModes, "On-Off,AdjustBrightness,ZoomPrio");
  light("NearLightNumber", r.NearLightNumber);
  light("FarLightNumber", r.FarLightNumber);
  f("Focus", r.Focus);
  f("Iris", r.Iris);
  size_t length = 0;
  for (uint32_t i = 0; protocols.isArray() && i < protocols.size() && length < sizeof r.PtzProtocolList; ++i)
    length += size_t(FormatString(r.PtzProtocolList + length, sizeof r.PtzProtocolList - length, i ? ";%s" : "%s",
                                  protocols[int(i)].asText()));
  f["RainBrushControl"]("Support", r.RainBrushControl);
  f["RainBrushControl"]("BrushNumber", r.BrushNumber);
  f.all("LowerMatrixInputChannels", r.LowerMatrixInputChannels);
  f.all("LowerMatrixOutputChannels", r.LowerMatrixOutputChannels);
}

static void ReadAnalysis(Fields f, NET_PRODUCT_DEFINITION_INFO& r) {
  const Fields local = f["VideoAnalyse"], remote = f["RemoteVideoAnalyse"], traffic = f["Traffic"];
  traffic("MaxParkingSpaceScreen", r.MaxParkingSpaceScreen);
  traffic("SupportBreaking", r.SupportBreaking);
  if (traffic["SupportBreaking1"].isInt()) traffic("SupportBreaking1", r.SupportBreaking1);
  f["IntelliTracker"]("Support", r.IntelliTracker);
  local("Support", r.VideoAnalyse);
  local("Support", r.VideoAnalyseToo);
  local.all("SupportScenes", r.SupportScenes);
  local.all("SupportRules", r.SupportRules);
  local("SupportedScene", r.SupportedScene, r.SupportedSceneNum);
  local["SupportedRules"]("Normal", r.NormalRules, r.NormalRulesNum);
  f.preserve(r.ChangeDetection, r.ChangeDetectionRoom);
  local["SupportedRules"].callersArray("ChangeDetection", r.ChangeDetection,
                                       int32_t(std::min<uint32_t>(r.ChangeDetectionRoom, INT32_MAX)),
                                       r.ChangeDetectionNum);
  remote("Support", r.RemoteVideoAnalyse);
  remote("Support", r.RemoteVideoAnalyseToo);
  remote("SupportedScene", r.RemoteSupportedScene, r.RemoteSupportedSceneNum);
  remote["SupportedRules"]("Normal", r.RemoteNormalRules, r.RemoteNormalRulesNum);
}

void Map(Fields f, NET_PRODUCT_DEFINITION_INFO& r) {
  const Fields definition = f["definition"];
  ReadNumbers(definition, r);
  ReadCamera(definition, r);
  ReadAnalysis(definition, r);
  definition("TalkTransfer", r.TalkTransfer);
  definition["CameraAttribute"]("Support", r.CameraAttribute);
  definition("PTZFunctionViaApp", r.PTZFunctionViaApp);
  definition("AudioProperties", r.AudioProperties);
  definition("IsCameraIDOsd", r.IsCameraIDOsd);
  definition("IsPlaceOsd", r.IsPlaceOsd);
  definition("MaxGeographyTitleLine", r.MaxGeographyTitleLine);
  r.AudioTrackType = definition["AudioTrackType"].asInt() != 1;
  definition("VendorAbbr", r.VendorAbbr);
  definition("TypeVersion", r.TypeVersion);
  definition("IsVideoNexus", r.IsVideoNexus);
  definition("WlanScanAndConfig", r.WlanScanAndConfig, ",V2,V3");
  definition("SupportLensMasking", r.SupportLensMasking);
  definition["DigitalFusionSystem"]("IoTGate", r.IoTGate);
  definition["DigitalFusionSystem"]("SupportBoardType", r.SupportBoardType);
  definition["FovCalibration"]("Version", r.FovCalibrationVersion);
  definition("SupportSyncRemoteTrafficList", r.SupportSyncRemoteTrafficList);
}

}  // namespace Quorin
