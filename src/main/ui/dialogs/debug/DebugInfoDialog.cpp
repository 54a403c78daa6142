/*
 * Writes the state of the running program into one HTML text and shows it in an embedded web view.
 * The text is put together once, while the dialog is set up, so later changes don't reach the
 * page. Values pass through one place that strips secrets and escapes markup, while labels and
 * fixed lines go in as they are. Afterwards the dialog only keeps the view in step with itself:
 * sized with the screen, shown once opening ends, and hidden before closing begins.
 */
#include "main/ui/dialogs/debug/DebugInfoDialog.h"

#include "base/Json.h"
#include "devconfig/DevConfig.h"
#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/BuildInfo.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/net/GameRequestManager.h"
#include "platform/web/Browser.h"
#include "rigwork/LogSecrets.h"
#include "zel/data/Cookie.h"
#include "zel/helper/ObjectHelper.h"

namespace client::ui::dialogs::debug {

using app::settings::BuildInfo;

namespace {

constexpr Point PAGE_MARGINS{120, 40};  // the close button stays free

// Nothing on the page is trusted to be plain, or fit to be seen.
std::string shown(const std::string& value) {
    // The order matters: secrets are looked for in the raw value, and line breaks become tags only
    // after escaping, which would otherwise turn the tags into visible text.
    return base::text::replaceAll(base::text::escapeMarkup(rigwork::withoutSecrets(value)), "\n", "<br>");
}

// The label goes in unescaped, so it has to be a fixed text of ours. The line brings its own
// break.
std::string fact(const std::string& label, const std::string& value) {
    return "<b>" + label + "</b> " + shown(value) + "<br>";
}

std::string pageLink(const std::string& introduction, const std::string& url) {
    return introduction + "<a href=\"" + shown(url) + "\"><u>" + shown(url) + "</u></a><br>";
}

// Secrets go while the data still has its structure. Every comma then starts a new line, also one
// inside a string, so the result is for reading and not for parsing.
std::string dump(const Value& data) {
    return base::text::replaceAll(base::json::write(rigwork::withoutSecrets(data)), ",", "\n");
}

std::string generateString() {
    // Before the user's data is there, the player stays null and the lines about it say "n/a" or
    // stay blank. The settings and the cookie have no such fallback: both must exist before the
    // dialog opens.
    const PlayerData* player = Core::userData ? &Core::userData->getPlayerData() : nullptr;
    const std::string build = Core::settings->versionString + " (" + BuildInfo::time + ") " + BuildInfo::configuration +
                              " " + BuildInfo::number;
    const std::string facts[] = {
        fact("Build:", build),
        fact("Developer:", devconfig::DevConfig::id),
        fact("User id:", Core::uid),
        fact("Naid:", Core::naid),
        fact("Is paying user:", player ? Value(player->isPayingUser()).toText() : "n/a"),
        fact("Session number (fid):", Core::bootVars["fid"].text("-")),
        fact("App id:", Core::appId()),
        fact("Server instance:", Core::getServerInstance()),
        fact("Prod release:", Value(BuildInfo::isProduction).toText()),
        fact("Network:", Core::networkName == "fallback_sn" ? "Android (fallback_sn)" : Core::networkName),
        fact("Node:", Core::gameRequestManager ? Core::gameRequestManager->getConnectionString() : ""),
        fact("Server path:", Core::serverPath),
        fact("CDN asset path:", Core::cdnAssetPath) + "<br>",
        fact("Config file contents:",
             "\n" + zel::helper::ObjectHelper::makeTree(rigwork::withoutSecrets(Core::config), "\t")),
        pageLink("Modify your user data at: ", Core::serverPath + "x2/profile_v2.php"),
        "(input User id and Network from above)<br>",
        pageLink("View Jenkins build console info at : ",
                 std::string(BuildInfo::jobPath) + BuildInfo::number + "/console"),
        "<br><br><br>",
        fact("Last UDATA info:", player ? dump(player->serverUserData()) : "") + "<br>",
        fact("cookieData:", dump(base::json::parse(Core::cookie->getAll()).value_or(Value()))),
    };
    // Joined with nothing between, since the entries carry their own breaks.
    return "<p><font size=\"13\">" + base::text::join({std::begin(facts), std::end(facts)}, "") + "</font></p>";
}

}  // namespace

void DebugInfoDialog::initialise() {
    enableDefaultClose();
    webView().signalLocationChanging.add(this, [](const std::string& url) { platform::web::Browser::open(url); });
    webView().loadString(generateString());
    initialiseChrome(_page, {.size = ChromeOptions::FULL_SCREEN});
}

void DebugInfoDialog::resizeH() {
    ChromeUIDialog::resizeH();
    // The margins are totals, not per side: a screen of 1024 by 768 leaves a page of 904 by 728.
    _page->setFixedSize(Core::screenWidth - PAGE_MARGINS.x, Core::screenHeight - PAGE_MARGINS.y);
}

void DebugInfoDialog::endOpen() {
    showWhileOnTop(_page);
    ChromeUIDialog::endOpen();
}

void DebugInfoDialog::startClose(bool animated) {
    // Hidden before the base class starts to close, so that the page takes no part in a closing
    // animation.
    _page->setVisible(false);
    ChromeUIDialog::startClose(animated);
}

}  // namespace client::ui::dialogs::debug
