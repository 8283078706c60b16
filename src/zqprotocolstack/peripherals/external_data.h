// The channels on which a device exchanges bytes with external devices.
#pragma once
#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/peripherals/received_data.h"

namespace Quorin {

using DevCommDataInfo = ReceivedData;
using DevCommAttachInput = ReceivedDataAttachInput;

struct DevCommCollectInfo {
  uint32_t dwSize;
  int32_t channels;
};
static_assert(sizeof(DevCommCollectInfo) == 8);
bool Map(Fields f, DevCommCollectInfo& r);

struct DevCommExternalDataInput {
  uint32_t dwSize;
  int32_t Reserved;
  int32_t mode;  // the bytes in `data` are written only if this is 1
  int32_t timeout;
  int32_t length;
  const uint8_t* data;
};
static_assert(sizeof(DevCommExternalDataInput) == 32);
void Map(Fields f, DevCommExternalDataInput& r);

struct DevCommExternalData {
  uint8_t* content;  // belongs to the request, and is valid until the next reply
  uint32_t length;
};
bool Map(Fields f, DevCommExternalData& r);

struct CommDeviceDataRecord {
  uint32_t dwSize;
  char text[2048];
};
static_assert(sizeof(CommDeviceDataRecord) == 2052);

struct CReqDevCommGetCollect : Request<"devComm.factory.getCollect", NoRecord, DevCommCollectInfo> {};

struct CReqDevCommGetExternalData : Request<"devComm.getExternalData", DevCommExternalDataInput, DevCommExternalData> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};

// Sends "devComm.getExternalData" without parameters. The caller must set m_pRecord to the address of a
// CommDeviceDataRecord. A successful reply stores its parameters there as JSON text, which is cut if it is too long,
// and empty if the parameters lack "data".
class CReqCommDevice : public CRequest {
 public:
  char* Serialize(int* length) override;  // the string belongs to the request: don't delete it
  // Returns 1, or 0 if `text` isn't valid JSON or m_nSubType isn't 0.
  int Deserialize(const char* text, int length) override;
};

struct CReqDevCommAttach : ReceivedDataAttach {
  CReqDevCommAttach() : ReceivedDataAttach("devComm.attach", "client.notifyCommData") {}

 protected:
  int ReadText(const Json::Value& root) override;
};
struct CReqDevCommDetach : Acknowledged<"devComm.detach", One<"SID">> {};

}  // namespace Quorin
