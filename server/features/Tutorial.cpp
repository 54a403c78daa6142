#include "server/features/Tutorial.h"

#include "server/Economy.h"
#include "server/features/Boxes.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/QuestCards.h"
#include "server/features/Spins.h"

namespace server::features {

namespace {

constexpr std::pair<const char*, const char*> VOICES[] = {
    {"tutorialVoiceAssetsId", "tutorial_us_female_queen_assets"},
    {"globalVoiceOverAssetsID", "global_us_female_queen_assets"},
};

struct Lesson {
    static constexpr std::string_view KEY = "tutorial";

    bool hasHadCard = false;  // which pays once, even who fills it before his first spin
    bool isUnderWay = false;  // since then

    void fields(auto&& field) {
        field("hasHadCard", hasHadCard);
        field("isUnderWay", isUnderWay);
    }
};

bool hasHostess(const Game& game) {
    return game.surprises.contains(Surprise::TUTORIAL);
}

const Card* tutorialCard(Player& player) {
    const std::vector<Card>& cards = player.record<QuestCards>().cards;
    const auto found = std::ranges::find(cards, Card::TUTORIAL, &Card::type);
    return found == cards.end() ? nullptr : &*found;
}

// Who was stored by an older server has only the card.
bool isUnderWay(Player& player) {
    return player.record<Lesson>().isUnderWay || tutorialCard(player);
}

// The step at which the client goes on after a restart. Box and card tell it: so it moves with each request that moves
// these, and can't ask for what is over.
std::string_view stepOf(Player& player) {
    const Boxes& boxes = player.record<Boxes>();
    if (!tutorialCard(player)) return "infoButton";
    if (boxes.won == 0) return "welcome";
    const auto first = std::ranges::find_if(boxes.tray, [](const auto& each) { return each.second.isFree; });
    if (first == boxes.tray.end()) return "gotPrizes";
    return first->second.ready == Boxes::NOT_STARTED ? "gotBox" : "bakingBox";
}

// The client goes on at the machine of the card that names the step. His own stands first; once that has paid, any
// does.
void tellStep(Game&, Player& player, Value& questData) {
    if (!isUnderWay(player)) return;
    const std::vector<Card>& cards = player.record<QuestCards>().cards;
    const auto card = std::ranges::find_if(cards, [](const Card& each) { return each.machine > 0; });
    if (card == cards.end()) return;
    Value told = questData["aq"][keyOf(card->id)];
    told.set("stage", stepOf(player));
}

// Not before he has picked a machine: the client would open the card's and leave out that step. It stands first, for
// the list can't be scrolled yet.
void dealTutorialCard(Game& game, Player& player, const Machine& machine, Value&) {
    Lesson& lesson = player.record<Lesson>();
    if (!isLearning(game, player) || std::exchange(lesson.hasHadCard, true)) return;
    lesson.isUnderWay = true;
    QuestCards& quests = player.record<QuestCards>();
    Card card{.id = ++quests.dealt,
              .type = Card::TUTORIAL,
              .machine = machine.id,
              .coins = economy::TUTORIAL_CARD.coins,
              .gems = economy::TUTORIAL_CARD.gems};
    for (const int sticker : economy::FIRST_BOX_STICKERS) card.slots.push_back({sticker, 1});
    quests.cards.insert(quests.cards.begin(), card);
}

// With the last step he can't spin before he has found the paytable, of which we hear nothing.
void endLesson(Game&, Player& player, const Spin&, Value&) {
    if (!tutorialCard(player)) player.record<Lesson>().isUnderWay = false;
}

void configureTutorial(Game& game, Player& player, Value& configuration) {
    const bool learns = isLearning(game, player);
    configuration.set("tutorialEnabled", learns);
    configuration.set("tutorialQuestCompleted", !learns);
    // Its last step would lead him to the old prizes.
    if (learns) configuration.set("allowPrizeSystemToggle", false);
}

// She speaks English only, and a client can't start without a pack that is named. If the global one isn't, it names one
// by itself: so that member may be empty, but not missing.
void configureVoices(Game& game, Player& player, Value& configuration) {
    configuration.set("globalVoiceOverAssetsID", "");
    if (!hasHostess(game) || player.record<Language>().isFrench()) return;
    const auto& files = game.content.files();
    for (const auto& [member, pack] : VOICES) {
        const std::string folder = "genericBuilder/" + std::string(pack) + "/";
        const auto first = files.lower_bound(folder);
        if (first != files.end() && first->first.starts_with(folder)) configuration.set(member, pack);
    }
}

}  // namespace

// Who has played before never had the card, and gets none.
bool isLearning(Game& game, Player& player) {
    return hasHostess(game) && (player.record<Spins>().count == 0 || isUnderWay(player));
}

void addTutorial(Game& game) {
    game.configuration.add(configureTutorial);
    game.configuration.add(configureVoices);
    game.questData.add(tellStep);
    game.atMachineOpening.add(dealTutorialCard);
    game.afterSpin.add(endLesson);
}

}  // namespace server::features
