#pragma once
#include "main/Core.h"
#include "zel/data/Cookie.h"

namespace client::offers {

// How many free boxes the player has emptied on this device.
class FreeCoinsModel {
public:
    int collectCount() const { return static_cast<int>(_stored->get().whole()); }
    void incrementCollectCount() { _stored->increment(); }
    void forceCollectCountAdmin() { _stored->set(4); }

private:
    const std::shared_ptr<zel::data::CookieData> _stored = Core::cookie->getData("FreeCoinsCollectedCount");
};

}  // namespace client::offers
