#pragma once
#include "main/ui/dialogs/requests/ReqGrpUIScrollItem.h"

namespace client::ui::dialogs::requests {

// Coins, with a mark once their sender can't be sent any back.
class ReqGrpUIScrollItemCoin : public ReqGrpUIScrollItemI {
public:
    using ReqGrpUIScrollItemI::ReqGrpUIScrollItemI;

protected:
    std::shared_ptr<UIHBox> createRightPart() override;

private:
    void showGiftedBack();

    std::shared_ptr<UIObject> _giftedBack;
};

// Prizes of a machine's collection: those that a friend asks for, or has sent.
class ReqGrpUIScrollItemPrize : public ReqGrpUIScrollItemI {
public:
    using ReqGrpUIScrollItemI::ReqGrpUIScrollItemI;

protected:
    std::shared_ptr<UIObject> createLine(double room) override;
};

class ReqGrpUIScrollItemInvite : public ReqGrpUIScrollItemI {
public:
    using ReqGrpUIScrollItemI::ReqGrpUIScrollItemI;
};

}  // namespace client::ui::dialogs::requests
