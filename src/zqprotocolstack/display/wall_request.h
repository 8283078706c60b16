// Requests to a monitor wall.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// They go to an object on the device or, without one, to the wall whose number the input's member "channel" holds.
template <class Base> class ToWall : public Base {
 protected:
  bool PacketParams(Json::Value& root) override {
    const Context context{false};
    if (!this->m_stuInfo.object) Fields(&root, context)["params"]("channel", this->m_stuIn.channel);
    return Base::PacketParams(root);
  }
};
template <Key method, class In, class Out = NoRecord> using WallRequest = ToWall<Request<method, In, Out>>;
template <Key method, class In> using WallOrder = ToWall<Order<method, In>>;

struct WallNumber {  // nothing but the wall
  int32_t channel;
};
inline void Map(Fields, WallNumber&) {}

}  // namespace Quorin
