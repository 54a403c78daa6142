/*
 * Runs the wiring functions of the features one after another on the same Wiring. The functions
 * are declared by hand at the top and called in configure, so a new feature needs a line in both
 * places. The order of the calls is the one that counts, since rows apply in the order in which
 * they are added.
 */
#include "main/config/AppConfig.h"

namespace client {

// These stand in for headers, and must match the definitions in name, parameter and namespace
// client. A mismatch still compiles here and shows up only when the program is linked.
void wireRewards(Wiring& w);
void wireMachines(Wiring& w);
void wireOpenMachine(Wiring& w);
void wireStyleSheets(Wiring& w);
void wireServerAndSound(Wiring& w);
void wireLobby(Wiring& w);
void wirePurchasing(Wiring& w);
void wireOfferAck(Wiring& w);
void wireVideos(Wiring& w);
void wireAds(Wiring& w);
void wireVip(Wiring& w);
void wireAttribution(Wiring& w);
void wireBackground(Wiring& w);
void wireAppStart(Wiring& w);
void wireCoreServices(Wiring& w);
void wirePlayerData(Wiring& w);
void wireDiagnostics(Wiring& w);
void wireRateApp(Wiring& w);
void wireSettings(Wiring& w);
void wireAppNews(Wiring& w);
void wireExternalNews(Wiring& w);
void wireTheming(Wiring& w);
void wirePayTable(Wiring& w);
void wireGenericAssets(Wiring& w);
void wirePlayerSegmentationOffers(Wiring& w);
void wireAppLifecycle(Wiring& w);
void wireDoubleYourWin(Wiring& w);
void wireLevelUp(Wiring& w);
void wireAnalytics(Wiring& w);
void wireMachineScreen(Wiring& w);
void wireShop(Wiring& w);
void wireUnlocking(Wiring& w);
void wireQuests(Wiring& w);
void wireStickers(Wiring& w);
void wireChests(Wiring& w);
void wireTutorial(Wiring& w);
void wireVoiceOver(Wiring& w);
void wireDeepCut(Wiring& w);
void wirePrizes(Wiring& w);
void wireJackpots(Wiring& w);
void wireLeaderboard(Wiring& w);
void wirePiggyBank(Wiring& w);
void wireRecoupOffer(Wiring& w);
void wireNonPayerSpecial(Wiring& w);
void wireOutOfCoins(Wiring& w);
void wireOfferButtonSale(Wiring& w);
void wireFirstTimeOffer(Wiring& w);
void wireRemoveAds(Wiring& w);
void wireVibration(Wiring& w);
void wireLiveObjects(Wiring& w);

namespace config {

void AppConfig::configure() {
    wireRewards(_wiring);
    wireMachines(_wiring);
    wireOpenMachine(_wiring);
    // Reads DevConfig::liveStyler during the call, so that switch must be settled before configure
    // runs.
    wireStyleSheets(_wiring);
    wireServerAndSound(_wiring);
    wireLobby(_wiring);
    // Ties a command to BootvarsEvent::PROCESS; moving this call changes its place among the rows
    // that other features add for the same event.
    wirePurchasing(_wiring);
    wireOfferAck(_wiring);
    wireVideos(_wiring);
    wireAds(_wiring);
    wireVip(_wiring);
    wireAttribution(_wiring);
    wireBackground(_wiring);
    wireAppStart(_wiring);
    // The basic services become known only here, so a function called above may register classes
    // that need them but should not ask the injector for them while it runs.
    wireCoreServices(_wiring);
    wirePlayerData(_wiring);
    wireDiagnostics(_wiring);
    wireRateApp(_wiring);  // before the settings, which end the configuration
    wireSettings(_wiring);
    wireAppNews(_wiring);
    wireExternalNews(_wiring);
    wireTheming(_wiring);
    wirePayTable(_wiring);
    wireGenericAssets(_wiring);
    wirePlayerSegmentationOffers(_wiring);
    // Called before wireAppLifecycle although declared after it; the order of the declarations has
    // no effect.
    wireDoubleYourWin(_wiring);
    wireAppLifecycle(_wiring);
    wireLevelUp(_wiring);
    wireAnalytics(_wiring);
    wireMachineScreen(_wiring);
    wireShop(_wiring);
    wireUnlocking(_wiring);
    wireQuests(_wiring);
    wireStickers(_wiring);
    wireChests(_wiring);
    wireTutorial(_wiring);
    wireVoiceOver(_wiring);
    wireDeepCut(_wiring);
    wirePrizes(_wiring);
    wireJackpots(_wiring);
    wireLeaderboard(_wiring);
    wirePiggyBank(_wiring);
    wireRecoupOffer(_wiring);
    wireNonPayerSpecial(_wiring);
    wireOutOfCoins(_wiring);
    wireOfferButtonSale(_wiring);
    wireFirstTimeOffer(_wiring);
    wireRemoveAds(_wiring);
    wireVibration(_wiring);
    // Its functions look things up on request, among them the dialog engine registered by
    // wireCoreServices, so nothing is created for them at this point.
    wireLiveObjects(_wiring);
}

}  // namespace config
}  // namespace client
