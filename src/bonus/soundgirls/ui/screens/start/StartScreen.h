/*
 * Describes the opening card as a list of pieces. describe() puts down the background, the figure,
 * the headings and the button, and addMessage() then appends the three lines of the message to the
 * same list.
 */
#pragma once
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/soundgirls/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::soundgirls::ui::screens::start {

// The DJ asks for music.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        std::vector<pick::Card::Piece> pieces{
            {.picture = "StartBg"},
            {.at = {-222, 158}, .animation = "Dj", .act = pick::Figure::IDLE, .scale = 1.1},
            {.text = texts.load("SOUND GIRLS BONUS GAME"), .style = retro(32, MAGENTA), .at = {96, -138}, .width = 380},
            {.text = texts.load("HEY DJ"), .style = retro(28), .at = {96, -84}, .width = 370},
            {"EndButton", base::text::toUpper(texts.load("Start")), retro(26), {96, 130}, 130},
        };
        // The message fills the gap in the column at x = 96, between the heading at y = -84 and
        // the button at y = 130, so moving either may need new places there.
        addMessage(pieces);
        return pieces;
    }

private:
    // A line before the prize, the prize itself, and a line after it.
    static void addMessage(std::vector<pick::Card::Piece>& pieces) {
        const auto lines = Core::localString->splitMessage("{WIN_BIG}", "PLAY SOME COOL MUSIC AND {WIN_BIG}");
        // front() and back() need at least one line. Without any, the prize is left out as well.
        if (lines.empty()) return;
        pieces.push_back({.text = lines.front(), .style = retro(25), .at = {96, -40}, .width = 370});
        pieces.push_back(
            {.text = Core::localString->load("WIN BIG"), .style = retro(70, MAGENTA), .at = {96, 24}, .width = 370});
        pieces.push_back({.text = lines.back(), .style = retro(25), .at = {96, 78}, .width = 370});
    }
};

}  // namespace bonus::soundgirls::ui::screens::start
