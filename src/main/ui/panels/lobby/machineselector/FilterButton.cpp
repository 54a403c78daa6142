/*
 * Builds two faces for one filter choice and swaps them as it is chosen or dropped. init has to
 * come before active(bool), which reads the faces that init makes.
 */
#include "main/ui/panels/lobby/machineselector/FilterButton.h"

namespace client::ui::panels::lobby::machineselector {

void FilterButton::init(const std::shared_ptr<TextureGroup>& textureGroup, std::string_view styleActiveId,
                        std::string_view styleInactiveId) {
    const auto createFace = [&](std::string_view styleId) {
        auto face = _buttonFactory.produceButton(textureGroup, _text, {.id = styleId});
        // Both faces report through the one clickSignal and pass this object, so listeners needn't
        // know which face was clicked.
        face->signalClicked.add(this, [this] { clickSignal.dispatch(*this); });
        return face;
    };
    _activeButton = createFace(styleActiveId);
    _inActiveButton = createFace(styleInactiveId);
}

void FilterButton::active(bool active) {
    _active = active;
    removeChildren();
    addChild((active ? _activeButton : _inActiveButton)->getUI());
}

}  // namespace client::ui::panels::lobby::machineselector
