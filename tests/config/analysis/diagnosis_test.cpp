/*
 * Checks the settings of video diagnosis: capabilities, profiles, tasks, projects and channels.
 * Most records are lists in memory of the caller, who sets the capacities and pointers at each
 * level before parse; reading fills that memory and returns the counts. In most tables the
 * elements are JSON members whose key becomes the Name in the record, and pack uses that Name as
 * the key again. Several tests reuse their arrays, so that leftovers of the previous reply would
 * show.
 */
#include "config/analysis/diagnosis_profiles.h"
#include "config/analysis/diagnosis_projects.h"
#include "config/check_command.h"

static std::string Named(const char* member, const std::string& value) {
  return R"({"result":true,"params":{")" + std::string(member) + "\":" + value + "}}";
}

TEST(Diagnosis, Capabilities) {
  Buffer<VideoDiagnosisCaps> r("videoDiagnosisServer.getCaps");
  EXPECT_FALSE(r.parse("{"));
  // Text that is not valid JSON leaves the filler of the record untouched.
  EXPECT_EQ(r->MaxTasks, 0x55555555);
  EXPECT_TRUE(r.parse(Named("caps", R"({"MaxTasks":3,"MaxSources":9,"SupportedType":)" + ListOf(70, "\"A\"") + "}")));
  // Of 70 types, 64 are kept, which is the capacity of the record.
  EXPECT_EQ(Values(r.length, r->SupportedTypeCount.value, r->MaxSources), "16684 64 9");
  r->SupportedTypeCount.value = 1;
  // Missing limits were read as 0. MaxSources is read but is not among the members written.
  EXPECT_EQ(r.pack(),
            Line(R"({"MaxProfiles":0,"MaxProjects":0,"MaxSourcesOfTask":0,"MaxTasks":3,"SupportedType":["A"]})"));
}

TEST(Diagnosis, Profiles) {
  // Starts with a duration of 4 to show below that a missing member is reset to 0 and not kept.
  DiagnosisThresholdCheck dither = {.MinDuration = 4};
  DiagnosisLevelCheck snow = {};
  DiagnosisAlgorithmCheck algorithms = {};
  VideoDiagnosisProfile profiles[2] = {};
  // A check is converted only if the caller gives a structure for it. The first profile has none,
  // and the second has none for VideoLossDetection.
  profiles[1].VideoDitherDetection = &dither;
  profiles[1].SnowflakeDetection = &snow;
  profiles[1].VideoAlgorithmType = &algorithms;
  Buffer<VideoDiagnosisList<VideoDiagnosisProfile>> r("VideoDiagnosisProfile", 1, 0);
  // The list has neither a capacity nor an array yet.
  EXPECT_FALSE(r.parse(Reply("{}")));
  *r.operator->() = {2, 0, profiles};
  const std::string checks = R"("VideoDitherDetection":{"Enable":true,"Threshold1":300},"VideoLossDetection":{},
      "SnowflakeDetection":{"AlarmThreshold":7},
      "VideoAlgorithmType":{"FaceAlgorithmThreshold":5,"PlateNumAlgorithm":{"RecognitionPercent":8}})";
  EXPECT_TRUE(r.parse(Reply(R"({"b":{)" + checks + R"(},"a":{"IsCompareRecord":true}})")));
  // The members are read in the order of their names, so "a" is element 0 although "b" was sent
  // first.
  EXPECT_EQ(Values(r.length, r->RetCount, profiles[0].Name, profiles[0].IsCompareRecord, profiles[1].Name),
            "16 2 a 1 b");
  // Threshold1 is stored in one byte: 300 - 256 = 44. The "AlarmThreshold" of the snowflake check
  // is its Threshold2.
  EXPECT_EQ(Values(dither.Threshold1, dither.MinDuration, snow.Threshold2, algorithms.PlateNum.RecognitionPercent),
            "44 0 7 8");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(Json::Write(text["a"]), Line(R"({"IsCompareRecord":true})"));
  EXPECT_TRUE(
      Has(text["b"], R"({"VideoLossDetection":"absent","SnowflakeDetection":{"WarnThreshold":0,"AlarmThreshold":7},
      "VideoDitherDetection":{"Enable":true,"MinDuration":0,"Threshold1":44,"Threshold2":0},
      "VideoAlgorithmType":{"FaceAlgorithmThreshold":5,"PlateNumAlgorithm":{"RecognitionPercent":8}}})"));
  EXPECT_FALSE(r.parse(Reply(R"({"a":{},"b":{},"c":{}})")));
  // Three profiles do not fit into two elements; the call fails and the count of the last good
  // call remains.
  EXPECT_EQ(r->RetCount, 2);
  EXPECT_TRUE(r.parse(Reply(R"({"c":{}})")));  // empties the second element
  EXPECT_EQ(r.pack(), Line(R"({"c":{"IsCompareRecord":false}})"));
}

