#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::prizes::views {

// A crown for each tier of a collection; those that are reached shine.
class TierIcons : public UIHBox {
public:
    TierIcons(const IThemeHelper& theme, int tiers) : _theme(theme), _tiers(tiers) {}

    void show(int reached) {
        removeChildren();
        for (int tier = 1; tier <= _tiers; ++tier) {
            addChild(_theme.picture(tier <= reached ? "dialogs.collections.TierActive"
                                                    : "dialogs.collections.TierInActive"));
        }
    }

private:
    const IThemeHelper& _theme;
    const int _tiers;
};

}  // namespace client::prizes::views
