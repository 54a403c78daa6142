/*
 * Declares the tournament's explanation pages. Each gives its title to the base class and builds
 * its content in createContent, from words and show, which fit the text to the page.
 */
#pragma once
#include "main/ui/components/subpages/BaseSubpage.h"

namespace client::leaderboard::views {

// What the tournament's pages of explanations have in common.
class InfoSubpage : public ui::components::subpages::BaseSubpage {
protected:
    using BaseSubpage::BaseSubpage;

    // Also notes the text for the next show, which tries line widths on it.
    std::shared_ptr<UIObject> words(std::string_view id);
    void show(std::string_view style, std::initializer_list<std::shared_ptr<UIObject>> items);

private:
    double scaleWith(double lineWidth);

    // Filled by words and emptied at the end of show, so it holds the texts of one page's content
    // at most.
    std::vector<std::shared_ptr<IText>> _texts;
};

class InfoSubpageAboutTournament : public InfoSubpage {
public:
    explicit InfoSubpageAboutTournament(const IThemeHelper& theme)
        : InfoSubpage("5 Tiers With Multiple Daily Stages", theme) {}

protected:
    void createContent() override;
};

class InfoSubpageMoving : public InfoSubpage {
public:
    explicit InfoSubpageMoving(const IThemeHelper& theme) : InfoSubpage("Promotion and Demotion", theme) {}

protected:
    void createContent() override;
};

class InfoSubpageTypes : public InfoSubpage {
public:
    explicit InfoSubpageTypes(const IThemeHelper& theme) : InfoSubpage("Collecting Rewards", theme) {}

protected:
    void createContent() override;
};

}  // namespace client::leaderboard::views
