#pragma once
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"

namespace client::ui::dialogs::requests {

// What both inboxes have in common.
struct InboxLook {
    static constexpr double GAP = 8;
    static constexpr double MARGIN = 7;  // of a list in its well

    static const IThemeHelper& theme() { return Core::injector->getInstance<IThemeHelper>(); }

    static std::shared_ptr<UIObject> framed(std::initializer_list<std::shared_ptr<UIObject>> list) {
        constexpr double SLICE = 15;
        const auto padded = with(create<UIBox>(), list);
        padded->setPadding(MARGIN);
        return with(create<UIBox>(), {IThemeHelper::nineSlice("common.Well", SLICE), padded});
    }
    static Point middleOf(const UIObject& object) {
        const Rectangle bounds = object.getGlobalBounds();
        return {bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
    }
};

}  // namespace client::ui::dialogs::requests
