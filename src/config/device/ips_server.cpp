#include "config/device/ips_server.h"

#include "config/command.h"
#include "config/gaps.h"

namespace Quorin {

static void Map(Fields f, CFG_IPS_SERVER_INFO& r) {
  const Fields server = f["IpsServer"], services = server["Svr"];
  ReadWithGaps(r.szSupportServer, r.nSupportServerNum, nullptr, [&](int i) { return server["SupportServer"][i]; });
  ReadWithGaps(r.szSvrSuppSubServer, r.nSvrSuppSubServerNum, nullptr,
               [&](int i) { return server["SvrSuppSubServer"][i]; });
  services["CMS"]("Status", r.byStatusCMS);
  services["DMS"]("Status", r.byStatusDMS);
  services["MTS"]("Status", r.byStatusMTS);
  services["SS"]("Status", r.byStatusSS);
  services["RMS"]("Status", r.byStatusRMS);
  services["DBR"]("Status", r.byStatusDBR);
  server["Svrd"]("Status", r.byStatusSvrd);
  server["DataBase"]("Status", r.byStatusDataBase);
  server["DataBased"]("Status", r.byStatusDataBased);
  server["NtpServer"]("Status", r.byStatusNtpServer);
  server["NtpServerd"]("Status", r.byStatusNtpServerd);
  server["TarvoII"]("Status", r.byStatusTarvoII);
  server["TarvoIId"]("Status", r.byStatusTarvoIId);
  server["Samba"]("Status", r.byStatusSamba);
  server["Nfs"]("Status", r.byStatusNfs);
  server["Ftp"]("Status", r.byStatusFtp);
  server["iScsi"]("Status", r.byStatusiScsi);
}

static void Map(Fields f, CFG_DEVICE_STATUS_INFO& r) {
  const Fields status = f["DeviceStatus"];
  ReadWithGaps(r.byPowerStatus, r.nPowerNum, nullptr, [&](int i) { return status["Power"][i]["Status"]; });
  ReadWithGaps(r.nCPUTemperature, r.nCPUNum, nullptr, [&](int i) { return status["CPU"][i]["Temperature"]; });
  ReadWithGaps(r.nFANRotatoSpeed, r.nFANNum, nullptr, [&](int i) { return status["FAN"][i]["RotatoSpeed"]; });
}

extern const Rows<Command> IpsServerCommands = {
    ReadRow<CFG_IPS_SERVER_INFO>("IpsServer", WholeReply),
    ReadRow<CFG_DEVICE_STATUS_INFO>("DeviceStatus", WholeReply),
};

}  // namespace Quorin
