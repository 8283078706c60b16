// Requests about the storage of a device, such as its work groups and the quotas of channels and of file types.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/storage/array_result.h"

namespace Quorin {

struct IFrameDataQuery {
  uint32_t dwSize;
  int32_t Channel;
  DateTime Time;
};
static_assert(sizeof(IFrameDataQuery) == 32);
void Map(Fields f, IFrameDataQuery& r);

struct StorageGroupInfo {
  char Group[32];
  uint64_t FreeSpace, TotalSpace;
  uint32_t DeviceNum;
  uint8_t Reserved[260];
};
static_assert(sizeof(StorageGroupInfo) == 312);
struct StorageGroupInfos {
  uint32_t dwSize;
  int32_t GroupNum;
  StorageGroupInfo Groups[128];
};
static_assert(sizeof(StorageGroupInfos) == 39944);
void Map(Fields f, StorageGroupInfos& r);

struct WorkGroupParam {
  uint32_t dwSize;
  char workGroup[32];
};
static_assert(sizeof(WorkGroupParam) == 36);
void Map(Fields f, WorkGroupParam& r);

struct WorkGroupDeleteParam {
  uint32_t dwSize;
  char workGroup[32], subWorkGroup[32];
};
static_assert(sizeof(WorkGroupDeleteParam) == 68);
void Map(Fields f, WorkGroupDeleteParam& r);

struct ChannelsQuotaQuery {
  uint32_t dwSize;
  CountOrNone ChannelNum;
  int32_t* Channels;  // the caller's array
  char StreamType[16], GroupName[16];
};
static_assert(sizeof(ChannelsQuotaQuery) == 48);
void Map(Fields f, ChannelsQuotaQuery& r);

struct ChannelQuotaInfo {
  int32_t Channel, RecordUsed, PictureUsed, RecordConfSize, RecordBitRate, RecordLeftHours, PictureConfSize;
  int32_t PictureBitRate;
  int64_t PictureLeftCounts;
  int32_t RecordConfigDays, PictureConfigDays, PictureNumConfigEveryDay, RecordUsedDays, PictureUsedDays;
  int32_t Reserved;
};
static_assert(sizeof(ChannelQuotaInfo) == 64);
void Map(Fields f, ChannelQuotaInfo& r);

struct ChannelQuotaSetting {
  int32_t Channel, RecordSize, RecordBitRate, SnapSize, SnapBitRate, RecordDays, SnapDays, SnapEveryDay;
};
static_assert(sizeof(ChannelQuotaSetting) == 32);
struct ChannelsQuotaSetParam {
  uint32_t dwSize;
  CountOrNone SettingNum;
  ChannelQuotaSetting* Settings;  // the caller's array
};
static_assert(sizeof(ChannelsQuotaSetParam) == 16);
void Map(Fields f, ChannelsQuotaSetParam& r);

struct FileTypeQuota {
  Bool Enable;
  uint32_t ImagePercent;
  uint8_t Reserved1[60];
  uint32_t VideoPercent;
  uint8_t Reserved2[184];
};
static_assert(sizeof(FileTypeQuota) == 256);
struct QuotaInfo {
  uint32_t dwSize;
  int32_t FileTypeNum;
  FileTypeQuota FileTypes[128];
  int32_t TotalQuotaSpace, ConfigVideoQuotaSize, ConfigPictureQuotaSize;
  uint8_t Reserved[124];
};
static_assert(sizeof(QuotaInfo) == 32912);
void Map(Fields f, QuotaInfo& r);

struct CReqGetIFrameDataFromStorageVideo : Request<"StorageAssistant.getIFrameData", IFrameDataQuery> {};
struct CGetStorageAssistantGroupInfos : Request<"StorageAssistant.getGroupInfos", NoRecord, StorageGroupInfos> {};
struct CReqAddStorageAssistantWorkGroup : Request<"StorageAssistant.addWorkGroup", WorkGroupParam> {};
struct CReqDeleteStorageAssistantWorkGroup : Request<"StorageAssistant.deleteWorkGroup", WorkGroupDeleteParam> {};
struct CReqGetChannelsQuotaInfo : NeedsNoResult<"storageQuota.getChannelsQuotaInfo", ChannelsQuotaQuery,
                                                ArrayResult<"CapacityInfo", ChannelQuotaInfo>> {};
struct CReqSetChannelsQuotaInfo : Order<"storageQuota.setChannelsQuotaInfo", ChannelsQuotaSetParam> {};
struct CReqGetQuotaInfo : NeedsNoResult<"storageQuota.getQuotaInfo", NoRecord, QuotaInfo> {};

}  // namespace Quorin
