#include "zqprotocolstack/search/search.h"

#include <algorithm>
#include <cstring>
#include <memory>

#include "Json/value.h"
#include "Mapping/registry.h"
#include "Utils/log.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

using Json::Value;

QUORIN_LIST(FileKind, SearchedFiles,
            AnalysedFiles,
            DoorFiles,
            EnforcementFiles,
            FaceBodyFiles,
            FaceFiles,
            MediaFiles,
            PeopleFiles,
            PlaceFiles,
            SafetyFiles,
            TemperatureFiles,
            TrafficCarFiles,
            ViolationFiles,
            WaterFiles,
            XRayFiles);

const Registry<FileKind>& FileKinds() {
  static const Registry<FileKind> all = {SearchedFiles};
  return all;
}

CReqSearch::CReqSearch() : IREQ("mediaFileFind.findFile") {}

void CReqSearch::SetCondition(const RequestInfo& info, uint32_t kind, const void* condition, uint32_t personInfoMode) {
  SetRequestInfo(info);
  m_nSubType = kind;
  m_pCondition = condition;
  m_nPersonInfoMode = personInfoMode;
}

bool CReqSearch::PacketParams(Value& root) {
  const FileKind* kind = FileKinds().find(m_nSubType);
  if (!kind || !kind->condition.map) return false;
  if (!m_pCondition && kind->options & FileKind::NeedsCondition) {
    LOG(LogError, "no condition is given");
    return false;
  }
  if (!m_pCondition) return true;
  const PersonContext context(m_nPersonInfoMode);
  Value& condition = root["params"]["condition"];
  if (m_nSubType == 0x50012) condition["DB"]["SnapshotWithMarkFilter"] = Json::TypeObject;  // an empty object
  return Fields(&condition, context).mapCallersRecord(const_cast<void*>(m_pCondition), kind->condition);
}

void CReqSearch::ReleaseRecords() {
  m_records.clear();
  m_stuResult.pRecords = nullptr;
  m_stuResult.nBytes = m_stuResult.nCount = 0;
}

bool CReqSearch::ReadFiles(const FileKind& kind, const Value& params, PageContext& context) {
  const Value &infos = params["infos"], &found = params["found"];
  const uint32_t sent = infos.type() == Json::TypeArray ? infos.size() : 0;
  const bool readsAll = kind.options & FileKind::AllSent || found.isNull();
  const uint32_t count = readsAll ? sent : std::min(sent, found.asUInt());
  char* file = static_cast<char*>(count ? m_records.allocate(size_t(count) * kind.file.size) : nullptr);
  m_stuResult.pRecords = file;
  m_stuResult.nFound = found.isNull() ? count : found.asUInt();
  for (uint32_t i = 0; file && i < count; ++i) {
    context.file = &infos[int(i)];
    if (context.file->isNull() || kind.file.map(Fields(*context.file, context), file)) {
      file += kind.file.size;
      ++m_stuResult.nCount;
    } else {
      std::memset(file, 0, kind.file.size);
    }
  }
  if (m_records.exhausted()) {
    ReleaseRecords();
    return false;
  }
  m_stuResult.nBytes = m_stuResult.nCount * kind.file.size;
  m_stuResult.bResult = m_stuResult.nCount;
  if (!count) m_bFindEnd = 1;  // don't test nCount: even if all files of this page were left out, more pages may follow
  return count || !m_stuResult.nFound;
}

int ParseFindFileReply(CReqSearch* search, const char* text, int length, int cutLength, const DateTime* windowStart,
                       const DateTime* windowEnd) {
  const FileKind* kind = FileKinds().find(search->m_nSubType);
  if (!kind) return 0;
  search->ReleaseRecords();
  search->m_bFindEnd = 0;
  MediaFindResult& result = search->m_stuResult;
  result.nErrorCode = 0;
  Value root;
  if (!text || !Json::Parse(std::string(text, size_t(std::max(length, 0))).c_str(), root)) {
    result.nErrorCode = uint32_t(ERR_DATA_INVALID);
    return 0;
  }
  const Value &params = root["params"], &answer = root["result"];
  search->m_nResultType = !params["infos"].isNull() || !params["found"].isNull();
  if (search->m_nResultType) {
    PageContext context(&search->m_records, cutLength != 0, windowStart, windowEnd);
    return search->ReadFiles(*kind, params, context);
  }
  result.bResult = (answer.isNull() ? params["result"] : answer).asBool();
  if (!params["this"].isNull()) result.nThis = params["this"].asUInt();
  if (!result.bResult) result.nErrorCode = uint32_t(ParseRpcError(root));
  return 1;
}

void Map(Fields f, NextFiles& r) {
  f("this", r.finder);
  f("object", r.finder);
  f["count"].store(32);
}
std::string FindNextFileRequest::Packet(bool several) {
  m_pMethod = several ? "mediaFileFind.findNextFiles" : "mediaFileFind.findNextFile";
  int length;
  const std::unique_ptr<char[]> text(Serialize(&length));
  return text ? text.get() : "";
}

bool CReqQueryRecordFileAttach::PacketParams(Value& root) {
  m_stuSearch.m_nSubType = 0x50004;
  int length;
  const std::unique_ptr<char[]> text(m_stuSearch.Serialize(&length));
  if (!text || !Json::Parse(text.get(), root)) return false;
  root["params"]["proc"] = GetRequestId();
  return true;
}

bool CReqMediaFileFindInstance::PacketParams(Value& root) {
  if (m_nMode == 1) root["subClassID"] = "AssistDevice";
  return Instance::PacketParams(root);
}

void Map(Fields f, FinderOption& r) { f["options"]("offset", r.offset); }

}  // namespace Quorin
