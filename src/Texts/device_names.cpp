#include "Texts/device_names.h"

#include <cstring>

#include "Utils/text.h"

namespace Quorin {

struct DeviceName {
  int32_t code;
  const char* name;
};

// CodeOf and NameOf use the first row that fits.
template <size_t N> static int32_t CodeOf(const DeviceName (&rows)[N], const char* name, int32_t unknown) {
  for (const DeviceName& row : rows)
    if (name && StrCaseCompare(row.name, name) == 0) return row.code;
  return unknown;
}
template <size_t N> static const char* NameOf(const DeviceName (&rows)[N], int32_t code) {
  for (const DeviceName& row : rows)
    if (row.code == code) return row.name;
  return nullptr;
}

static constexpr DeviceName Protocols[] = {
    {0, "Private"},    {1, "AEBell"},     {2, "Panasonic"},    {3, "Sony"},       {4, "Dynacolor"},  {5, "TCWS"},
    {6, "Samsung"},    {7, "YOKO"},       {8, "AXIS"},         {9, "SANYO"},      {10, "Bosch"},     {11, "Pelco"},
    {12, "Provideo"},  {13, "ACTi"},      {14, "Vivotek"},     {15, "Arecont"},   {16, "PrivateEH"}, {17, "IMatek"},
    {18, "Shany"},     {19, "VideoTrec"}, {20, "Ura"},         {21, "Bticino"},   {22, "Onvif"},     {23, "Shepherd"},
    {24, "Yaan"},      {25, "Airpop"},    {26, "TYCO"},        {27, "Xunmei"},    {28, "HIKVISION"}, {29, "LG"},
    {30, "Aoqiman"},   {31, "BaoKang"},   {32, "Watchnet"},    {33, "Xvision"},   {34, "Fusitsu"},   {35, "Canon"},
    {36, "GE"},        {37, "Basler"},    {38, "Patro"},       {39, "VJKNC"},     {40, "VJRNC"},     {41, "VJUNC"},
    {42, "LORVAN"},    {43, "XunmeiS"},   {44, "GDDW"},        {45, "PSIA"},      {46, "GB2818"},    {47, "GDYX"},
    {48, "General"},   {49, "VJUNR"},     {50, "VJUAR"},       {51, "AIRLIVE"},   {52, "NPE"},       {53, "AXVIEW"},
    {54, "DFWL"},      {56, "HYUNDAI"},   {57, "Aphd"},        {58, "WELLTRANS"}, {59, "CDJF"},      {60, "JVC"},
    {61, "INFINOVA"},  {62, "ADT"},       {63, "SIVIDI"},      {64, "VJUNP"},     {65, "HX"},        {66, "TJGS"},
    {79, "Multicast"}, {84, "RVi"},       {85, "MulticastTS"}, {95, "Honeywell"}, {98, "QNAP"},
};
uint8_t DeviceProtocolNameToCode(const char* name) { return uint8_t(CodeOf(Protocols, name, 0)); }
void DeviceProtocolCodeToName(uint8_t code, char* name, int32_t size) {
  const char* const found = NameOf(Protocols, code);
  if (!name || size <= 0 || !found) return;
  const size_t length = strnlen(found, size_t(size) - 1);
  std::memcpy(name, found, length);
  std::memset(name + length, 0, size_t(size) - length);
}

int32_t StatusNameToCode(const char* name) {
  static constexpr DeviceName Statuses[] = {
      {0, "OK"},
      {1, "InValidAuthority"},
      {3, "ResouceLimited"},
      {4, "Error"},
      {13, "Read_Limit"},
      {14, "PreviewOpened"},
      {15, "CompressOpened"},
      {16, "Offline"},
      {21, "CompressErrorUnknown"},
      {22, "CompressErrorOverDecode"},
      {23, "CompressErrorOverEncode"},
      {24, "CompressErrorNoneStream"},
      {25, "CompressErrorChipOffline"},
      {1001, "ChannelNotAdd"},
      {1002, "EncoderCoverCaps"},
      {1003, "DeviceNotExist"},
  };
  return CodeOf(Statuses, name, -1);
}

int32_t DiskGroupTypeNameToCode(const char* name) {
  static constexpr DeviceName FullNames[] = {
      {4098, "ReadOnly"}, {4099, "Redundant"}, {4100, "Backup"}, {4101, "DrawFrame"}};
  static constexpr DeviceName Prefixes[] = {{4097, "ReadWrite"}, {4102, "NASFTP-"},   {4103, "NASNFS-"},
                                            {4104, "NASSMB-"},   {4105, "NASISCSI-"}, {4106, "NASCloud-"}};
  for (const DeviceName& row : Prefixes)
    if (name && StrNCaseCompare(row.name, name, std::strlen(row.name)) == 0) return row.code;
  return CodeOf(FullNames, name, 0);
}

int32_t TourModeNameToCode(const char* name) {
  static constexpr DeviceName Modes[] = {{0, "Rotation"}, {0, "Tour"}, {1, "Real"}, {1, "RealTime"}};
  return CodeOf(Modes, name, 2);
}

}  // namespace Quorin
