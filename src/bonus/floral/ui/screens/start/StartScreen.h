/*
 * Supplies the floral start card as data: describe() returns its pieces, with the gardener idling
 * beside the text. The instruction is put together separately, because two of its words are
 * coloured.
 */
#pragma once
#include "bonus/floral/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::floral::ui::screens::start {

// The card that explains the pots, and starts the game.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        // A style of its own, as the alignment is changed on its format and should apply to the
        // instruction alone.
        const TextStyle leftAligned = script(18);
        leftAligned.getFormat().align = "left";
        return {
            {.picture = "StartBg"},
            {.at = {-130, 122}, .animation = "Gardener", .act = pick::Figure::IDLE, .scale = 0.78},
            {.picture = "StartHeader", .at = {0, -128}},
            {.text = instruction(), .style = leftAligned, .at = {180, -12}, .width = 235, .wraps = true},
            {"StartPlayButton", Core::localString->load("Play"), script(26, WHITE, {OUTLINE}), {180, 98}, 130},
        };
    }

private:
    // The order matters: the replacements are given no sentence and work on what was loaded last,
    // so both words are fetched before the sentence with their placeholders.
    static std::string instruction() {
        XMLLocalString& texts = *Core::localString;
        const std::string pots = texts.load("Pot Plants");
        const std::string flowers = texts.load("Flowers");
        texts.load("Tap on the {Pot Plants} to nurture them until they become {Flowers}!");
        texts.replaceHyperlinkString(pots, "#FAB760", false, "{Pot Plants}");
        return texts.replaceHyperlinkString(flowers, "#CD6ABA", false, "{Flowers}");
    }
};

}  // namespace bonus::floral::ui::screens::start
