#include "zqprotocolstack/system/console.h"

#include "Json/value.h"
#include "Utils/text.h"

namespace Quorin {

void Map(Fields f, NET_IN_CONSOLE_RUNCMDSYNC& r) { f("command", r.command); }

static void AddLines(Fields f, std::string& text) {
  const Fields lines = f["info"]["Data"];
  for (int i = 0; lines.isArray() && i < int(lines.size()); ++i) text.append(lines[i].asText()).append("\n");
}
bool Map(Fields f, NET_OUT_CONSOLE_RUNCMDSYNC& r) {
  f.preserve(r.BufSize, r.Buf);
  if (f.isNull() || !r.Buf || r.BufSize < 1) return false;
  std::string text;
  AddLines(f, text);
  const size_t size = size_t(r.BufSize), length = text.size() < size ? text.size() : size;
  std::memset(r.Buf, 0, size);
  CopyText(text.c_str(), r.Buf, length);  // the terminator takes the place of the last character
  r.RetLen = int32_t(length);
  return true;
}

bool CReqConsoleAsyncResultAttach::ReadNotice(const Json::Value& params) {
  const Context context{true};
  AddLines({params, context}, m_strText);
  return !params.isNull();
}

void Map(Fields f, ConsoleSubscription& r) {
  f("proc", r.proc);
  f("cmd", r.cmd);
}

}  // namespace Quorin
