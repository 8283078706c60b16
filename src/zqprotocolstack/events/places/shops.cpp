#include "zqprotocolstack/events/places/shops.h"

namespace Quorin {

void Map(Fields f, PosItem& r) {
  f("Name", r.Name);
  f("Price", r.Price);
  f("Quantity", r.Quantity);
  f("Amount", r.Amount);
  f("Unit", r.Unit);
}

static void Map(Fields f, DEV_EVENT_POSEXCHANGE_INFO& r) {
  MapEvent(f, r);
  f("DealNum", r.DealNum);
  f("CardID", r.CardID);
  f("ItemList", r.ItemList, r.ItemListNum);
  f("Rect", r.Rect);
  f("FrontColor", r.FrontColor);
  f("FontSize", r.FontSize);
}

static void Map(Fields f, DEV_EVENT_DEPOSIT_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("RegionName", r.RegionName);
  f("StackThreshold", r.StackThreshold);
  f("GridState", r.GridState);
  f("ImageInfo", r.ImageInfo);
  f("DepositImageInfo", r.DepositImageInfo);
  f["MaskInfo"]("Offset", r.MaskOffset);
  f["MaskInfo"]("Length", r.MaskLength);
  f.inRange("SceneType", r.SceneType, 0, 1, -1);
}

static void Map(Fields f, PlatformImage& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f("FilePath", r.FilePath);
}

static void Map(Fields f, DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO::Candidate& r) {
  f("Similarity", r.Similarity);
  f.upTo("Type", r.Type, 27);
}

static void Map(Fields f, DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Candidates", r.Candidates, r.CandidatesNum);
  f("ImageInfo", r.ImageInfo);
  f("FruitImage", r.FruitImage);
}

static void Map(Fields f, DEV_EVENT_INTELLI_SHELF_INFO& r) {
  MapSceneEvent(f, r);
  f("Percent", r.Percent);
}

static void Map(Fields f, DEV_EVENT_CONSUMPTION_EVENT_INFO::Image& r) {
  f.inRange("Type", r.Type, 0, 5, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}

static void Map(Fields f, DEV_EVENT_CONSUMPTION_EVENT_INFO& r) {
  MapEvent(f, r);
  f("RecNo", r.RecNo);
  f("BlockId", r.BlockId);
  f("Type", r.Type, ",Entry,Exit");
  f.inRange("Status", r.Status, 0, 1, -1);
  f.inRange("CardType", r.CardType, 0, 19, -1);
  f.inRange("UserType", r.UserType, 0, 8, -1);
  f("CardStatus", r.CardStatus);
  f.inRange("Method", r.Method, 1, 48, 0);
  f("CardNo", r.CardNo);
  f("ReaderID", r.ReaderID);
  f("UserID", r.UserID);
  f("ErrorCode", r.ErrorCode);
  f("SnapURL", r.SnapURL);
  f("Similarity", r.Similarity);
  f.inRange("EventType", r.EventType, 0, 3, -1);
  f("ConsumptionAmount", r.ConsumptionAmount);
  f("RechargeAmount", r.RechargeAmount);
  f("TransactionSerialNumber", r.TransactionSerialNumber);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("LastTransactionSerialNumber", r.LastTransactionSerialNumber);
}

static void Map(Fields f, DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO::Case& r) {
  f("CigaretteType", r.CigaretteType);
  f("CigaretteNum", r.CigaretteNum);
}

static void Map(Fields f, DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UTC", r.UTC);
  f("EventID", r.EventID);
  f("CigaretteCase", r.CigaretteCase, r.CigaretteCaseNum);
}

extern const Rows<EventType> ShopEvents = {
    {"POSExchange", TypeOf<DEV_EVENT_POSEXCHANGE_INFO>},
    {"DepositDetection", TypeOf<DEV_EVENT_DEPOSIT_DETECTION_INFO>},
    {"WeighingPlatformDetection", TypeOf<DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO>},
    {"IntelliShelf", TypeOf<DEV_EVENT_INTELLI_SHELF_INFO>},
    {"ConsumptionEvent", TypeOf<DEV_EVENT_CONSUMPTION_EVENT_INFO>},
    {"CigaretteCaseDetection", TypeOf<DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO>},
};

}  // namespace Quorin
