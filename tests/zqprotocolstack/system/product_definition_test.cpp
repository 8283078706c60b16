#include "zqprotocolstack/system/product_definition.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(ProductDefinition, Everything) {  // each number is its place in the record
  Parsed<NET_PRODUCT_DEFINITION_INFO> r(R"({"definition":{"VideoInputChannels":2,"VideoOutputChannels":3,
    "RemoteDecodeChannels":4,"Device":"d","Vendor":"v","OEMVersion":7,"MajorVersion":8,"MinorVersion":9,"Revision":10,
    "WebVersion":"w","DefaultLanguage":"l","BuildDateTime":"2024-01-05 03:04:06","AudioInputChannels":14,
    "AudioOutputChannels":15,"IsGeneralRecord":16,"IsLocalStore":17,"IsRemoteStore":18,"IsLocalurgentStore":19,
    "IsRealtimeCompress":20,"VideoStandards":["NTSC","SECAM"],"DefaultVideoStandard":"NTSC","MaxExtraStream":23,
    "RemoteRecordChannels":24,"RemoteSnapChannels":25,"RemoteVideoAnalyseChannels":26,"RemoteTransmitChannels":27,
    "RemoteTransmitFileChannels":28,"StreamTransmitChannels":29,"StreamReadChannels":30,"MaxStreamSendBitrate":31,
    "MaxStreamRecvBitrate":32,"CompressOldFile":33,"RAID":34,"MaxPreRecordTime":35,"IsPtzAlarm":36,"HasPtz":37,
    "ATM":38,"3G":39,"Faceboard":{"NumericKey":40,"ShiftKey":41,"CorrectKeyMap":42,"NewATM":43},
    "VideoOutputCompositeChannels":45,"SupportedWPS":46,"VGAVideoOutputChannels":47,"TVVideoOutputChannels":48,
    "MaxRemoteInputChannels":49,"MaxMatrixInputChannels":50,"MaxRoadWays":51,
    "Traffic":{"MaxParkingSpaceScreen":52,"SupportBreaking":71,"SupportBreaking1":72},
    "PtzMotionRange":{"HorizontalAngle":[53,54],"VerticalAngle":[55]},"PtzFunctionMenu":{"Support":57},
    "LightingControl":{"Support":58,"ModeList":["ZoomPrio","On-Off"],"NearLightNumber":60,"FarLightNumber":61},
    "Focus":62,"Iris":63,"PtzProtocolList":["one","two","three"],"RainBrushControl":{"Support":65,"BrushNumber":66},
    "LowerMatrixInputChannels":[1,67],"LowerMatrixOutputChannels":[1,68],"IntelliTracker":{"Support":true},
    "VideoAnalyse":{"Support":true,"SupportScenes":["a","b"],"SupportRules":["c","d"],"SupportedScene":["e","f"],
      "SupportedRules":{"Normal":["g","h","i"],"ChangeDetection":["j","k"]}},
    "RemoteVideoAnalyse":{"Support":true,"SupportedScene":["l"],"SupportedRules":{"Normal":["m","n"]}},
    "TalkTransfer":true,"CameraAttribute":{"Support":true},"PTZFunctionViaApp":true,"AudioProperties":true,
    "IsCameraIDOsd":true,"IsPlaceOsd":true,"MaxGeographyTitleLine":82,"AudioTrackType":1,"VendorAbbr":"va",
    "TypeVersion":"tv","IsVideoNexus":true,"WlanScanAndConfig":"V3","SupportLensMasking":true,
    "DigitalFusionSystem":{"IoTGate":true,"SupportBoardType":"bt"},"FovCalibration":{"Version":"fv"},
    "SupportSyncRemoteTrafficList":true}})");
  EXPECT_EQ(Values(r->VideoInputChannels, r->VideoOutputChannels, r->RemoteDecodeChannels, r->Device, r->Vendor,
                   r->OEMVersion, r->MajorVersion, r->MinorVersion, r->Revision, r->WebVersion, r->DefaultLanguage,
                   r->BuildDateTime.Second, r->AudioInputChannels, r->AudioOutputChannels, r->IsGeneralRecord,
                   r->IsLocalStore, r->IsRemoteStore, r->IsLocalurgentStore, r->IsRealtimeCompress, r->VideoStandards,
                   r->DefaultVideoStandard, r->MaxExtraStream, r->RemoteRecordChannels, r->RemoteSnapChannels),
            "2 3 4 d v 7 8 9 10 w l 6 14 15 16 17 18 19 20 2 1 23 24 25");
  EXPECT_EQ(Values(r->RemoteVideoAnalyseChannels, r->RemoteTransmitChannels, r->RemoteTransmitFileChannels,
                   r->StreamTransmitChannels, r->StreamReadChannels, r->MaxStreamSendBitrate, r->MaxStreamRecvBitrate,
                   r->CompressOldFile, r->RAID, r->MaxPreRecordTime, r->IsPtzAlarm, r->HasPtz, r->ATM, r->_3G,
                   r->NumericKey, r->ShiftKey, r->CorrectKeyMap, r->NewATM, r->VideoOutputCompositeChannels,
                   r->SupportedWPS, r->VGAVideoOutputChannels, r->TVVideoOutputChannels, r->MaxRemoteInputChannels,
                   r->MaxMatrixInputChannels, r->MaxRoadWays, r->MaxParkingSpaceScreen),
            "26 27 28 29 30 31 32 33 34 35 36 37 38 39 40 41 42 43 45 46 47 48 49 50 51 52");
  EXPECT_EQ(Values(r->HorizontalAngle[0], r->HorizontalAngle[1], r->VerticalAngle[0], r->PtzFunctionMenu,
                   r->LightingControl, r->LightingModes, r->NearLightNumber, r->FarLightNumber, r->Focus, r->Iris,
                   r->PtzProtocolList, r->RainBrushControl, r->BrushNumber, r->LowerMatrixInputChannels[1],
                   r->LowerMatrixOutputChannels[1], r->VideoAnalyse, r->IntelliTracker, r->SupportBreaking,
                   r->SupportBreaking1, r->VideoAnalyseToo, r->SupportScenes[1], r->SupportRules[1]),
            "53 54 0 57 58 5 60 61 62 63 one;two;three 65 66 67 68 1 1 71 72 1 b d");
  EXPECT_EQ(
      Values(r->TalkTransfer, r->CameraAttribute, r->PTZFunctionViaApp, r->AudioProperties, r->IsCameraIDOsd,
             r->IsPlaceOsd, r->MaxGeographyTitleLine, r->AudioTrackType, r->VendorAbbr, r->TypeVersion, r->IsVideoNexus,
             r->WlanScanAndConfig, r->SupportLensMasking, r->IoTGate, r->SupportBoardType, r->FovCalibrationVersion,
             r->RemoteVideoAnalyse, r->SupportedSceneNum, r->RemoteVideoAnalyseToo, r->RemoteSupportedSceneNum,
             r->RemoteSupportedScene[0], r->RemoteNormalRules[1], r->RemoteNormalRulesNum, r->SupportedScene[1],
             r->NormalRules[2], r->NormalRulesNum, r->SupportSyncRemoteTrafficList),
      "1 1 1 1 1 1 82 0 va tv 1 2 1 1 bt fv 1 2 1 1 l n 2 f i 3 1");
}

TEST(ProductDefinition, Lists) {
  const auto r = std::make_unique<NET_PRODUCT_DEFINITION_INFO>();
  char rules[3][32] = {};
  r->ChangeDetectionRoom = 2;
  r->ChangeDetection = rules;
  const std::string protocol(300, 'p');
  Read(Tree(R"({"definition":{"VideoAnalyse":{"SupportedRules":{"ChangeDetection":["a","b","c"]}},"PtzProtocolList":)" +
            ListOf(9, "\"" + protocol + "\"") + "}}"),
       *r);
  EXPECT_EQ(Values(r->ChangeDetectionNum, rules[1], rules[2], std::strlen(r->PtzProtocolList), r->AudioTrackType),
            "2 b  1023 1");
}
