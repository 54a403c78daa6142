#pragma once
#include "main/ui/dialogs/requests/ReqGrpUI.h"

namespace client::ui::dialogs::requests {

// Gifts of coins, of which so many can be collected in a period.
class ReqGrpUIGeneralGift : public ReqGrpUI {
public:
    ReqGrpUIGeneralGift(std::shared_ptr<TextureGroup> textureGroup, double width, double height)
        : ReqGrpUI(std::move(textureGroup), width, height, "No gifts") {}

    void setActive(bool active);  // false dims the rows: the limit is reached
    int coinGiftCount() const;    // that can be collected now
    void acceptAllCoins();        // as many as that, from the top

protected:
    void acceptH(ReqGrpUIScrollItemI& row) override;

private:
    void collect(const std::vector<Row>& gifts, const UIObject& from);
};

}  // namespace client::ui::dialogs::requests
