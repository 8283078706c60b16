// The video matrix of a device: switching inputs to outputs, and data about its cards. Also a record for the delay of a
// device.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CReqMatrixInstance : Instance<"matrix.factory.instance"> {};
struct CReqMatrixDestroy : Order<"matrix.destroy"> {};

struct MatrixSwitchInput {
  uint32_t dwSize;
  int32_t mode;  // as returned by ConvertSplitModeName
  int32_t* out;
  uint32_t outCount;
  int32_t* in;
  uint32_t inCount;
};
static_assert(sizeof(MatrixSwitchInput) == 40);
bool Map(Fields f, MatrixSwitchInput& r);
struct CReqMatrixSwitch : Order<"matrix.switch", MatrixSwitchInput> {};

struct MatrixSwitchNameInput {
  uint32_t dwSize;
  const char* name;
};
static_assert(sizeof(MatrixSwitchNameInput) == 16);
bool Map(Fields f, MatrixSwitchNameInput& r);
struct CReqMatrixSave : Order<"matrix.saveSwitch", MatrixSwitchNameInput> {};
struct CReqMatrixRestore : Order<"matrix.restoreSwitch", MatrixSwitchNameInput> {};

struct CReqMatrixGetCardCount : Request<"matrix.getCards", NoRecord, One<"cards">, Envelope::WithObject> {};

inline constexpr Names CardStatusNames =
    Names("Normal,NoResponse,NetAbort,IPConflict,Upgrading,LinkStatusError,AdapterLinkOff,ProgramInvalid")
        .readUnknownAs(-1);
struct MatrixCardInfo {
  uint32_t dwSize;
  Given32 present;
  // Bits, from bit 0: input, output, encode, decode, cascade, intelligent, alarm, RAID, net decode, net encode;
  // 0x10000000 main
  uint32_t Type;
  char Interface[16], Address[64];
  int32_t Port;
  int32_t Definition;  // 0 standard, 1 high
  int32_t VideoInputChannels, AudioInputChannels, VideoOutputChannels, AudioOutputChannels, VideoEncodeChannels,
      AudioEncodeChannels, VideoDecodeChannels, AudioDecodeChannels;
  int32_t Status;  // code of CardStatusNames, -1 any other or missing
  int32_t CommPorts, VideoInputChannelsRange[2], AudioInputChannelsRange[2], VideoOutputChannelsRange[2],
      AudioOutputChannelsRange[2], VideoEncodeChannelsRange[2], AudioEncodeChannelsRange[2],
      VideoDecodeChannelsRange[2], AudioDecodeChannelsRange[2], CascadeChannels, CascadeChannelBitrate,
      AlarmInputChannels, AlarmInputChannelsRange[2], AlarmOutputChannels, AlarmOutputChannelsRange[2],
      VideoAnalyseChannels, VideoAnalyseChannelsRange[2], CommChannelsRange[2];
  char Version[32];
  DateTime BuildTime;
  char BiosVersion[64], Mac[40];
  uint32_t MonitorWallEchoDisplayChannels;
  int32_t MonitorWallEchoDisplayChannelsEnumNum;
  uint32_t MonitorWallEchoDisplayChannelsEnum[128];
  int32_t VideoOutputChannelsEnumNum, VideoOutputChannelsEnum[128];
};
static_assert(sizeof(MatrixCardInfo) == 1452);
void Map(Fields f, MatrixCardInfo& r);  // only for reading
// The library has no request class for this record. CopyVersion (Mapping/versions.h) copies it, also to or from an
// older record.
struct MatrixCardList {
  uint32_t dwSize;
  int32_t count;
  MatrixCardInfo cards[128];
};

// The object in the RequestInfo is ignored: 0 is sent instead. Serialize returns null if the card is negative.
class CReqMatrixGetCardInfo
    : public Request<"matrix.getCardInfo", One<"card">, One<"info", MatrixCardInfo>, Envelope::WithObject> {
 protected:
  bool PacketParams(Json::Value& root) override;
};

inline constexpr Names CardKindNames =
    ",Main,Input,Output,Encode,Decode,Cascade,Intelligent,Alarm,Raid,NetDecode,NetEncode,NetSwitch,TouchScreen,Backup,"
    "NetOutput,NetInput,NetCore,NetSend";
