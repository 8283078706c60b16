// Devices write one language, whatever the locale of the application is. scripts/test provides these two.
#include <clocale>
#include <cstdlib>

#include "Utils/text.h"
#include "check.h"

// Only this call looks there: newlocale() loses a copy of the path.
static bool Changed(const char* locale) {
  setenv("LOCPATH", "../locales", 1);
  const bool changed = std::setlocale(LC_ALL, locale);
  unsetenv("LOCPATH");
  return changed;
}

TEST(Locale, DecimalComma) {
  if (!Changed("de_DE.UTF-8")) GTEST_SKIP();
  EXPECT_EQ(Line("[0.5,1.5e3,1e999,0.3000000119209290]"),
            "[ 0.5000000000000000, 1500.000000000000, inf, 0.3000000119209290 ]\n");
  std::setlocale(LC_ALL, "C");
}

TEST(Locale, LetterWithoutDot) {
  if (!Changed("tr_TR.ISO-8859-9")) GTEST_SKIP();
  EXPECT_EQ(StrCaseCompare("VIDEO", "video"), 0);
  EXPECT_NE(StrCaseCompare("Encode ", "Encode"), 0);
  std::setlocale(LC_ALL, "C");
}
