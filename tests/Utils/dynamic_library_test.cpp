#include "Utils/dynamic_library.h"

#include "check.h"

TEST(DynamicLibrary, FailsWithoutALibrary) {
  void* const library = OpenLibrary("none");
  EXPECT_EQ(library, nullptr);
  EXPECT_EQ(GetLibrarySymbol(library, "strlen"), nullptr);
  EXPECT_FALSE(CloseLibrary(library));
}
