#include "Texts/device_names.h"

#include <cstring>

#include "Utils/text.h"

namespace Quorin {

struct DeviceName {
  int32_t code;
  const char* name;
};

// The first row counts, for a name and for a code.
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

static constexpr DeviceName Resolutions[] = {
    {0, "D1"},         {1, "HD1"},        {2, "BCIF"},       {2, "2CIF"},       {3, "CIF"},        {4, "QCIF"},
    {5, "640x480"},    {5, "VGA"},        {6, "320x240"},    {6, "QVGA"},       {7, "SVCD"},       {8, "QQVGA"},
    {9, "SVGA"},       {10, "XVGA"},      {11, "WXGA"},      {12, "SXGA"},      {13, "WSXGA"},     {14, "1600x1200"},
    {14, "UXGA"},      {15, "WUXGA"},     {16, "ND1"},       {17, "720"},       {17, "720P"},      {18, "1080"},
    {18, "1080P"},     {19, "1280x960"},  {19, "1_3M"},      {20, "2_5M"},      {20, "1872x1408"}, {21, "5M"},
    {21, "3744x1408"}, {22, "3M"},        {22, "2048x1536"}, {23, "5_0M"},      {23, "2432x2048"}, {24, "1_2M"},
    {24, "1216x1024"}, {25, "1408x1024"}, {26, "3296x2472"}, {27, "5_1M"},      {27, "2560x1920"}, {28, "960H"},
    {29, "DV720P"},    {30, "2560x1600"}, {31, "2336x1752"}, {32, "2592x2048"}, {33, "960x540"},   {34, "640x352"},
    {35, "640x400"},   {36, "320x192"},   {37, "320x176"},   {50, "160x120"},
};
int32_t ResolutionNameToCode(const char* name) { return CodeOf(Resolutions, name, 255); }
const char* ResolutionCodeToName(int32_t code) {
  const char* const name = NameOf(Resolutions, code);
  return name ? name : "Original";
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
  const char* const known = NameOf(Protocols, code);
  if (!name || size <= 0 || !known) return;
  const size_t length = strnlen(known, size_t(size) - 1);
  std::memcpy(name, known, length);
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
  static constexpr DeviceName Whole[] = {
      {4098, "ReadOnly"}, {4099, "Redundant"}, {4100, "Backup"}, {4101, "DrawFrame"}};
  static constexpr DeviceName Beginnings[] = {{4097, "ReadWrite"}, {4102, "NASFTP-"},   {4103, "NASNFS-"},
                                              {4104, "NASSMB-"},   {4105, "NASISCSI-"}, {4106, "NASCloud-"}};
  for (const DeviceName& row : Beginnings)
    if (name && StrNCaseCompare(row.name, name, std::strlen(row.name)) == 0) return row.code;
  return CodeOf(Whole, name, 0);
}

int32_t TourModeNameToCode(const char* name) {
  static constexpr DeviceName Modes[] = {{0, "Rotation"}, {0, "Tour"}, {1, "Real"}, {1, "RealTime"}};
  return CodeOf(Modes, name, 2);
}

}  // namespace Quorin
