#include "zqprotocolstack/events/access/inspection.h"
#include "zqprotocolstack/events/access/visitors.h"
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/alarm_inputs.h"
#include "zqprotocolstack/events/devices/sensors.h"
#include "zqprotocolstack/events/people/counts.h"
#include "zqprotocolstack/events/people/duty.h"
#include "zqprotocolstack/events/people/gestures.h"
#include "zqprotocolstack/events/places/stations.h"
#include "zqprotocolstack/events/scenes/algorithms.h"
#include "zqprotocolstack/events/scenes/objects.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"
#include "zqprotocolstack/events/scenes/targets.h"
#include "zqprotocolstack/events/vehicles/emergencies.h"
#include "zqprotocolstack/events/vehicles/state.h"

TEST(GuardedPeople, Scalpers) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_SCALPER_ALARM_INFO>(
      861, event,
      R"({"IsGlobalScene":1,"ImageInfo":{"Length":2},"Person":{"Name":"p"},"Similarity":3,"UID":"u","Face":{"Age":4}})");
  EXPECT_EQ(Values(r->IsGlobalScene, r->ImageInfo.Length, r->Person.szPersonName, r->Similarity, r->UID, r->Face.Age),
            "0 2 p 3 u 4");
  const auto left = Structure<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>(
      0x1000005, event, R"({"ManList":[{"Stature":170,"BoundingBox":[1,2,3]},{"BoundingBox":[1,2,3,4]}]})");
  EXPECT_EQ(Values(left->ManListNum, left->ManList[0].Stature, int64_t(left->ManList[0].BoundingBox.top),
                   int64_t(left->ManList[1].BoundingBox.bottom)),
            "2 170 0 4");
}

TEST(PeopleCounts, Postures) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO>(1154, event,
                                                                        R"({"PostureType":["Lying","?","SitChair"]})");
  EXPECT_EQ(Values(r->PostureTypeNum, r->PostureType[0], r->PostureType[1], r->PostureType[2]), "3 1 0 5");
  const auto regions = Structure<DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO>(
      1087, event, R"({"Info":[{},{"DetectRegion":)" + ListOf(25, "[1,2]") + "}]}");
  EXPECT_EQ(Values(regions->InfoNum, regions->Info[1].DetectRegionNum, regions->Info[1].DetectRegion[19].y), "2 20 2");
}

TEST(Attitudes, Actions) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_GENEAL_ATTITUDE_INFO>(
      908, event, R"({"AttitudeType":"WaveHand","Class":"GenealAttitude","PersonAction":2,"RealUTC":0})");
  EXPECT_EQ(Values(r->AttitudeType, r->Class, r->PersonAction, r->SceneImage.IndexInData, r->HasRealUTC,
                   r->Pictures[0].Length, r->Pictures[0].Width),
            "19 GenealAttitude 2 -1 1 20 0");
}

TEST(ObjectChanges, Classes) {
  EventContext event = Notification();
  const char data[] = R"({"Class":"Traffic","SceneImage":{"IndexInData":2},"Objects":[{"ObjectID":3}]})";
  const auto placed = Structure<DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO>(873, event, data);
  const auto removed = Structure<DEV_EVENT_OBJECT_REMOVAL_DETECTION_INFO>(874, event, data);
  EXPECT_EQ(Values(placed->Class, removed->Class, removed->SceneImageIndexInData, removed->Objects[0].ObjectID),
            "6 2 2 3");
  const auto masked = Structure<DEV_EVENT_MOSAIC_INFO>(
      1202, event, R"({"ObjectType":"UniForm","Plate":{"Text":"A1"},"ObjectImage":{}})");
  EXPECT_EQ(Values(masked->ObjectType, masked->HasPlate, masked->Plate.Text, masked->ObjectImageIndexInData),
            "62 1 A1 0");
}

TEST(Services, Unpacking) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_XRAY_UNPACKING_CHECK_INFO>(
      900, event,
      R"({"CheckInfo":{"UTC":1,"IdentityInfo":{"Sex":"Female","Age":30},"ContrabandClass":["Knife","Teapot","Unknow"],
          "ProcessMode":6,"Checker":"c"}})");
  EXPECT_EQ(
      Values(r->CheckUTC, r->Sex, r->Age, r->ContrabandClassNum, r->ContrabandClass[0], r->OtherContraband[0].Text,
             r->ContrabandClass[1], r->OtherContraband[1].Text, r->OtherContraband[2].Text, r->ProcessMode, r->Checker),
      "1 2 30 3 1  0 Teapot Unknow -1 c");
  const auto user = Structure<DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO>(
      1089, event,
      R"({"UserID":"123456789012","FaceList":["a","b"],"CardList":["c"],"ValidTo":"2024-05-06 07:08:09",
          "ImageInfo":[{"Type":9}],"TimeSections":[1,2]})");
  EXPECT_EQ(Values(user->UserID, user->WholeUserID, user->UserType, user->FaceList[1], user->CardListNum,
                   user->ValidTo.Second, user->ImageInfo[0].Type, user->TimeSections[1]),
            "12345678 123456789012 -1 b 1 9 -1 2");
}

