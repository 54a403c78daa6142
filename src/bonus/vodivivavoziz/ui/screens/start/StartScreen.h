/*
 * Describes the start card as a flat list of pieces: background, figure, title, shade and button
 * first, then the rows of rules, some with an icon beside them. Nothing is drawn here; the list is
 * returned to the base class.
 */
#pragma once
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/vodivivavoziz/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::vodivivavoziz::ui::screens::start {

// The rules on a parchment, beside one who can't wait.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        constexpr Point MIDDLE{96, -16};
        constexpr double WIDTH = 350;
        constexpr double ICON_ASIDE = 174;
        const struct {
            const char* rule;
            const char* icon;
        } RULES[] = {{"Shoot the skeletons", "StartSkull"},
                     {"using the crossbow", "StartCrossBow"},
                     {"You start with 3 arrows", "StartAmmo"},
                     {"Hit a skeleton to get another arrow.", nullptr},
                     {"Shoot all the skeletons to win!", nullptr}};

        XMLLocalString& texts = *Core::localString;
        std::vector<pick::Card::Piece> pieces{
            {.picture = "DialogBg"},
            {.at = {-226, 146}, .animation = "Bones", .act = pick::Figure::IDLE, .scale = 1.1},
            {.text = texts.load("BONUS GAME"), .style = hewn(40, GOLD), .at = {MIDDLE.x, -150}, .width = 380},
            {.picture = "DialogShade", .at = MIDDLE, .stretched = {420, 212}},
            {"DialogButton", texts.load("Play"), hewn(28), {MIDDLE.x, 124}, 130},
        };
        // Five rows, 39 apart, are centred on MIDDLE.y: they stand at -94, -55, -16, 23 and 62.
        // Another rule needs another start, two rows above the middle being 78.
        double y = MIDDLE.y - 78;
        for (const auto& [rule, icon] : RULES) {
            const double aside = icon ? 22 : 0;  // makes room for it
            // The text gives up twice `aside` in width and moves left by `aside`, so its left edge
            // stays in line: 96 - 380 / 2 and 74 - 336 / 2 are both -94.
            pieces.push_back({.text = texts.load(rule),
                              .style = hewn(21, INK),
                              .at = {MIDDLE.x - aside, y},
                              .width = WIDTH + 30 - 2 * aside});
            if (icon) pieces.push_back({.picture = icon, .at = {MIDDLE.x + ICON_ASIDE, y}});
            y += 39;
        }
        return pieces;
    }
};

}  // namespace bonus::vodivivavoziz::ui::screens::start
