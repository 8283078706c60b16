#include "zqprotocolstack/storage/nas.h"

namespace Quorin {

void Map(Fields f, NASDirectoryName& r) { f.unlessEmpty("name", r.name); }

void Map(Fields f, NASDirectoryInfo& r) {
  const Fields info = f["info"];
  info("FreeSpace", r.FreeSpace);
  info("TotalSpace", r.TotalSpace);
  info("State", r.State, ",Active,LvFailed,Inactive,VgFailed,NotStarted");
}

void Map(Fields f, NASFileFinderCondition& r) {
  f("key", r.Key);
  f("findPaths", r.FindPaths, r.FindPathCount);
  f("offset", r.Offset);
  f("counts", r.Counts);
}
void Map(Fields f, NASFileFinderResult& r) {
  f("fileList", r.FileList, r.FileCount);
  f("finished", r.Finished);
}

// Returns the status if it is a number from 0 to `last`, otherwise -1.
static int32_t ReadStatus(Fields f, int32_t last) {
  const int32_t status = f["status"].asInt();
  const bool isValid = f.has("status") && status >= 0 && status <= last;
  return isValid ? status : -1;
}
void Map(Fields f, NASRepairStateInfo& r) {
  r.Status = ReadStatus(f, 1);
  f.strictIfPresent("lvName", r.LvNames, r.LvNameCount);
}

void Map(Fields f, NASFileTransferParam& r) {
  f("ID", r.ID);
  f("srcList", r.SrcList, r.SrcCount);
  f("dstPath", r.DstPath);
  f("option", r.Option, Names("u,f").from(1).omitUnnamed());
}
void Map(Fields f, NASFileNameList& r) {
  f("ID", r.ID);
  f("fileName", r.FileNames, r.FileCount);
}
void Map(Fields f, NASFileFinderParam& r) {
  f("proc", r.Proc);
  f("key", r.Key);
  f("findPaths", r.FindPaths, r.FindPathCount);
  f("offset", r.Offset);
  f("counts", r.Counts);
}
void Map(Fields f, NASRepairStateParam& r) { f("proc", r.Proc); }
void Map(Fields f, NASRepairStateNotify& r) {
  r.Status = ReadStatus(f, 3);
  f("lvName", r.LvNames, r.LvNameCount);
}

}  // namespace Quorin
