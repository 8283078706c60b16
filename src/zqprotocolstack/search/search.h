// Searches for files on a device, by what is recorded in them or by what an analysis noted beside them. A finder is
// created; a search names its conditions; the next requests bring what was found, page by page.
#pragma once
#include <string>

#include "zqprotocolstack/records/person.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct MediaFindResult {
  uint32_t nThis;  // the search, as the device calls it
  uint32_t bResult;
  void* pRecords;  // of the type that belongs to what was searched; valid until the next reply
  uint32_t nBytes, nCount;
  uint32_t nErrorCode;
  uint32_t nFound;
};
static_assert(sizeof(MediaFindResult) == 32);

class CReqSearch : public IREQ {
 public:
  CReqSearch();
  // The kind of file, from 0x50001, says which record the condition is: the comment of each condition's struct tells
  // its kind. It stays the caller's, and has today's layout: that of an older caller goes through TakeVersion first.
  void SetCondition(const RequestInfo& info, uint32_t kind, const void* condition, uint32_t personInfoMode = 0);
  int Deserialize(const char*, int) override { return 0; }  // ParseFindFileReply reads the replies
  int GetResult() override { return m_nResultType; }
  void ReleaseRecords();

  int32_t m_nResultType = -1;  // 1 when the last reply brought files, 0 when not
  int32_t m_bFindEnd = 0;
  MediaFindResult m_stuResult = {};

 protected:
  bool PacketParams(Json::Value& root) override;

 private:
  friend int ParseFindFileReply(CReqSearch*, const char*, int, int, const DateTime*, const DateTime*);
  bool ReadFiles(const struct FileType& type, const Json::Value& params, struct PageContext& context);

  const void* m_pCondition = nullptr;
  uint32_t m_nPersonInfoMode = 0;
  Arena m_records;
};

// Reads a reply to the search or to a request for its next files: 1, or 0 when it is none. With a cut, recordings are
// told as far as they lie in the window, and those of which nothing is left are passed over. So are, even without a
// cut, files of 0x50004, 0x50011 and 0x50023 that end when they begin, unless they are pictures.
int ParseFindFileReply(CReqSearch* search, const char* text, int length, int cutLength = 0,
                       const DateTime* windowStart = nullptr, const DateTime* windowEnd = nullptr);

struct NextFiles {
  uint32_t finder;
};
void Map(Fields f, NextFiles& r);
struct FindNextFileRequest : Request<"mediaFileFind.findNextFile", NextFiles, NoRecord, Envelope::WithObject> {
  void SetInfo(const RequestInfo& info) { SetRequest(info, {info.object}); }
  std::string Packet(bool several);  // up to 32 files, where the device can send several
};

// Lets the device search on its own. The search inside names the condition, a MediaQueryCondition.
struct CReqQueryRecordFileAttach : IREQ {
  CReqQueryRecordFileAttach() : IREQ("AsyncFind.attach") {}
  CReqSearch m_stuSearch;

 protected:
  bool PacketParams(Json::Value& root) override;
};

struct CReqGetTotalFileCount : Request<"mediaFileFind.getCount", NoRecord, One<"count">> {};

struct CReqMediaFileFindInstance : Instance<"mediaFileFind.factory.create"> {
  void SetMode(int32_t mode) { m_nMode = mode; }
  int32_t m_nMode = 0;  // 1 for an assisting device

 protected:
  bool PacketParams(Json::Value& root) override;
};
using CReqMediaFileFindDestroy = Order<"mediaFileFind.destroy">;

struct FinderOption {
  int32_t offset;  // where the next files begin
};
void Map(Fields f, FinderOption& r);
struct CReqSetFindingJumpOption : Request<"mediaFileFind.setQueryResultOptions", FinderOption> {};

}  // namespace Quorin
