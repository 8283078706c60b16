#include "zqprotocolstack/storage/storage_assistant.h"

namespace Quorin {

void Map(Fields f, IFrameDataQuery& r) {
  f["Infos"]("Channel", r.Channel);
  f["Infos"]("Time", r.Time);
}

static void Map(Fields f, StorageGroupInfo& r) {
  f("Group", r.Group);
  f("FreeSpace", r.FreeSpace);
  f("TotalSpace", r.TotalSpace);
  f("DeviceNum", r.DeviceNum);
}
void Map(Fields f, StorageGroupInfos& r) { f("GroupInfos", r.Groups, r.GroupNum); }

void Map(Fields f, WorkGroupParam& r) { f("workGroup", r.workGroup); }
void Map(Fields f, WorkGroupDeleteParam& r) {
  f("workGroup", r.workGroup);
  f("subWorkGroup", r.subWorkGroup);
}

void Map(Fields f, ChannelsQuotaQuery& r) {
  f("Channels", r.Channels, r.ChannelNum);
  f("StreamType", r.StreamType);
  f("GroupName", r.GroupName);
}
void Map(Fields f, ChannelQuotaInfo& r) {
  f("Channel", r.Channel);
  f("RecordUsed", r.RecordUsed);
  f("PictureUsed", r.PictureUsed);
  f("RecordConfSize", r.RecordConfSize);
  f("RecordBitRate", r.RecordBitRate);
  f("RecordLeftHours", r.RecordLeftHours);
  f("PictureConfSize", r.PictureConfSize);
  f("PictureBitRate", r.PictureBitRate);
  f("PictureLeftCounts", r.PictureLeftCounts);
  f("RecordConfigDays", r.RecordConfigDays);
  f("PictureConfigDays", r.PictureConfigDays);
  f("PictureNumConfigEveryDay", r.PictureNumConfigEveryDay);
  f("RecordUsedDays", r.RecordUsedDays);
  f("PictureUsedDays", r.PictureUsedDays);
}

static void Map(Fields f, ChannelQuotaSetting& r) {
  f("Channel", r.Channel);
  f("RecordSize", r.RecordSize);
  f("RecordBitRate", r.RecordBitRate);
  f("SnapSize", r.SnapSize);
  f("SnapBitRate", r.SnapBitRate);
  f("RecordDays", r.RecordDays);
  f("SnapDays", r.SnapDays);
  f("SnapEveryDay", r.SnapEveryDay);
}
void Map(Fields f, ChannelsQuotaSetParam& r) { f("QuotaInfo", r.Settings, r.SettingNum); }

static void Map(Fields f, FileTypeQuota& r) {
  f("Enable", r.Enable);
  f["Image"]("Percent", r.ImagePercent);
  f["Video"]("Percent", r.VideoPercent);
}
void Map(Fields f, QuotaInfo& r) {
  f("CapacityFileType", r.FileTypes, r.FileTypeNum);
  const Fields total = f["QuotaCapactiyInfo"];
  total("TotalQuotaSpace", r.TotalQuotaSpace);
  total("ConfigVideoQuotaSize", r.ConfigVideoQuotaSize);
  total("ConfigPictureQuotaSize", r.ConfigPictureQuotaSize);
}

}  // namespace Quorin
