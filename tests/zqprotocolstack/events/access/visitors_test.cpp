#include "zqprotocolstack/events/access/visitors.h"

#include "zqprotocolstack/events/check_event.h"

TEST(VisitorEvents, Card) {
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"({"Sex":9,"Ethnicity":3,"Minzu":5,"End":"Endless","Birth":"1990-02-03"})", "3 3 1 0 2"},
      {R"({"Sex":"1","Minzu":5,"End":"2030-01-31","GroupID":4})", "0 5 0 2030 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_CITIZENIDCARD_INFO>(352, c.data);
    EXPECT_EQ(Values(r->Sex, r->Ethnicity, r->Endless, r->End.Date.Year, r->Birth.Date.Month), c.values) << c.data;
  }
}

TEST(VisitorEvents, NetBar) {
  EventContext event = Notification();
  event.FileInfo.Time.Year = 2024;
  const auto bar = Structure<DEV_EVENT_NET_PLAY_CHECK_INFO>(354, event, R"({"NetBarID":"b","Address":"a"})");
  EXPECT_EQ(Values(bar->Time.Year, bar->NetBarID, bar->Address), "2024 b a");
}

TEST(VisitorEvents, Comparison) {
  const auto endless = Structure<DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO>(
      521, R"({"Sex":9,"End":"Endless","Birth":"1990-02-03","Minzu":4,"Mask":2,"ImageInfo":[{},{"Width":5},{}],
                      "ImageInfoEx":[{"Type":2}],"CardNoArray":["a","b"],"CardTypeArray":[0,1,2,3,4,5,6]})");
  EXPECT_EQ(Values(endless->Sex, endless->Endless, endless->End.Date.Year, endless->Birth.Date.Day, endless->Ethnicity,
                   endless->Mask, endless->Images[1].Width, endless->ImagesEx[0].Type),
            "3 1 0 3 4 3 5 -1");
  EXPECT_EQ(Values(endless->CardNumbers->Num, endless->CardNumbers->Numbers[1], endless->Fingerprints->Num,
                   endless->CardTypesNum, endless->CardTypes[4], endless->Method),
            "2 b 0 5 5 1");
  const auto other = Structure<DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO>(
      521, R"({"Sex":"1","End":"2030-01-02","Ethnicity":1,"Minzu":4,"Mask":3,"ImageInfo":{"Width":5},"Method":4})");
  EXPECT_EQ(Values(other->Sex, other->Endless, other->End.Date.Year, other->Ethnicity, other->Mask,
                   other->Images[0].Width, other->Method),
            "0 0 2030 1 0 0 5");
}

TEST(VisitorEvents, Approval) {
  const auto approval = Structure<DEV_EVENT_REMOTE_APPROVAL_INFO>(
      1080, R"({"ApprovalNo":6,"ReviewerID":"r","CabinList":)" + ListOf(40, "8") + "}");
  EXPECT_EQ(Values(approval->ApprovalNo, approval->Type, approval->CabinListNum, approval->CabinList[31],
                   approval->ReviewerID, approval->PicturesNum),
            "6 -1 32 8 r 2");
}

TEST(VisitorEvents, User) {
  const auto user = Structure<DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO>(
      1089, R"({"UserID":"123456789012","FaceList":["a","b"],"CardList":["c"],"ValidTo":"2024-05-06 07:08:09",
          "ImageInfo":[{"Type":9}],"TimeSections":[1,2]})");
  EXPECT_EQ(Values(user->UserID, user->WholeUserID, user->UserType, user->FaceList[1], user->CardListNum,
                   user->ValidTo.Second, user->ImageInfo[0].Type, user->TimeSections[1]),
            "12345678 123456789012 -1 b 1 9 -1 2");
}
