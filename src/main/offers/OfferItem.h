#pragma once
#include "Vocabulary.h"

namespace client::offers {

// What an outside partner offers the player for coins, such as a video.
class OfferItem : public Object {
public:
    explicit OfferItem(std::string name) : _name(std::move(name)) {}

    const std::string& getName() const { return _name; }

    virtual void showOffers(std::string_view /*source*/) {}  // `source` tells where he has asked for it
    virtual void checkOffers() {}                            // looks again for what he has earned
    virtual bool needsAckCheck() const { return false; }     // the server may have granted him something

    Signal<> signalCheckPayment;  // asks for such a look at all offers

private:
    const std::string _name;
};

}  // namespace client::offers
