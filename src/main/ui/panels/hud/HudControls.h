#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::panels::hud {

// What a bar gives to the controls that stand in it.
struct HudParts {
    const std::shared_ptr<TextureGroup>& textureGroup;
    const IThemeHelper& theme;

    // One without a word on it; `name` finds it on the screen.
    std::shared_ptr<IButton> iconButton(const std::string& name, std::string_view type, std::string_view styleId,
                                        std::function<void()> clickedH) const;
};

// One control of a bar, made of whatever view its feature has: a button of the theme, or a layout object that may also
// have a tick(dt) and a destroy().
struct HudControl {
    HudControl() = default;  // this player has no use for it
    template <std::derived_from<UIObject> View>
    HudControl(const std::shared_ptr<View>& view) : ui(view) {
        if constexpr (requires { view->tick(0.0); }) tick = [view = view.get()](double dt) { view->tick(dt); };
        if constexpr (requires { view->destroy(); }) destroy = [view = view.get()] { view->destroy(); };
    }
    HudControl(const std::shared_ptr<IButton>& button) : ui(button->getUI()) {}

    std::shared_ptr<UIObject> ui;
    std::function<void(double dt)> tick;
    std::function<void()> destroy;
};

// A row of a bar's table.
struct HudEntry {
    HudControl (*create)(const HudParts& parts);
    const char* label = nullptr;  // over it, at the foot of a machine
    bool staysForPick = false;    // also while the tutorial has the player pick a machine
};

// The controls of one table, in their box.
class HudControls {
public:
    enum class Direction { ROW, COLUMN };

    HudControls(std::span<const HudEntry> entries, const HudParts& parts, double gap,
                Direction direction = Direction::ROW);

    const std::shared_ptr<UIBox>& box() const { return _box; }
    // The labels of a row, each as wide as what it names.
    std::vector<std::shared_ptr<UIObject>> createLabels(const HudParts& parts, std::string_view styleId) const;
    void showForPick(bool isPicking);
    void tick(double dt);
    void destroy();

private:
    struct Held {
        HudControl control;
        const HudEntry* entry;
    };

    const std::shared_ptr<UIBox> _box;
    std::vector<Held> _held;
};

}  // namespace client::ui::panels::hud

using client::ui::panels::hud::HudControl, client::ui::panels::hud::HudControls, client::ui::panels::hud::HudParts;
