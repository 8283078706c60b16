#include "zqprotocolstack/events/shops.h"

namespace Quorin {

template <class T> static void MapShopFront(Fields f, T& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("ShopAddress", r.ShopAddress);
  f("ViolationDuration", r.ViolationDuration);
}
void Map(Fields f, DEV_EVENT_SHOP_WINDOW_POST_INFO& r) { MapShopFront(f, r); }
void Map(Fields f, DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO& r) { MapShopFront(f, r); }

void Map(Fields f, DEV_EVENT_INTELLI_SHELF_INFO& r) {
  MapSceneEvent(f, r);
  f("Percent", r.Percent);
}

extern const Rows<EventType> ShopEvents = {
    {631, TypeOf<DEV_EVENT_INTELLI_SHELF_INFO>},
    {647, TypeOf<DEV_EVENT_SHOP_WINDOW_POST_INFO>},
    {648, TypeOf<DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO>},
};

}  // namespace Quorin
