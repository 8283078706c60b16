// Upgrades the firmware of a device. CReqUpgradeInstance creates an object on the device. The other "upgrader" requests
// need its number in their RequestInfo. CReqUpgradeAppenData announces a part of the firmware, and
// CReqUpgraderInstallAppendData a part of an application: the network layer sends the part itself behind the JSON.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct UpgradeAppendData {
  int32_t length;       // of this part of the firmware
  int64_t totalLength;  // of the whole firmware; only written if above 0
};
void Map(Fields f, UpgradeAppendData& r);

struct NET_OUT_UPGRADE_CHECK {
  int32_t State;  // 0 none, 1 regular, 2 urgent, 3 upgrading
  char OldVersion[64], NewVersion[64];
  uint32_t Progress;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_UPGRADE_CHECK) == 1160);
void Map(Fields f, NET_OUT_UPGRADE_CHECK& r);

struct NET_UPGRADE_SERIAL_INFO {
  int32_t vendor;    // 1 general, 2 ZQ, 3 OEM, 4 PM, 5 XJIP
  int32_t standard;  // 1 PAL, 2 NTSC, 3 and 4 both, 5 SECAM
  DateTimeEx build;
  char Chip[16], serial[256], language[128], sn[64], SWVersion[64], tag[256], tag2[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_UPGRADE_SERIAL_INFO) == 2108);

struct NET_OUT_UPGRADE_SERIAL {
  uint32_t dwSize;
  NET_UPGRADE_SERIAL_INFO stuInfo[8];
  int32_t nInfoNum;
};
static_assert(sizeof(NET_OUT_UPGRADE_SERIAL) == 16872);
bool Map(Fields f, NET_OUT_UPGRADE_SERIAL& r);

inline constexpr Names UpgradeStateNames =
    ",None,Invalid,NotEnoughMemory,Downloading,DownloadFailed,DownloadSucess,Preparing,Upgrading,Failed,Succeeded,"
    "Cancelled,FileUnmatch,FeatureEngineUnmatch,FeatureFuncUnmatch,FeaturePartionUnmatch,NetworkErrror,"
    "RemoteFileCheckFailed,PartUpgraded,FeatureAPIUnmatch,FeatureSDKUnmatch,SetUrl,OEMNotCompare,UnmatchVersion,,,"
    "SameVersion,SameAsOldApp,Pausing";

struct NET_OUT_UPGRADER_STATE {
  uint32_t dwSize;
  int32_t State;  // code of UpgradeStateNames
  int32_t Progress;
  char File[128];
  uint8_t Reserved1[12];
  char FileEx[256];  // the same name as File, where it may be cut
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_OUT_UPGRADER_STATE) == 1432);
void Map(Fields f, NET_OUT_UPGRADER_STATE& r);

struct NET_OUT_UPGRADER_GET_STATE {
  uint32_t dwSize;
  int32_t State;  // code of UpgradeStateNames
  int32_t Progress;
  char File[128];
};
static_assert(sizeof(NET_OUT_UPGRADER_GET_STATE) == 140);
void Map(Fields f, NET_OUT_UPGRADER_GET_STATE& r);

struct NET_OUT_UPGRADER_CAPS {
  uint32_t dwSize, OfflineTransfer, RemoteDownload, Protocol;
  int32_t SupportExternDeviceUpgrade;  // the number in the JSON (0 or 1), otherwise -1
  uint8_t Reserved[120];
};
static_assert(sizeof(NET_OUT_UPGRADER_CAPS) == 140);
void Map(Fields f, NET_OUT_UPGRADER_CAPS& r);

struct NET_IN_UPGRADER_CHOOSE_CHIP {
  uint32_t dwSize;
  int32_t chip;  // 1 main, 2 sub, 3 geography, 4 "ExtendTank-N", 5 external device, 6 external loudspeaker
};
static_assert(sizeof(NET_IN_UPGRADER_CHOOSE_CHIP) == 8);
void Map(Fields f, NET_IN_UPGRADER_CHOOSE_CHIP& r);

