#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Language.h"

namespace server::features {

namespace {

// A page for the web view or the browser. A "smartLink" is carried out by the dialog that shows the page.
struct HelpPage {
    const char* member;  // of the configuration, which holds its address
    const char* name;
};

constexpr HelpPage HELP_PAGES[] = {
    {"faqURL", "faq.html"},
    {"privacyURL", "privacy.html"},
    {"gdprConsentURL", "consent.html"},
    {"termsURL", "terms.html"},
};

// The language is in the path: the client appends a query of its own.
std::string pathOf(const HelpPage& page, const Language& language) {
    return language.locale + "/help/" + page.name;
}

HttpAnswer showPage(Game& game, const std::string& name) {
    const Content::File* file = game.content.find(name);
    if (!file) return {.status = 404};
    return {.type = "text/html; charset=utf-8", .body = Content::read(*file, 0, file->size)};
}

void configureHelp(Game& game, Player& player, Value& configuration) {
    for (const HelpPage& page : HELP_PAGES) {
        configuration.set(page.member, game.pageAddress(pathOf(page, player.record<Language>())));
    }
}

}  // namespace

void addHelp(Game& game) {
    for (const HelpPage& page : HELP_PAGES) {
        for (const Language& language : {Language(), Language{"fr_FR"}}) {
            const std::string file = "pages/" + language.locale + "/" + page.name;
            game.pages.addOpen(pathOf(page, language),
                               [file](Game& served, const HttpRequest&) { return showPage(served, file); });
        }
    }
    game.configuration.add(configureHelp);
}

}  // namespace server::features
