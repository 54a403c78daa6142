/*
 * Puts each tip's box into the panel's own and takes it out once the tip's tick() reports its end.
 */
#include "main/ui/panels/tip/touchtip/TouchTipManager.h"

namespace client::ui::panels::tip::touchtip {

void TouchTipManager::add(std::shared_ptr<ITouchTipItem> tip) {
    getUI()->addChild(tip->getUI());
    _itemList.push_back(std::move(tip));
}

void TouchTipManager::clear() {
    // The list is emptied before the first box goes.
    for (const auto& tip : std::exchange(_itemList, {})) tip->getUI()->remove();
}

void TouchTipManager::tick(double dt) {
    std::erase_if(_itemList, [dt](const auto& tip) {
        const bool hasEnded = tip->tick(dt);
        if (hasEnded) tip->getUI()->remove();
        return hasEnded;
    });
}

}  // namespace client::ui::panels::tip::touchtip
