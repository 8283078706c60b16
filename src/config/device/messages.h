// The e-mails, text messages and telephone notifications that a device sends, and who may activate it by telephone.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_EMAIL_INFO {  // "Email"
  ExactBool bEnable, bSslEnable, bTlsEnable;
  char szAddress[256];
  int32_t nPort;
  char szUserName[64], szPassword[64];
  ExactBool bAnonymous;
  char szSendAddress[256];
  CountOrNone nReceiverNum;
  char szReceivers[100][256], szTitle[256];
  ExactBool bOnlyAttachment, bAttachEnable;
  int32_t nSendInterv;
  Given bHealthReportValid;
  ExactBool bHealthReportEnable;
  int32_t nHealthReportInterval;
  Bool bAuthentication;
};
static_assert(sizeof(CFG_EMAIL_INFO) == 26548);

struct CFG_MOBILE_INFO {  // "Mobile"
  Bool bMessageEnable;
  int32_t emMessageType;  // 1 SMS, 2 MMS
  char szMessageTitle[128];
  int32_t nReceiverNum;
  char szReceivers[100][32];
  Bool bDialInEnable;
  char szCallers[100][16];
  int32_t nCallerNum;
  int32_t emActivationMode;  // 1 normal, 2 always
  int32_t emActivationRule;  // 1 "Once", 2 "All"
  uint8_t byReserved[256];
};
static_assert(sizeof(CFG_MOBILE_INFO) == 5212);

struct CFG_PHONE_EVENT_NOTIFY_INFO {  // "PhoneEventNotify"
  Bool bEnable;
  int32_t nContactsNum;
  char szContacts[100][32];
};
static_assert(sizeof(CFG_PHONE_EVENT_NOTIFY_INFO) == 3208);

}  // namespace Quorin
