#include "zqprotocolstack/events/works/workers.h"

#include "zqprotocolstack/events/check_event.h"

TEST(WorkerEvents, Helmet) {
  const struct {
    const char* data;
    int type;
  } cases[] = {{"{}", 1}, {R"({"HelmetEventType ":5})", 0}, {R"({"HelmetEventType":5})", 1}};
  for (const auto& c : cases)
    EXPECT_EQ(Structure<DEV_EVENT_HELMET_DETECTION_INFO>(614, c.data)->HelmetEventType, c.type) << c.data;
}

using Clothes = DEV_EVENT_WORK_CLOTHES_DETECTION_INFO;

TEST(WorkerEvents, Clothes) {
  static const char data[] =
      R"({"Helmet":{},"NormalHat":{"HasHat":3},"Mask":{"HasMask":2,"HasLegalMask":1},
          "Prohelmet":{"HasHat":3,"HatColor":"Lightgreen"},"WorkPants":{"HasPants":3,"PantsColor":"Red"},
          "Glasses":{"GlassesType":7},"SafetyRope":{"HasSafeRope":2},"Vest":{"HasVest":1},"Uniform":{"HasUniform":6},
          "Clothes":{"HasClothes":2,"CutoutPolicy":0,"LinkGroupInfo":[{"GroupID":"a"},{"GroupID":"b"}]},
          "EmployeeClothes":{"CutoutPolicy":0,"LinkGroupInfo":)";
  const auto r = Structure<Clothes>(
      622, data + ListOf(20, R"({"Similarity":9})") + R"(},"Type":"Vest","LegalAlarmType":0,"GroupID":8})");
  EXPECT_EQ(Values(r->HasHelmet, r->Helmet.ReportFlag, r->Helmet.HasLegalHat, r->NormalHat.Worn, r->NormalHat.Legal,
                   r->Mask.Worn, r->Mask.Legal, r->Prohelmet.Worn, r->Prohelmet.Color, r->WorkPants.Worn,
                   r->WorkPants.Color, r->Glasses.GlassesType, r->Glasses.GlassesLegalMask),
            "1 -1 2 0 2 2 1 3 30 0 5 -1 2");
  EXPECT_EQ(Values(r->SafetyRope.HasSafeRope, r->SafetyRope.CompliantType, r->Vest.Worn, r->Vest.Legal, r->Uniform.Worn,
                   r->Clothes.HasClothes, r->Clothes.CutoutPolicy, r->Clothes.LinkGroupInfoNum,
                   r->Clothes.LinkGroupInfo[1].GroupID, r->pstuEmployeeClothes->CutoutPolicy,
                   r->pstuEmployeeClothes->LinkGroupInfoNum, r->Type, r->LegalAlarmType, r->GroupID),
            "2 0 1 2 6 2 1 2 b 0 16 19 1 8");

  const auto none = Structure<Clothes>(622, "{}");
  EXPECT_EQ(Values(none->HasHelmet, none->Helmet.HasLegalHat, none->NormalHat.Legal, none->SafeBelt.Legal,
                   none->WristGuard.Legal, none->SafetyRope.CompliantType, none->Glasses.GlassesType,
                   none->Glasses.GlassesLegalMask, none->Prohelmet.Worn, none->HumanImage.IndexInData),
            "0 0 0 2 2 2 0 2 0 -1");
  EXPECT_FALSE(none->pstuEmployeeClothes);
}

TEST(WorkerEvents, Kinds) {
  const auto work = Structure<DEV_EVENT_WORK_STAT_DETECTION_INFO>(
      628, R"({"Action":["NoRedVest","X"],"Type":"FootDip","Objects":[{"ObjectID":4}]})");
  EXPECT_EQ(Values(work->Action, work->FindingsNum, work->Findings[0], work->Findings[1], work->Type, work->ObjectsNum,
                   work->Objects->ObjectID, work->Pictures->Width),
            "2 2 3 0 5 1 4 30");
  EXPECT_EQ(Structure<DEV_EVENT_MAN_CAR_COEXISTENCE_INFO>(652, "{}")->SceneImage.IndexInData, -1);
}

TEST(WorkerEvents, Kitchen) {
  using Kitchen = DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO;
  EventContext event = Notification();
  static const char data[] =
      R"({"HasMask":3,"HasChefHat":2,"ChefClothesColor":"Other","ClassAlias":"k","FaceImage":{"Length":5},
          "Image":[{"Type":"ThumImage","Path":"t.jpg"}]})";
  const auto r = Structure<Kitchen>(669, event, data);
  EXPECT_EQ(Values(r->HasMask, r->HasChefHat, r->ChefClothesColor, r->ClassAlias, r->FaceImage.Length,
                   r->HumanImage.IndexInData, r->PicturesNum, r->Pictures[0].Path),
            "0 2 29 k 5 -1 2 a.jpg");
  event.PicturesNum = 0;
  const auto result = Structure<Kitchen>(669, event, data);
  EXPECT_EQ(Values(result->PicturesNum, result->Pictures[0].Type, result->Pictures[0].Path), "1 3 t.jpg");
}
