#include "config/storage/servers.h"

#include <algorithm>
#include <cstring>

#include "config/command.h"
#include "config/storage/record.h"

namespace Quorin {

static void MapSection(Fields f, int index, TimeSection& r, int32_t& count) {
  const char* enableKey = index ? "En1" : "En0";
  const char* timeKey = index ? "Time1" : "Time0";
  if (!f.has(enableKey)) return;
  f(enableKey, r.Enable);
  MapTimeRange(f[timeKey], r.BeginHour, r.BeginMinute, r.BeginSecond, r.EndHour, r.EndMinute, r.EndSecond);
  if (f.reading()) ++count;
}

static void MapSingle(Fields f, CFG_NAS_SINGLE_INFO& r, int channelNum) {
  const Fields nas = f["NAS"];
  nas("En", r.nEnable);
  nas("Version", r.nVersion);
  nas("Protocol", r.nProtocol);
  nas("Address", r.szAddress);
  nas("Port", r.nPort);
  nas.wholeOrEmpty("UserName", r.szUserName);
  nas.wholeOrEmpty("Password", r.szPassword);
  nas("Directory", r.szDirectory);
  nas("FileLen", r.nFileLen);
  nas("Interval", r.nInterval);
  const Fields channels = nas["ChnTime"];
  const int n = std::min(f.reading() ? int(channels.size()) : channelNum, 256);
  for (int channel = 0; channel < n; ++channel)
    for (int day = 0; day < 7; ++day)
      for (int i = 0; i < 2; ++i) MapSection(channels[channel][day], i, r.stuChnTime[channel][day][i], r.nChnTimeNum);
}
static void Map(Fields f, CFG_NAS_SINGLE_INFO& r) { MapSingle(f, r, r.nChnTimeNum); }

// Returns how many channels to write: all up to the last channel that isn't empty, but at least nChnTimeNum / 14.
// Reading sets nChnTimeNum to the number of sections, and a complete channel has 14 of them.
static int ChannelsOf(const CFG_NAS_SINGLE_INFO& r) {
  static constexpr TimeSection None[7][2] = {};
  const int least = std::max(r.nChnTimeNum / 14, 0);
  int n = 256;
  while (n > least && !std::memcmp(r.stuChnTime[n - 1], None, sizeof None)) --n;
  return n;
}

static bool Map(Fields f, CFG_NAS_SERVER_INFO& r) {
  if (f.reading() && f.isNull()) return false;
  f("Enable", r.bEnable);
  f("Name", r.szName);
  f("Protocol", r.emProtocol, Names("FTP,SMB,ISCSI,NFS,Cloud").writeUnnamedAs(0));
  f("Address", r.szAddress);
  f("Port", r.nPort);
  f.wholeOrEmpty("UserName", r.szUserName);
  f.wholeOrEmpty("Password", r.szPassword);
  f("Directory", r.szDirectory);
  f("CharacterEncoding", r.emCharacterEncoding, Names("UTF-8,GB2312").writeUnnamedAs(0));
  f("TimeOut", r.nTimeOut);
  f("StreamID", r.nStreamID);
  MapTimeWithMs(f["UpdateTime"], r.stuUpdateTime);
  f("CloudProtocol", r.emCloudProtocol, Names("BaiduCloud,GoogleDrive,Dropbox").from(1).omitUnnamed());
  f("SubDirectory", r.szSubDirectory);
  return true;
}

// For reading, `f` is the whole reply, since older devices send the member "NAS" in place of a table.
static bool Map(Fields f, CFG_NAS_INFO& r) {
  if (f.writing()) {
    const bool isSingle = !r.nForm && !r.nServerNum && !f.LooksEmpty(&r.stuSingle, TypeOf<CFG_NAS_SINGLE_INFO>);
    if (isSingle) MapSingle(f, r.stuSingle, ChannelsOf(r.stuSingle));
    else f.list(r.stuServers, r.nServerNum);
    return true;
  }
  r.nForm = !f.has("NAS");
  if (!r.nForm) {
    Map(f, r.stuSingle);
    return true;
  }
  if (!f["result"].asBool()) return false;
  f["params"]["table"].list(r.stuServers, r.nServerNum);
  return true;
}

int PacketDataNASLegacy(const void* in, uint32_t inSize, char* out, uint32_t outSize) {
  static constexpr Command Single = Row<CFG_NAS_SINGLE_INFO>("NAS");
  return Pack(Single, in, inSize, out, outSize);
}

static void Map(Fields f, CFG_META_DATA_SERVER_INFO& r) {
  f("Enable", r.bEnable);
  f("Address", r.szAddress);
  f("Port", r.nPort);
  f.wholeOrEmpty("UserName", r.szUserName);
  f.wholeOrEmpty("Password", r.szPassword);
  f("DeviceID", r.szDeviceID);
}

static bool MapLimit(Fields f, CFG_REMOTE_STORAGE_LIMIT_ITEM_INFO& r) {
  f("Name", r.szName);
  f.strict("FileLength", r.nFileLength);
  f.strict("Interval", r.nInterval);
  const Fields channels = f["Channels"];
  if (f.reading()) r.nRetChannelNum = int32_t(std::min(uint32_t(std::max(r.nMaxChannelNum, 0)), channels.size()));
  if (r.nRetChannelNum > 0 && !r.pstuTimeSchedule) return false;
  const int count = f.reading() ? r.nRetChannelNum : std::min(r.nRetChannelNum, 256);
  for (int channel = 0; channel < count; ++channel) {
    const Fields schedule = channels[channel]["TimeSchedule"];
    for (int day = 0; day < 7; ++day)
      for (int i = 0; i < 2; ++i) MapRecordSection(schedule[day][i], r.pstuTimeSchedule[channel][day][i]);
  }
  return true;
}

static bool Map(Fields f, CFG_REMOTE_STORAGE_LIMIT_INFO& r) {
  for (const CFG_REMOTE_STORAGE_LIMIT_ITEM_INFO& limit : r.stuLimits)
    f.preserve(limit.pstuTimeSchedule, limit.nMaxChannelNum);
  if (f.reading()) r.nLimitNum = int32_t(std::min(f.size(), 16u));
  for (int i = 0; i < std::min(r.nLimitNum, 16); ++i)
    if (!MapLimit(f[i], r.stuLimits[i]) && f.writing()) return false;
  return true;
}

static void Map(Fields f, CFG_SPECIAL_DIRECTORY_DEFINE_INFO& r) {
  f("BackgroudImageDirectory", r.szBackgroundImageDirectory);
  f("WindowIconDirectory", r.szWindowIconDirectory);
  f("EventVoiceDirectory", r.szEventVoiceDirectory);
}

extern const Rows<Command> ServerCommands = {
    Row<CFG_META_DATA_SERVER_INFO>("MetaDataServer", OneRecord.withLength(ParseRules::CurrentSize),
                                   {.clearsBuffer = false}),
    Row<CFG_NAS_INFO>("NAS", WholeReply, UnclearedText),
    Row<CFG_REMOTE_STORAGE_LIMIT_INFO>("RemoteStorageLimit", OneOrEmpty.withAnyResult().withCallersMembers().asArray(),
                                       {.clearsBuffer = false}),
    Row<CFG_SPECIAL_DIRECTORY_DEFINE_INFO>("SpecialDirectoryDefine", OneOrEmpty, UnclearedText),
};

}  // namespace Quorin
