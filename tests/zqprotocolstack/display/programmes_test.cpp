#include "zqprotocolstack/display/programmes.h"

#include "Mapping/arena.h"
#include "check.h"

static const std::string Texts = R"("Content":"c","FontSize":12,"FontColor":[1,2,3,4],"FontStyle":"s","LineHeight":1.5,
    "TextHoriAlign":1,"TextVertAlign":2,"PlayTime":3,"PlayCount":4,"StayTime":5,"EnterStyle":0,"ExitStyle":4)";
static const std::string Note = R"({"Enable":true,"NoteRect":[1,2,3,4],"NoteInfo":{)" + Texts + "}}";
static std::string Element(int type, const std::string& content) {
  return "{\"Name\":\"n\",\"FillerState\":true,\"Type\":" + std::to_string(type) + content + ",\"Note\":[" + Note +
         "]}";
}
static const std::string Elements[] = {
    Element(0, R"(,"Video":{"Path":"p","PlayCount":1})"),
    Element(1, R"(,"Picture":{"Path":"p","PlayTime":1,"PlayCount":2,"Diaphaneity":3,"StayTime":4,"EnterStyle":1,
                              "ExitStyle":2,"PictureType":1})"),
    Element(2, ",\"Text\":{" + Texts + "}"),
    Element(3, ""),
    Element(4, R"(,"DeviceInfo":{"UserName":"u","Password":"p","IP":"10.0.0.1","Port":1,"Channel":2,"CaptureType":1,
                                 "PlayTime":3,"OSD":{"Enable":true,"FontColor":[1,2,3,4],"BackColor":[5,6,7,8],
                                 "FontSize":9,"Content":"c"}})"),
    Element(5, R"(,"PDF":{"Path":"p","PlayTime":1,"PlayCount":2,"StayTime":4,"EnterStyle":1,"ExitStyle":2})"),
    Element(6, R"(,"Audio":{"Path":"p","PlayCount":1})"),
};
static const std::string AllElements = [] {
  std::string all;
  for (const std::string& element : Elements) all += (all.empty() ? "[" : ",") + element;
  return all + "]";
}();

// A programme whose windows have buffers of so many bytes, not aligned to anything.
template <class Programme> struct Buffered {
  explicit Buffered(uint32_t room) : buffers(16 * size_t(room) + 1), programme(new Programme()) {
    for (size_t i = 0; i < 16; ++i) {
      programme->Ordinary.Windows[i].pstElementsBuf = buffers.data() + 1 + i * room;
      programme->Ordinary.Windows[i].ElementsBufLen = room;
    }
  }
  std::vector<char> buffers;
  std::unique_ptr<Programme> programme;
};

TEST(Programmes, FreeWindowsComeBackAsTheyWereRead) {
  const std::string text = R"({"ProgrammeName":"a","ProgrammeID":"b","Enable":true,"ProgrammeType":0,"Ordinary":{
      "TempletState":true,"Description":"d","Canvas":{"Width":1,"Height":2},"Windows":[{"FreePosition":{
      "Rect":[1,2,3,4],"Zorder":5},"Volume":6,"BackgroundColor":[5,6,7,8],"Diaphaneity":7,"TourPeriod":2,
      "TourPeriodTime":8,"AutoPlay":true,"LoopPlay":false,"Elements":)" +
                           AllElements + "}]}}";
  Buffered<NET_PROGRAMME_INFO_EX> screen(40000);
  NET_PROGRAMME_INFO_EX& r = *screen.programme;
  Arena arena;
  Read(Tree(text), r, &arena);
  EXPECT_EQ(Values(r.Kind, r.Ordinary.WindowNum, r.Ordinary.Windows[0].ElementNum, r.Ordinary.Windows[0].TourPeriod),
            "2 1 7 3");
  EXPECT_EQ(Written(r), Line(text));
  r.Ordinary.Windows[0].ElementsBufLen = 132 + 3888 + 132 + 3904 - 1;  // the second is not whole
  EXPECT_EQ(Tree(Written(r))["Ordinary"]["Windows"][0]["Elements"].size(), 1u);

  r.Ordinary.Windows[4].pstElementsBuf = nullptr;
  const Json::Value tree = Tree(text);
  const Context context{true};
  EXPECT_FALSE(Map(Fields(tree, context), r));
}

TEST(Programmes, ElementsInTheirBuffer) {
  Buffered<NET_PROGRAMME_INFO> screen(132 + 3888 + 132 + 132 + 4496);
  NET_PROGRAMME_WINDOW_INFO& window = screen.programme->Ordinary.Windows[0];
  const auto read = [&](const std::string& elements) {
    Read(Tree(R"({"Ordinary":{"Windows":[{"WinID":"w","Elements":)" + elements + "}]}}"), *screen.programme);
    return window.ElementNum;
  };
  EXPECT_EQ(read("[" + Elements[0] + ",{\"Type\":9}," + Elements[2] + "," + Elements[3] + "]"), 3);
  const auto typeAt = [&](size_t offset) {
    int32_t type;
    std::memcpy(&type, window.pstElementsBuf + offset, sizeof type);
    return type;
  };
  EXPECT_EQ(Values(typeAt(0), typeAt(132 + 3888), typeAt(132 + 3888 + 132)), "1 0 3");
  EXPECT_EQ(read("[" + Elements[5] + "]"), 1);
  EXPECT_EQ(typeAt(0), 0);  // documents are for the second form

  read("[" + Elements[0] + "]");
  window.ElementsBufLen = 0;  // which writing does not need
  EXPECT_EQ(Json::Write(Tree(Written(*screen.programme))["Ordinary"]["Windows"][0]["Elements"]),
            Line("[" + Elements[0] + "]"));
}

TEST(Programmes, Advertisements) {
  for (const char* ad : {R"({"Type":0,"Logo":{"Path":"p","BackgroundRect":[1,2,3,4],"Diaphaneity":5}})",
                         R"({"Type":1,"Bar":{"Content":"c","FontColor":[1,2,3,4],"FontSize":5,"FontStyle":"s",
                             "PlaySpeed":6,"BackgroundRect":[1,2,3,4],"BackColor":[5,6,7,8],"Diaphaneity":7}})"}) {
    const std::string text =
        R"({"ProgrammeName":"a","ProgrammeID":"b","Enable":true,"ProgrammeType":1,"AD":)" + std::string(ad) + "}";
    NET_PROGRAMME_INFO_EX r = {};
    Read(Tree(text), r);
    EXPECT_EQ(Written(r), Line(text));
  }
}

