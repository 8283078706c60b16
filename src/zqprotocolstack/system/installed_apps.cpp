#include "zqprotocolstack/system/installed_apps.h"

#include "zqprotocolstack/network/net_app.h"

namespace Quorin {

static void Map(Fields f, NET_INSTALLED_APP_INFO& r) {
  f("AppName", r.AppName);
  f("Version", r.Version);
  f("Extend", r.Extend);
  f("AppID", r.AppID);
  f("DebugState", r.DebugState, ",enable,disable");
  f("RunState", r.RunState, ",running,stop,error");
  const Fields caps = f["Caps"];
  caps("ShowWebConsole", r.ShowWebConsole);
  caps("ShowPerformance", r.ShowPerformance);
  caps("ShowDebug", r.ShowDebug);
}
void Map(Fields f, NET_OUT_GET_INSTALLED_APP_INFO& r) { f("ListInfo", r.ListInfo, r.ListInfoNum); }

void Map(Fields f, NET_IN_APP_CONTROL& r) {
  f("appid", r.appid);
  f("appname", r.appname);
}

static void Map(Fields f, NET_APP_UPGRADE_DATA& r) {
  f("AppName", r.AppName);
  f("Uri", r.Uri);
  f("Version", r.Version);
  f("Md5Sum", r.Md5Sum);
}
void Map(Fields f, NET_IN_SEND_CMD_TO_APP& r) {
  f("Type", r.Type, ",UpgradeCustom");
  if (r.Type == 1 && r.Data) f("Data", *r.Data);
  f("Uuid", r.Uuid);
}
void Map(Fields f, NET_OUT_SEND_CMD_TO_APP& r) { f("Type", r.Type, ",UpgradeCustom"); }
bool CReqSendCmdToApp::ParseResult(const Json::Value& root) {
  return NeedsParams::ParseResult(root) && m_stuOut.Type == m_stuIn.Type;
}

void Map(Fields f, AppSupportCaps& r) { f("Support", r.Support); }

static void Map(Fields f, NET_OUT_PLATFORM_CAPS::Amount& r) {
  f("Total", r.Total);
  f("Free", r.Free);
}
void Map(Fields f, NET_OUT_PLATFORM_CAPS& r) {
  f("Platform", r.Platform);
  const Fields version = f["Version"];
  version("YurnOs", r.YurnOs);
  version("YurnSdk", r.YurnSdk);
  version("SocSdk", r.SocSdk);
  f["Memory"]("System", r.SystemMemory);
  f["Memory"]("Intelli", r.IntelliMemory);
  f("Flash", r.Flash);
  f["WorkCaps"]("Total", r.WorkCapsTotal);
  f["WorkCaps"]("Free", r.WorkCapsFree);
  f["Network"]("Type", r.NetworkType, EM_NETAPP_NETWORK_TYPE);
  f["Network"]("Spec", r.NetworkSpec);
}

static void Map(Fields f, NET_OUT_APP_LIST_CAPS::Item& r) {
  f("AppName", r.AppName);
  f("Class", r.Class, r.ClassNum);
}
void Map(Fields f, NET_OUT_APP_LIST_CAPS& r) { f("ListCap", r.ListCap, r.ListCapNum); }

}  // namespace Quorin
