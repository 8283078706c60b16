#include "config/device/messages.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_EMAIL_INFO& r) {
  f("Enable", r.bEnable);
  f("SslEnable", r.bSslEnable);
  f("TlsEnable", r.bTlsEnable);
  f("Address", r.szAddress);
  f("Port", r.nPort);
  f.wholeOrEmpty("UserName", r.szUserName);
  f.wholeOrEmpty("Password", r.szPassword);
  f("Anonymous", r.bAnonymous);
  f("SendAddress", r.szSendAddress);
  f("Receivers", r.szReceivers, r.nReceiverNum);
  f("Title", r.szTitle);
  f("OnlyAttachment", r.bOnlyAttachment);
  f("AttachEnable", r.bAttachEnable);
  f("SendInterv", r.nSendInterv);
  f("Authentication", r.bAuthentication);
  const Fields report = f.in("HealthReport", r.bHealthReportValid);
  report("Enable", r.bHealthReportEnable);
  report("Interval", r.nHealthReportInterval);
}

template <size_t N> static void MapNumbers(Fields f, char (&numbers)[100][N], int32_t& count) {
  f.createList();
  if (f.writing() || (!f.isNull() && f.isArray())) f.list(numbers, count);
}

static void Map(Fields f, CFG_MOBILE_INFO& r) {
  if (f.has("EventMessageSending")) {
    const Fields message = f["EventMessageSending"];
    message("Enable", r.bMessageEnable);
    message.orNull("Type", r.emMessageType, Names("SMS,MMS").from(1).omitUnnamed());
    message("Title", r.szMessageTitle);
    MapNumbers(message["Receivers"], r.szReceivers, r.nReceiverNum);
  }
  if (f.has("DialInActivation")) {
    const Fields call = f["DialInActivation"];
    call("Enable", r.bDialInEnable);
    call.orNull("ActivationMode", r.emActivationMode, Names("Normal,AllTime").from(1).omitUnnamed());
    call.orNull("Rule", r.emActivationRule, Names("Once,All").from(1).omitUnnamed());
    MapNumbers(call["Callers"], r.szCallers, r.nCallerNum);
  }
}

static void Map(Fields f, CFG_PHONE_EVENT_NOTIFY_INFO& r) {
  f("Enable", r.bEnable);
  f.orEmptyList("Contacts", r.szContacts, r.nContactsNum);
}

extern const Rows<Command> MessageCommands = {
    Row<CFG_EMAIL_INFO>("Email", OneOrEmpty, UnclearedText),
    Row<CFG_MOBILE_INFO>("Mobile", OneOrEmpty.withoutClearing(), WholeText),
    Row<CFG_PHONE_EVENT_NOTIFY_INFO>("PhoneEventNotify", OneRecord, WholeText),
};

}  // namespace Quorin
