// Base classes of the requests to a split or a window manager, and the requests that create and destroy an object for a
// split. A split divides an output of a decoder, or a composite screen of several outputs, into windows.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// Identifies a split when the request has no object: by its composite screen or, if compositeID is empty, by the number
// of its output.
struct SplitAddress {
  void setScreen(const char* id);  // null changes nothing
  void write(Fields params) const;

  int32_t channel = 0;
  char compositeID[64] = "";
};
struct SignedSplitAddress : SplitAddress {  // writes `channel` as a signed number
  void write(Fields params) const;
};
struct WindowAddress {  // for most requests to the window manager
  void setScreen(const char* id) { compositeID = id; }
  template <size_t N> void setScreen(char (&id)[N]) {
    id[N - 1] = 0;
    compositeID = id[0] ? id : nullptr;
  }
  void write(Fields params) const;

  int32_t channel = 0;
  const char* compositeID = nullptr;  // not a copy: the string must exist until Serialize has returned
};

// Adds the address of a split or a window manager to a request, unless the RequestInfo has an object. SetRequest takes
// the address from the members `channel` and `compositeID` of `in`, if `in` has them. The parameters `channel` and
// `compositeID` of SetRequest replace these members, but a null compositeID replaces nothing. Create a new request for
// each address: a request that is used again may keep its old compositeID.
template <class Base, class Address = SplitAddress> class Addressed : public Base {
 public:
  using In = decltype(Base::m_stuIn);
  void SetRequest(const RequestInfo& info, const In& in) {
    Base::SetRequest(info, in);
    if constexpr (requires { in.channel; }) m_stuAddress.channel = in.channel;
    if constexpr (requires { in.compositeID; }) m_stuAddress.setScreen(this->m_stuIn.compositeID);
  }
  void SetRequest(const RequestInfo& info, const In& in, int32_t channel, const char* compositeID = nullptr) {
    SetRequest(info, in);
    m_stuAddress.channel = channel;
    if (compositeID) m_stuAddress.setScreen(compositeID);
  }

 protected:
  bool PacketParams(Json::Value& root) override {
    const Context context{false};
    if (!this->m_stuInfo.object) m_stuAddress.write(Fields(&root, context)["params"]);
    return Base::PacketParams(root);
  }

  Address m_stuAddress;
};
template <Key method, class In = NoRecord, class Out = NoRecord, class Address = SplitAddress> using SplitRequest =
    Addressed<Request<method, In, Out>, Address>;
template <Key method, class In = NoRecord, Proc proc = Proc::None> using SplitOrder =
    Addressed<Order<method, In, proc>>;

template <Key names> struct Named {  // a code, for which the JSON has a name
  int32_t value;
};
template <Key names> void Map(Fields f, Named<names>& r) { f.name(r.value, names.name); }

struct SplitInstanceInput {
  uint32_t channel;
  const char* compositeID;  // null for the split of an output
};
void Map(Fields f, SplitInstanceInput& r);
// Creates an object on the device for the split of an output or of a composite screen.
class CReqSplitInstance : public Instance<"split.factory.instance", SplitInstanceInput> {
 public:
  explicit CReqSplitInstance(uint32_t channel) { m_stuIn.channel = channel; }
  explicit CReqSplitInstance(const char* compositeID) {
    m_pMethod = "split.factory.instanceByCompositeID";
    m_stuIn.compositeID = compositeID;
  }
};
struct CReqSplitDestroy : Acknowledged<"split.destroy"> {};

}  // namespace Quorin
