#pragma once
#include "Vocabulary.h"

namespace client::outofcoins {

// Leads a player who can't pay his bet to coins: by what is offered to him alone, one offer after the other, and at
// last to the shop. Each step follows if there was nothing before it, or if he has closed it without buying.
class OOCFlowController : public Object {
public:
    void outOfCoins();

private:
    using Step = void (OOCFlowController::*)();

    template <class Offer>
    void follow(const std::shared_ptr<Offer>& offer, Step next);
    void offerSpecial();
    void openShop();
};

}  // namespace client::outofcoins

using client::outofcoins::OOCFlowController;
