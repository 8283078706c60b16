#include "zqprotocolstack/system/system_control.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/network/intervideo.h"
#include "zqprotocolstack/records/check_record.h"
#include "zqprotocolstack/system/descriptions.h"
#include "zqprotocolstack/system/installed_apps.h"
#include "zqprotocolstack/system/product_definition.h"

TEST(SystemControl, States) {
  CReqGetCPUTemperature cpu;
  cpu.SetRequest({}, {0, 1});
  EXPECT_EQ(Call(cpu), "magicBox.getCPUTemperature " + Line(R"({"index":1})"));
  EXPECT_TRUE(Accepts(cpu, R"({"result":true,"params":{"temperature":45.5}})"));
  EXPECT_EQ(cpu.m_stuOut.temperature, 45.5f);

  CReqGetSystemInfo info;
  EXPECT_EQ(Call(info), "magicBox.getSystemInfoNew null\n");
  EXPECT_TRUE(Accepts(
      info, R"({"result":true,"params":{"info":{"hasRTC":true,"MCUVersion":)" + ListOf(12, R"("1.2")") + "}}}"));
  EXPECT_EQ(Values(info.m_stuOut.hasRTC, info.m_stuOut.MCUVersionNum, info.m_stuOut.MCUVersion[9]), "1 10 1.2");

  CReqMagicBoxGetWorkModeCaps modes;
  EXPECT_EQ(Call(modes), "magicBox.getWorkModeCaps null\n");
  EXPECT_TRUE(Accepts(modes, R"({"result":true,"params":{"SupportWorkMode":true,"WorkModes":[0,5,6,-1,"1"]}})"));
  const int32_t* const m = modes.m_stuOut.WorkModes;
  EXPECT_EQ(Values(modes.m_stuOut.SupportWorkMode, modes.m_stuOut.WorkModesNum, m[0], m[1], m[2], m[3], m[4]),
            "1 5 0 5 -1 -1 -1");

  EXPECT_EQ(Call<CReqMagicBoxRemoteSleep>({}), "magicBox.remoteSleep null\n");
  EXPECT_EQ(Call<CReqMagicBoxExit>({}), "magicBox.exit null\n");
  EXPECT_EQ(Call<CReqMagicBoxRebootDevice>({}), "magicBox.reboot null\n");
  EXPECT_EQ(Call<CReqDelayReboot>({0, 30}), "magicBox.rebootDelay " + Line(R"({"delay":30})"));
  EXPECT_EQ(Call<CReqProductionDefnitionInstance>({}), "magicBox.factory.instance null\n");
}

TEST(SystemControl, ProductDefinition) {
  const std::string reply = R"({"result":true,"params":{"definition":)" + ListOf(300, R"({"Channel":65538})") + "}}";
  CReqGetProductionDefnition preview, picture, other;
  preview.SetRequest({}, {"RemotePreviewChannel2"});
  EXPECT_EQ(Call(preview), "magicBox.getProductDefinition " + Line(R"({"name":"RemotePreviewChannel2"})"));
  EXPECT_EQ(preview.GetDefinition(), nullptr);
  EXPECT_TRUE(Accepts(preview, reply));
  const auto& channels = *static_cast<const NET_OUT_REMOTE_PREVIEW_CHANNEL_DEFINITION*>(preview.GetDefinition());
  EXPECT_EQ(Values(channels.Count, channels.Channel[255]), "256 2");
  picture.SetRequest({}, {"PicInPicCom"});
  EXPECT_TRUE(Accepts(picture, reply));
  const auto& pictures = *static_cast<const NET_OUT_PICINPIC_COM_DEFINITION*>(picture.GetDefinition());
  EXPECT_EQ(Values(pictures.Count, pictures.Channel[254], pictures.Channel[255]), "255 2 0");
  other.SetRequest({}, {"picinpiccom"});
  EXPECT_EQ(other.Deserialize(reply.c_str(), 0), ERR_DATA_INVALID);
}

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

