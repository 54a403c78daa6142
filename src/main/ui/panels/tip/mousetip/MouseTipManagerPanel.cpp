/*
 * Shows one tooltip at a time, shortly after it is asked for. An added item reports through its
 * two signals: a rollover closes what shows and makes the item pending, and a later tick() opens
 * it and adds its box to the panel. _pending and _shown are never both filled, as rollOverH()
 * empties the one before it fills the other. A rollout empties both.
 */
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"

#include "main/Core.h"
#include "main/textures/DrawnAsset.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::panels::tip::mousetip {

MouseTipManagerPanel::MouseTipManagerPanel() : BasePanel(create<UIBox>()) {
    _look.textureGroup = Core::textureManager->createTextureGroup("MouseTipManagerPanel_generalTextureGroup");
    _look.bubble = textures::DrawnAsset::texture("MouseTipA.bg", *_look.textureGroup);
    _look.arrow = textures::DrawnAsset::texture("MouseTipA.arrow", *_look.textureGroup);
    Core::stage->signalEveryPointer.add(this, &MouseTipManagerPanel::stagePointerH);
}

std::shared_ptr<MouseTipItem> MouseTipManagerPanel::addMouseTip(std::shared_ptr<MouseTipItem> toolTip) {
    toolTip->signalRollOver.add(this, &MouseTipManagerPanel::rollOverH);
    toolTip->signalRollOut.add(this, &MouseTipManagerPanel::rollOutH);
    _itemList.push_back(toolTip);
    return toolTip;
}

void MouseTipManagerPanel::rollOverH(MouseTipItem& toolTip) {
    // A tip without a message leaves the shown and the pending one as they are.
    if (toolTip.message().empty()) return;
    closeActiveTip();
    _pending = sharedFrom(&toolTip);
    _delayTime = 0;
}

void MouseTipManagerPanel::rollOutH() {
    closeActiveTip();
    _pending.reset();
}

void MouseTipManagerPanel::stagePointerH(const platform::window::PointerEvent& event) {
    // Leaves _pending alone, so a tip that this same press has asked for still opens.
    if (event.kind == platform::window::PointerEvent::DOWN) closeActiveTip();
}

void MouseTipManagerPanel::closeActiveTip() {
    if (const auto toolTip = std::exchange(_shown, nullptr)) {
        toolTip->getUI()->remove();
        toolTip->close();
    }
}

void MouseTipManagerPanel::release(const std::shared_ptr<MouseTipItem>& toolTip) {
    if (toolTip == _shown) closeActiveTip();
    if (toolTip == _pending) _pending.reset();
    toolTip->endConnections();
}

void MouseTipManagerPanel::tick(double dt) {
    constexpr double OPENING_DELAY = 0.005;
    // Comes first, so that a pending tip whose trigger is gone is dropped before open() would lock
    // that trigger.
    std::erase_if(_itemList, [this](const auto& toolTip) {
        const bool hasEnded = toolTip->hasEnded();
        if (hasEnded) release(toolTip);
        return hasEnded;
    });
    if (const auto shown = _shown) shown->tick(dt);

    if (!_pending) return;
    _delayTime += dt;
    if (_delayTime <= OPENING_DELAY) return;
    _shown = std::exchange(_pending, nullptr);
    _shown->open(_look);
    // Only now, since open() builds the box on the first showing.
    getUI()->addChild(_shown->getUI());
}

}  // namespace client::ui::panels::tip::mousetip
