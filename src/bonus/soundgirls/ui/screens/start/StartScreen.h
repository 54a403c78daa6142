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
            {.at = {-214, 158}, .animation = "Dj", .act = pick::Figure::IDLE, .scale = 1.1},
            {.text = apart(texts.load("SOUND GIRLS BONUS GAME")),
             .style = retro(32, MAGENTA),
             .at = {78, -138},
             .width = 420},
            {.text = apart(texts.load("HEY DJ")), .style = retro(28), .at = {78, -84}, .width = 400},
            {"EndButton", base::text::toUpper(texts.load("Start")), retro(26), {78, 130}, 130},
        };
        addMessage(pieces);
        return pieces;
    }

private:
    // A line before the prize, the prize itself, and a line after it.
    static void addMessage(std::vector<pick::Card::Piece>& pieces) {
        constexpr std::string_view PRIZE = "{WIN_BIG}";
        const std::string message = Core::localString->load("PLAY SOME COOL MUSIC AND {WIN_BIG}");
        const std::size_t prize = message.find(PRIZE);
        if (prize == std::string::npos) return;
        pieces.push_back({.text = apart(message.substr(0, prize)), .style = retro(25), .at = {78, -40}, .width = 400});
        pieces.push_back({.text = apart(Core::localString->load("WIN BIG")),
                          .style = retro(70, MAGENTA),
                          .at = {78, 24},
                          .width = 400});
        pieces.push_back(
            {.text = apart(message.substr(prize + PRIZE.size())), .style = retro(25), .at = {78, 78}, .width = 400});
    }
};

}  // namespace bonus::soundgirls::ui::screens::start