TEST(Diagnosis, Tasks) {
  std::vector<VideoDiagnosisSource> sources(3);
  CFG_REMOTE_DEVICE_VIDEO_INPUT_INFO inputs[1] = {};
  // The middle source alone has room for video inputs, and for just one of the two that are sent.
  sources[1].DeviceInfo.VideoInputs = inputs;
  sources[1].DeviceInfo.MaxVideoInputs = 1;
  VideoDiagnosisTask tasks[1] = {{.Sources = {3, 0, sources.data()}}};
  Buffer<VideoDiagnosisList<VideoDiagnosisTask>> r("VideoDiagnosisTask", 1, 0);
  *r.operator->() = {1, 0, tasks};
  const std::string task = R"({"Profile":"P","Sources":[
      {"StartTime":"2024-01-02 03:04:05"},
      {"DeviceInfo":{"Address":"A","VideoInputs":[{"ServiceType":"udp"},{}]},"VideoStream":"extra1",
       "VideoChannelSourceInputType":"std","RecordInfo":{"SourceType":"Center","PreSeconds":5}},
      {"Device":"D","VideoChannelSourceInputType":"VGA","CompareRecordInfo":{"RecordType":"Alarm"}},{}]})";
  EXPECT_TRUE(r.parse(Reply(R"({"Night":)" + task + "}")));
  // Four sources are sent and three are kept. The service type "udp" gives the code -1.
  EXPECT_EQ(Values(r->RetCount, tasks[0].Name, tasks[0].Sources.RetCount, sources[1].VideoStream,
                   sources[1].DeviceInfo.RetVideoInputs, inputs[0].emServiceType),
            "1 Night 3 2 1 -1");
  const Json::Value written = Tree(r.pack())["Night"]["Sources"];
  // A source without a device is written with its time alone.
  EXPECT_EQ(Json::Write(written[0]), Line(R"({"StartTime":"2024-01-02 03:04:05"})"));
  // The stream name gets its usual capital letter, while the unknown input type "std" becomes an
  // empty text.
  EXPECT_TRUE(Has(written[1], R"({"Device":"","VideoStream":"Extra1","VideoChannelSourceInputType":"",
      "DeviceInfo":{"Address":"A"},"RecordInfo":{"SourceType":"Center","RecordType":"absent","PreSeconds":5}})"));
  EXPECT_TRUE(Has(written[2], R"({"Device":"D","VideoChannelSourceInputType":"VGA","RecordInfo":"absent",
      "CompareRecordInfo":{"RecordType":"Alarm"}})"));
  // The text that was written must be a valid reply itself.
  EXPECT_TRUE(r.parse(Reply(r.pack())));
  EXPECT_TRUE(Has(Tree(r.pack())["Night"]["Sources"][1], R"({"DeviceInfo":{"Address":"A"}})"));

  EXPECT_TRUE(r.parse(Reply(R"({"Night":{"Profile":"P","Sources":[null,{"Device":"D"}]}})")));
  // The device info of the earlier reply at this index must be gone, or the source would be
  // written with two kinds of device.
  EXPECT_TRUE(Has(Tree(r.pack())["Night"]["Sources"][1], R"({"Device":"D","DeviceInfo":"absent","VideoStream":""})"));

  // With a name after the dot, the table is one task and not an object of named tasks.
  Buffer<VideoDiagnosisList<VideoDiagnosisTask>> one("VideoDiagnosisTask.x", 1, 0);
  *one.operator->() = {1, 0, tasks};
  EXPECT_TRUE(one.parse(R"({"params":{"name":"VideoDiagnosisTask.Day","table":)" + task + "}}"));
  // The name "Day" is taken from "params.name" in the reply and not from the "x" of the command.
  EXPECT_EQ(Values(one.length, one->RetCount, tasks[0].Name), "16 1 Day");
  EXPECT_TRUE(Has(Tree(one.pack()), R"({"Profile":"P"})"));
  tasks[0].Profile[0] = 0;
  // A single task without a profile is written as null.
  EXPECT_EQ(one.pack(), "null\n");
  // The task itself has room, but its list of sources has none, and that is enough to refuse the
  // reply.
  tasks[0].Sources.MaxCount = 0;
  EXPECT_FALSE(one.parse(Reply(task)));
}

