#include "zqprotocolstack/ptz/master_slave_tracker.h"

#include <cstring>
#include <new>
#include <utility>

#include "Json/value.h"
#include "Mapping/versions.h"
#include "Utils/text.h"

namespace Quorin {

static void Map(Fields, MainSubNothing&) {}
static void Map(Fields f, MainSubPointInput& r) { f.all("point", r.point); }
static void Map(Fields f, MainSubObjectInput& r) {
  int32_t box[4] = {};
  f["object"]["ObjectID"].store(r.ObjectID < 0 ? -1 : r.ObjectID);
  f["object"].all("BoundingBox", box);
}
static void Map(Fields f, MainSubPointPair& r) {
  f.all("masterPoint", r.masterPoint);
  f.all("slavePoint", r.slavePoint);
}
static void Map(Fields f, MainSubAddPointInput& r) {
  f("slavePointEnable", r.slavePointEnable);
  Map(f, r.pair);
}
static void Map(Fields f, MainSubAddPointOutput& r) {
  for (int i = 0; i < 2; ++i)
    if (const Fields number = f["slavePoint"][i]; number.isInt()) Map(number, r.slavePoint[i]);
}
static void Map(Fields f, MainSubRemovePointInput& r) { f.all("masterPoint", r.masterPoint); }
static void Map(Fields f, CalibratePointsOutput& r) { f("pointGroups", r.pointGroups, r.pointGroupsNum); }

namespace {

struct Block {
  RecordType type;
  const Layout* layout;
};
template <class T> constexpr Block BlockOf{TypeOf<T>, &LayoutOf<T>};
constexpr Layout NoMembers{sizeof(MainSubNothing), nullptr, 0};
template <> constexpr Block BlockOf<MainSubNothing>{TypeOf<MainSubNothing>, &NoMembers};

struct MainSubMethod {
  const char* name;
  Block in = BlockOf<MainSubNothing>, out = BlockOf<MainSubNothing>;
};
constexpr MainSubMethod Methods[] = {
    {"masterSlaveTracker.start"},
    {"masterSlaveTracker.stop"},
    {"masterSlaveTracker.selectPointTrack", BlockOf<MainSubPointInput>},
    {"masterSlaveTracker.manualSelectObjectTrack", BlockOf<MainSubObjectInput>},
    {"masterSlaveTracker.getCalibratePoints", BlockOf<MainSubNothing>, BlockOf<CalibratePointsOutput>},
    {"masterSlaveTracker.calibrate"},
    {"masterSlaveTracker.addCalibratePoint", BlockOf<MainSubAddPointInput>, BlockOf<MainSubAddPointOutput>},
    {"masterSlaveTracker.removeCalibratePoint", BlockOf<MainSubRemovePointInput>},
    {"masterSlaveTracker.markSceneMaxZoom"},
};
const Block* Find(const MainSubRecord& record, Block MainSubMethod::*block) {
  for (const MainSubMethod& method : Methods)
    if (!std::strcmp(method.name, record.method)) return &(method.*block);
  return nullptr;
}

bool Alloc(MainSubRecord* record, Block MainSubMethod::*which) {
  if (!record) return false;
  const Block* block = Find(*record, which);
  if (record->block || !block) return true;
  record->block = ::operator new(block->type.size, std::nothrow);
  if (!record->block) return true;
  std::memset(record->block, 0, block->type.size);
  SetSizes(*block->layout, record->block);
  return true;
}
bool Free(MainSubRecord* record) {
  if (!record || !record->block) return false;
  if (Find(*record, &MainSubMethod::in)) ::operator delete(std::exchange(record->block, nullptr));
  return true;
}
bool Copy(const MainSubRecord* from, MainSubRecord* to, Block MainSubMethod::*which) {
  if (!from || !to) return false;
  if (const Block* block = Find(*from, which); block && from->block && to->block)
    CopyVersion(*block->layout, from->block, to->block);
  return true;
}

}  // namespace

bool AllocMainSubInput(MainSubRecord* record) { return Alloc(record, &MainSubMethod::in); }
bool AllocMainSubOutput(MainSubRecord* record) { return Alloc(record, &MainSubMethod::out); }
bool FreeMainSubInput(MainSubRecord* record) { return Free(record); }
bool FreeMainSubOutput(MainSubRecord* record) { return Free(record); }
bool CopyMainSubInputBySize(const MainSubRecord* from, MainSubRecord* to) { return Copy(from, to, &MainSubMethod::in); }
bool CopyMainSubOutputBySize(const MainSubRecord* from, MainSubRecord* to) {
  return Copy(from, to, &MainSubMethod::out);
}

CReqMainSub::~CReqMainSub() {
  FreeMainSubInput(m_pInput);
  FreeMainSubOutput(&m_stuReply);
}
bool CReqMainSub::SetMethod(const char* method) {
  if (method) FormatString(m_szMethod, sizeof m_szMethod, "%s", method);
  return method;
}

char* CReqMainSub::Serialize(int* length) {
  if (!m_pInput) return nullptr;
  Json::Value root;
  Json::Value& params = root["params"];
  if (const Block* in = Find(*m_pInput, &MainSubMethod::in)) {
    if (!m_pInput->block) return nullptr;
    const Context context{false};
    in->type.map(Fields(&params, context), m_pInput->block);
  }
  root["object"] = m_stuInfo.object;
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  root["method"] = m_pInput->method;
  return Keep(root, length);
}

int CReqMainSub::Deserialize(const char* text, int) {
  Json::Value root;
  if (!text || !Json::Parse(text, root)) return 0;
  if (IsReply(root)) m_nReply = root["result"].asBool();
  FreeMainSubOutput(&m_stuReply);
  std::memcpy(m_stuReply.method, m_szMethod, sizeof m_szMethod);
  const Block* out = Find(m_stuReply, &MainSubMethod::out);
  if (!out || !out->layout->count) return 1;
  AllocMainSubOutput(&m_stuReply);
  const Context context{true};
  if (m_stuReply.block) out->type.map(Fields(root["params"], context), m_stuReply.block);
  return 1;
}

void Map(Fields f, BallCameraPosition& r) {
  f("channel", r.channel);
  f("ballip", r.ballip);
  f("x", r.x);
  f("y", r.y);
  f("zoom", r.zoom);
}

}  // namespace Quorin
