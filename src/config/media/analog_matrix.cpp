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
  f("RegisterWay", r.registerWay, Names("StandardSIP3261,PasswordDoubleCertificate,DigitalDoubleCertificate").orNone());
  f("Secrecy", r.secrecy);
  if (f.has("UpperDevice")) {
    f["UpperDevice"]("Device", r.upperDevice);
    f["UpperDevice"]("OutputChannel", r.upperOutputChannel);
  }
  f("RemoteName", r.remoteName);
  f("SignalType", r.signalType,
    Names("CVBS,SDI,VGA,DVI,HDMI,YPBPR,SFP,KRELT,DUALLINK,AHD,AUTO,TVI").from(1).omitOthers());
  f("LineType", r.lineType, Names("COAXIAL,TP10,TP17,TP25,TP35").from(1).omitOthers());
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
  f("Format", r.format, Names("VGA").writeOthersAs(0));
}

static void Map(Fields table, AnalogMatrix& r) {
  const Fields f = table.named(TableOf(table).index, r.id);
  f("Name", r.name);
  f("Model", r.model);
  f("UserName", r.userName);
  f("PassWord", r.password);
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
  f.keptWhole("InputChannelSource", r.inputs, r.inputCapacity, r.inputCount);
}

static void Map(Fields table, AnalogMatrixProtocol& r) {
  if (table.writing() && !r.name[0]) return;
  table.named(TableOf(table).index, r.name)("Protocol", r.protocol);
}

constexpr ParseRules OrZero{.other = ParseRules::Succeeds, .length = ParseRules::AsReadOrZero};

extern const Rows<Command> AnalogMatrixCommands = {
    Row<VideoInChannel>("VideoIn", Keeping(OrZero), ArrayUnlessOne(NullForShort)),
    Row<VideoInBoundary>("VideoInBoundary", OrZero, ArrayUnlessExact(NullForShort)),
    Row<VideoOutputTitle>("VideoOutputTitle", {.other = ParseRules::Succeeds}, ArrayUnlessExact(NullForShort)),
    Row<AnalogMatrix>("AnalogMatrix",
                      {.clears = ParseRules::Nothing,
                       .other = ParseRules::Succeeds,
                       .named = true,
                       .length = ParseRules::AsReadOrZero},
                      NullForShort),
    Row<AnalogMatrixProtocol>("AnalogMatrixProtocol", {.other = ParseRules::Succeeds, .named = true}, NullForShort),
};

}  // namespace Quorin
