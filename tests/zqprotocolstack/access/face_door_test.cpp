#include "zqprotocolstack/access/face_door.h"

#include "zqprotocolstack/check_request.h"

static std::string Send(const FaceDoorParam& param, uint32_t flags = 0) {
  CReqOpenDoorFace open;
  open.SetRequest({}, {param, flags});
  int length = 0;
  const std::unique_ptr<char[]> text(open.Serialize(&length));
  return text ? Json::Write(Tree(text.get())["params"]) : "nothing";
}

TEST(FaceDoor, Person) {
  FaceDoorParam r = {.Status = 1,
                     .UserID = "u",
                     .UserName = "n",
                     .UserType = 2,
                     .Name = "m",
                     .MatchRate = 90,
                     .OpenDoorType = 2,
                     .ActivationTime = {2024, 1, 5, 3, 4, 5},
                     .ExpiryTime = {2025, 1, 5, 3, 4, 5},
                     .Score = 3,
                     .CompanyName = "c",
                     .CompanionName = "d",
                     .CompanionCompany = "e",
                     .PermissibleArea = "a",
                     .Section = "s",
                     .RoomNo = "r",
                     .RemoteQRCodeType = 4};
  const std::string all = R"({"Status":1,"ImageInfo":{"LibImage":null,"SnapImage":null},"MatchInfo":{"UserID":"u",
      "UserName":"n","UserType":2,"Name":"m","MatchRate":90,"OpenDoorType":"RemoteQRCode",
      "ActivationTime":"2024-01-05 03:04:05","ExpiryTime":"2025-01-05 03:04:05","Score":3,"CompanyName":"c",
      "CompanionName":"d","CompanionCompany":"e","PermissibleArea":"a","Section":"s","RoomNo":"r","RemoteQRCodeType":4}})";
  EXPECT_EQ(Send(r), Line(all));
  r.pSnapImage = "abc", r.nSnapImageLen = 3;
  EXPECT_TRUE(Has(Tree(Send(r)), R"({"ImageInfo":{"SnapImage":"YWJj"}})"));
  r.bExtension = true;
  EXPECT_EQ(Send(r), "nothing");
  FaceDoorExtension extension = {"long", 5, "date", 6, 7, {}, "voice", 8, ""};
  r.pstuExtension = &extension;
  EXPECT_TRUE(Has(Tree(Send(r)), R"({"MatchInfo":{"UserName":"long","CustomMedicalInfo":{"VoiceType":5},
      "AntigenInfo":{"AntigenStatus":6,"AntigenReportDate":"date","AntigenExpiresIn":7},
      "CustomEducationInfo":{"VoiceTTSMessage":"voice"},"CheckLocal":8,"TransmissionUuid":"absent"}})"));
  for (int32_t* none : {&r.Status, &r.UserType}) {
    const int32_t kept = std::exchange(*none, -1);
    EXPECT_EQ(Send(r), "nothing");
    *none = kept;
  }
}

TEST(FaceDoor, Details) {
  FaceDoorParam r = {};
  FaceDoorEducation education = {1, 2, "c", 0};
  const auto health = std::make_unique<FaceDoorHealthCode>();
  *health = {"i", "n", "p", "c", 5, "t", "r", {2024, 1, 5, 3, 4, 5}, 12, {{"a", {2024, 1, 6, 3, 4, 5}, {}}}};
  FaceDoorIDCard card = {
      1, "n", 3, 4, {2000, 1, 5, 0, 0, 0}, "a", "i", "u", {2001, 1, 5, 0, 0, 0}, {2002, 1, 5, 0, 0, 0}, 6};
  FaceDoorBusStation bus = {"b", "p", 1, 2, 3, 4, 5, 6};
  FaceDoorWorker worker = {"s", "r", "p", "short", "b", "i", "t", "y", "c", "d", "w", "n", {5}, {1}, "long"};
  FaceDoorTest test = {"d", 1, 2, "i"};
  FaceDoorVaccine vaccine = {1, "n", 2, {"a", "b"}, 2};
  FaceDoorTravel travel = {4, 1, {"c"}};
  FaceDoorVisitor visitor = {"a", "b", "c", "d", "e", "f", "g", "h", "i", "j"};
  r.pstuEducation = &education, r.pstuHealthCode = health.get(), r.pstuIDCard = &card, r.pstuBusStation = &bus;
  r.pstuWorker = &worker, r.pstuTest = &test, r.pstuVaccine = &vaccine, r.pstuTravel = &travel,
  r.pstuVisitor = &visitor;
  const Json::Value match = Tree(Send(r, 1))["MatchInfo"];
  EXPECT_EQ(match["HealthCode"]["EpidemicAreaExperience"].size(), 10u);
  EXPECT_EQ(Json::Write(match["HealthCode"]["EpidemicAreaExperience"][0]),
            Line(R"({"EpidemicAreaAddr":"a","EpidemicAreaTime":"2024-01-06-03-04-05"})"));
  EXPECT_TRUE(
      Has(match, R"({"CustomEducationInfo":{"InfoType":1,"StudentSeatNumber":2,"InfoContent":"c","VoiceType":"absent"},
      "HealthCode":{"CitizenID":"i","CitizenName":"n","PermanentAddr":"p","CurrentAddr":"c","HealthCodeStatus":"Grey",
                    "PhoneNumber":"t","AbnormalCodeReason":"r","QueryTime":"2024-01-05-03-04-05"},
      "IDCardInfo":{"Type":0,"CitizenName":"n","Sex":9,"ArgFS":4,"BirthDay":"2000-01-05","Address":"a","CitizenID":"i",
                    "Authority":"u","BeginValidTime":"2001-01-05","EndValidTime":"2002-01-05","EventGroupID":6},
      "CustomBusStation":{"BusNumber":"b","ParkPosition":"p","AlcoholState":1,"RepairState":2,"OilState":3,"WashState":4,
                          "CashState":5,"ScheduleState":6},
      "CustomWorkerInfo":{"Sex":"s","Role":"r","ProjNo":"p","ProjName":"long","BuilderName":"b","BuilderID":"i",
                          "BuilderType":"t","BuilderTypeID":"y","PictureID":"c","ContractID":"d","WorkerTypeID":"w",
                          "WorkerTypeName":"n","PersonStatus":1},
      "HSJCInfo":{"HSJCReportDate":"d","HSJCExpiresIn":1,"HSJCResult":2,"HSJCInstitution":"i"},
      "VaccineInfo":{"VaccinateFlag":1,"VaccineName":"n","VaccinateDate":["a","b"],"VaccineIntensifyFlag":1},
      "TravelInfo":{"TravelCodeColor":"Orange","PassingCity":["c"]},
      "CustomVisitorInfo":{"VisitorName":"a","VisitorTel":"b","VisitorStartTime":"c","VisitorEndTime":"d",
                           "VisitorAccessFor":"e","VisitorCitizenID":"f","RespondentName":"g","RespondentTel":"h",
                           "RespondentCompany":"i","RespondentSection":"j"}})"));
  EXPECT_TRUE(Has(Tree(Send(r)), R"({"MatchInfo":{"IDCardInfo":{"ArgFS":"absent"}}})"));
  card.Type = 0;
  EXPECT_TRUE(Has(Tree(Send(r)), R"({"MatchInfo":{"IDCardInfo":null}})"));
}
