# The home platform, built on any Debian machine and run there by qemu.
set(CMAKE_SYSTEM_NAME Linux)
set(CMAKE_SYSTEM_PROCESSOR aarch64)
set(CMAKE_CXX_COMPILER aarch64-linux-gnu-g++)
set(CMAKE_LIBRARY_ARCHITECTURE aarch64-linux-gnu)
# Without -L: the loader of the cross compiler and the libc of Debian's arm64 packages do not go together, threads hang.
set(CMAKE_CROSSCOMPILING_EMULATOR qemu-aarch64)
