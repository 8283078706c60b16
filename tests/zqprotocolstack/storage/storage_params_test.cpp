/*
 * Reads capability, disk time and port replies straight into structs, and writes a disk list, with
 * no request object in between. Each tree includes the outer key that the reader expects, such as
 * "caps" or "time".
 */
#include "zqprotocolstack/storage/storage_params.h"

#include "Utils/os_event.h"
#include "Utils/os_mutex.h"
#include "zqprotocolstack/check_request.h"

TEST(StorageParams, Parameters) {
  StorageCaps caps;
  Read(Tree(R"({"caps":{"NeedRebootAfterFormat":2,"IsGeneralRecord":true,"ObjectTrackSearch":{"Support":true,
                "ObjectTypeList":["a","b"],"MaxQueryDays":3,"MaxQueryChannels":4}}})"),
       caps);
  // NeedRebootAfterFormat keeps its 2 and so is a number, not a flag. HasObjectTrackSearch tells
  // that the group was present, separately from its Support value.
  EXPECT_EQ(Values(caps.NeedRebootAfterFormat, caps.IsGeneralRecord, caps.HasObjectTrackSearch, caps.Support,
                   caps.ObjectTypeNum, caps.ObjectTypeList[1], caps.MaxQueryDays, caps.MaxQueryChannels),
            "2 1 1 1 2 b 3 4");
  const auto times = std::make_unique<DiskTimeList>();
  Read(Tree(R"({"time":[{"Disk":1,"StartTime":"2024-01-05 03:04:05.60","EndTime":"2024-01-06 03:04:05.70"}]})"),
       *times);
  EXPECT_EQ(Values(times->TimeNum, times->Times[0].Disk, times->Times[0].StartTime.Millisecond,
                   times->Times[0].EndTime.Millisecond),
            "1 1 60 70");
  // The digits after the point are taken as a whole number: .60 gave 60 above, not 600.
  StoragePortSummary ports;
  Read(Tree(R"({"info":{"Total":1,"Plug":2,"Mask":3,"Bad":4,"IDE":5,"eSATA":6,"USB2.0":7,"USB3.0":8}})"), ports);
  EXPECT_EQ(Values(ports.Total, ports.Plug, ports.Mask, ports.Bad, ports.IDE, ports.eSATA, ports.USB2, ports.USB3),
            "1 2 3 4 5 6 7 8");
  Json::Value disks;
  Write(disks, DiskList{0, 2000, {5}});
  // The list claims 2000 disks and is cut to 1024.
  EXPECT_EQ(disks["DiskList"].size(), 1024u);
}
