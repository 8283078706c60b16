// Any text may come as a device's reply to any command. The command is chosen by the text itself.
#include <functional>
#include <iterator>
#include <string>
#include <vector>

#include "Mapping/registry.h"
#include "client.h"
#include "config/command.h"

using namespace Quorin;

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size) {
  const std::string text(reinterpret_cast<const char*>(data), size);
  const auto all = size_t(std::distance(Commands().begin(), Commands().end()));
  const Command& command = *std::next(Commands().begin(), std::ptrdiff_t(std::hash<std::string>()(text) % all));

  std::vector<char> record(command.record.size);
  if (command.layout) SetSizes(*command.layout, record.data());
  int32_t length = 0;
  if (!CLIENT_ParseData(command.name, text.c_str(), record.data(), command.record.size, &length)) return 0;
  static std::vector<char> out(1 << 20);
  CLIENT_PacketData(command.name, record.data(), command.record.size, out.data(), uint32_t(out.size()));
  return 0;
}
