#include "zqprotocolstack/access/citizen_identity.h"

namespace Quorin {

static void Map(Fields f, NET_CITIZEN_FINGERPRINT_INFO& r) { f("FingerprintData", r.FingerprintData); }
static void Map(Fields f, NET_CITIZEN_CARD_INFO& r) { f("CardNo", r.CardNo); }
static void Map(Fields f, NET_CITIZEN_FACE_INFO& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}

static void MapCitizen(Fields f, NET_CITIZEN_COLLECT_INFO& r, const char* ethnicity) {
  int32_t sex = r.Sex == 3 ? 9 : r.Sex;
  f("Sex", sex);
  if (f.reading()) r.Sex = sex == 9 ? 3 : sex;
  f("CitizenID", r.CitizenID);
  f("Citizen", r.Citizen);
  f(ethnicity, r.Ethnicity);
  f("Birth", r.Birth);
  f("Address", r.Address);
  f("ValidStart", r.ValidStart);
  f("ValidEnd", r.ValidEnd);
  f("Time", r.Time);
  f("FaceNum", r.FaceNum);
  f("PacketLen", r.PacketLen);
  f("FaceInfo", r.FaceInfo, r.FaceInfoNum);
  f("FingerprintInfo", r.FingerprintInfo, r.FingerprintInfoNum);
  f("CardInfo", r.CardInfo, r.CardInfoNum);
  if (f.reading()) f("StudentNum", r.StudentNum);
}
void Map(Fields f, NET_CITIZEN_COLLECT_INFO& r) {
  MapCitizen(f, r, f.writing() || f.has("Ethnicity") ? "Ethnicity" : "Minzu");
}

void Map(Fields f, NET_OUT_CITIZEN_IDENTITY_CAPS& r) {
  f("SupportSelfHelpCollect", r.SupportSelfHelpCollect);
  f("SupportJointCollect", r.SupportJointCollect);
  f("SupportOfflineExtract", r.SupportOfflineExtract);
  f("SupportVisitor", r.SupportVisitor);
  f("MaxInsertNum", r.MaxInsertNum);
}

void Map(Fields f, CitizenBatch& r) {
  const char* ethnicity = r.nOptions & 2 ? "Minzu" : "Ethnicity";
  for (int32_t i = 0; r.stuIn.UserInfo && i < r.stuIn.UserInfoNum; ++i)
    MapCitizen(f["UserInfo"][i], r.stuIn.UserInfo[i], ethnicity);
}
void Map(Fields f, NET_IN_REMOVE_CITIZEN_COLLECT_INFO& r) { f("CitizenID", r.CitizenID, r.CitizenIDNum); }

void Map(Fields f, NET_IN_START_FIND_COLLECT_INFO& r) {
  f["Condition"].create();
  if (!r.CitizenID[0] || !r.Time) return;
  f["Condition"]("CitizenID", r.CitizenID);
  f["Condition"]("Time", r.Time);
}
void Map(Fields f, CitizenSearch& r) {
  f("Token", r.Token);
  f("Total", r.Total);
  f("MaxSupportPerFind", r.MaxSupportPerFind);
}
bool Map(Fields f, NET_OUT_DO_FIND_COLLECT_INFO& r) {
  f.preserve(r.UserInfo, r.MaxUserInfoNum);
  if (!f.has("UserInfo")) return false;
  f.callersArray("UserInfo", r.UserInfo, r.MaxUserInfoNum, r.UserInfoNum);
  return true;
}

void Map(Fields f, NET_IN_GET_CITIZEN_CUSTOM_DATA& r) {
  const Fields info = f["requestInfo"];
  info("CitizenID", r.CitizenID);
  info("Type", r.Type);
  info("Name", r.Name);
  info("RandomNum", r.RandomNum);
}
void Map(Fields f, NET_OUT_GET_CITIZEN_CUSTOM_DATA& r) { f["data"]("CitizenCheckData", r.CitizenCheckData); }

}  // namespace Quorin
