// Base classes of the requests to a monitor wall, and an input that contains only the number of the wall.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// Sends the request to the object in its RequestInfo. If the object is 0, sends m_stuIn.channel, the number of the
// wall, in "params".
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

struct WallNumber {  // the input of requests that only need the number of a wall
  int32_t channel;
};
inline void Map(Fields, WallNumber&) {}

}  // namespace Quorin
