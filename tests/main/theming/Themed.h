#pragma once
#include <gtest/gtest.h>

#include "main/theming/IThemeHelper.h"
#include "support/Program.h"
#include "zel/gpustage/texture/TextureManager.h"

// The running program's theme, and a texture group for what a test makes with it.
struct Themed {
    explicit Themed(const support::Shape& shape = support::TELEVISION) {
        program.startAlone(shape);
        theme = &get<IThemeHelper>();
        group = Core::textureManager->createTextureGroup();
    }

    template <class T>
    static T& get() {
        return Core::injector->getInstance<T>();
    }

    support::Program program;
    const IThemeHelper* theme;
    std::shared_ptr<TextureGroup> group;
};
