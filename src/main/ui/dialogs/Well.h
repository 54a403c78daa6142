#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::dialogs {

constexpr double WELL_MARGIN = 7;

// What a dialog lists, on the darker ground that its lists have.
inline std::shared_ptr<UIObject> inWell(std::initializer_list<std::shared_ptr<UIObject>> list,
                                        double marginH = WELL_MARGIN, double marginV = WELL_MARGIN) {
    constexpr double SLICE = 15;
    const auto padded = with(create<UIBox>(), list);
    padded->setPadding(marginH, marginV);
    return with(create<UIBox>(), {IThemeHelper::nineSlice("common.Well", SLICE), padded});
}

}  // namespace client::ui::dialogs
