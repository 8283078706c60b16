// Searches for files on a device: recordings, pictures and logs, also by what the video analysis found in them.
// CReqMediaFileFindInstance creates a finder, CReqSearch sends it the condition, FindNextFileRequest requests the
// files page by page, and CReqMediaFileFindDestroy ends the search.
#pragma once
#include <string>

#include "zqprotocolstack/records/person.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct MediaFindResult {
  uint32_t nThis;  // the device's number for the search
  // Whether the device accepted the request; after a page of files, how many files were read. Only use bResult if
  // ParseFindFileReply returned 1.
  uint32_t bResult;
  void* pRecords;  // an array of nCount files, whose struct depends on their kind; released when a new reply is read
  uint32_t nBytes, nCount;
  uint32_t nErrorCode;  // 0, or an error code (ParseRpcError in Utils/rpc_error.h)
  uint32_t nFound;      // "found" in the latest page of files, or how many the device sent; may differ from nCount
};
static_assert(sizeof(MediaFindResult) == 32);

class CReqSearch : public IREQ {
 public:
  CReqSearch();
  // The condition is the record that belongs to the kind of file. The comment on each condition's struct has its kind,
  // such as 0x50004, and the record of the files found. The condition must stay valid until Serialize returns.
  // Set bit 0 of personInfoMode for devices that call a thief "ArgXT" (PersonContext in records/person.h).
  void SetCondition(const RequestInfo& info, uint32_t kind, const void* condition, uint32_t personInfoMode = 0);
  int Deserialize(const char*, int) override { return 0; }  // ParseFindFileReply reads the replies
  int GetResult() override { return m_nResultType; }
  void ReleaseRecords();

  int32_t m_nResultType = -1;  // 1 if the last valid reply was a page of files, 0 if it wasn't; -1 before the first
  int32_t m_bFindEnd = 0;      // 1 if the last reply was a page without files
  MediaFindResult m_stuResult = {};

 protected:
  bool PacketParams(Json::Value& root) override;

 private:
  friend int ParseFindFileReply(CReqSearch*, const char*, int, int, const DateTime*, const DateTime*);
  bool ReadFiles(const struct FileKind& kind, const Json::Value& params, struct PageContext& context);

  const void* m_pCondition = nullptr;
  uint32_t m_nPersonInfoMode = 0;
  Arena m_records;
};

// Reads a reply to CReqSearch or to FindNextFileRequest. Returns 1, or 0 on failure. If the device refuses the request,
// this function returns 1, and m_stuResult.bResult is 0. A page without files counts as a failure if its "found" is
// above 0.
//
// The last three parameters only matter for files of the kinds 0x50004, 0x5000f, 0x50010, 0x50011 and 0x50023. If
// cutLength isn't 0, "CutLength" is read instead of "Length" if the device sends it. If the caller also passes
// windowStart and windowEnd, they replace an earlier StartTime and a later EndTime. Recordings whose start equals their
// end may be left out.
int ParseFindFileReply(CReqSearch* search, const char* text, int length, int cutLength = 0,
                       const DateTime* windowStart = nullptr, const DateTime* windowEnd = nullptr);

struct NextFiles {
  uint32_t finder;
};
void Map(Fields f, NextFiles& r);
struct FindNextFileRequest : Request<"mediaFileFind.findNextFile", NextFiles, NoRecord, Envelope::WithObject> {
  void SetInfo(const RequestInfo& info) { SetRequest(info, {info.object}); }
  std::string Packet(bool several);  // `several`: whether the device knows "findNextFiles"
};

// Starts a search that the device performs in the background. m_stuSearch needs a MediaQueryCondition as its condition.
struct CReqQueryRecordFileAttach : IREQ {
  CReqQueryRecordFileAttach() : IREQ("AsyncFind.attach") {}
  CReqSearch m_stuSearch;

 protected:
  bool PacketParams(Json::Value& root) override;
};

struct CReqGetTotalFileCount : Request<"mediaFileFind.getCount", NoRecord, One<"count">> {};

struct CReqMediaFileFindInstance : Instance<"mediaFileFind.factory.create"> {
  void SetMode(int32_t mode) { m_nMode = mode; }
  int32_t m_nMode = 0;  // 1 sends "AssistDevice" as "subClassID"

 protected:
  bool PacketParams(Json::Value& root) override;
};
using CReqMediaFileFindDestroy = Order<"mediaFileFind.destroy">;

struct FinderOption {
  int32_t offset;  // the index of the first file on the next page
};
void Map(Fields f, FinderOption& r);
struct CReqSetFindingJumpOption : Request<"mediaFileFind.setQueryResultOptions", FinderOption> {};

}  // namespace Quorin
