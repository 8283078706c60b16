#include "config/access/rights.h"

#include <algorithm>
#include <charconv>
#include <cstring>
#include <string>

namespace Quorin {

static constexpr Names RightNames =
    ",ShutDown,Monitor,Monitor_xx,Replay,Replay_xx,Backup,MHardisk,MPTZ,Account,QueryLog,DelLog,SysUpdate,AutoMaintain,"
    "GeneralConf,EncodeConf,Record,RecordConf,ComConf,NetConf,Alarm,AlarmConf,VideoConfig,PtzConfig,OutputConfig,"
    "VideoInputConfig,DefaultConfig,bkConfig,IntelliConfig,RemoteDevice,ATM_POS,OfflineLoginedUser,AudioAuth,SpotSet,"
    "TVSet,IPSAN,Config,Arming,Disarm,Bypass,Bypass_Partial,AlarmBell,AlarmConfirm_Partial,DefenceConfig_Partial,"
    "AlarmOut_Parital,Talk,WirelessConfig,MobileConfig,AudioDetectConfig,NetPreview_xx,Reboot,SysLens,RainBrushConfig,"
    "LightingConfig,AccessControl,AccessControl_Partial,DecodeTour,VideoOut,PTZ_xx,ModifyLanguange,ModifyVideo,"
    "CourseRecord_Control,CourseRecord_Schedule,CourseRecord_ModifySchedule,CourseRecord_IntellParam,CameraPeripheral,"
    "CourseRecord_DownloadMediaFile,CourseRecord_ModifyMediaFile,CourseRecord_DeleteMediaFile,CourseRecord_BackupToUSB,"
    "CourseRecord_BackupToFTP,CourseRecord_ExportAcconut,CourseRecord_QueryAccount,CourseRecord_ModifyAccount,"
    "CourseRecord_ResetPassword,CourseRecord_Authority";

int32_t LookupAuthorityGroup(const char* name) { return CodeOf(name, UserRightNames); }

int32_t LookupRight(const char* name, int32_t& index) {
  index = -1;
  if (const int32_t code = CodeOf(name, RightNames)) return code;
  const char* const line = std::strrchr(name, '_');
  if (!line) return 0;
  int32_t number;
  const char* const end = line + std::strlen(line);
  const auto read = std::from_chars(line + 1, end, number);
  if (read.ec != std::errc() || read.ptr != end || number < 0) return 0;
  const int32_t code = CodeOf((std::string(name, line) + "_xx").c_str(), RightNames);
  if (code) index = number;
  return code;
}

void Map(Fields f, RightsList& r) {
  const Fields list = f["list"];
  if (list.isNull()) return;
  r.Count = list.isObject() ? int32_t(std::min(list.size(), 256u)) : 0;
  for (int i = 0; i < r.Count; ++i) {
    const char* const name = list.nameAt(i);
    r.Entries[i].Group = LookupAuthorityGroup(list[name].asText());
    r.Entries[i].Right = LookupRight(name, r.Entries[i].Index);
  }
}

}  // namespace Quorin
