// Services around an inspection site: inspectors on duty, access to trunks, financial cabinets, tokens, and the export
// and import of a device's data.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct OnJobCheck {
  uint32_t CheckID;
};
void Map(Fields f, OnJobCheck& r);
struct CSecurityInspectorCheckOnJob : NeedsParams<"SecurityInspectorManager.checkOnJob", NoRecord, OnJobCheck> {};

struct NET_INSPECTOR_CHECK_RESULT_INFO {
  uint32_t dwSize;
  char User[128];
  int32_t State;  // 0 to 2, -1 any other or missing
  uint32_t UTC, CheckID;
};
static_assert(sizeof(NET_INSPECTOR_CHECK_RESULT_INFO) == 144);
void Map(Fields f, NET_INSPECTOR_CHECK_RESULT_INFO& r);
struct CAttachSecurityInspectorCheckResultProc
    : Attach<"SecurityInspectorManager.attachCheckResult", "client.notifySecurityInspectorOnJobResult",
             NET_INSPECTOR_CHECK_RESULT_INFO> {};
struct CDetachSecurityInspectorCheckResult : Detach<"SecurityInspectorManager.detachCheckResult"> {};

struct NET_TRUNK_ACCESS_INFO {
  int32_t Type, CabinIndex;
  char AccessorID[64], AccessorName[64], ReviewerID[64], ReviewerName[64], ApproverID[64], ApproverName[64];
  int32_t Result;
  uint8_t Reserved1[4];
  char Time[32], AccessorSnap[128], ReviewerSnap[128], ConfirmSnap[128], RFIDNo[128];
  uint8_t Reserved2[2048];
};
static_assert(sizeof(NET_TRUNK_ACCESS_INFO) == 2992);
void Map(Fields f, NET_TRUNK_ACCESS_INFO& r);
struct CAttachTrunkAccessManager
    : Attach<"TrunkAccessManager.attach", "client.notifyTrunkAccessManager", NET_TRUNK_ACCESS_INFO> {};
struct CDetachTrunkAccessManager : Detach<"TrunkAccessManager.detach"> {};

struct NET_IN_REPLY_REMOTE_APPROVAL {
  uint32_t dwSize;
  int32_t ApprovalNo;
  Bool ApprovalResult;
  char ApproverID[64], ApproverName[64];
};
static_assert(sizeof(NET_IN_REPLY_REMOTE_APPROVAL) == 140);
void Map(Fields f, NET_IN_REPLY_REMOTE_APPROVAL& r);
struct NET_OUT_GET_VAULT_DOOR_STATE {
  uint32_t dwSize;
  int32_t LockState, DoorState;  // 1 closed, 2 open
};
static_assert(sizeof(NET_OUT_GET_VAULT_DOOR_STATE) == 12);
void Map(Fields f, NET_OUT_GET_VAULT_DOOR_STATE& r);
struct NET_OUT_FINANCIAL_CABINET_GET_STATE {
  uint32_t dwSize;
  float Temperature, Humidity;
};
static_assert(sizeof(NET_OUT_FINANCIAL_CABINET_GET_STATE) == 12);
void Map(Fields f, NET_OUT_FINANCIAL_CABINET_GET_STATE& r);

struct CReplyRemoteApproval : Request<"FinancialCabinetManager.replyRemoteApproval", NET_IN_REPLY_REMOTE_APPROVAL> {};
struct CGetVaultDoorState
    : Request<"FinancialCabinetManager.getVaultDoorState", NoRecord, NET_OUT_GET_VAULT_DOOR_STATE> {};
struct CFinancialCabinetGetState
    : Request<"FinancialCabinetManager.getState", NoRecord, NET_OUT_FINANCIAL_CABINET_GET_STATE> {};

struct NET_IN_GET_FINANCIAL_CABIN_INFO {
  uint32_t dwSize;
  int32_t IndexNum;
  uint32_t Index[64];
};
static_assert(sizeof(NET_IN_GET_FINANCIAL_CABIN_INFO) == 264);
void Map(Fields f, NET_IN_GET_FINANCIAL_CABIN_INFO& r);
struct NET_FINANCIAL_CABIN_INFO {
  char RFIDNo[128], BindRFIDNo[128], Type[32], DoorState[32];
  float Amount;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_FINANCIAL_CABIN_INFO) == 448);
struct NET_OUT_GET_FINANCIAL_CABIN_INFO {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_FINANCIAL_CABIN_INFO Info[64];
};
static_assert(sizeof(NET_OUT_GET_FINANCIAL_CABIN_INFO) == 28680);
void Map(Fields f, NET_OUT_GET_FINANCIAL_CABIN_INFO& r);
struct CReqGetFinancialCabinInfo : Request<"FinancialCabinetManager.getCabinInfo", NET_IN_GET_FINANCIAL_CABIN_INFO,
                                           NET_OUT_GET_FINANCIAL_CABIN_INFO> {};