struct NET_IN_UPGRADER_EXTERN_DEVICE_INFO {
  uint32_t dwSize;
  int32_t UpgradeType, FileLength, CheckSumType;
  char CheckSum[128];
  int32_t SessionID;
};
static_assert(sizeof(NET_IN_UPGRADER_EXTERN_DEVICE_INFO) == 148);
void Map(Fields f, NET_IN_UPGRADER_EXTERN_DEVICE_INFO& r);

struct NET_OUT_UPGRADER_CHIP_LIST {
  uint32_t dwSize;
  int32_t nChipNum;
  char szChips[32][16];
};
static_assert(sizeof(NET_OUT_UPGRADER_CHIP_LIST) == 520);
void Map(Fields f, NET_OUT_UPGRADER_CHIP_LIST& r);

struct NET_IN_UPGRADER_INSTALL_APPEND_DATA {
  uint32_t dwSize, totalLength, length;
  uint64_t Reserved;
};
static_assert(sizeof(NET_IN_UPGRADER_INSTALL_APPEND_DATA) == 24);
void Map(Fields f, NET_IN_UPGRADER_INSTALL_APPEND_DATA& r);

class CReqUpgradeInstance : public Instance<"upgrader.factory.instance", NoRecord, Envelope::WithoutObject> {
 public:
  enum : int { NoInstance = int(0x90090004) };  // returned by Deserialize when the device creates no upgrader
  int Deserialize(const char* text, int length) override;

 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bNone = false;
};
struct CReqUpgradeInstanceDestroy : Request<"upgrader.destroy", NoRecord, NoRecord, Envelope::WithObject> {};
struct ReqUpgradeCheck : Request<"upgrader.check", NoRecord, NET_OUT_UPGRADE_CHECK, Envelope::WithObject> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqUpgradeStart : Request<"upgrader.start", NoRecord, NoRecord, Envelope::WithObject> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};

struct CReqUpgradeAppenData : Request<"upgrader.appendData", UpgradeAppendData> {};
struct CReqUpgradePrepare : Request<"upgrader.prepare"> {};
struct CReqUpgradeCancel : Request<"upgrader.cancel"> {};
struct CReqUpgradeExecute : Request<"upgrader.execute"> {};
struct CReqUpgradeGetSerial : Request<"upgrader.getUpdateSerial", NoRecord, NET_OUT_UPGRADE_SERIAL> {};
struct CReqUpgraderAttachState
    : Attach<"upgrader.attachState", "client.notifyUpgraderStream", NET_OUT_UPGRADER_STATE, NoRecord, Proc::Id> {};
struct CReqUpgraderGetState : NeedsParams<"upgrader.getState", NoRecord, NET_OUT_UPGRADER_GET_STATE> {};
struct CReqUpgraderGetCaps : NeedsParams<"upgrader.getCaps", NoRecord, NET_OUT_UPGRADER_CAPS> {};
struct CReqUpgraderChooseChip : Request<"upgrader.chooseChip", NET_IN_UPGRADER_CHOOSE_CHIP> {};
struct CReqUpgraderSetExternDeviceInfo : Request<"upgrader.setExternDeviceInfo", NET_IN_UPGRADER_EXTERN_DEVICE_INFO> {};
struct CReqUpgraderGetChipList : Request<"upgrader.getChipList", NoRecord, NET_OUT_UPGRADER_CHIP_LIST> {};
struct CReqUpgraderInstallAppendData : Request<"upgraderInstall.appendData", NET_IN_UPGRADER_INSTALL_APPEND_DATA> {};

// Maps the members that NET_UPGRADE_SERIAL_INFO and NET_UPDATE_SERIAL_EX_INFO have in common.
template <class Info> void MapFirmware(Fields f, Info& r) {
  f("vendor", r.vendor, ",General,ZQ,OEM,PM,XJIP");
  f("standard", r.standard, ",P,N,PN,NP,S");
  MapTimeWithMs(f["build"], r.build);
  f("Chip", r.Chip);
  f("serial", r.serial);
  f("language", r.language);
  f("sn", r.sn);
  f("SWVersion", r.SWVersion);
  f("tag", r.tag);
}

}  // namespace Quorin
