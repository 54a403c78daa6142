/*
 * Fills the explanation pages with localised text and looks for the line width at which each page
 * comes out largest. A page calls words for its paragraphs, which also notes them in _texts, and
 * hands the results to show. As arguments they are made before show runs, so the list is complete
 * when the widths are tried.
 */
#include "main/leaderboard/views/InfoSubpages.h"

#include "main/Core.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::leaderboard::views {

namespace {

// Breaks within a sentence were made for small letters. The last words of a paragraph stay together.
std::string flowing(std::string text) {
    // Counted in spaces: two of them hold the last three words of a paragraph together.
    constexpr int LAST_GAPS = 2;
    for (std::size_t i = 1; i < text.size(); ++i) {
        // A break after a letter lies within a sentence: "based\non" becomes "based on". One after
        // a full stop, another sign or another break stays, and so do empty lines. The cast is
        // needed because isalpha must not get a negative char.
        if (text[i] == '\n' && std::isalpha(static_cast<unsigned char>(text[i - 1]))) text[i] = ' ';
    }
    // Runs backwards because the new space takes two bytes in UTF-8 and moves only what has been
    // dealt with. "have 5 stages each." keeps "5 stages each." in one piece. At the last
    // character, text[i + 1] is the string's closing zero, which may be read.
    for (std::size_t i = text.size(), gaps = 0; i-- > 0;) {
        if (text[i] == '\n') gaps = 0;
        if (text[i] == ' ' && text[i + 1] != '\n' && gaps++ < LAST_GAPS) text.replace(i, 1, "\u00A0");
    }
    return text;
}

}  // namespace

std::shared_ptr<UIObject> InfoSubpage::words(std::string_view id) {
    const auto text = _themeHelper.text(_subpageTextureGroup, flowing(Core::localString->load(id)),
                                        TextStyleIDs::LEADERBOARD_SUBPAGE_REGULAR_TEXT);
    _texts.push_back(text);
    return text;
}

void InfoSubpage::show(std::string_view style, std::initializer_list<std::shared_ptr<UIObject>> items) {
    static constexpr std::array LINE_WIDTHS{900.0, 860.0, 820.0, 780.0, 740.0, 700.0, 660.0};
    _contentWrapper->addChild(with(_themeHelper.styled(create<UIVBox>(), style), items));
    // Measuring changes the texts, so the best width has to be set once more after the search. On
    // a tie the first one wins, which is the widest.
    scaleWith(*std::ranges::max_element(LINE_WIDTHS, {}, [this](double width) { return scaleWith(width); }));
    // The list serves this one search; the texts live on in the page.
    _texts.clear();
}

double InfoSubpage::scaleWith(double lineWidth) {
    for (const auto& text : _texts) {
        text->setDynamicProperty(zel::ui::text::TextDynamicProperties::LINEWIDTH, lineWidth);
    }
    // Must follow the new widths, since the scale read below is the one it leaves behind.
    updateContentsScale();
    return _contentWrapper->getDisplay()->getScaleX();
}

void InfoSubpageAboutTournament::createContent() {
    // The English text is the id for the lookup, breaks included, so an edit here asks for a
    // different entry.
    show(
        UIObjectIDs::INFO_ABOUT_TOUR_VBOX,
        {words("The tournament is organized in 5 tiers with daily stages.\nThe tiers Bronze, Silver, Gold and Platinum "
               "have 5 stages each.\nThe Diamond tier has only 1 stage."),
         words("Groups of up to 50 players compete in each stage. Your rank within your group is based\non the amount "
               "of coins won from wins of 5x of bet or greater."),
         words("Receive instant coins rewards for placing in the top 10! \n\nReach higher tiers for better perks, with "
               "more free hourly coins and more coins on purchases!")});
}

void InfoSubpageMoving::createContent() {
    show(UIObjectIDs::INFO_MOVING_UIBOX,
         {words("In each stage, the ranks are divided into Promotion and Demotion Zones.\n\n"
                "- Place within the Promotion Zone to advance to the next stage!\n"
                "- If you place within the Demotion Zone, you will regress to a previous stage.\n"
                "- Otherwise you will stay in the same stage.\n\n"
                "The Promotion and Demotion Zones vary in different tiers and stages and also\n"
                "depend on the number of players in your group.\n\n"
                "Reach the Diamond tier to enjoy the best perks the app has to offer.\n\n"
                "The Diamond tier is the final tier with only one stage and truly\n"
                "INCREDIBLE COINS REWARDS AND TIER BONUSES on both free coins and coins purchases!")});
}

void InfoSubpageTypes::createContent() {
    // Shares its style with InfoSubpageMoving; a change to that style moves both pages.
    show(UIObjectIDs::INFO_MOVING_UIBOX,
         {words("The top 10 players will receive rewards based on their final position.\n"
                "These rewards increase as you move up through stages and tiers!\n\n"
                "In addition, the top 3 players also win a share of the daily prize pool.\n\n"
                "When a daily tournament ends, the tournament button will display a message icon\n"
                "indicating that your results are ready.\n\n"
                "Tap on this to open a message about how you did in the tournament and to claim your reward!\n\n"
                "Tournament rewards need to be claimed within 24 hours."),
          _themeHelper.picture("leaderboard.hudbutton.inbox", UIObjectIDs::INFO_MOVING_INBOX_UIQUAD)});
}

}  // namespace client::leaderboard::views
