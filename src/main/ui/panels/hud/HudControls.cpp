/*
 * Builds the controls of one table and keeps them together with their rows. The constructor calls
 * the rows' functions and fills the box through showForPick(), which can later refill it with a
 * part of the controls. Ticks and destruction go through the kept list and not through the box, so
 * they also reach a control that is not shown.
 */
#include "main/ui/panels/hud/HudControls.h"

#include "main/Core.h"

namespace client::ui::panels::hud {

namespace {

// Returns the base type so that both branches of the constructor's choice between row and column
// have the same type.
template <class Box>
std::shared_ptr<UIBox> boxWithGap(double gap) {
    const auto box = create<Box>();
    box->setGap(gap);
    return box;
}

}  // namespace

std::shared_ptr<IButton> HudParts::iconButton(const std::string& name, std::string_view type, std::string_view styleId,
                                              std::function<void()> clickedH) const {
    const auto button =
        theme.button(textureGroup, "", {.contexts = {StyleContextTypes::HUD}, .id = styleId, .types = {type}});
    button->getDisplay()->setId(name);
    button->signalClicked.add(button.get(), std::move(clickedH));
    return button;
}

HudControls::HudControls(std::span<const HudEntry> entries, const HudParts& parts, double gap, Direction direction)
    : _box(direction == Direction::ROW ? boxWithGap<UIHBox>(gap) : boxWithGap<UIVBox>(gap)) {
    for (const HudEntry& entry : entries) {
        // The address of the row is kept, not a copy, so the table must outlive this object.
        if (HudControl control = entry.create(parts); control.ui) _held.push_back({std::move(control), &entry});
    }
    showForPick(false);
}

std::vector<std::shared_ptr<UIObject>> HudControls::createLabels(const HudParts& parts,
                                                                 std::string_view styleId) const {
    std::vector<std::shared_ptr<UIObject>> labels;
    for (const auto& [control, entry] : _held) {
        // A control without a label still gets an empty place of its width, so that the labels
        // after it stay above their own controls.
        const auto place = create<UIBox>();
        place->setFixedWidth(control.ui->getWidth());
        if (entry->label) {
            place->addChild(parts.theme.text(parts.textureGroup, Core::localString->load(entry->label), styleId));
        }
        labels.push_back(place);
    }
    return labels;
}

void HudControls::showForPick(bool isPicking) {
    // Emptying the box and adding again from the list restores the order of the table, however
    // often the pick begins and ends.
    _box->removeChildren();
    for (const auto& [control, entry] : _held) {
        if (!isPicking || entry->staysForPick) _box->addChild(control.ui);
    }
}

void HudControls::tick(double dt) {
    for (const auto& [control, entry] : _held) {
        if (control.tick) control.tick(dt);
    }
}

void HudControls::destroy() {
    for (const auto& [control, entry] : _held) {
        if (control.destroy) control.destroy();
    }
}

}  // namespace client::ui::panels::hud
