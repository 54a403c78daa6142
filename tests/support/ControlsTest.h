#pragma once
#include <gtest/gtest.h>

#include "main/theming/IThemeHelper.h"
#include "support/Program.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace support {

// An empty page of velvet in the running game, under its tips, for what no screen shows by itself.
class ControlsTest : public testing::Test {
protected:
    void SetUp() override {
        program.launch();
        program.waitForNoDialog();
        program.run(0.5);  // so long after it, the second of two taps at one place is ignored
        group = Core::textureManager->createTextureGroup("ControlsTest");
        page->setFixedSize(Core::screenWidth, Core::screenHeight);
        theme().createBackground(*page, {}, false);
        Gui::hudPanelOverlay->addChild(page);
    }

    static const IThemeHelper& theme() { return Core::injector->getInstance<IThemeHelper>(); }

    template <class O>
    std::shared_ptr<O> place(std::shared_ptr<O> object, double left, double top, std::string id = {}) {
        if (!id.empty()) object->id = std::move(id);
        object->attachLeft(left);
        object->attachTop(top);
        page->addChild(object);
        return object;
    }

    Program program;
    std::shared_ptr<TextureGroup> group;
    const std::shared_ptr<UIBox> page = create<UIBox>();
    const std::shared_ptr<Object> listener = create<Object>();
};

}  // namespace support
