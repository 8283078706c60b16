#include "zqprotocolstack/peripherals/external_data.h"

#include "Json/value.h"
#include "Mapping/current_record.h"
#include "Utils/copy.h"

namespace Quorin {

using Json::Value;

bool Map(Fields f, DevCommCollectInfo& r) {
  f("channels", r.channels);
  return f.has("channels");
}

void Map(Fields f, DevCommExternalDataInput& r) {
  const Fields info = f["info"];
  const bool sends = r.mode == 1 && r.data;
  info("timeout", r.timeout);
  info["length"].store(sends ? r.length : 0);
  if (!sends) info["data"].storeNull();
  for (int i = 0; sends && i < r.length; ++i) info["data"][i].store(int32_t(r.data[i]));
}

bool Map(Fields f, DevCommExternalData& r) {
  f["data"]("content", r.content, r.length);
  return f.has("data");
}

bool CReqDevCommGetExternalData::ParseResult(const Value& root) {
  return ParseAnswer(root) && Request::ParseResult(root);
}

char* CReqCommDevice::Serialize(int* length) {
  Value root;
  root["id"] = m_stuInfo.id;
  root["object"] = m_stuInfo.object;
  root["session"] = m_stuInfo.session;
  root["params"];
  if (!m_nSubType) root["method"] = "devComm.getExternalData";
  return Keep(root, length);
}

int CReqCommDevice::Deserialize(const char* text, int) {
  Value parsed;
  if (m_nSubType || !text || !Json::Parse(text, parsed)) return 0;
  const Value &root = parsed, &params = root["params"];
  if (!IsReply(root)) return 1;
  m_nResult = 0;
  m_nReply = root["result"].asBool();
  if (!m_pRecord || (!m_nReply && params.isNull())) return 1;
  const CurrentRecord record(static_cast<CommDeviceDataRecord*>(m_pRecord));
  record->dwSize = sizeof *record;
  StringToBuffer(params["data"].isNull() ? "" : Json::Write(params), record->text, sizeof record->text);
  record.giveBack();
  return 1;
}

int CReqDevCommAttach::ReadText(const Value& root) {
  const bool isNotice = !IsReply(root);
  if (isNotice && !m_stuIn.callback) return 0;
  return ReceivedDataAttach::ReadText(root);
}

}  // namespace Quorin
