#include "zqprotocolstack/display/information_screens.h"

#include "check.h"
#include "zqprotocolstack/display/programme_plans.h"

static const std::string Screen = R"({"ID":"s","Status":1,"IsForeverOpen":true,"Time":[{"Enable":true,"DateType":2,
    "PlayDates":[1,2],"OpenTime":"07:05:03","CloseTime":"20:00:00"}],"Bright":1,"Contrast":2,"Saturation":3,"Volume":4,
    "Width":5,"Height":6,"SplitScreenList":[{"ScreenId":"c","Rect":[1,2,3,4],"ChildScreenBright":7}],
    "AutoBright":{"Enable":true,"LightBright":8,"DarkBright":9,"Time":[{"Sunrise":0,"Sunset":20},)" +
                                  ListOf(11, R"({"Sunrise":6,"Sunset":18})").substr(1) + "}}";

TEST(InformationScreens, ScreensComeBackAsTheyWereRead) {
  const auto screens = std::make_unique<NET_DISPLAY_SCREEN_CFG[]>(1);
  NET_OUT_SCREEN_CFG_LIST read = {sizeof read, 1, 0, screens.get()};
  Read(Tree("{\"infos\":{\"s\":" + Screen + ",\"t\":{}}}"), read);
  NET_DISPLAY_SCREEN_CFG& r = screens[0];
  EXPECT_EQ(Values(read.count, r.Status, r.Time[0].DateType, r.Time[0].OpenTime.Minute, r.SunTimes[0].Sunset),
            "1 2 3 5 20");
  r.SunTimes[3] = {0, 0};
  EXPECT_EQ(Written(NET_IN_SCREEN_CFG_LIST{0, {1}, &r}), Line("{\"infos\":{\"s\":" + Screen + "}}"));
  EXPECT_EQ(Written(NET_IN_SCREEN_CFG_LIST{}), Line("{\"infos\":null}"));

  Read(Tree(R"({"Status":5,"Time":[{"OpenTime":"12","DateType":3}]})"), r);
  EXPECT_EQ(Values(r.ID, r.Status, r.Time[0].OpenTime.Hour, r.Time[0].OpenTime.Minute, r.Time[0].DateType, r.Bright,
                   r.LightBright),
            " 0 12 0 0 0 0");
  EXPECT_TRUE(Has(TreeOf(r), R"({"Status":"absent"})"));
}

TEST(InformationScreens, Status) {
  const struct {
    NET_IN_SCREEN_STATUS in;
    const char* text;
  } cases[] = {{{0, "s", 3, {0, 2, 1}}, R"({"ScreenId":"s","GDNum":3,"Status":"100001010"})"},
               {{0, "s", 3, {0, 7, 1}}, R"({"ScreenId":"s","GDNum":3,"Status":"100"})"}};
  for (const auto& c : cases) EXPECT_EQ(Written(c.in), Line(c.text));
  EXPECT_TRUE(Has(TreeOf(NET_IN_SCREEN_STATUS{0, "s", 200, {}}), R"({"GDNum":170})"));
}

static const std::string Immediate = R"({"PlanName":"a","PlanID":"b","SplitScreenID":"c","PlanType":0,"Immediately":{
    "Enable":true,"PlayTime":1,"ProgrammeName":"d","ProgrammeID":"e","TemplateType":"f"}})";
static const std::string Timer = R"({"PlanName":"a","PlanID":"b","SplitScreenID":"c","PlanType":1,"ReviewOpinion":"o",
    "Timer":{"PeriodType":3,"PlayDates":[1,2],"CustomPlayDate":{"PlayStartDate":"2024:01:31","PlayEndDate":"2024:12:01"},
    "ReviewState":1,"Overdue":true,"Programmes":[{"ProgrammeName":"d","ProgrammeID":"e","IsBgProgramme":true,
    "StartTime":"08:00:00","EndTime":"09:30:00"}]}})";

TEST(ProgrammePlans, ComeBackAsTheyWereRead) {
  const auto plan = std::make_unique<NET_OUT_PROGRAMME_PLAN>();
  Read(Tree("{\"ProgrammePlan\":" + Immediate + "}"), *plan);
  EXPECT_EQ(plan->kind, 1);
  EXPECT_EQ(Written(plan->immediate), Line(Immediate));
  Read(Tree("{\"ProgrammePlan\":" + Timer + "}"), *plan);
  EXPECT_EQ(plan->kind, 2);
  EXPECT_EQ(Written(plan->timer), Line(Timer));
  Read(Tree(R"({"ProgrammePlan":{"PlanType":1}})"), *plan);
  EXPECT_EQ(Values(plan->timer.PlanName, plan->timer.PlayStartDate.Year, plan->timer.ReviewOpinion), " 0 ");

  const auto add = std::make_unique<NET_IN_TIMER_PLAN>();
  std::strcpy(add->info.PlanID, "id");
  EXPECT_TRUE(Has(TreeOf(*add)["info"]["Timer"], R"({"PeriodType":"absent","PlayDates":null,"Programmes":null,
      "CustomPlayDate":"absent"})"));
  Json::Value text;
  const Context context{false};
  PacketTimerPlanWithId(Fields(&text, context), *add);
  EXPECT_TRUE(Has(text, R"({"ProgrammePlanID":"id","ProgrammePlan":{"PlanID":"id","PlanType":1}})"));
}

TEST(ProgrammePlans, List) {
  const auto immediate = std::make_unique<NET_IMMEDIATE_PLAN_INFO[]>(1);
  const auto timer = std::make_unique<NET_TIMER_PLAN_INFO[]>(1);
  NET_OUT_PROGRAMME_PLAN_LIST list = {sizeof list, 1, 0, immediate.get(), 0, timer.get()};
  Read(
      Tree(
          R"({"infos":{"a":{"PlanName":"1"},"b":{"PlanType":0},"c":{"PlanType":2},"d":{"PlanType":1,"PlanName":"4"}}})"),
      list);
  EXPECT_EQ(Values(list.immediateNum, immediate[0].PlanName, list.timerNum, timer[0].PlanName), "1 1 1 4");
}
