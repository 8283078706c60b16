#include "zqprotocolstack/security/password_reset.h"

#include "zqprotocolstack/check_request.h"

TEST(PasswordReset, ForgottenPasswords) {
  CAttachPwdResetState attach;
  EXPECT_EQ(Call(attach), "userPwdReset.attachPwdResetState null\n");
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":7}})"));
  EXPECT_EQ(attach.m_nSID, 7u);
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyPwdResetState","params":{"SID":8,
                                  "PwdResetInfo":{"VerifyCode":"c"}}})"));
  EXPECT_EQ(Values(attach.m_nSID, attach.m_stuNotice.VerifyCode), "8 c");
  EXPECT_EQ(Call<CSendPwdResetRequest>({0, "c"}),
            "userPwdReset.sendPwdResetRequest " + Line(R"({"PwdResetInfo":{"VerifyCode":"c"}})"));
  EXPECT_EQ(Call<CSendCodeCheckResult>({0, 2, "c"}),
            "userPwdReset.sendCodeCheckResult " + Line(R"({"PwdResetState":2,"PwdResetInfo":{"VerifyCode":"c"}})"));
  CGetCodeCheckResult check;
  for (const char* state : {"3", "4", "\"2\""}) {
    EXPECT_TRUE(Accepts(check, R"({"result":true,"params":{"PwdResetState":)" + std::string(state) + "}}"));
    EXPECT_EQ(check.m_stuOut.PwdResetState, *state == '3' ? 3 : -1);
  }

  CReqResetWebPwd reset;
  reset.SetRequest({}, {0, "u", "new"});
  reset.m_strAuthentication = "old";
  EXPECT_EQ(Call(reset),
            "UnboundUser.resetPassword " +
                Line(R"({"user":"u","pwd":"new","belong":"SDK","authN":{"mode":"pwd","password":"old"}})"));
}

TEST(PasswordReset, Contact) {
  EXPECT_EQ(Call<CReqSetContactForResetPasswd>({0, 2, "a@b"}),
            "PasswdFind.setContact " + Line(R"({"contact":"a@b","mode":2})"));
}
