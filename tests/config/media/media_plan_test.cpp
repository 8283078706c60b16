/*
 * Checks how media plans and some media capabilities move between JSON and fixed-size structures.
 * The plan tests read one plan or a list of plans into a caller's MediaPlanList and look at what
 * fits, what is cut and what stays untouched. The capability tests write back what they read and
 * compare it with the text, or look at single numbers where the structure is narrower than the
 * text.
 */
#include "config/media/media_plan.h"

#include "config/check_record.h"
#include "config/media/masking_caps.h"
#include "config/media/sensor_caps.h"

TEST(MediaPlan, Lists) {
  const std::string file = R"({"Downloaded":true,"FileType":"Image","LocalPath":"/p","Sustain":3,"URL":")" +
                           std::string(300, 'u') + R"(","TimeSection":[["1 08:00:00-12:00:00"]],"Size":4,"ID":5})";
  const std::string plan = R"({"Enable":true,"StartTime":"2024-01-05 03:04:05","EndTime":"2024-01-06 00:00:00",
      "Mode":"Repeat","Name":"n","Number":6,"TimeSection":[["2 13:00:00-14:00:00"]],"FileList":)" +
                           ListOf(25, file) + "}";
  const auto plans = std::make_unique<MediaPlan[]>(2);
  MediaPlanList list = {0, 1, 0, 0, plans.get()};
  EXPECT_TRUE(Refuses("null", list));
  // A bare plan and a list of three give the same result, because the list has room for one plan:
  // count becomes 1 and plans[1] keeps its Number of 0.
  for (const std::string& text : {plan, ListOf(3, plan)}) {
    plans[0] = {};
    list.count = 0;
    EXPECT_FALSE(Refuses(text, list));
    const MediaPlan& r = plans[0];
    const MediaPlanFileEx& last = r.FileListEx[19];
    // 25 files are sent and both file lists stop at 20, so index 19 is the last one filled.
    EXPECT_EQ(Values(list.count, r.Enable, r.StartTime.Second, r.EndTime.Day, r.ModeName, r.Mode, r.Name, r.Number,
                     r.TimeSection.Sections[0][0].EndHour, r.FileListNum, r.FileListExNum),
              "1 1 5 6 Repeat 2 n 6 14 20 20");
    // The 300 letters of the address are cut to 127 in URL but arrive whole in URLEx.
    EXPECT_EQ(Values(last.Downloaded, last.FileType, last.LocalPath, last.Sustain, strlen(last.URL), strlen(last.URLEx),
                     last.TimeSection.Sections[0][0].EndHour, last.Size, last.ID),
              "1 2 /p 3 127 300 12 4 5");
    EXPECT_EQ(Values(r.FileList[19].Sustain, plans[1].Number), "3 0");
  }
  // Having no room for plans is not an error: the reply is still accepted.
  list.capacity = 0;
  EXPECT_FALSE(Refuses(plan, list));
}

TEST(MediaPlan, SinglePlanForAnOlderCaller) {
  const auto plan = std::make_unique<MediaPlan>();
  // The stated size ends where Name begins. Mode lies before that point and is filled with 2,
  // while Number keeps its 7 instead of taking the 6 that was sent.
  plan->dwSize = uint32_t(plan->Name - reinterpret_cast<char*>(plan.get()));
  plan->Number = 7;  // lies behind the older record
  MediaPlanList list = {sizeof list, 1, 0, 0, plan.get()};
  const Json::Value sent = Tree(R"({"Mode":"Repeat","Number":6})");
  const Context context{true};
  Fields(sent, context).mapCallersRecord(&list, TypeOf<MediaPlanList>);  // as requests read their replies
  EXPECT_EQ(Values(list.count, plan->Mode, plan->Number), "1 2 7");
}

TEST(MediaCaps, ComeBack) {
  const std::string masking = R"({"caps":{"SvcEncodeTypes":["a","b"],"GOPCustomEncodes":["c"],"MaxSVCTLevel":1,
      "PrivacyMasking":{"Support":true,"Version":"V2","SupportMaskingNum":3,"MaxChipMaskingNum":4,
        "ColorMaskingCaps":{"Support":true,"MaxNum":5,"SupportType":["Polygon"],"MaxPolygonPoints":6,
                            "SetColorSupport":true,"SetColorIndependent":false},
        "MosaicMaskingCaps":{"Support":false,"MaxNum":7,"SupportType":["Rect"],"MaxPolygonPoints":8,
                             "SupportMosaicType":[9,10]},
        "ShieldZoom":{"Support":true,"ShieldZoomMin":11,"ShieldZoomMax":12}}}})";
  EXPECT_EQ(Again<EncodeMaskingCaps>(masking), Line(masking));
  const std::string sensors = R"({"caps":{"SensorInfo":{"Support":true,"Detail":[{"Type":"Tau","Channels":[4,5]}]}}})";
  EXPECT_EQ(Again<SensorInfoCaps>(sensors), Line(sensors));
  const std::string mosaic = R"({"caps":{"VideoMosaic":{"Support":[70000,2],"RectMax":[3,4],"RectMin":[5,6],
                                                       "Mosaic":[300]}}})";
  const auto r = ReadNew<VideoMosaicCaps>(mosaic);
  // Large numbers keep only their low bits: 70000 - 65536 = 4464 in Support and 300 - 256 = 44 in
  // Mosaic.
  EXPECT_EQ(Values(r->SupportNum, r->Support[0], r->MosaicNum, r->Mosaic[0], r->RectMax[1], r->RectMin[0]),
            "2 4464 1 44 4 5");
  // An empty object clears nothing, so counts and values from the previous read must still be
  // there.
  Read(Tree("{}"), *r);
  EXPECT_EQ(Values(r->SupportNum, r->MosaicNum, r->RectMax[1]), "2 1 4");
  EXPECT_EQ(Written(SensorInfoCapsName{0, 0}) + Written(SensorInfoCapsName{0, 1}) + Written(VideoMosaicCapsName{}),
            Line(R"({"name":["SensorInfo"]})") + Line(R"({"name":[""]})") + Line(R"({"name":["VideoMosaic"]})"));
}
