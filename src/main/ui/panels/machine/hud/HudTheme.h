#pragma once
#include "main/Core.h"
#include "main/Words.h"
#include "main/theming/IThemeHelper.h"

namespace client::ui::panels::machine::hud {

using zel::layout::core::with;

inline const IThemeHelper& theme() {
    return Core::injector->getInstance<IThemeHelper>();
}

// One that keeps changing, and takes its whole look from its row.
inline IThemeHelper::Text dynamicText(const IThemeHelper::Group& group, std::string_view styleId,
                                      const std::string& label = {}) {
    return theme().text(group, label, {.mode = TextMode::UNDEFINED, .id = styleId, .dynamic = true});
}

}  // namespace client::ui::panels::machine::hud
