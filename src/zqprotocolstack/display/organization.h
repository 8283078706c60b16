// The tree in which a device keeps its logical objects. The nodes of the tree are directories and objects, and each
// node has a path.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct OrganizationLogicObject {
  uint32_t dwSize;
  char name[64], type[32], ID[128];
  char controlID[128];  // is read, but not written
  int32_t channel;
};
struct OrganizationDirectory {
  uint32_t dwSize;
  char name[64], controlID[128];
};
struct OrganizationNode {
  uint32_t dwSize;
  int32_t nodeType;  // 0: logicObject is used; any other: directory is used
  OrganizationLogicObject logicObject;
  OrganizationDirectory directory;
};
static_assert(sizeof(OrganizationLogicObject) == 360 && sizeof(OrganizationNode) == 564);
bool Map(Fields f, OrganizationNode& r);

struct CReqOrganizationInstance : Instance<"OrganizationManager.factory.instance"> {};
struct CReqOrganizationDestroy : Order<"OrganizationManager.destroy"> {};

struct OrganizationAddNode {
  uint32_t dwSize;
  int32_t position;
  OrganizationNode node;
};
struct OrganizationAddNodesInput {
  uint32_t dwSize;
  const char* path;
  OrganizationAddNode* nodes;
  CountOrNone nodeNum;
};
static_assert(sizeof(OrganizationAddNode) == 572 && sizeof(OrganizationAddNodesInput) == 32);
bool Map(Fields f, OrganizationAddNodesInput& r);
struct OrganizationAddResult {
  uint32_t dwSize;
  int32_t result;
  char path[260];
};
static_assert(sizeof(OrganizationAddResult) == 268);
void Map(Fields f, OrganizationAddResult& r);
struct CReqOrganizationAddNodes
    : Request<"OrganizationManager.addNodes", OrganizationAddNodesInput, List<"nodes", OrganizationAddResult>> {};

struct OrganizationGetNodesInput {
  uint32_t dwSize;
  const char* path;
  int32_t level;
};
static_assert(sizeof(OrganizationGetNodesInput) == 24);
bool Map(Fields f, OrganizationGetNodesInput& r);
struct CReqOrganizationGetNodes
    : Request<"OrganizationManager.getNodes", OrganizationGetNodesInput, List<"nodes", OrganizationNode>> {};

struct OrganizationSetNodeInput {
  uint32_t dwSize;
  const char* path;
  OrganizationNode node;
};
static_assert(sizeof(OrganizationSetNodeInput) == 584);
bool Map(Fields f, OrganizationSetNodeInput& r);
struct CReqOrganizationSetNode : Order<"OrganizationManager.setNode", OrganizationSetNodeInput> {};

struct OrganizationNodePath {
  uint32_t dwSize;
  char path[260];
};
struct OrganizationDeleteNodesInput {
  uint32_t dwSize;
  OrganizationNodePath* nodes;
  CountOrNone nodeNum;
};
static_assert(sizeof(OrganizationNodePath) == 264 && sizeof(OrganizationDeleteNodesInput) == 24);
void Map(Fields f, OrganizationDeleteNodesInput& r);
struct CReqOrganizationDeleteNodes : Order<"OrganizationManager.deleteNodes", OrganizationDeleteNodesInput> {};

}  // namespace Quorin
