# Copies the headers from FROM to TO, the folder "quorin" of an include directory, and lets them include each other from
# there. So callers need one include directory, whatever the folders in their own are called.
file(REMOVE_RECURSE ${TO})
file(GLOB_RECURSE headers RELATIVE ${FROM} ${FROM}/*.h)
list(FILTER headers EXCLUDE REGEX "(^|/)log\\.h$")  # for the library itself
foreach(header ${headers})
  file(READ ${FROM}/${header} text)
  string(REGEX REPLACE "#include \"([^\"]+)\"" "#include <quorin/\\1>" text "${text}")
  file(WRITE ${TO}/${header} "${text}")
endforeach()