struct NET_IN_MAKE_TOKEN {
  uint32_t dwSize;
  char uuid[128];
  int32_t keepLiveTime;
};
static_assert(sizeof(NET_IN_MAKE_TOKEN) == 136);
void Map(Fields f, NET_IN_MAKE_TOKEN& r);
struct CReqMakeToken : NeedsNoResult<"TokenManager.makeToken", NET_IN_MAKE_TOKEN, One<"token">> {};

// ---- import and export; these classes neither write nor read the data themselves ----
struct NET_IN_SECURITY_EXPORT_DATA_EX {
  uint32_t dwSize;
  char key[1024];
  int32_t fileTypeMask, offset, needLength;
  uint32_t channel;
  Given32 ChannelValid;
};
static_assert(sizeof(NET_IN_SECURITY_EXPORT_DATA_EX) == 1048);
void Map(Fields f, NET_IN_SECURITY_EXPORT_DATA_EX& r);
struct NET_OUT_SECURITY_EXPORT_DATA_EX {
  uint32_t dwSize;
  uint8_t Reserved[20];
  int32_t totalLength, packLength;
};
static_assert(sizeof(NET_OUT_SECURITY_EXPORT_DATA_EX) == 32);
void Map(Fields f, NET_OUT_SECURITY_EXPORT_DATA_EX& r);

struct NET_IN_SECURITY_IMPORT_DATA_EX {
  uint32_t dwSize;
  char key[1024];
  Bool isOverWrite;
  int32_t status;  // 1 first piece, 2 further piece, 3 last piece
  uint8_t Reserved1[12];
  int32_t length;
  uint32_t channel;
  Given32 ChannelValid;
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_IN_SECURITY_IMPORT_DATA_EX) == 1064);
void Map(Fields f, NET_IN_SECURITY_IMPORT_DATA_EX& r);

struct NET_IN_SECURITY_PREPARE_EXPORT_DATA {
  uint32_t dwSize;
  int32_t fileTypeMask;
  char key[1024];
  uint32_t channel;
  Given32 ChannelValid;
};
static_assert(sizeof(NET_IN_SECURITY_PREPARE_EXPORT_DATA) == 1040);
void Map(Fields f, NET_IN_SECURITY_PREPARE_EXPORT_DATA& r);

struct NET_IN_SECURITY_IMEXPORT_GET_CAPS {
  uint32_t dwSize, channel;
  Given32 ChannelValid;
};
static_assert(sizeof(NET_IN_SECURITY_IMEXPORT_GET_CAPS) == 12);
void Map(Fields f, NET_IN_SECURITY_IMEXPORT_GET_CAPS& r);
struct NET_OUT_SECURITY_IMEXPORT_GET_CAPS {
  uint32_t dwSize;
  int32_t SupportTypeCount, SupportTypes[32];
};
static_assert(sizeof(NET_OUT_SECURITY_IMEXPORT_GET_CAPS) == 136);
void Map(Fields f, NET_OUT_SECURITY_IMEXPORT_GET_CAPS& r);

struct NET_IN_SECURITY_GET_TASK_STATUS {
  uint32_t dwSize;
  int32_t Type;
  uint32_t channel;
  Given32 ChannelValid;
};
static_assert(sizeof(NET_IN_SECURITY_GET_TASK_STATUS) == 16);
void Map(Fields f, NET_IN_SECURITY_GET_TASK_STATUS& r);
struct NET_OUT_SECURITY_GET_TASK_STATUS {
  uint32_t dwSize;
  int32_t TaskType;     // 1 none, 2 import, 3 export
  int32_t Status;       // 1 running, 2 succeeded, 3 failed
  char ErrorCode[128];  // empty unless the task has failed
  int32_t Progress;
};
static_assert(sizeof(NET_OUT_SECURITY_GET_TASK_STATUS) == 144);
void Map(Fields f, NET_OUT_SECURITY_GET_TASK_STATUS& r);

struct CReqSecurityExportDataEx
    : Request<"SecurityImExport.exportDataEx", NET_IN_SECURITY_EXPORT_DATA_EX, NET_OUT_SECURITY_EXPORT_DATA_EX> {};
struct CReqSecurityImportDataEx : Request<"SecurityImExport.importDataEx", NET_IN_SECURITY_IMPORT_DATA_EX> {};
struct CReqSecurityPrepareExportData
    : Request<"SecurityImExport.prepareExportData", NET_IN_SECURITY_PREPARE_EXPORT_DATA> {};
struct CReqSecurityGetCpas
    : Request<"SecurityImExport.getCaps", NET_IN_SECURITY_IMEXPORT_GET_CAPS, NET_OUT_SECURITY_IMEXPORT_GET_CAPS> {};
struct CReqSecurityGetTaskStatus
    : Request<"SecurityImExport.getTaskStatus", NET_IN_SECURITY_GET_TASK_STATUS, NET_OUT_SECURITY_GET_TASK_STATUS> {};

}  // namespace Quorin
