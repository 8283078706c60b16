#include "zqprotocolstack/display/organization.h"

#include "Mapping/callers_array.h"

namespace Quorin {

static void Map(Fields f, OrganizationLogicObject& r) {
  f("name", r.name);
  f("type", r.type);
  f("ID", r.ID);
  f("channel", r.channel);
  if (f.reading()) f("controlID", r.controlID);
}
static void Map(Fields f, OrganizationDirectory& r) {
  f("name", r.name);
  f("controlID", r.controlID);
}
bool Map(Fields f, OrganizationNode& r) {
  if (f.reading() && f.isNull()) return false;
  f("nodeType", r.nodeType, Names("LogicObject,Directory").readUnknownAs(1).writeUnnamedAs(1));
  if (r.nodeType) f("directory", r.directory);
  else f("logicObject", r.logicObject);
  return true;
}

static void Map(Fields f, OrganizationAddNode& r) {
  f("position", r.position);
  Map(f, r.node);
}
bool Map(Fields f, OrganizationAddNodesInput& r) {
  f["path"].store(r.path);
  f["nodes"].create();
  // The records inside a node may be older ones, too.
  CallersArray<OrganizationAddNode> nodes(r.nodes);
  for (uint32_t i = 0; r.nodes && i < r.nodeNum; ++i) MapAny<OrganizationAddNode>(f["nodes"][int(i)], &nodes[i]);
  return r.path && r.path[0];
}
void Map(Fields f, OrganizationAddResult& r) {
  f("result", r.result);
  f("path", r.path);
}

bool Map(Fields f, OrganizationGetNodesInput& r) {
  f["path"].store(r.path);
  f("level", r.level);
  return r.path != nullptr;
}

bool Map(Fields f, OrganizationSetNodeInput& r) {
  f["node"]["path"].store(r.path);
  f("node", r.node);
  return r.path != nullptr;
}

static void Map(Fields f, OrganizationNodePath& r) { Map(f, r.path); }
void Map(Fields f, OrganizationDeleteNodesInput& r) {
  f["nodes"].create();
  f("nodes", r.nodes, r.nodeNum);
}

}  // namespace Quorin
