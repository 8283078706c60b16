#include "zqprotocolstack/storage/file_transfer_jobs.h"

namespace Quorin {

static void Map(Fields f, NET_FACE_LIB_DOWNLOAD_TASK_ITEM& r) {
  f("URLList", r.URLList, r.URLListNum);
  f("ID", r.ID);
  f("FaceUUID", r.FaceUUID);
  f("UserName", r.UserName);
  f.plusOne("Role", r.Role);
  f("CardNo", r.CardNo);
  f.plusOne("OptType", r.OptType);
}
void Map(Fields f, NET_FACE_LIB_DOWNLOAD_TASK& r) {
  f("FaceLibVersion", r.FaceLibVersion);
  f("PacketTotal", r.PacketTotal);
  f("PacketIndex", r.PacketIndex);
  f.orEmptyList("TaskInfo", r.TaskInfo, r.TaskInfoNum);
  f("GroupID", r.GroupID);
}

static void Map(Fields f, NET_FTP_SERVER_INFO& r) {
  f("IP", r.IP);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f.unlessEmpty("Directory", r.Directory);
  f("Port", r.Port);
  f("Timeout", r.Timeout);
  f("Protocol", r.Protocol, "ftps");
}
void Map(Fields f, NET_FTP_SERVER_LIST& r) { f("FTPServers", r.FTPServers, r.FTPServersNum); }

template <class Library> static void MapLibrary(Fields f, Library& r) {
  f("GroupID", r.GroupID);
  f("FaceLibVersion", r.FaceLibVersion);
  f("TotalDownloadCount", r.TotalDownloadCount);
  f("SuccessDownloadCount", r.SuccessDownloadCount);
}
static void Map(Fields f, NET_FACE_LIB_INFO_EX& r) { MapLibrary(f, r); }
void Map(Fields f, NET_FACE_LIB_INFO& r) {
  MapLibrary(f["Info"], r);
  f["Info"]("FaceLibInfoEx", r.FaceLibInfoEx, r.FaceLibInfoExNum);
}

void Map(Fields f, NET_FILE_TRANSFER_CAPS& r) {
  const Fields caps = f["caps"];
  caps("SupportFaceLibDownload", r.SupportFaceLibDownload);
  caps("SupportPlateNumberLibDownload", r.SupportPlateNumberLibDownload);
  caps("SupportDownloadFaceLibByGroupID", r.SupportDownloadFaceLibByGroupID);
}

static void Map(Fields f, NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK_ITEM& r) { f("URLList", r.URLList, r.URLListNum); }
void Map(Fields f, NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK& r) {
  f("PlateNumberLibVersion", r.PlateNumberLibVersion);
  f("PacketTotal", r.PacketTotal);
  f("PacketIndex", r.PacketIndex);
  f.orEmptyList("TaskInfo", r.TaskInfo, r.TaskInfoNum);
}
void Map(Fields f, NET_PLATE_NUMBER_LIB_INFO& r) { f["Info"]("PlateNumberLibVersion", r.PlateNumberLibVersion); }

static void Map(Fields f, NET_FILE_UPLOAD_TASK_ITEM& r) {
  f("TaskId", r.TaskId);
  f("URLList", r.URLList, r.URLListNum);
}
void Map(Fields f, NET_FILE_UPLOAD_TASK& r) {
  f("PacketTotal", r.PacketTotal);
  f("PacketIndex", r.PacketIndex);
  f("DelayTime", r.DelayTime);
  f.orEmptyList("TaskInfo", r.TaskInfo, r.TaskInfoNum);
}

}  // namespace Quorin
