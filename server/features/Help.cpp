#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Language.h"

namespace server::features {

namespace {

// A page for the web view or the browser. A "smartLink" is carried out by the dialog that shows the page.
struct HelpPage {
    const char* member;  // of the configuration, which holds its address
    const char* name;
    const char* english;
    const char* french;
};

constexpr const char* HELP_HEAD =
    "<!DOCTYPE html><html><head><meta charset='utf-8'><meta name='viewport' content='width=device-width'>"
    "<style>body{background:#2a0f3d;color:#fff3dc;font:18px sans-serif;margin:24px}h1,h2,a{color:#ffd45e}</style>"
    "</head><body>";

constexpr HelpPage HELP_PAGES[] = {
    {"faqURL", "help/faq.html",
     "<h2>Can I win real money?</h2><p>No. Coins, gems and keys are for play only.</p>"
     "<h2>How do I open more games?</h2><p>Every level brings a key. Tap a locked game once you have enough.</p>"
     "<h2>Are the reels fair?</h2><p>Every stop is drawn by chance, whatever your balance or your last spins.</p>"
     "<h2>I was cut off in the middle of a spin.</h2>"
     "<p>Nothing is lost: wins, free spins and bonus games wait for your return.</p>"
     "<p><a href='?smartLink=ReportProblem'>Report a problem</a></p>",
     "<h2>Puis-je gagner de l’argent réel ?</h2><p>Non. Pièces, gemmes et clés ne servent qu’à jouer.</p>"
     "<h2>Comment ouvrir d’autres jeux ?</h2>"
     "<p>Chaque niveau rapporte une clé. Touchez un jeu verrouillé dès que vous en avez assez.</p>"
     "<h2>Les rouleaux sont-ils équitables ?</h2>"
     "<p>Chaque arrêt est tiré au hasard, quels que soient votre solde et vos derniers tours.</p>"
     "<h2>J’ai été déconnecté en plein tour.</h2>"
     "<p>Rien n’est perdu : gains, tours gratuits et jeux bonus attendent votre retour.</p>"
     "<p><a href='?smartLink=ReportProblem'>Signaler un problème</a></p>"},
    {"privacyURL", "help/privacy.html",
     "<h1>Privacy Policy</h1><p>This server runs on your own computer. It keeps your account, your progress, "
     "statistics of play and the reports that you send, and passes nothing on.</p>",
     "<h1>Politique de confidentialité</h1><p>Ce serveur fonctionne sur votre ordinateur. Il conserve votre compte, "
     "votre progression, des statistiques de jeu et les rapports que vous envoyez, et ne transmet rien.</p>"},
    {"gdprConsentURL", "help/consent.html",
     "<h1>Your privacy</h1><p>Your account, your progress and your reports stay on this computer.</p>"
     "<p><a href='?smartLink=closeWebView'>Back to the game</a></p>",
     "<h1>Votre vie privée</h1><p>Votre compte, votre progression et vos rapports restent sur cet ordinateur.</p>"
     "<p><a href='?smartLink=closeWebView'>Retour au jeu</a></p>"},
    {"termsURL", "help/terms.html",
     "<h1>Terms of Service</h1><p>This game is for amusement. Its coins have no value and can't be cashed in. "
     "Success here says nothing about gambling for money.</p>",
     "<h1>Conditions d’utilisation</h1><p>Ce jeu est un divertissement. Ses pièces n’ont aucune valeur et ne "
     "s’échangent pas. Y réussir ne présage rien des jeux d’argent.</p>"},
};

// The language is in the path: the client appends a query of its own.
std::string pathOf(const HelpPage& page, const Language& language) {
    return language.locale + "/" + page.name;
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
            const std::string html =
                std::string(HELP_HEAD).append(language.choose(page.english, page.french)).append("</body></html>");
            game.pages.addOpen(pathOf(page, language), [html](Game&, const HttpRequest&) {
                return HttpAnswer{.type = "text/html; charset=utf-8", .body = html};
            });
        }
    }
    game.configuration.add(configureHelp);
}

}  // namespace server::features
