# Builds for AArch64, the main platform, on any Debian machine. qemu runs the result there.
set(CMAKE_SYSTEM_NAME Linux)
set(CMAKE_SYSTEM_PROCESSOR aarch64)
set(CMAKE_CXX_COMPILER aarch64-linux-gnu-g++)
set(CMAKE_LIBRARY_ARCHITECTURE aarch64-linux-gnu)
# Don't pass qemu an option -L: it would combine the loader of the cross compiler with the libc of Debian's arm64
# packages. These don't match, and threads hang.
set(CMAKE_CROSSCOMPILING_EMULATOR qemu-aarch64)