TEST(Descriptions, Texts) {
  EXPECT_STREQ(Parsed<NET_OUT_SERVICE_CODE>(R"({"code":"c"})")->text, "c");
  Parsed<LongDeviceTypeInfo> type("{\"type\":\"" + std::string(40, 't') + "\"}");
  EXPECT_EQ(Values(std::strlen(type->type), std::strlen(type->typeEx)), "31 40");
  Parsed<NET_OUT_VENDOR_INFO> vendor(R"({"vendor":"v"})");
  EXPECT_EQ(Values(vendor->Vendor, vendor->VendorEx), "v v");
  vendor.read(Tree(R"({"vendor":"v","Vendor":5})"));
  EXPECT_EQ(Values(vendor->Vendor, vendor->VendorEx), " ");
  EXPECT_EQ(Parsed<NET_OUT_ABROAD_INFO>(R"({"AbroadInfo":"Oversea"})")->AbroadInfo, 2);
  EXPECT_EQ(Parsed<NET_OUT_DEVICE_CLASS>(R"({"type":"Radar-CAM"})")->type, 53);
  EXPECT_EQ(Written(NET_IN_SERVICE_TYPE{0, 3}), Line(R"({"type":"Tavi"})"));
  EXPECT_EQ(Written(NET_IN_SERVICE_TYPE_CODE{0, 7, "c"}), Line(R"({"code":"c","type":""})"));
  Parsed<NET_OUT_WEB_SERVICE_CAPS> caps(R"({"SupportWebService":false,"SupportLocalWebSource":true})");
  EXPECT_EQ(Values(caps->SupportWebService, caps->SupportLocalWebSource, caps->HasSupportWebService), "0 1 1");
}

TEST(Descriptions, Versions) {
  Parsed<NET_OUT_SOFTWARE_VERSION_INFO> r(R"({"version":{"Version":"a","BuildDate":"2024-01-05 00:00:00",
      "WebVersion":"b","SecurityBaseLineVersion":"c","PeripheralVersions":[{"Peripheral":12},
      {"Version":"d","Peripheral":11,"BuildDate":"e"}],"AlgorithmTrainingVersion":"f","mobileWebVersion":"g"}})");
  const NET_PERIPHERAL_VERSION_INFO& peripheral = r->PeripheralVersions[1];
  EXPECT_EQ(Values(r->Version, r->BuildDate.Day, r->WebVersion, r->SecurityBaseLineVersion, r->PeripheralVersionsNum,
                   r->PeripheralVersions[0].Peripheral, peripheral.Version, peripheral.Peripheral, peripheral.BuildDate,
                   r->AlgorithmTrainingVersion, r->mobileWebVersion),
            "a 5 b c 2 0 d 11 e f g");

  Parsed<NET_OUT_SUB_MODULES> modules(R"({"subModules":[{"GMChipUpdateInfo":"QUJD"},{"ModuleName":"m",
      "HardwareVersion":"h","SoftwareVersion":"s","State":"Exception","GMChipUpdateInfo":")" +
                                      std::string(800, 'Q') + "\"}]}");
  const NET_SUB_MODULE_INFO& module = modules->subModules[1];
  const NET_GM_CHIP_UPDATE_INFO* const chips = modules->GMChipUpdateInfo;
  EXPECT_EQ(Values(modules->subModulesNum, module.ModuleName, module.HardwareVersion, module.SoftwareVersion,
                   module.State, chips[0].DataNum, chips[0].Data[2], chips[1].DataNum, chips[1].Data[511]),
            "2 m h s 2 3 67 512 4");
}

