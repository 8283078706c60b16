#include "config/device/infrared.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, InfraredKeyInfo& r) {
  f("Name", r.Name);
  f("Text", r.Text);
}
static void Map(Fields f, InfraredBoardTemplateInfo& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Category", r.Category, "DVR,TV");
  f("Keys", r.Keys, r.KeyNum);
}
static void Map(Fields f, InfraredBoardTemplateTable& r) {
  f.createList();
  f.list(r.Templates, r.TemplateNum);
}

static void Map(Fields f, InfraredBoardInfo& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Category", r.Category, "DVR,TV");
  if (f.reading()) f("CommPort", r.CommPort);
  else f["CommPort"].store(int32_t(r.CommPort));
  f("TemplateID", r.TemplateID);
}
static void Map(Fields f, InfraredBoardTable& r) {
  f.createList();
  f.list(r.Boards, r.BoardNum);
}

extern const Rows<Command> InfraredCommands = {
    Row<InfraredBoardTemplateTable>("InfraredBoardTemplate", OneOrEmpty.asArray(), NullForEmpty),
    Row<InfraredBoardTable>("InfraredBoard", OneOrEmpty.asArray(), NullForEmpty),
};

}  // namespace Quorin
