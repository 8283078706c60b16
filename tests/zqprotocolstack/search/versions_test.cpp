/*
 * Checks copying of records between callers built with different structure sizes, where dwSize
 * says how much of a structure its owner knows. One part fills whole records and counts the bytes
 * that arrive, over a long list of types. The others follow single fields: lists with less room
 * than there are results, and path pointers that belong to the receiving side. In these, the
 * target's own sizes and buffers must be set before the copy, as they limit it.
 */
#include "Mapping/versions.h"

#include <algorithm>

#include "check.h"
#include "zqprotocolstack/face/find.h"
#include "zqprotocolstack/search/analysed_files.h"
#include "zqprotocolstack/search/enforcement_files.h"
#include "zqprotocolstack/search/face_body_files.h"
#include "zqprotocolstack/search/people_files.h"
#include "zqprotocolstack/search/temperature_files.h"
#include "zqprotocolstack/search/traffic_car_files.h"
#include "zqprotocolstack/search/violation_files.h"
#include "zqprotocolstack/search/x_ray_files.h"

// A caller of an older layout gets what he knows of the record, and nothing behind it.
template <class T> static void CopyToOlder() {
  SCOPED_TRACE(sizeof(T));
  const auto from = std::make_unique<T>(), to = std::make_unique<T>();
  std::memset(static_cast<void*>(from.get()), 1, sizeof(T));
  // The fill has overwritten the size fields too, so they are restored before the copy relies on
  // them.
  SetSizes(LayoutOf<T>, from.get());
  // Three quarters of the size stands for an older layout: a record of 400 bytes would be declared
  // as 300.
  to->dwSize = sizeof(T) * 3 / 4;
  CopyVersion(from.get(), to.get());
  const char* bytes = reinterpret_cast<const char*>(to.get());
  // Counting starts behind the four bytes of dwSize, which may hold a 1 of their own. The target
  // began as zeros, so a 1 can only have been copied.
  EXPECT_TRUE(std::count(bytes + 4, bytes + to->dwSize, 1));
  EXPECT_FALSE(std::count(bytes + to->dwSize, bytes + sizeof(T), 1));
}
template <class... T> static void CopyAll() { (CopyToOlder<T>(), ...); }

TEST(SearchRecords, OlderLayouts) {
  CopyAll<MediaQueryCondition, NET_OUT_MEDIA_QUERY_FILE, TrafficCarChannelsCondition, TrafficCarFileInfoEx,
          IVSEventFileCondition, MEDIAFILE_IVS_EVENT_INFO, MEDIAFILE_ANALYSE_OBJECT_INFO,
          MEDIAFILE_FACE_RECOGNITION_CONDITION, MEDIAFILE_FACE_RECOGNITION_RECORD, MEDIAFILE_FACE_DETECTION_CONDITION,
          MEDIAFILE_FACE_DETECTION_RECORD, PoliceFileCondition, PoliceFileInfo, XRayFileCondition,
          MEDIAFILE_XRAY_DETECTION_INFO, MEDIAFILE_HUMAN_TRAIT_CONDITION, MEDIAFILE_HUMAN_TRAIT_INFO,
          MEDIAFILE_NONMOTOR_CONDITION, MEDIAFILE_NONMOTOR_INFO, MEDIAFILE_FACEBODY_DETECT_CONDITION,
          MEDIAFILE_FACEBODY_DETECT_INFO, MEDIAFILE_FACEBODY_ANALYSE_CONDITION, MEDIAFILE_FACEBODY_ANALYSE_INFO,
          AnatomyTempCondition, MEDIAFILE_ANATOMY_TEMP_INFO, TrafficIllegalCondition, MEDIAFILE_TRAFFIC_ILLEGAL_INFO>();
}

// Takes the copy function as a parameter because each list type has its own. Entry 1 is used so
// that the step from one result to the next is covered as well.
template <class List, class Copy> static void CopyResults(Copy copy) {
  using Result = std::remove_pointer_t<decltype(List::stuResults)>;
  const auto from = std::make_unique<Result[]>(3), to = std::make_unique<Result[]>(2);
  char path[] = "path", room[3];
  from[1].Object.Image.FilePath = path;
  from[1].CandidatesNum = 60;
  from[1].Candidates[49].bySimilarity = 80;
  from[1].Channel = 4;
  to[1].Object.Image.FilePath = room;
  to[1].Object.Image.nFilePathLen = sizeof room;
  const List found = {sizeof found, from.get(), 0, 3};
  // A size of 8 does not reach the later members of the list, so the first copy must leave the
  // count at 0.
  List list = {8, to.get(), 2, 0};
  copy(&found, &list);
  EXPECT_EQ(list.nResultNum, 0);
  list.dwSize = sizeof list;
  copy(&found, &list);
  // Each limit applies on its own: three results fit into two places, 60 candidates are held to
  // 50, and "path" is cut to "pa" plus its terminator in a room of three.
  EXPECT_EQ(Values(list.nResultNum, to[1].CandidatesNum, to[1].Candidates[49].bySimilarity, to[1].Channel, room),
            "2 50 80 4 pa");
}
TEST(SearchRecords, FaceResults) {
  CopyResults<FaceRecognitionResultList>(CopyFaceRecognitionResultListBySize);
  CopyResults<NET_FACE_RECOGNITION_RESULTS>(CopyFaceRecognitionResultListExBySize);
}

// The person accessor says where the record keeps the person. It must return a reference, or the
// lines below would fill a temporary copy.
template <class File, class Person> static void CopyPath(Person person) {
  const auto from = std::make_unique<File>(), to = std::make_unique<File>();
  char path[] = "path", room[3] = "";
  from->dwSize = to->dwSize = sizeof(File);
  from->Channel = 4;
  person(*from).wFacePicNum = 1;
  person(*from).stuFacePicInfo[0].FilePath = path;
  person(*to).stuFacePicInfo[0].FilePath = room;
  person(*to).stuFacePicInfo[0].nFilePathLen = sizeof room;
  CopyVersion(from.get(), to.get());
  // The text is copied into the caller's buffer, cut to its length, and the pointer itself must
  // stay the caller's and not become that of the source.
  EXPECT_EQ(Values(to->Channel, person(*to).wFacePicNum, room, person(*to).stuFacePicInfo[0].FilePath == room),
            "4 1 pa 1");
}
TEST(SearchRecords, LeaveTheCallersBuffers) {
  CopyPath<MEDIAFILE_FACE_RECOGNITION_RECORD>([](auto& r) -> auto& { return r.Candidates[1].stPersonInfo; });
  CopyPath<MEDIAFILE_FACEBODY_ANALYSE_INFO>([](auto& r) -> auto& { return r.Candidates[1].stPersonInfo; });
  CopyPath<MEDIAFILE_ANATOMY_TEMP_INFO>([](auto& r) -> auto& { return r.Recognition.Candidates[1].Person; });
}
