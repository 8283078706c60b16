#include "zqprotocolstack/events/access/visitors.h"
#include "zqprotocolstack/events/check_event.h"

TEST(CitizenEvents, Comparison) {
  EventContext event = Notification();
  const auto endless = Structure<DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO>(
      521, event, R"({"Sex":9,"End":"Endless","Birth":"1990-02-03","Minzu":4,"Mask":2,"ImageInfo":[{},{"Width":5},{}],
                      "ImageInfoEx":[{"Type":2}],"CardNoArray":["a","b"],"CardTypeArray":[0,1,2,3,4,5,6]})");
  EXPECT_EQ(Values(endless->Sex, endless->Endless, endless->End.Date.Year, endless->Birth.Date.Day, endless->Ethnicity,
                   endless->Mask, endless->Images[1].Width, endless->ImagesEx[0].Type),
            "3 1 0 3 4 3 5 -1");
  EXPECT_EQ(Values(endless->CardNumbers->Num, endless->CardNumbers->Numbers[1], endless->Fingerprints->Num,
                   endless->CardTypesNum, endless->CardTypes[4], endless->Method),
            "2 b 0 5 5 1");
  const auto other = Structure<DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO>(
      521, event,
      R"({"Sex":"1","End":"2030-01-02","Ethnicity":1,"Minzu":4,"Mask":3,"ImageInfo":{"Width":5},"Method":4})");
  EXPECT_EQ(Values(other->Sex, other->Endless, other->End.Date.Year, other->Ethnicity, other->Mask,
                   other->Images[0].Width, other->Method),
            "0 0 2030 1 0 0 5");
}

TEST(CitizenEvents, Card) {
  EventContext event = Notification();
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"({"Sex":9,"Ethnicity":3,"Minzu":5,"End":"Endless","Birth":"1990-02-03"})", "3 3 1 0 2"},
      {R"({"Sex":"1","Minzu":5,"End":"2030-01-31","GroupID":4})", "0 5 0 2030 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_CITIZENIDCARD_INFO>(352, event, c.data);
    EXPECT_EQ(Values(r->Sex, r->Ethnicity, r->Endless, r->End.Date.Year, r->Birth.Date.Month), c.values) << c.data;
  }
}
