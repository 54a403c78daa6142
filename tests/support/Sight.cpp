/*
 * Looks for faults on the screen and puts what is on it into words. flaws() judges each thing by
 * its text, its button and its texture, so one thing can be noted several times. What counts as
 * off the screen is decided by isOutside(), with a tolerance that flaws() derives from the thing's
 * size.
 */
#include "support/Sight.h"

#include "main/Core.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "platform/drawing/TextField.h"

namespace support {

namespace {

constexpr std::uint32_t FALLBACK_COLOR = 0xFF0000;
constexpr double FALLBACK_SIZE = 22;
constexpr double TEXT_MARGIN = 0.25;   // of a text's height or a line's, where only its shadow lies
constexpr double LINE_HEIGHT = 30;     // about
constexpr double BUTTON_MARGIN = 0.3;  // of a button's shorter side: its art may run over the edge

bool hasToken(const std::string& text) {
    // "{0} coins" has a token, "} {" has none, since the closing brace is sought from the opening
    // one on.
    const std::size_t open = text.find('{');
    return (open != text.npos && text.find('}', open) != text.npos) || text.starts_with("IDS_");
}

bool hasFallbackStyle(const Thing& thing) {
    const auto* const field = thing.field();
    // Both must match: a text in the same colour but of size 30 passes.
    return field && field->defaultFormat().color == FALLBACK_COLOR && field->defaultFormat().size == FALLBACK_SIZE;
}

}  // namespace

// Panels wait beside the screen for their turn; what belongs to the open dialog does not.
bool Sight::isOutside(const Thing& thing, double tolerance) const {
    if (thing.scrolls || thing.bounds.isEmpty()) return false;
    const Rectangle allowed = _screen.inflated(tolerance, tolerance);
    if (thing.bounds.left() >= allowed.left() && thing.bounds.right() <= allowed.right() &&
        thing.bounds.top() >= allowed.top() && thing.bounds.bottom() <= allowed.bottom()) {
        return false;
    }
    // What is partly on the screen is a flaw, whoever owns it. The screen is shrunk here, so that
    // a thing which only grazes its edge counts as waiting beside it.
    if (thing.bounds.intersects(_screen.inflated(-tolerance, -tolerance))) return true;
    // With no engine or no open dialog, shown stays null, and what lies beside the screen is no
    // flaw.
    const auto dialog = Core::dialogEngine ? Core::dialogEngine->getActiveDialog() : nullptr;
    const Thing* shown = dialog ? thingOf(dialog->getDisplay().get()) : nullptr;
    return shown && holds(*shown, thing);
}

std::vector<std::string> Sight::flaws() const {
    std::vector<std::string> found;
    for (const Thing& thing : things()) {
        const auto note = [&](bool isSo, const char* flaw) {
            if (isSo) found.push_back(thing.name() + " " + flaw);
        };
        const Rectangle& bounds = thing.bounds;
        if (!thing.text.empty()) {
            note(hasFallbackStyle(thing), "is in the fallback style");
            note(hasToken(thing.text), "is not filled in");
            // A text 20 high may run over the edge by 5 units, one 90 high by 7.5, since no more
            // than one line of 30 counts.
            note(isOutside(thing, TEXT_MARGIN * std::min(bounds.height, LINE_HEIGHT)), "is cut off by the screen");
        }
        // Only the button's own display is measured, not another node that leads to the same
        // button.
        if (thing.button && thing.button->getDisplay() == thing.node) {
            note(isOutside(thing, BUTTON_MARGIN * std::min(bounds.width, bounds.height)), "lies outside the screen");
        }
        const auto texture = thing.node->getPrimaryTexture();
        // A node that has no texture at all passes, and so does one of which nothing is seen.
        note(texture && !texture->getBaseTexture() && !thing.seen.isEmpty(), "has lost its picture");
    }
    return found;
}

std::string Sight::describe() const {
    std::vector<std::string> buttons;
    for (const Thing& thing : things()) {
        if (thing.node->canTouch() && !thing.seen.isEmpty() && !thing.ids.empty()) buttons.push_back(thing.name());
    }
    return "  texts: " + base::text::join(texts(), " | ") + "\n  to touch: " + base::text::join(buttons, " | ");
}

}  // namespace support
