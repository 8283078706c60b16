/*
 * Checks the work directory object, its monthly bitmap query and the storage figures per file
 * type. The instance reply supplies the object number. The bitmap cases change one shared query
 * step by step, so each result depends on the changes made before it.
 */
#include "zqprotocolstack/storage/work_directory.h"

#include "zqprotocolstack/check_request.h"

TEST(WorkDirectory, Object) {
  CWorkDirectoryInstance instance;
  instance.SetRequest({305, 7, 0}, {"video", ""});
  // The name goes into params, but the second string is sent at the top level as subClassID, even
  // when empty.
  EXPECT_EQ(Sent(instance), Line(R"({"id":7,"method":"workDirectory.factory.instance","params":{"name":"video"},
                                     "session":305,"subClassID":""})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":9})"));
  EXPECT_EQ(instance.GetObject(), 9u);
  EXPECT_EQ(Call<CWorkDirectoryDestroy>({}), "workDirectory.destroy null\n");
  EXPECT_EQ(Call<CSetWorkDirectoryGoup>({.group = "g"}), "workDirectory.setGroup " + Line(R"({"group":"g"})"));
}

TEST(WorkDirectory, Bitmap) {
  // Types are sent by name in their given order. The unknown 7 becomes an empty string and so
  // keeps its place between "jpg" and "dav".
  WorkDirectoryBitmapQuery query = {.Year = 2024, .Month = 5, .Channel = 3, .TypesNum = 3, .Types = {2, 7, 1}};
  query.EventsNum = 2;
  query.Events[0] = 4;
  const std::string when = R"("Year":2024,"Month":5,"Channel":3)";
  // Captures the query by reference, so every call sends its current state.
  const auto sent = [&] { return Call<CGetWorkDirectoryBitmapEx>(query); };
  const auto expected = [&](const std::string& lists) {
    return "workDirectory.getBitmapEx " + Line("{\"condition\":{" + when + lists + "}}");
  };
  EXPECT_EQ(sent(), expected(R"(,"Types":["jpg","","dav"])"));
  // Two events have been set since the start but were held back until now. A count of 0 sends
  // null, whereas -1, used below, leaves the key out.
  query.HasEvents = true;
  query.TypesNum = 0;
  EXPECT_EQ(sent(), expected(R"(,"Types":null,"Events":["FaceDetection",""])"));
  query.TypesNum = query.EventsNum = -1;
  EXPECT_EQ(sent(), expected(""));

  CGetWorkDirectoryBitmapEx get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"bitmap":4294967295}})"));
  EXPECT_EQ(Values(get.m_stuOut.dwSize, get.m_stuOut.bitmap), "8 4294967295");
}

TEST(WorkDirectory, Storage) {  // into the caller's list
  // Three elements for a capacity of 2; the third must stay untouched when five arrive.
  FileTypeStorageInfo info[3] = {};
  CGetStorageInfoByFileType get;
  get.SetRequest({}, {.FileType = "dav"}, {.capacity = 2, .items = info});
  EXPECT_EQ(Call(get), "workDirectory.getStorageInfoByFileType " + Line(R"({"FileType":"dav"})"));
  const std::string storage = R"({"Image":{"isCurrent":true},"Video":{"isError":true}})";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":)" + ListOf(5, storage) + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.count, info[1].Image.isCurrent, info[1].Image.isError, info[1].Video.isCurrent,
                   info[1].Video.isError, info[2].Image.isCurrent),
            "2 1 0 0 1 0");
  EXPECT_TRUE(Accepts(get, R"({"result":true})"));
  // A reply without a list is valid and resets the earlier count of 2.
  EXPECT_EQ(get.m_stuOut.count, 0);
}
