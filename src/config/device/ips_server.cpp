#include "config/device/ips_server.h"

#include "config/command.h"

namespace Quorin {

static void ReadNames(Fields list, char (&names)[16][128], int32_t& count) {
  for (int i = 0; i < 16; ++i) {
    Map(list[i], names[i]);
    count += !list[i].isNull();
  }
}

static void Map(Fields f, CFG_IPS_SERVER_INFO& r) {
  const Fields server = f["IpsServer"], services = server["Svr"];
  ReadNames(server["SupportServer"], r.szSupportServer, r.nSupportServerNum);
  ReadNames(server["SvrSuppSubServer"], r.szSvrSuppSubServer, r.nSvrSuppSubServerNum);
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

extern const Rows<Command> IpsServerCommands = {
    ReadRow<CFG_IPS_SERVER_INFO>("IpsServer", WholeReply),
};

}  // namespace Quorin