TEST(Programmes, AbsentMembers) {
  NET_TEXT_ELEMENT_INFO text = {.Text = {.Content = "old", .FontSize = 7}, .NoteNum = 2};
  Read(Tree(R"({"Note":"none"})"), text);
  EXPECT_EQ(Values(text.Text.Content, text.Text.FontSize, text.Text.TextHoriAlign, text.NoteNum), " 0 1 0");
  NET_PICTURE_ELEMENT_INFO picture = {};
  Read(Tree(R"({"Picture":{"PictureType":2,"EnterStyle":5,"Path":")" + std::string(128, 'p') + "\"}}"), picture);
  EXPECT_EQ(Values(picture.PictureType, picture.EnterStyle), "-1 0");
  EXPECT_TRUE(
      Has(Tree(Written(picture))["Picture"], R"({"PictureType":"absent","EnterStyle":"absent","Path":"absent"})"));
}

TEST(Programmes, OsdOfAnEarlierReading) {
  NET_DEVICE_ELEMENT_INFO device = {};
  const auto read = [&](const char* text, Arena* arena) {
    Read(Tree(text), device, arena);
    return device.OSD != nullptr;
  };
  const char* const withText = R"({"DeviceInfo":{"OSD":{"Content":"c"}}})";
  Arena arena;
  EXPECT_TRUE(read(withText, &arena));
  EXPECT_FALSE(read("{}", &arena));
  EXPECT_TRUE(read(withText, &arena));
  EXPECT_FALSE(read(withText, nullptr));
}

TEST(Programmes, Lists) {
  const auto room = std::make_unique<NET_PROGRAMME_INFO[]>(2);
  NET_OUT_PROGRAMME_LIST list = {sizeof list, 2, 0, room.get()};
  Read(Tree(R"({"infos":{"c":{},"b":{"ProgrammeName":"2"},"a":{"ProgrammeName":"1"}}})"), list);
  EXPECT_EQ(Values(list.count, room[0].ProgrammeName, room[1].ProgrammeName), "2 1 2");

  const auto brief = std::make_unique<NET_OUT_PROGRAMME_BRIEF_LIST>();
  Read(Tree(R"({"infos":{"a":{"ProgrammeType":1,"TempletState":true}}})"), *brief);
  EXPECT_EQ(Values(brief->count, brief->infos[0].ProgrammeType, brief->infos[0].TempletState), "1 2 1");

  const auto ids = std::make_unique<NET_IN_PROGRAMME_ID_LIST>();
  ids->count = 40;
  EXPECT_EQ(Tree(Written(*ids))["ProgrammeIDList"].size(), 32u);

  const auto change = std::make_unique<NET_IN_PROGRAMME>();
  std::strcpy(change->info.ProgrammeID, "id");
  Json::Value text;
  const Context context{false};
  PacketProgrammeWithId(Fields(&text, context), *change);
  EXPECT_TRUE(Has(text, R"({"ProgrammeID":"id","Programme":{"ProgrammeID":"id","ProgrammeType":0}})"));
  EXPECT_TRUE(Has(Tree(Written(*change)), R"({"info":{"Ordinary":{"Windows":null}}})"));
}
