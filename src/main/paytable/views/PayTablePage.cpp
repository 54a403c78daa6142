/*
 * Holds the building blocks shared by the paytable's pages. A page calls startColumn() to create
 * its root, then fills it with texts, bullet lines, cards and award tables. scatterAwards() turns
 * the server's rewards into the rows that awardTable() lays out. The helpers other than
 * startColumn() keep no state and leave it to the caller to add what they return.
 */
#include "main/paytable/views/PayTablePage.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"

namespace client::paytable::views {

// The reference stays valid only while _root holds the column; deactivate() or a second call lets
// go of it.
UIVBox& PayTablePage::startColumn(std::string id) {
    const auto column = create<UIVBox>(nullptr, std::move(id));
    _root = column;
    return *column;
}

std::shared_ptr<UIText> PayTablePage::text(const Group& group, const std::string& label, const TextStyle& style,
                                           std::uint32_t color) {
    const auto made = create<UIText>(group);
    UIHelper::setup(style, {}, made.get());
    made->setColor(color);
    made->setText(label);
    return made;
}

std::shared_ptr<UIBox> PayTablePage::bulletLine(const Group& group, const std::string& label, const TextStyle& style) {
    constexpr double SENTENCE_WIDTH = 600;
    const auto bullet = text(group, "*", style, ACCENT);
    bullet->attachTop(3);
    const auto sentence = text(group, {}, style);
    sentence->setMultiline(true, true, SENTENCE_WIDTH);
    sentence->setAlignH(UIObject::LEFT);
    sentence->setText(label);
    const auto line = with(create<UIHBox>(), {bullet, sentence});
    line->setGap(10);
    line->attachLeft();
    return line;
}

std::shared_ptr<UIBox> PayTablePage::card(double width, double height, std::string id) {
    constexpr double SLICE = 12;
    const auto box = create<UIBox>(nullptr, std::move(id));
    box->setFixedSize(width, height);
    return with(box, {IThemeHelper::nineSlice("dialogs.paytable.Card", SLICE)});
}

std::shared_ptr<UIBox> PayTablePage::awardTable(const Group& group, const Awards& awards, double width) {
    constexpr double AWARD_COUNT_WIDTH = 20;
    const auto table = create<UIVBox>();
    for (const Award& award : awards) {
        const auto count =
            text(group, std::to_string(award.count), Gui::commonStyleHelper->STYLE_PAYTABLE_COUNT, ACCENT);
        const auto prize = text(group, {}, Gui::commonStyleHelper->STYLE_PAYTABLE_PAYOUT);
        // The prize may take what the count leaves: in a table 173 wide that is 153, and the text
        // is fitted to it horizontally.
        prize->setFitMode(UIText::SCALEX_FIT, width - AWARD_COUNT_WIDTH);
        prize->setText(award.prize);
        count->attachLeft();
        prize->attachRight();
        const auto line = with(create<UIBox>(), {count, prize});
        line->setFixedSize(width, AWARD_HEIGHT);
        table->addChild(line);
    }
    return table;
}

PayTablePage::Awards PayTablePage::scatterAwards(const Value& serverMachineData, const char* onlyIf) {
    const Value& rewards = serverMachineData["scatterRules"]["rewards"];
    const std::string freeSpins = Core::localString->load("free spins");
    Awards awards;
    // A reward's index is its number of scatters, and counting down puts the highest first. With
    // "s" of 10 and 15 at indices 3 and 4, the result is {4, "15 free spins"}, {3, "10 free
    // spins"}. The cast to int comes before the subtraction, so an empty list starts at -1 and
    // skips the loop instead of wrapping round.
    for (int count = static_cast<int>(rewards.items().size()) - 1; count >= 0; --count) {
        const Value& reward = rewards.items()[count];
        // A reward without "s" brings no free spins. One that lacks the `onlyIf` member is kept;
        // it is dropped only if the member is there and false.
        if (!reward.has("s") || (onlyIf && reward.has(onlyIf) && !reward[onlyIf].toBool())) continue;
        awards.push_back({count, reward["s"].toText() + " " + freeSpins});
    }
    return awards;
}

}  // namespace client::paytable::views
