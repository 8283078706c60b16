#include "zqprotocolstack/analysis/structured_objects.h"

#include "zqprotocolstack/check_request.h"

static const char* const Summary = R"("Summary":{"person":{"Sex":"Female","Call":300,"Emotion":"Happy",
    "UpperBodyColor":[1,2,3,4]},"vehicle":{"PlateNumber":"p","PlateCategory":"police","VehicleWindow":[[1,2,3,4],
    [5,6,7,8],[],[],[],[]],"MasterBelt":3,"SlaveBelt":2,"VehicleDirection":"Tail"}})";

static std::string SummaryOf(const NET_STRUCTLIZE_PERSON_INFO& p, const NET_STRUCTLIZE_VEHICLE_INFO& v) {
  return Values(p.Sex, p.Call, p.Emotion, p.UpperBodyColor.blue, v.PlateNumber, v.PlateCategory, v.VehicleWindow[1].top,
                v.MasterBelt, v.SlaveBelt, v.VehicleDirection);
}

TEST(StructuredObjects, Picture) {
  const auto detect = std::make_unique<CReqObjectStructlizeDetectPic>();
  detect->m_stuIn = {.Width = 4, .Height = 5};
  EXPECT_EQ(Call(*detect), "ObjectStructlize.detectPic " + Line(R"({"imageinfo":{"Width":4,"Height":5}})"));
  EXPECT_TRUE(Accepts(*detect, R"({"result":true,"params":{"objectinfo":)" +
                                   ListOf(20, R"({"Point":[6,7],"Category":"c",)" + std::string(Summary) + "}") +
                                   "}}"));
  const NET_STRUCTLIZE_OBJECT_INFO& r = detect->m_stuOut.objects[15];
  EXPECT_EQ(Values(detect->m_stuOut.count, r.Point.y, r.Category), "16 7 c");
  EXPECT_EQ(SummaryOf(r.Person, r.Vehicle), "2 44 11 3 p 4 6 0 2 2");
}

TEST(StructuredObjects, Search) {
  CReqObjectStructlizeAttachStartDBFind start;
  NET_IN_OBJECTSTRUCTLIZE_START_DB_FIND& in = start.m_stuIn;
  in.channelCount = 1;
  in.Channel[0] = 4;
  in.Similarity = 5;
  in.Person = {.Sex = 1, .Hat = 1, .Emotion = 2, .UpperBodyColor = {255, 128, 0, 9}};
  in.Vehicle = {.PlateNumber = "p",
                .PlateCategory = 4,
                .VehicleYearModel = 6,
                .FindShield = 1,
                .SunShield = {10, 20},
                .bTag = {1},
                .Tag = {1, 2}};
  in.ObjectImage = {.ImageType = 2, .bObjectRect = {1}, .ObjectRect = {1, 2, 3, 4}};
  EXPECT_EQ(Call(start),
            "ObjectStructlize.startDBFind " + Line(R"({"Channel":[4],"condition":{"ObjectType":"","Similarity":5,
      "Summary":{"person":{"Sex":"Male","Call":0,"Hat":1,"Bag":0,"Umbrella":0,"Glasses":0,"Emotion":["==","Smile"],
      "UpperBodyColor":["==","#ff8000"],"LowerBodyColor":["==","#000000"]},"vehicle":{"PlateNumber":["==","p"],
      "PlateCategory":["==","Police"],"PlateColor":["==","#000000"],"VehicleColor":["==","#000000"],
      "VehicleLogo":["==",""],"VehicleSubBrand":["==",0],"VehicleYearModel":["==",6],"VehicleDirection":"",
      "MasterBelt":0,"SlaveBelt":0,"FindShield":1,"SunShield":["<>",10,20],"Tag":["<>",1,2]}},
      "ObjectImage":{"ImageType":"Small","Offset":0,"Length":0,"Width":0,"Height":0,"ObjectRect":[1,2,3,4]}}})"));
  for (const int other : {0, 25}) {
    in.Vehicle.PlateCategory = other;
    EXPECT_TRUE(
        Has(Tree(Sent(start)), R"({"params":{"condition":{"Summary":{"vehicle":{"PlateCategory":["==",""]}}}}})"));
  }
  EXPECT_FALSE(Accepts(start, R"({"result":false,"params":{"token":5,"totalCount":9}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "5 9");

  const auto find = std::make_unique<CReqObjectStructlizeDoDBFind>();
  find->m_stuIn = {{.beginNumber = 1, .count = 2, .NeedData = 7}, 5};
  EXPECT_EQ(Call(*find),
            "ObjectStructlize.doDBFind " + Line(R"({"condition":{"beginNumber":1,"count":2,"token":5,"NeedData":0}})"));
  EXPECT_TRUE(Accepts(*find, R"({"result":true,"params":{"results":{"found":3,"objectinfo":[{"Channel":4,
      "Image":[{"Similarity":5,"SceneFilePath":"s","ObjectRect":[1,2,3,4]}],)" +
                                 std::string(Summary) + "}]}}}"));
  const NET_STRUCTLIZE_DB_OBJECT& r = find->m_stuOut.objects[0];
  EXPECT_EQ(Values(find->m_stuOut.found, find->m_stuOut.count, r.Channel, r.ImageCount, r.Images[0].Similarity,
                   r.Images[0].SceneFilePath, r.Images[0].ObjectRect.bottom),
            "3 1 4 1 5 s 4");
  EXPECT_EQ(SummaryOf(r.Person, r.Vehicle), "2 44 11 3 p 4 6 0 2 2");
  EXPECT_FALSE(Accepts(*find, R"({"result":true,"params":{}})"));
  EXPECT_EQ(Call<CReqObjectStructlizeStopDBFind>({5}), "ObjectStructlize.stopDBFind " + Line(R"({"token":5})"));
}

TEST(StructuredObjects, Progress) {
  static std::string heard;
  CReqObjectStructlizeAttachFindState attach;
  attach.SetRequest({77, 0, 0}, {.tokenCount = 9, .tokens = {1, 2, 3, 4, 5, 6, 7, 8}, .dwUser = 5}, 3, 4);
  EXPECT_EQ(Call(attach), "ObjectStructlize.attachFindState " + Line(R"({"proc":77,"tokens":[1,2,3,4,5,6,7,8]})"));
  attach.m_stuIn.tokenCount = 0;
  EXPECT_EQ(Call(attach), "ObjectStructlize.attachFindState " + Line(R"({"proc":77,"tokens":null})"));
  const std::string notice =
      R"({"method":"client.notifyStructlizeFindState","params":{"state":[{"Token":6,"Progress":7},{},{}]}})";
  EXPECT_FALSE(Accepts(attach, notice));
  attach.m_stuIn.cbNotify = [](uint64_t first, uint64_t second, const NET_STRUCTLIZE_FIND_STATE* states, uint32_t count,
                               uint64_t user) {
    heard = Values(first, second, count, user, states->dwSize, states->Token, states->Progress);
  };
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  EXPECT_TRUE(Accepts(attach, notice));
  EXPECT_EQ(Values(attach.GetResult(), heard), "2 3 4 3 5 16 6 7");
}