// The codes in VideoInputInterfaceType and VideoOutputInterfaceType are 1 CVBS, 2 VGA, 3 DVI, 4 HDMI, 5 SDI.
struct MatrixCardPhysicalInfo {
  uint32_t Host, Card;
  int32_t TypeNum, Type[32];  // codes of CardKindNames
  char Definition[32], Interface[32];
  uint32_t VideoInputChannels;
  int32_t VideoInputInterfaceTypeNum, VideoInputInterfaceType[32], VideoInputChannelsRange[2];
  uint32_t AudioInputChannels;
  int32_t AudioInputChannelsRange[2];
  uint32_t VideoOutputChannels;
  int32_t VideoOutputInterfaceTypeNum, VideoOutputInterfaceType[32], VideoOutputChannelsRange[2];
  uint32_t AudioOutputChannels;
  int32_t AudioOutputChannelsRange[2];
  uint32_t VideoEncodeChannels;
  int32_t VideoEncodeChannelsRange[2];
  uint32_t AudioEncodeChannels;
  int32_t AudioEncodeChannelsRange[2];
  uint32_t VideoDecodeChannels;
  int32_t VideoDecodeChannelsRange[2];
  uint32_t AudioDecodeChannels;
  int32_t AudioDecodeChannelsRange[2];
  uint32_t VideoAnalyseChannels;
  int32_t VideoAnalyseChannelsRange[2];
  uint32_t AlarmInputChannels;
  int32_t AlarmInputChannelsRange[2];
  uint32_t AlarmOutputChannels;
  int32_t AlarmOutputChannelsRange[2];
  uint32_t CascadeChannels, CascadeChannelBitrate;
  char Address[40];
  uint32_t Port;
  char Mask[40], Gateway[40], Mac[40];
  uint32_t CommPorts;
  int32_t CommChannelsRange[2];
  char Status[32], Mode[32], Version[32];
  DateTime BuildTime;
  char BiosVersion[64];
  uint32_t AudioType, ChipNum;
  int32_t MCUVersionNum;
  char MCUVersion[10][32];
  int32_t FPGAVersionNum;
  char FPGAVersion[10][32];
  uint32_t MonitorWallEchoDisplayChannels;
  int32_t MonitorWallEchoDisplayChannelsEnumNum;
  uint32_t MonitorWallEchoDisplayChannelsEnum[128];
  int32_t VideoOutputChannelsEnumNum, VideoOutputChannelsEnum[128];
  uint8_t Reserved[496];
};
static_assert(sizeof(MatrixCardPhysicalInfo) == 3156);
void Map(Fields f, MatrixCardPhysicalInfo& r);  // only for reading

struct MatrixCardsInfoOutput {
  uint32_t dwSize;
  int32_t count;
  MatrixCardPhysicalInfo records[64];
};
static_assert(sizeof(MatrixCardsInfoOutput) == 201992);
void Map(Fields f, MatrixCardsInfoOutput& r);
struct CReqGetMatrixCardsInfo : Request<"matrix.getCardsInfo", NoRecord, MatrixCardsInfoOutput> {};

struct MatrixCardPhysicalInfoInput {
  uint32_t dwSize;
  uint32_t host, card;
};
void Map(Fields f, MatrixCardPhysicalInfoInput& r);
struct MatrixCardPhysicalInfoOutput {
  uint32_t dwSize;
  MatrixCardPhysicalInfo info;
};
static_assert(sizeof(MatrixCardPhysicalInfoOutput) == 3160);
void Map(Fields f, MatrixCardPhysicalInfoOutput& r);
struct CReqGetMatrixCardPhysicalInfo
    : Request<"matrix.getCardPhysicalInfo", MatrixCardPhysicalInfoInput, MatrixCardPhysicalInfoOutput> {};

struct MatrixDeviceDelay {  // the library has no request class for this record
  uint32_t Reserved;
  char deviceID[64];
  int32_t delay;
};
static_assert(sizeof(MatrixDeviceDelay) == 72);
void Map(Fields f, MatrixDeviceDelay& r);

}  // namespace Quorin
