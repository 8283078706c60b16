#include "config/media/analog_matrix.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoInChannel& r) {
  f("Type", r.type);
  f("ID", r.id);
  f("Name", r.name);
  f("Manufacturer", r.manufacturer);
  f("Model", r.model);
  f("Address", r.address);
  f("CivilCode", r.civilCode);
  f("Owner", r.owner);
  f("Parental", r.parental);
  f("Enable", r.enable);
  f("RegisterWay", r.registerWay,
    Names("StandardSIP3261,PasswordDoubleCertificate,DigitalDoubleCertificate").orMinusOne());
  f("Secrecy", r.secrecy);
  if (f.has("UpperDevice")) {
    f["UpperDevice"]("Device", r.upperDevice);
    f["UpperDevice"]("OutputChannel", r.upperOutputChannel);
  }
  f("RemoteName", r.remoteName);
  f("SignalType", r.signalType,
    Names("CVBS,SDI,VGA,DVI,HDMI,YPBPR,SFP,KRELT,DUALLINK,AHD,AUTO,TVI").from(1).omitUnnamed());
  f("LineType", r.lineType, Names("COAXIAL,TP10,TP17,TP25,TP35").from(1).omitUnnamed());
}

static void Map(Fields f, VideoInBoundary& r) {
  f("Left", r.left);
  f("Up", r.up);
  f("Right", r.right);
  f("Bottom", r.bottom);
}

static void Map(Fields f, VideoOutputTitle& r) { f("Name", r.name); }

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

constexpr ParseRules VideoInRules{.ifOtherType = ParseRules::SucceedsWithLength0,
                                  .length = ParseRules::BytesReadOrZero};

extern const Rows<Command> AnalogMatrixCommands = {
    Row<VideoInChannel>("VideoIn", VideoInRules.withoutClearing(), ArrayUnlessOne(NullForShort)),
    Row<VideoInBoundary>("VideoInBoundary", VideoInRules, ArrayUnlessExact(NullForShort)),
    Row<VideoOutputTitle>("VideoOutputTitle", {.ifOtherType = ParseRules::SucceedsWithLength0},
                          ArrayUnlessExact(NullForShort)),
    Row<AnalogMatrix>("AnalogMatrix",
                      {.clears = ParseRules::Nothing,
                       .ifOtherType = ParseRules::SucceedsWithLength0,
                       .recordsByName = true,
                       .length = ParseRules::BytesReadOrZero},
                      NullForShort),
    Row<AnalogMatrixProtocol>("AnalogMatrixProtocol",
                              {.ifOtherType = ParseRules::SucceedsWithLength0, .recordsByName = true}, NullForShort),
};

}  // namespace Quorin
