#include "zqprotocolstack/alarm/arming.h"

#include <ctime>
#include <string>

#include "Json/value.h"
#include "Utils/digest.h"

namespace Quorin {

void AddPassword(Json::Value& root, Json::Name key, const char* password, size_t maxLength, bool asGiven) {
  const std::string text(password ? password : "", password ? strnlen(password, maxLength) : 0);
  Json::Value& to = root["params"][key];
  if (asGiven) {
    to = text.c_str();
    return;
  }
  char brief[9] = "", digest[33] = "";
  if (password) MakeShortPasswordDigest(brief, text.c_str());
  Md5HexUpper(brief, uint32_t(std::strlen(brief)), digest);
  to = digest;
}

constexpr Names EM_ALARM_ARM_MODE = "Disarming,Arming,ForceArming";
constexpr Names EM_SUBREGION_ARM_MODE = Names("Arming,Disarming").from(1).omitUnnamed();

void Map(Fields f, NET_IN_SET_ARM_MODE& r) {
  f("mode", r.byArmMode, EM_ALARM_ARM_MODE);
  f("profile", r.emProfile, ",Outdoor,AtHome");
}
void Map(Fields f, NET_IN_SET_ARM_MODE_EX& r) {
  f("mode", r.emArmMode, EM_ALARM_ARM_MODE);
  f("profile", r.emProfile, ",Outdoor,AtHome,Whole,RightNow,Sleeping,Custom");
}
void Map(Fields f, NET_OUT_SET_ARM_MODE_EX& r) {
  const Fields detail = f["detail"];
  detail("AlarmSource", r.anAlarmSource, r.nAlarmSourceNum);
  detail("AlarmLink", r.anAlarmLink, r.nAlarmLinkNum);
}

void Map(Fields f, NET_IN_SET_SUBREGION_ARM_MODE& r) {
  f("channel", r.nChannel);
  f("mode", r.emArmMode, EM_SUBREGION_ARM_MODE);
}
void Map(Fields f, NET_IN_SET_DEFENCE_MODE& r) {
  f("channel", r.nChannel);
  f("mode", r.emArmMode, EM_SUBREGION_ARM_MODE);
}

void Map(Fields f, NET_IN_GET_DEFENCE_STATE& r) { f("channel", r.anChannel, r.nChannelNum); }
void Map(Fields f, NET_OUT_GET_DEFENCE_STATE& r) {
  f("State", r.emState, r.nStateNum, ",Bypass,Open,Close,Alarming,Isolated,Short,Break,Intruded");
}

// Devices send these seconds eight hours ahead of UTC.
static DateTime ActivationTime(uint32_t seconds) {
  const time_t time = time_t(seconds) - 8 * 3600;
  tm t;
  if (time < 0 || !localtime_r(&time, &t)) return {};
  return {t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec};
}
static void Map(Fields f, NET_ACTIVATE_DEFENCE_AREA_INFO& r) {
  f("Channel", r.nChannel);
  r.stuActivationTime = ActivationTime(f["ActivationTime"].asUInt());
}
void Map(Fields f, NET_OUT_GET_ACTIVATE_DEFENCE_AREA& r) {
  ReadCounted(f["defenceAreas"], r.pstuDefenceArea, r.nMaxDefenceArea, r.nRetDefenceArea);
  ReadCounted(f["exDefenceAreas"], r.pstuExDefenceArea, r.nMaxExDefenceArea, r.nRetExDefenceArea);
}

template <class In, class Out> bool ArmRequest<In, Out>::PacketParams(Json::Value& root) {
  if (m_bTarget) {
    Json::Value& target = root["target"];
    if (this->m_stuIn.pszTarget) target = this->m_stuIn.pszTarget;
  }
  return WithPassword<Request<"alarm.setArmMode", In, Out>>::PacketParams(root);
}
template class ArmRequest<NET_IN_SET_ARM_MODE>;
template class ArmRequest<NET_IN_SET_ARM_MODE_EX, NET_OUT_SET_ARM_MODE_EX>;

bool CReqSetArmModeEx::ParseResult(const Json::Value& root) {
  m_out.read(root["params"], m_arena);
  return root["result"].asBool() && !m_stuOut.nAlarmSourceNum && !m_stuOut.nAlarmLinkNum;
}

}  // namespace Quorin
