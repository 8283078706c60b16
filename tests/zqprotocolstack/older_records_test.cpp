// Requests with older records of their callers: the memory behind such a record is neither sent nor changed. The sweep
// in check_request.h tests that for the records of most requests. Here are those that it doesn't find.
#include <cstddef>

#include "zqprotocolstack/alarm/event_manager.h"
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/configuration/config_manager.h"
#include "zqprotocolstack/diagnosis/video_diagnosis.h"
#include "zqprotocolstack/face/find.h"
#include "zqprotocolstack/peripherals/wireless_accessories.h"
#include "zqprotocolstack/ptz/ptz_base.h"
#include "zqprotocolstack/record_sets/record_updater.h"
#include "zqprotocolstack/record_sets/traffic_list_operation.h"
#include "zqprotocolstack/synopsis/video_synopsis.h"
#include "zqprotocolstack/system/remote_files.h"

// The first `size` bytes of a record, with other memory behind them: numbers that are all 1.
template <class T> struct Older {
  Older(const T& current, size_t size) : size(size), memory(sizeof(T) / 4 + 16, 1) {
    std::memcpy(memory.data(), &current, size);
    get()->dwSize = uint32_t(size);
  }
  T* get() { return reinterpret_cast<T*>(memory.data()); }
  bool isIntact() {
    const Older same(*get(), size);
    return memory == same.memory;
  }
  size_t size;
  std::vector<uint32_t> memory;
};
static Json::Value Params(IPDU& request) { return Tree(Sent(request))["params"]; }

TEST(OlderRecords, Sent) {
  Older<NET_IN_PTZ_BASE_MOVE_ABSOLUTELY> target({}, offsetof(NET_IN_PTZ_BASE_MOVE_ABSOLUTELY, RegionCode));
  PtzBase::CReqMoveAbsolutely move;
  move.m_stuIn = {target.get(), 1};
  EXPECT_TRUE(Has(Params(move), R"({"channel":1,"RegionCode":"absent"})"));

  Older<NET_ALARM_LOCAL_EVENT> event({.nChannel = 3}, offsetof(NET_ALARM_LOCAL_EVENT, stuTime));
  CReqEventNotifyEvent notify;
  notify.SetRequest({}, 0x2175, event.get());
  EXPECT_TRUE(Has(Params(notify), R"({"index":3,"UTC":"absent","EventID":"absent"})"));

  Older<ConfigPackImportInput> options({.Type = 1}, offsetof(ConfigPackImportInput, Password));
  CReqConfigPackImport import;
  import.m_stuIn.options = options.get();
  EXPECT_TRUE(Has(Params(import), R"({"Type":1,"Password":"absent"})"));

  Older<NET_IN_REMOTE_PRE_UPLOAD_FILE> file({.fileName = "a.bin"}, offsetof(NET_IN_REMOTE_PRE_UPLOAD_FILE, Path));
  RemoteFileManager::PreUploadFile upload;
  upload.m_stuIn.file = file.get();
  EXPECT_TRUE(Has(Params(upload), R"({"filePath":"a.bin"})"));

  Older<NET_VIDEO_SYNOPSIS_FIND_OBJECT_CONDITION> condition(
      {}, offsetof(NET_VIDEO_SYNOPSIS_FIND_OBJECT_CONDITION, ColorSimilar));
  NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO objects = {.Condition = condition.get()};
  CReqVideoSynopsis find;
  find.m_nSubType = CReqVideoSynopsis::FindObjects;
  find.m_pRecord = &objects;
  int length;
  EXPECT_TRUE(Has(Tree(find.Serialize(&length))["params"], R"({"condition":{"Speed":0,"ColorSimilar":"absent"}})"));

  const auto faces = std::make_unique<CReqStartMultiFindFace>();
  faces->m_stuIn.Input.dwSize = offsetof(NET_IN_STARTMULTIFIND_FACE, ObjectType);
  EXPECT_TRUE(Has(Params(*faces), R"({"ObjectType":"absent","ProcessType":"absent"})"));

  CReqLowRateWPANModify rename;
  rename.m_stuIn.info = {.dwSize = offsetof(NET_CODEID_INFO, RoomNo), .Name = "Door"};
  EXPECT_TRUE(Has(Params(rename), R"({"info":{"Name":"Door","RoomNo":"absent"}})"));
}

TEST(OlderRecords, Vehicles) {
  Older<TrafficListRecord> vehicle({.nRecordNo = 5}, offsetof(TrafficListRecord, szMasterOfCarEx));
  TrafficListRecordParam record = {sizeof record, vehicle.get()};
  TrafficListOperateParam operation = {.emListType = 1, .pOperateInfo = &record};
  CReqIntelliOperateList operate;
  operate.m_nSubType = CReqIntelliOperateList::Update;
  operate.m_pRecord = &operation;
  EXPECT_TRUE(Has(Params(operate), R"({"recno":5,"record":{"MasterOfCar":"","ControlledRouteID":0}})"));

  RecordRemoveCondition chosen = {.nRecNoCount = 1, .nRecNo = {7}};
  chosen.bTrafficConditionEnable = chosen.bRecNoEnable = true;
  Older<RecordRemoveCondition> condition(chosen, offsetof(RecordRemoveCondition, bPlateNumberEnable));
  CReqRecordUpdaterRemoveEx remove;
  remove.SetRequest({}, {{.emType = 2, .pRecord = condition.get()}});
  EXPECT_TRUE(Has(Params(remove), R"({"condition":{"RecNo":["||",7],"PlateNumber":"absent"}})"));
}

TEST(OlderRecords, Read) {
  char project[4];
  Older<NET_DIAGNOSIS_COMMON_INFO> common({.Project = {24, project, sizeof project}},
                                          offsetof(NET_DIAGNOSIS_COMMON_INFO, StreamStartTime));
  Older<NET_DIAGNOSIS_DETECTION_RESULT> dither({}, offsetof(NET_DIAGNOSIS_DETECTION_RESULT, PicUrl));
  NET_DIAGNOSIS_FIND_ITEM result = {.Common = common.get(), .Checks = {{{}, dither.get()}}};
  NET_OUT_VIDEO_DIAGNOSIS_DO_FIND results = {.MaxNum = 1, .Items = &result};
  CReqVideoDiagnosis diagnosis;
  diagnosis.m_nSubType = CReqVideoDiagnosis::DoFind;
  diagnosis.m_pRecord = &results;
  diagnosis.Deserialize(R"({"result":true,"params":{"found":1,"results":[{"Channel":3,"Project":"p","Detail":{
                            "VideoDitherDetection":{"Value":5}}}]}})",
                        0);
  EXPECT_EQ(Values(results.RetNum, common.get()->Channel, project, dither.get()->Value), "1 3 p 5");
  EXPECT_TRUE(common.isIntact() && dither.isIntact());
}
