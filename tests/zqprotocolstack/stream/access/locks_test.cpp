/*
 * Checks that lock events keep their texts, cut an overlong channel list and reduce the mode to a
 * small code.
 */
#include "zqprotocolstack/stream/access/locks.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamLocks, States) {
  const auto code = Structure<DynamicPwdLockUploadRandomCode>("DynamicPwdLockUploadRandomCode",
                                                              R"("ID":"i","RandCode":"r","OpenKeyVer":"v")");
  // Index 9, Action 2 and UTCMS 250 are not in the data passed above, so this line also depends on
  // what Structure supplies around it.
  EXPECT_EQ(Values(code.Index, code.Action, code.UTCMS, code.ID, code.RandCode, code.OpenKeyVer), "9 2 250 i r v");
  EXPECT_STREQ(Structure<DynamicPwdLockClose>("DynamicPwdLockClose", R"("CloseCode":"c")").CloseCode, "c");
  EXPECT_STREQ(Structure<DynamicPwdLockForOpen>("DynamicPwdLockForOpen", R"("ID":"i")").ID, "i");
  // 300 entries are cut to 272, which makes 271 the last filled index.
  const auto cabinet = Structure<Cabinet>("Cabinet", "\"LinkChannel\":" + ListOf(300, "3"));
  EXPECT_EQ(Values(cabinet.LinkChannelNum, cabinet.LinkChannel[271]), "272 3");
  // An unlisted mode of 5 gives 2, while a missing mode gives 0.
  for (const auto& [data, mode] : {std::pair{"\"Mode\":5", 2}, {"\"Mode\":1", 1}, {"", 0}})
    EXPECT_EQ(Structure<LockMode>("LockMode", data).Mode, mode);
}
