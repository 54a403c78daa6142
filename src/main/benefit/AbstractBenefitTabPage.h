#pragma once
#include "main/theming/IThemeHelper.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::benefit {

// One page of the benefit dialog. Its mediator, which comes as it is shown first, fills it.
class AbstractBenefitTabPage : public zel::layout::MediatedUIBox {
public:
    struct Tab {
        std::string_view id;
        const char* name;
        std::string_view icon;  // of SpecialisedButtonTypes
    };

    explicit AbstractBenefitTabPage(const Tab& itsTab) : MediatedUIBox(nullptr, std::string(itsTab.id)), tab(itsTab) {}

    virtual void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                            double height) = 0;
    virtual void tick(double /*dt*/) {}  // while it is in front

    const Tab tab;
};

}  // namespace client::benefit
