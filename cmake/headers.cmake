# Copies the headers from FROM to TO, the folder "quorin" of an include directory, and changes their #include lines to
# <quorin/...>. So callers need only one include directory, and their own folders may have the same names as Quorin's.
file(REMOVE_RECURSE ${TO})
file(GLOB_RECURSE headers RELATIVE ${FROM} ${FROM}/*.h)
list(FILTER headers EXCLUDE REGEX "(^|/)log\\.h$")  # log.h is only for the library's own source files
foreach(header ${headers})
  file(READ ${FROM}/${header} text)
  string(REGEX REPLACE "#include \"([^\"]+)\"" "#include <quorin/\\1>" text "${text}")
  file(WRITE ${TO}/${header} "${text}")
endforeach()
