/*
 * Declares one function for each feature of the server, and addAll, which calls them all on one
 * Game. The features shown here use that call to add their message handlers and their hooks for
 * login, spins or the data sent to the client. Where two features share a hook, the order in
 * addAll can matter.
 */
#pragma once

namespace server {

// A declaration is enough, as the game is only passed on by reference; files that include this one
// need not pull in all of Game.h.
struct Game;

namespace features {

// A new feature needs a declaration here and a call in addAll. Without the call everything still
// compiles, but the feature is missing from the game.
void addLogIn(Game& game);
void addStartUp(Game& game);
void addUserData(Game& game);
void addTournament(Game& game);
void addProfiles(Game& game);
void addLevels(Game& game);
void addVip(Game& game);
void addLobby(Game& game);
void addMachines(Game& game);
void addSpins(Game& game);
void addBonusGames(Game& game);
void addGamble(Game& game);
void addJackpots(Game& game);
void addPrizeSystem(Game& game);
void addCollections(Game& game);
void addSetBoxes(Game& game);
void addPrizeSales(Game& game);
void addDailyReward(Game& game);
void addRewards(Game& game);
void addFriends(Game& game);
void addPurchases(Game& game);
void addLocalStore(Game& game);
void addExchange(Game& game);
void addPiggyBank(Game& game);
void addOffers(Game& game);
void addButtonSale(Game& game);
void addFirstPacks(Game& game);
void addRecoup(Game& game);
void addVideos(Game& game);
void addAdverts(Game& game);
void addDoubleXp(Game& game);
void addQuestCards(Game& game);
void addStickers(Game& game);
void addBoxes(Game& game);
void addPrizeShop(Game& game);
void addTutorial(Game& game);
void addQuestData(Game& game);
void addStaff(Game& game);
void addHelp(Game& game);
void addNews(Game& game);
void addNotifications(Game& game);
void addRating(Game& game);
void addRecommendations(Game& game);
void addAccountDeletion(Game& game);
void addReports(Game& game);
void addStatistics(Game& game);

// Inline, because the body stands in a header that several source files include.
inline void addAll(Game& game) {
    addLogIn(game);
    addStartUp(game);
    addUserData(game);
    addTournament(game);  // before the levels: the spin that opens it scores nothing yet
    addProfiles(game);
    addLevels(game);
    addVip(game);
    addLobby(game);
    addMachines(game);
    addSpins(game);
    addBonusGames(game);
    addGamble(game);
    addJackpots(game);
    addPrizeSystem(game);
    addCollections(game);
    addSetBoxes(game);
    addPrizeSales(game);
    addDailyReward(game);
    addRewards(game);
    addFriends(game);
    addPurchases(game);
    addLocalStore(game);
    addExchange(game);
    addPiggyBank(game);
    addOffers(game);
    addButtonSale(game);
    addFirstPacks(game);
    addRecoup(game);
    addVideos(game);
    addAdverts(game);
    addDoubleXp(game);
    // Stays ahead of the tutorial, which writes into the cards' part.
    addQuestCards(game);
    addStickers(game);
    addBoxes(game);
    addPrizeShop(game);
    addTutorial(game);  // writes into the cards' part of the quest data
    addQuestData(game);
    addStaff(game);
    addHelp(game);
    addNews(game);
    addNotifications(game);
    addRating(game);
    addRecommendations(game);
    addAccountDeletion(game);
    addReports(game);
    addStatistics(game);
}

}  // namespace features
}  // namespace server
