include("${CMAKE_CURRENT_LIST_DIR}/quorinTargets.cmake")
