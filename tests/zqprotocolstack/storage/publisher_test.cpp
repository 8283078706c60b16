/*
 * Exercises two storage subscriptions, one for format progress and one for operation state, from
 * the outgoing call to the incoming notice. One attach object serves both directions: it builds
 * the request, then parses later messages into m_stuNotice, which the tests read back. Detaching
 * is a separate request that carries the same proc number as the attach.
 */
#include "zqprotocolstack/storage/publisher.h"

#include "zqprotocolstack/check_request.h"

TEST(StorageStates, Formatting) {
  CReqStorageDevFormat attach;
  attach.SetRequestInfo({5, 3, 0});
  EXPECT_EQ(Call(attach), "Publisher.attachDevFormat " + Line(R"({"proc":3})"));
  const std::string notice = R"({"method":"client.notifyDevFormat","params":)";
  const struct {
    const char *params, *read;
  } cases[] = {
      {R"({"State":1,"Percent":50,"Info":{"name":"n","aliasName":"a","physicNo":4}})", "1 50 n a 4"},
      {R"({"State":2,"Info":"text"})", "2 0   0"},
      {R"({"Info":{"name":"m"}})", "0 0 m  0"},
  };
  // A reference, so each turn of the loop sees the latest parse. The second row expects Percent 0
  // rather than the first row's 50, so values must not survive from one notice to the next.
  const DevFormatNotifyInfo& r = attach.m_stuNotice;
  for (const auto& c : cases) {
    EXPECT_EQ(attach.Deserialize((notice + c.params + "}").c_str(), 0), 0);
    EXPECT_EQ(Values(r.State, r.Percent, r.name, r.aliasName, r.physicNo), c.read) << c.params;
  }
  EXPECT_EQ(attach.Deserialize(R"({"result":true})", 0), 0);
  // A well-formed notice meant for the other subscription is refused.
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifyOpState","params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqStorageDevFormatDetach>({3}), "Publisher.detachDevFormat " + Line(R"({"proc":3})"));
}

TEST(StorageStates, Operation) {
  CDevStorageAttachOpState attach;
  attach.SetRequest({5, 3, 0}, {});
  EXPECT_EQ(Call(attach), "Publisher.attachOpState " + Line(R"({"proc":6})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyOpState","params":{"state":7,
                                  "deviceOperateInfo":{"Name":"n","AliasName":"a","PhysicNo":4}}})"));
  const DevOperateStateInfo& r = attach.m_stuNotice;
  EXPECT_EQ(Values(r.Name, r.AliasName, r.PhysicNo, r.state), "n a 4 7");
  EXPECT_EQ(Call<CDevStorageDetachOpState>({6}), "Publisher.detachOpState " + Line(R"({"proc":6})"));
}
