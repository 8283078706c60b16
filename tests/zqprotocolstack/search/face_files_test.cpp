/*
 * Checks the face recognition and face detection searches, then how records are copied between
 * layouts of different sizes. The search tests write a condition to JSON and read a reply back
 * into a record. The copying tests call CopyVersion directly: the target's dwSize says how much of
 * the record it has room for, and text buffers that the caller put in the target must stay his.
 * The other headers are here for the record types that the copying tests go through.
 */
#include "zqprotocolstack/search/face_files.h"

#include <algorithm>

#include "Mapping/versions.h"
#include "check.h"
#include "zqprotocolstack/search/analysed_files.h"
#include "zqprotocolstack/search/check_search.h"
#include "zqprotocolstack/search/enforcement_files.h"
#include "zqprotocolstack/search/face_body_files.h"
#include "zqprotocolstack/search/people_files.h"
#include "zqprotocolstack/search/temperature_files.h"
#include "zqprotocolstack/search/traffic_car_files.h"
#include "zqprotocolstack/search/violation_files.h"
#include "zqprotocolstack/search/x_ray_files.h"

TEST(FaceFiles, Recognised) {
  const auto r = std::make_unique<MEDIAFILE_FACE_RECOGNITION_CONDITION>();
  *r = {.MachineAddress = "m", .AlarmType = 2, .Channel = 3, .GroupIDNum = {1}, .GroupID = {"g"}, .Types = 1};
  // The range is sent because of this flag, and its lower end stays 0, which gives [0,90].
  r->HasSimilaryRange = true;
  r->SimilaryRange[1] = 90;
  Json::Value sought = Sought(0x50006, *r);
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  // The times are expected twice, once beside the channel and once more inside the filter.
  EXPECT_EQ(Json::Write(sought), Line(R"({"Channel":3,"Types":["jpg"],)" + times + R"(,"DB":
      {"FaceRecognitionRecordFilter":{"MachineAddress":"m","AlarmType":"BlackList","GroupID":["g"],
      "SimilaryRange":[0,90],)" + times +
                                      "}}}"));
  // More channels than the request takes: 300 are claimed and 256 are sent, now as a "Channels"
  // list.
  r->ChannelsNum = 300;
  r->HasPerson = true;
  r->Person.byType = 3;
  CReqSearch search;
  search.SetCondition({}, 0x50006, r.get(), 1);
  sought = Tree(Sent(search))["params"]["condition"];
  EXPECT_EQ(Values(sought["Channels"].size(), sought["DB"]["FaceRecognitionRecordFilter"]["Person"]["Type"].asText()),
            "256 ArgXT");

  // Sixty candidates are sent so that the record's limit of 50 is passed. SummaryNew is a list
  // here, where other kinds in these tests have a single object.
  const auto& file = Found<MEDIAFILE_FACE_RECOGNITION_RECORD>(
      search, 0x50006,
      R"([{"Channel":1,"StartTime":"2024-01-02 03:04:05","FilePath":"p","ObjectUrl":["u"],
      "SummaryNew":[{"Key":"FaceRecognitionRecord","RecNo":2,"Value":{"MachineAddress":"m","IsGlobalScene":true,
      "ImageInfo":{"Length":3,"FilePath":"i"},"Center":[4,5],"Object":{"ObjectID":6,"Image":{"Length":7,"Width":8},
      "Sex":"Woman","Age":9,"Emotion":"Smile","Glasses":2,"Mask":0,"Angle":[1,2,3],"MaxTemp":36.5,"TempUnit":3},
      "Candidates":)" +
          ListOf(60, R"({"Similarity":80,"Person":{"Comment":"c","Image":[{"Length":5}]}})") + "}}]}]");
  // The size of the object's image also fills the record's own Length and Width, hence 7 twice and
  // then 8.
  EXPECT_EQ(Values(file.Channel, file.StartTime.Hour, file.Paths.FilePath, file.Paths.ObjectUrls[0], file.RecNo,
                   file.MachineAddress, file.IsGlobalScene, file.ImageInfo.dwSize, file.ImageInfo.FilePath,
                   file.Center.y, file.Object.ObjectID, file.ObjectImage.Length, file.Length, file.Width),
            "1 3 p u 2 m 1 268 i 5 6 7 7 8");
  // A missing Eye reads as 0, while Mask 0 reads as 1, so "not told" and "no" stay apart. TempUnit
  // 3 is not kept and reads as 0. Index 49 is the last candidate in each of the three lists, and
  // the text, the similarity and the picture must all have reached it.
  EXPECT_EQ(Values(file.Sex, file.Age, file.Emotion, file.Glasses, file.Mask, file.Eye, file.Angle[2], file.MaxTemp,
                   file.TempUnit, file.CandidatesNum, file.CandidatesExNum, file.Candidates[49].bySimilarity,
                   file.Candidates[49].stPersonInfo.pszComment, file.CandidatesEx[49].bySimilarity,
                   file.CandidatesImages[49].ImageNum, file.CandidatesImages[49].Image[0].Length),
            "2 9 2 1 1 0 3 36.5 0 50 50 80 c 80 1 5");
}

TEST(FaceFiles, Detected) {
  const MEDIAFILE_FACE_DETECTION_CONDITION r = {.Channel = 1,
                                                .ImageType = 2,
                                                .HasObject = {1},
                                                .Object = {48, 3, 4, {2024, 1, 2, 3, 4, 5, 6, 0, 0}},
                                                .Sex = 1,
                                                .HasAge = {1},
                                                .Age = {20, 30},
                                                .EmotionNum = 2,
                                                .Emotion = {0, 2},
                                                .Glasses = 1,
                                                .Beard = 2,
                                                .TimeMode = 2};
  // Glasses 1 is sent as 2 and Beard 2 as 1, while the unset Mask is left out. Emotion 0 becomes
  // "*" and keeps its place before "Smile".
  EXPECT_TRUE(Has(Sought(0x50007, r), R"({"Channel":1,"StartTime":"absent","StartTimeRealUTC":"absent","Types":["jpg"],
      "Events":["FaceDetection"],"DB":{"FaceDetectionRecord Filter":{"ImageType":"Small","ObjectID":3,"Sequence":4,
      "TimeStamp":{"UTCMS":6},"Sex":"Man","Age":[20,30],"Emotion":["*","Smile"],"Glasses":2,"Mask":"absent","Beard":1,
      "IsStranger":0}}})"));

  CReqSearch search;
  // The summary's key and the image type are in lower case here and must still be recognised.
  const auto& file = Found<MEDIAFILE_FACE_DETECTION_RECORD>(search, 0x50007, R"([{"Channel":1,"Type":"jpg",
      "FilePath":"p","CutLength":5,"Length":6,"PictureType":7,"Flags":["cutout"],"Repeat":8,"PicIndex":9,
      "ObjectUrl":["u"],"Center":[1,2],"SummaryNew":[{"Key":"facedetectionrecord","Value":{"ImageType":"small",
      "ImageInfo":{"Length":3,"FilePath":"i"},"ObjectID":4,"Sequence":[1,2,3],"TimeStamp":[{"UTC":1,"UTCMS":2}],
      "Age":30,"Glasses":1,"Eye":1,"IsStranger":1,"FaceQuality":5}}]}])");
  // Length comes from CutLength, 5, and not from the 6 beside it. PictureType is expected to be 2
  // with the flag "cutout", although the reply itself says 7.
  EXPECT_EQ(Values(file.Channel, file.Type, file.FilePath, file.Length, file.PictureType, file.Repeat, file.PicIndex,
                   file.ObjectUrl, file.Center.y),
            "1 1 p 5 2 8 9 u 2");
  // Three sequence numbers come in and two are kept. What the reply leaves out has its own marks
  // in this record: Mouth reads as 1, and Angle[0] as 999, since 0 would be a real angle.
  EXPECT_EQ(Values(file.ImageType, file.ImageLength, file.ImagePath, file.ObjectID, file.SequenceNum, file.Sequence[1],
                   file.TimeStampNum, file.TimeStamp[0].Second, file.TimeStamp[0].Millisecond, file.Age, file.Glasses,
                   file.Eye, file.Mouth, file.IsStranger, file.Angle[0], file.FaceQuality),
            "2 3 i 4 2 2 1 1 2 30 2 2 1 1 999 5");
}

// A caller of an older layout gets what he knows of the record, and nothing behind it.
template <class T> static void CopyToOlder() {
  // Names the failing layout by its size, since all of them run through this one function.
  SCOPED_TRACE(sizeof(T));
  const auto from = std::make_unique<T>(), to = std::make_unique<T>();
  // Every byte becomes 1, so copied bytes can be told from the zeros of the target. This also
  // overwrites the sizes inside the record, and SetSizes must put them back before CopyVersion
  // reads them.
  std::memset(static_cast<void*>(from.get()), 1, sizeof(T));
  SetSizes(LayoutOf<T>, from.get());
  // The target claims three quarters of the layout but has memory for all of it, so a write past
  // the claimed end is seen and not lost. With 400 bytes, dwSize is 300.
  to->dwSize = sizeof(T) * 3 / 4;
  CopyVersion(from.get(), to.get());
  const char* bytes = reinterpret_cast<const char*>(to.get());
  // The first 4 bytes are skipped because they hold dwSize itself. With 400 bytes, some byte from
  // 4 to 299 must have arrived and none from 300 to 399 may have. A single 1 is enough here: this
  // doesn't prove that each field was copied.
  EXPECT_TRUE(std::count(bytes + 4, bytes + to->dwSize, 1));
  EXPECT_FALSE(std::count(bytes + to->dwSize, bytes + sizeof(T), 1));
}
// The comma fold runs the check once for each type, in the order given.
template <class... T> static void CopyAll() { (CopyToOlder<T>(), ...); }

TEST(FaceFiles, OlderLayouts) {
  // Each type here needs a LayoutOf entry and a dwSize member. A mistake in a layout's table of
  // sizes shows up here.
  CopyAll<MediaQueryCondition, NET_OUT_MEDIA_QUERY_FILE, TrafficCarChannelsCondition, TrafficCarFileInfoEx,
          IVSEventFileCondition, MEDIAFILE_IVS_EVENT_INFO, MEDIAFILE_ANALYSE_OBJECT_INFO,
          MEDIAFILE_FACE_RECOGNITION_CONDITION, MEDIAFILE_FACE_RECOGNITION_RECORD, MEDIAFILE_FACE_DETECTION_CONDITION,
          MEDIAFILE_FACE_DETECTION_RECORD, PoliceFileCondition, PoliceFileInfo, XRayFileCondition,
          MEDIAFILE_XRAY_DETECTION_INFO, MEDIAFILE_HUMAN_TRAIT_CONDITION, MEDIAFILE_HUMAN_TRAIT_INFO,
          MEDIAFILE_NONMOTOR_CONDITION, MEDIAFILE_NONMOTOR_INFO, MEDIAFILE_FACEBODY_DETECT_CONDITION,
          MEDIAFILE_FACEBODY_DETECT_INFO, MEDIAFILE_FACEBODY_ANALYSE_CONDITION, MEDIAFILE_FACEBODY_ANALYSE_INFO,
          AnatomyTempCondition, MEDIAFILE_ANATOMY_TEMP_INFO, TrafficIllegalCondition, MEDIAFILE_TRAFFIC_ILLEGAL_INFO>();
}

// Copies a record whose person holds a pointer to text. The source's path has 4 letters and the
// target's buffer has 3 bytes, so "pa" and the closing zero fit. The picture count and the text
// must arrive, while the target's pointer must still be its own buffer and not the source's. The
// person function finds the person inside either record.
template <class File, class Person> static void CopyPath(Person person) {
  const auto from = std::make_unique<File>(), to = std::make_unique<File>();
  char path[] = "path", room[3] = "";
  from->dwSize = to->dwSize = sizeof(File);
  from->Channel = 4;
  person(*from).wFacePicNum = 1;
  person(*from).stuFacePicInfo[0].FilePath = path;
  person(*to).stuFacePicInfo[0].FilePath = room;
  // The room must be told beforehand, as the copy can't learn it from a bare pointer.
  person(*to).stuFacePicInfo[0].nFilePathLen = sizeof room;
  CopyVersion(from.get(), to.get());
  EXPECT_EQ(Values(to->Channel, person(*to).wFacePicNum, room, person(*to).stuFacePicInfo[0].FilePath == room),
            "4 1 pa 1");
}

TEST(FaceFiles, LeaveTheCallersBuffers) {
  // The functions return a reference, so CopyPath writes into the record and not into a copy. They
  // use candidate 1 and not 0, so a copy that handles just the first candidate fails.
  CopyPath<MEDIAFILE_FACE_RECOGNITION_RECORD>([](auto& r) -> auto& { return r.Candidates[1].stPersonInfo; });
  CopyPath<MEDIAFILE_FACEBODY_ANALYSE_INFO>([](auto& r) -> auto& { return r.Candidates[1].stPersonInfo; });
  CopyPath<MEDIAFILE_ANATOMY_TEMP_INFO>([](auto& r) -> auto& { return r.Recognition.Candidates[1].Person; });
}
