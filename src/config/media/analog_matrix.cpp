#include "config/media/analog_matrix.h"

#include "config/command.h"
#include "config/media/split_mode.h"

namespace Quorin {

static void Map(Fields f, AnalogMatrixInput& r) {
  f("Name", r.name);
  f("ControlID", r.controlId);
  f("Active", r.active);
  f("Format", r.format, Names("VGA").writeUnnamedAs(0));
}

static void Map(Fields table, AnalogMatrix& r) {
  const Fields f = table.memberAt(TableOf(table).index, r.id);
  f("Name", r.name);
  f("Model", r.model);
  f.wholeOrEmpty("UserName", r.userName);
  f.wholeOrEmpty("PassWord", r.password);
  f("InputChannelCount", r.inputChannelCount);
  f("OutputChannelCount", r.outputChannelCount);
  f("Protocol", r.protocol);
  if (f.has("CommPort")) {
    const Fields port = f["CommPort"];
    port("PortIndex", r.commPortIndex);
    port("Address", r.commPortAddress);
    port.ifPresent("Attribute", r.serial);
  }
  f["InputChannelSource"].create();
  f.callersArrayToCapacity("InputChannelSource", r.inputs, r.inputCapacity, r.inputCount);
}

static void Map(Fields table, AnalogMatrixProtocol& r) {
  if (table.writing() && !r.name[0]) return;
  table.memberAt(TableOf(table).index, r.name)("Protocol", r.protocol);
}

static void Map(Fields f, LowerMatrixOutput& r) {
  f("Name", r.Name);
  MapSplitMode(f["Mode"], r.Mode);
  f.orNull("In", r.In, r.InNum);
}
static void Map(Fields f, LowerMatrixGroup& r) { f.list(r.Outputs, r.OutputNum); }
static void Map(Fields f, LowerMatrix& r) { f.list(r.Groups, r.GroupNum); }

extern const Rows<Command> AnalogMatrixCommands = {
    Row<AnalogMatrix>("AnalogMatrix",
                      {.clears = ParseRules::Nothing,
                       .ifOtherType = ParseRules::SucceedsWithLength0,
                       .recordsByName = true,
                       .length = ParseRules::BytesReadOrZero},
                      NullForShort),
    Row<AnalogMatrixProtocol>("AnalogMatrixProtocol",
                              {.ifOtherType = ParseRules::SucceedsWithLength0, .recordsByName = true}, NullForShort),
    Row<LowerMatrix>("LowerMatrix", OneOrEmpty.asArray(), NullForShort),
};

}  // namespace Quorin
