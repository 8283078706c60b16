#include "zqprotocolstack/security/onvif_users.h"

#include "zqprotocolstack/check_request.h"

TEST(OnvifUsers, Requests) {
  EXPECT_EQ(Call<CReqAddOnvifUser>({0, "n", "p", 2}),
            "DockUser.addUser " + Line(R"({"user":{"Name":"n","Password":"p","Group":"operator"}})"));
  EXPECT_EQ(Call<CReqModifyOnvifUserPassword>({0, "n", "p", ""}),
            "DockUser.modifyPassword " + Line(R"({"name":"n","pwd":"p","pwdOld":""})"));
  const auto list = std::make_unique<NET_DOCKUSER_LIST>();
  Read(Tree(R"({"users":)" + ListOf(25, R"({"Name":"n","Password":"p","PasswordModifiedTime":"2024-01-02 03:04:05",
      "Group":"anonymous","Reserved":true})") +
            "}"),
       *list);
  const NET_DOCKUSER_INFO& r = list->users[19];
  EXPECT_EQ(Values(list->usersNum, r.Name, r.Password, r.PasswordModifiedTime.Second, r.Group, r.Reserved),
            "20 n p 5 4 1");
}