TEST(Diagnosis, Projects) {
  std::vector<VideoDiagnosisProjectTask> entries(3);
  VideoDiagnosisProject projects[1] = {{.MaxTasks = 3, .Tasks = entries.data()}};
  Buffer<VideoDiagnosisList<VideoDiagnosisProject>> r("VideoDiagnosisProject", 1, 0);
  *r.operator->() = {1, 0, projects};
  EXPECT_TRUE(r.parse(Reply(R"({"Week":{"Tasks":[{"Name":"A","TimeSection":[["1 08:00:00-18:30:00"]]},{},
                                                 {"Name":"C","IsCycle":true}]}})")));
  EXPECT_EQ(Values(r->RetCount, projects[0].RetTasks, entries[2].IsCycle), "1 3 1");
  const Json::Value tasks = Tree(r.pack())["Week"]["Tasks"];
  // The unnamed task in the middle is written as null, so that "C" keeps its index 2. Times are
  // written without leading zeros.
  EXPECT_EQ(Values(tasks.size(), tasks[0]["TimeSection"][0][0].asText(), tasks[1].isNull(), tasks[2]["Name"].asText()),
            "3 1 8:0:0-18:30:0 1 C");
  // With a capacity of 0, the pointer must not be used.
  *r.operator->() = {0, 0, reinterpret_cast<VideoDiagnosisProject*>(16)};
  EXPECT_FALSE(r.parse(Reply("{}")));

  VideoDiagnosisGlobal globals[2] = {};
  Buffer<VideoDiagnosisList<VideoDiagnosisGlobal>> global("VideoDiagnosisGlobal", 1, 0);
  *global.operator->() = {2, 0, globals};
  const std::string table = R"([{"TourProject":"Week"},null])";
  EXPECT_TRUE(global.parse(Reply(table)));
  EXPECT_EQ(global->RetCount, 2);
  // Here the table is a list by position, so the null element is counted and written as null
  // again.
  EXPECT_EQ(global.pack(), Line(table));
  EXPECT_TRUE(global.parse(Reply("{}")));
  // An object instead of a list is accepted, but the length of -1 shows that nothing was
  // converted.
  EXPECT_EQ(global.length, -1);

  VideoDiagnosisRealProject real[1] = {{.Project = "R"}};
  Buffer<VideoDiagnosisRealProjectList> list("VideoDiagnosisRealProject", 1, 0);
  // The cleared list has no elements and no array, which gives null.
  EXPECT_EQ(list.pack(), "null\n");
  *list.operator->() = {1, real};
  EXPECT_EQ(list.pack(), Line(R"([{"Project":"R","Task":null}])"));
  // This table can be written but not read, so even an empty list is refused.
  EXPECT_FALSE(list.parse(Reply("[]")));
}

TEST(Diagnosis, Channels) {
  Buffer<VideoDiagnosisCollect> collect("videoDiagnosisServer.factory.getCollect");
  // The value is a plain number and not an object.
  EXPECT_TRUE(collect.parse(Named("channels", "16")));
  EXPECT_EQ(Values(collect.length, collect->Channels), "4 16");
}