TEST(InstalledApps, Control) {
  CReqGetInstalledAppInfo get;
  EXPECT_EQ(Call(get), "installManager.getInstallProcInfo null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"ListInfo":)" +
                               ListOf(20, R"({"AppName":"a","Version":"b","Extend":"c","AppID":4,"DebugState":"disable",
                   "RunState":"error","Caps":{"ShowWebConsole":true,"ShowPerformance":false,"ShowDebug":true}})") +
                               "}}"));
  const NET_INSTALLED_APP_INFO& r = get.m_stuOut.ListInfo[15];
  EXPECT_EQ(Values(get.m_stuOut.ListInfoNum, r.AppName, r.Version, r.Extend, r.AppID, r.DebugState, r.RunState,
                   r.ShowWebConsole, r.ShowPerformance, r.ShowDebug),
            "16 a b c 4 2 3 1 0 1");
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  const std::string app = Line(R"({"appid":4,"appname":"a"})");
  EXPECT_EQ(Call<CReqStartApp>({0, 4, "a"}), "installManager.start " + app);
  EXPECT_EQ(Call<CReqStopApp>({0, 4, "a"}), "installManager.stop " + app);
  EXPECT_EQ(Call<CReqRemoveApp>({0, 4, "a"}), "installManager.remove " + app);
}

TEST(InstalledApps, Command) {
  NET_APP_UPGRADE_DATA data = {"a", "b", "c", "d"};
  CReqSendCmdToApp send;
  send.SetRequest({}, {0, 0, &data, "id"});
  EXPECT_EQ(Call(send), "installManager.sendCmd2App " + Line(R"({"Type":"","Uuid":"id"})"));
  const char reply[] = R"({"result":true,"params":{"Type":"UpgradeCustom"}})";
  EXPECT_EQ(send.Deserialize(reply, 0), ERR_DATA_INVALID);
  send.m_stuIn.Type = 1;
  EXPECT_EQ(Call(send), "installManager.sendCmd2App " + Line(R"({"Data":{"AppName":"a","Md5Sum":"d","Uri":"b",
                                                                 "Version":"c"},"Type":"UpgradeCustom","Uuid":"id"})"));
  EXPECT_TRUE(Accepts(send, reply));
}

TEST(InstalledApps, Platform) {
  Parsed<NET_OUT_PLATFORM_CAPS> r(R"({"Platform":"a","Version":{"YurnOs":"b","YurnSdk":"c","SocSdk":"d"},
      "Memory":{"System":{"Total":5000000000,"Free":2},"Intelli":{"Total":3,"Free":4}},"Flash":{"Total":5,"Free":6},
      "WorkCaps":{"Total":7.5,"Free":8.5},"Network":{"Type":"EVDO","Spec":9}})");
  EXPECT_EQ(Values(r->Platform, r->YurnOs, r->YurnSdk, r->SocSdk, r->SystemMemory.Total, r->SystemMemory.Free,
                   r->IntelliMemory.Total, r->IntelliMemory.Free, r->Flash.Total, r->Flash.Free, r->WorkCapsTotal,
                   r->WorkCapsFree, r->NetworkType, r->NetworkSpec),
            "a b c d 5000000000 2 3 4 5 6 7.5 8.5 14 9");
  Parsed<NET_OUT_APP_LIST_CAPS> list(R"({"ListCap":[{"AppName":"a","Class":["b","c"]}]})");
  EXPECT_EQ(Values(list->ListCapNum, list->ListCap[0].AppName, list->ListCap[0].ClassNum, list->ListCap[0].Class[1]),
            "1 a 2 c");
  EXPECT_TRUE(Parsed<AppSupportCaps>(R"({"Support":true})")->Support);
}

TEST(Intervideo, Protocols) {
  CReqGetNewProtocolCaps get;
  EXPECT_EQ(Call(get), "IntervideoManager.getNewProtocolCaps null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"NewProtocolCaps":3}})"));
  EXPECT_EQ(get.m_stuOut.value, 3);
  EXPECT_EQ(Written(ProtocolNameRecord{0, 1}), Line(R"({"Name":"Gb28181"})"));
  EXPECT_STREQ(Parsed<Gb28181Info>(R"({"info":{"Gb28181":"id"}})")->Gb28181, "id");
}
