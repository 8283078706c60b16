/*
 * Checks identity comparison, face, lock and home alarm events. Numbers from the data are often
 * translated rather than copied, so the cases give both an accepted value and one that falls back.
 * Some fields also depend on each other, such as two spellings of one setting, or a short and a
 * long copy of the same text.
 */
#include "zqprotocolstack/stream/access/locks.h"
#include "zqprotocolstack/stream/access/visitors.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/alarm_hosts.h"
#include "zqprotocolstack/stream/devices/homes.h"
#include "zqprotocolstack/stream/people/faces.h"

TEST(StreamIdentities, Citizens) {
  // Sex 9 becomes 3, but the quoted "1" is no number and gives 0. Mask 1 and 2 are stored one
  // higher, and 3 gives 0. Ethnicity wins over Minzu when both are present; Minzu alone fills the
  // same field. End is either the word "Endless", which sets the flag and leaves the date at zero,
  // or a date.
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"("Sex":9,"Mask":1,"Ethnicity":5,"Minzu":7,"End":"Endless")", "3 2 5 1 0"},
      {R"("Sex":"1","Mask":3,"Minzu":7,"End":"2030-01-31")", "0 0 7 0 31"},
      {R"("Sex":2,"Mask":2)", "2 3 0 0 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<CitizenPictureCompare>("CitizenPictureCompare", c.data);
    EXPECT_EQ(Values(r.Sex, r.Mask, r.Ethnicity, r.Endless, r.End.Day), c.values);
  }
}

TEST(StreamIdentities, Lists) {
  const auto faces = Large<FaceVerificationAccessSnap>("FaceVerificationAccessSnap", R"("Type":1,"Operation":"Check",
      "PersonInfo":[{},{"CheckResult":true,"Name":"n"}],"GoodInfo":[{"Code":"c"}])");
  // Type 1 is stored as 0. The counts follow the lists in the data, with empty objects included.
  EXPECT_EQ(Values(faces->Type, faces->Operation, faces->PersonInfoNum, faces->PersonInfo[1].CheckResult,
                   faces->PersonInfo[1].Name, faces->GoodInfoNum, faces->GoodInfo[0].Code),
            "0 4 2 1 n 1 c");
  const auto work =
      Large<FaceFeatureAbstract>("FaceFeatureAbstract", R"("Infos":[{"Errcode":30},{"State":"Process"}])");
  // Errcode 30 becomes 1, while an entry without one has 0.
  EXPECT_EQ(Values(work->Infos[0].Errcode, work->Infos[1].Errcode, work->Infos[1].State), "1 0 3");
  const auto box = Structure<FaceRecognition>("FaceRecognition", R"("FaceBoxColor":{"FaceID":3,"Color":[1,2,3,4]})");
  EXPECT_EQ(Values(box.FaceID, box.Color[3]), "3 4");
  // Mode 5 is not accepted and gives 2, which differs from the 0 of a missing Mode.
  for (const auto& [data, mode] : {std::pair{"\"Mode\":5", 2}, {"\"Mode\":1", 1}, {"", 0}})
    EXPECT_EQ(Structure<LockMode>("LockMode", data).Mode, mode);
  const std::string id(40, 'u');
  const auto banned = Structure<AccessControlBlacklist>("AccessControlBlacklist", "\"UserID\":\"" + id + '"');
  // UserID has room for 31 characters, so longer ids must be taken from UserIDEx.
  EXPECT_EQ(Values(banned.UserID, banned.UserIDEx), id.substr(0, 31) + ' ' + id);
}

TEST(StreamHome, Alarms) {
  const std::string areas = ListOf(70, R"({"Name":"a","Index":3})");
  const auto armed =
      Large<AreaArmModeChange>("AreaArmModeChange", R"("TriggerMode":"ZAZAVE","Mode":"p1","AreaInfo":)" + areas);
  // 70 areas are cut to 64.
  EXPECT_EQ(Values(armed->TriggerMode, armed->Mode, armed->AreaInfoNum, armed->pstuAreaInfo[63].Index), "9 2 64 3");
  // Mode names are case sensitive: "p1" gave 2 above, and "P1" gives 0.
  EXPECT_EQ(Large<AreaArmModeChange>("AreaArmModeChange", R"("Mode":"P1")")->Mode, 0);
  const auto time = Structure<JablotronAlarm>("JablotronAlarm", R"("JablotronTimestamp":"12:34")").JablotronTimestamp;
  // The text has hours and minutes but no seconds, which stay 0.
  EXPECT_EQ(Values(time.Hour, time.Minute, time.Second), "12 34 0");
  const auto scene =
      Structure<HomeSceneChange>("HomeSceneChange", R"("SceneID":"s","State":{"Name":"n","Online":true})");
  EXPECT_EQ(Values(scene.SceneID, scene.Name, scene.Online), "s n 1");
  const auto area = Structure<AreaAlarm>("AreaAlarm", R"("Index":4,"Means":"Short")");
  // Index belongs to the event and stays 9; the Index in the data goes to AreaIndex instead, so
  // the two must not be confused.
  EXPECT_EQ(Values(area.Index, area.AreaIndex, area.Means), "9 4 4");
}
