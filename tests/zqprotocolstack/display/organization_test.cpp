#include "zqprotocolstack/display/organization.h"

#include "zqprotocolstack/check_request.h"

TEST(Organization, Nodes) {
  OrganizationAddNode nodes[2] = {{sizeof nodes[0], 2, {}}, {sizeof nodes[0], 3, {}}};
  nodes[0].node.nodeType = 1;
  nodes[0].node.directory = {0, "Floor1", "C7"};
  nodes[1].node.logicObject = {0, "Door", "Camera", "D1", "unsent", 4};
  const std::string directory = R"("nodeType":"Directory","directory":{"name":"Floor1","controlID":"C7"})",
                    object = R"("nodeType":"LogicObject",
                                "logicObject":{"name":"Door","type":"Camera","ID":"D1","channel":4})";
  CReqOrganizationAddNodes add;
  add.SetRequest({}, {0, "/a", nodes, {2}});
  EXPECT_EQ(Call(add), "OrganizationManager.addNodes " + Line(R"({"path":"/a","nodes":[{"position":2,)" + directory +
                                                              R"(},{"position":3,)" + object + "}]}"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"nodes":[{"result":1,"path":"/a/b"},{}]}})"));
  EXPECT_EQ(Values(add.m_stuOut.count, add.m_stuOut.items[0].result, add.m_stuOut.items[0].path), "2 1 /a/b");

  EXPECT_EQ(Call<CReqOrganizationSetNode>({0, "", nodes[1].node}),
            "OrganizationManager.setNode " + Line(R"({"node":{"path":"",)" + object + "}}"));

  CReqOrganizationGetNodes get;
  get.SetRequest({}, {0, "/a", 5});
  EXPECT_EQ(Call(get), "OrganizationManager.getNodes " + Line(R"({"path":"/a","level":5})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"nodes":[{"nodeType":"LogicObject","logicObject":{"name":"Door",
      "controlID":"C8","channel":"3"}},null,{"nodeType":"logicobject","directory":{"name":"Floor1"}}]}})"));
  const OrganizationNode* r = get.m_stuOut.items;
  EXPECT_EQ(Values(get.m_stuOut.count, r[0].nodeType, r[0].logicObject.name, r[0].logicObject.controlID,
                   r[0].logicObject.channel, r[1].nodeType, r[1].directory.name),
            "2 0 Door C8 0 1 Floor1");
}

TEST(Organization, Paths) {
  OrganizationNodePath paths[] = {{sizeof paths[0], "/a"}, {sizeof paths[0], "/b"}};
  EXPECT_EQ(Call<CReqOrganizationDeleteNodes>({0, paths, {2}}),
            "OrganizationManager.deleteNodes " + Line(R"({"nodes":["/a","/b"]})"));
  EXPECT_EQ(Call<CReqOrganizationDeleteNodes>({}), "OrganizationManager.deleteNodes " + Line(R"({"nodes":null})"));
  int length;
  CReqOrganizationAddNodes add;
  add.m_stuIn.path = "";
  CReqOrganizationGetNodes get;
  CReqOrganizationSetNode set;
  for (IPDU* request : {static_cast<IPDU*>(&add), static_cast<IPDU*>(&get), static_cast<IPDU*>(&set)})
    EXPECT_FALSE(request->Serialize(&length));
}

TEST(Organization, NodesOfOlderCallers) {  // before OrganizationLogicObject had a channel
  struct {
    uint32_t size = sizeof *this;
    int32_t position = 2;
    uint32_t nodeSize = 560;
    int32_t nodeType = 1;
    uint32_t objectSize = 356;
    char object[352] = {};
    OrganizationDirectory directory = {sizeof directory, "Floor1", "C7"};
  } older;
  EXPECT_EQ(Call<CReqOrganizationAddNodes>({0, "/a", reinterpret_cast<OrganizationAddNode*>(&older), {1}}),
            "OrganizationManager.addNodes " + Line(R"({"path":"/a","nodes":[{"position":2,"nodeType":"Directory",
                         "directory":{"name":"Floor1","controlID":"C7"}}]})"));
}