TEST(AlarmAccessories, Sensors) {
  EventContext event = Notification();
  const auto sense = [&](uint32_t type, const char* data) {
    return type == 913 ? Structure<DEV_EVENT_ALARM_ACCESSORY_INFO>(type, event, data)->SenseMethod
                       : Structure<DEV_EVENT_SENSOR_ABNORMAL_INFO>(type, event, data)->SenseMethod;
  };
  EXPECT_EQ(sense(913, "{}"), 0);
  EXPECT_EQ(sense(913, R"({"SenseMethod":"passiveinfrared"})"), 1);
  EXPECT_EQ(sense(913, R"({"SenseMethod":"?"})"), -1);
  EXPECT_EQ(sense(915, "{}"), -1);
}

TEST(VehicleStates, Fuel) {
  EventContext event = Notification();
  const auto state = [&](const char* data) {
    const auto r = Structure<DEV_EVENT_VEHICLE_STATE_INFO>(1058, event, data);
    return Values(r->AlarmFlag, r->CurrentGear, r->CoverStatus, r->LoadStatus);
  };
  EXPECT_EQ(state("{}"), "0 -1 0 0");
  EXPECT_EQ(state(R"({"AlarmFlag":3,"CurrentGear":4,"CoverStatus":3,"LoadStatus":2})"), "-1 4 0 2");
  const auto left = Structure<DEV_EVENT_ENCLOSURE_ALARM_INFO>(
      1183, event,
      R"({"AlarmType":["FixedLimitFly"],"AlarmDetail":["?","DriveOut"],"CurrentTime":"2024-05-06 07:08:09.5"})");
  EXPECT_EQ(
      Values(left->AlarmTypeNum, left->AlarmType[0], left->AlarmDetail[1], left->CurrentTime.Second, left->PicturesNum),
      "1 9 2 9 2");
}

TEST(VehicleAlarms, Calls) {
  EventContext event = Notification();
  const auto call = Structure<DEV_EVENT_EMERGENCY_INFO>(
      858, event, R"({"IMEI":"12345678901234567890","ImageInfo":)" + ListOf(20, R"({"ImageID":"i"})") + "}");
  EXPECT_EQ(Values(call->IMEI, call->ImageInfoNum, call->ImageInfo[15].ImageID), "123456789012345 16 i");
  const auto alarm =
      Structure<DEV_EVENT_MANUAL_ALARM_INFO>(871, event, R"({"Image":[{},{"Offset":2}],"Object":{"ObjectID":3}})");
  EXPECT_EQ(Values(alarm->ImageNum, alarm->Image[1].Offset, alarm->Vehicle->dwSize, alarm->Object->ObjectID,
                   alarm->TrafficCar->PlateNumber, alarm->CommInfo->DriversNum),
            "2 2 2820 3  0");
}

TEST(AnalysisTasks, Tracks) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_PERSON_SPACE_TRACK_INFO>(
      1189, event,
      R"({"Objects":[{"UTC":0,"TrackPoint":[1.5,2.5],"Candidates":)" +
          ListOf(6, R"({"Similarity":3,"Person":{"Name":"p"}})") + R"(,"ActiveChannels":[{"CameraId":4}]},{}]})");
  const auto& track = r->Objects[0];
  EXPECT_EQ(Values(track.UTC.Year, r->Objects[1].UTC.Year, track.TrackPoint[1], track.CandidatesNum,
                   track.Candidates[3].Person.szPersonName, track.Candidates[3].Similarity,
                   track.ActiveChannels[0].CameraId, track.HumanImage.IndexInData),
            "1970 0 2.5 4 p 3 4 -1");
}

TEST(OpenIntelli, Payloads) {
  EventContext event = Notification();
  const auto read = [&](const std::string& rule, const std::string& data) {
    return Structure<DEV_EVENT_OPEN_INTELLI_INFO>(
        925, event,
        R"({"RuleType":")" + rule + R"(","OpenData":)" + data +
            R"(,"Objects":[{"BoundingBox":[1,2,3,4],"ObjectAttribute":[{"AttrValueName":"v"}]}],"UserData":{"AlarmId":5}})");
  };
  const auto unknown = read("audiosample", "{}");
  EXPECT_EQ(Values(unknown->pstuOpenData == nullptr, unknown->Channel, unknown->Objects[0].BoundingBox.bottom,
                   unknown->Objects[0].ObjectAttribute[0].AttrValueName, unknown->AlarmId),
            "1 3 4 v 5");

  const auto audio = read("AudioMutation", R"({"Type":"AudioScream","PTS":1.5,"MaxEnergyValue":2.5})");
  const auto* sound = static_cast<const NET_DEV_EVENT_AUDIO_MUTATION_INFO*>(audio->pstuOpenData);
  EXPECT_EQ(Values(sound->Channel, sound->Type, sound->PTS, sound->MaxEnergyValue), "0 5 1.5 2.5");

  const auto people = read("RegionNumStat", R"({"StatDetail":[{},{"Attribute":[{"AttrMap":[{"Value":"red"}]}]}]})");
  const auto* counts = static_cast<const NET_DEV_EVENT_REGIONNUM_STAT_INFO*>(people->pstuOpenData);
  EXPECT_EQ(Values(counts->StatDetailNum, counts->StatDetail[1].Attribute[0].AttrMap[0].Value), "2 red");

  const auto pose = read("GenealAttitude", R"({"AttitudeType":"Help","EventID":6})");
  const auto* attitude = static_cast<const DEV_EVENT_GENEAL_ATTITUDE_INFO*>(pose->pstuOpenData);
  EXPECT_EQ(Values(attitude->AttitudeType, attitude->EventID, attitude->Action, attitude->PicturesNum), "23 6 0 0");
}
