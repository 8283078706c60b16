// The rights of users, and the names that devices have for them.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names UserRightNames =  // names of groups of rights
    ",AuthUserMag,AuthSysCfg,AuthOfflineUser,AuthDfUd,AuthPtzCtr,AuthSysInfo,AuthManuCtr,AuthBackup,AuthColorSet,"
    "AuthStoreCfg,AuthEventCfg,AuthNetCfg,AuthRmtDevice,AuthDelLog,AuthShutdown";
inline constexpr Names RightNames =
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

struct RightsListEntry {
  int32_t Group;  // code of UserRightNames
  int32_t Right;  // code of RightNames
  int32_t Index;  // the number at the end of the name: 3 for "Monitor_3"; -1 if there is none or the name is unknown
  uint8_t Reserved[128];
};
struct RightsList {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t Count;
  RightsListEntry Entries[256];
};
void Map(Fields f, RightsList& r);  // for reading only

// These functions return the code of `name`, or 0 for an unknown name. LookupRight sets `index` to the number at the
// end of the name. If the name has no number or is unknown, it sets `index` to -1.
int32_t LookupAuthorityGroup(const char* name);
int32_t LookupRight(const char* name, int32_t& index);

}  // namespace Quorin
