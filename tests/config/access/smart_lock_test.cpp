#include "config/access/smart_lock.h"

#include "config/check_record.h"

TEST(SmartLock, Credentials) {
  const auto task = std::make_unique<SmartLockCredentialTask>();
  strcpy(task->SN, "s");
  strcpy(task->CredentialHolder, "h");
  strcpy(task->Name, "n");
  task->TaskID = 7;
  task->ValidDateStart = {2024, 1, 5, 3, 4, 5};
  task->ValidDateEnd = {2024, 1, 6, 0, 0, 0};
  const std::string holder = R"({"TaskID":7,"SN":"s","CredentialInfo":{"CredentialHolder":"h","Name":"n",
      "ValidDateStart":"2024-01-05 03:04:05","ValidDateEnd":"2024-01-06 00:00:00"},"MethodInfo":)";
  EXPECT_EQ(Written(*task), Line(holder + R"({"CardInfo":null,"PwdInfo":null,"FPInfo":null}})"));
  task->CardInfoNum = 1;
  task->PwdInfoNum = 1;
  task->FPInfoNum = 2;
  task->CardInfo[0] = {1, 2, "c", 3, {}};
  task->PwdInfo[0] = {4, 5, "p", 6, {}};
  const uint8_t print[] = {'a', 'b', 'c'};
  task->FPInfo[0] = {8, 9, 3, 0, print, {}};
  EXPECT_EQ(Written(*task), Line(holder + R"({"CardInfo":[{"Type":1,"Index":2,"CardNo":"c","CardType":3}],
      "PwdInfo":[{"Type":4,"Index":5,"Password":"p","UseTime":6}],
      "FPInfo":[{"Type":8,"Index":9,"FingerprintData":"YWJj"},{"Type":0,"Index":0}]}})"));
  const char* const item = R"({"TaskID":1,"SN":"s","Type":2,"CredentialHolder":"h","Index":3})";
  EXPECT_EQ(Again<SmartLockCredentialItem>(item), Line(item));
}
