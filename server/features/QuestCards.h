#pragma once
#include <algorithm>
#include <array>
#include <string_view>
#include <vector>

#include "server/Game.h"
#include "server/features/Achievements.h"

namespace server::features {

// A quest card asks for stickers, and pays when it has them all.
struct Card {
    enum Type { DAILY, MAJOR, GAME, TUTORIAL, ANY_GAME, EXPLORE, TYPES };
    static constexpr std::int64_t NEVER = -1;

    struct Slot {
        int sticker = 0;
        int required = 0;
        int applied = 0;

        void fields(auto&& field) {
            field("sticker", sticker);
            field("required", required);
            field("applied", applied);
        }
    };

    int id = 0;
    Type type = DAILY;
    int machine = 0;  // 0: any
    Deadline<7 * Clock::DAY> end = NEVER;
    std::int64_t coins = 0;
    int gems = 0;
    int stickers = 0;
    std::vector<Slot> slots;
    bool isNew = true;

    std::int64_t done = 0;  // of the achievement that it asks for
    Time<> achieved;        // when that was complete
    bool wasSeen = false;   // since then

    // Which one it asks for, in its last slot; or 0.
    int achievement() const {
        const int last = slots.empty() ? 0 : slots.back().sticker;
        return last >= FIRST_ACHIEVEMENT ? last : 0;
    }
    // Then it can be replaced, and another comes when it is finished. The tutorial's comes once.
    bool isLasting() const { return end == NEVER && type != TUTORIAL; }
    bool hasWaitingAchievement() const { return achieved > 0 && slots.back().applied == 0; }
    bool isComplete() const {
        return std::ranges::all_of(slots, [](const Slot& slot) { return slot.applied == slot.required; });
    }

    void fields(auto&& field) {
        field("id", id);
        field("type", type);
        field("machine", machine);
        field("end", end);
        field("coins", coins);
        field("gems", gems);
        field("stickers", stickers);
        field("slots", slots);
        field("isNew", isNew);
        field("done", done);
        field("achieved", achieved);
        field("wasSeen", wasSeen);
    }
};

struct QuestCards {
    static constexpr std::string_view KEY = "questCards";

    // A finished card that has no end comes back on a later day.
    struct Finished {
        Card::Type type = Card::GAME;
        Day day;

        void fields(auto&& field) {
            field("type", type);
            field("day", day);
        }
    };

    std::vector<Card> cards;  // in the order in which the player sees them
    int dealt = 0;
    Deadline<Clock::DAY> dailyUntil;  // the present daily cards and the major one
    Deadline<7 * Clock::DAY> majorUntil;
    std::vector<Finished> finished;  // oldest first
    Day lastReturn;                  // on which one came back
    Time<> replaced;                 // when the player last changed a card
    std::set<int> played;            // machines
    int machine = 0;                 // that he plays

    Card* find(std::int64_t id) {
        const auto found = std::ranges::find(cards, id, &Card::id);
        return found == cards.end() ? nullptr : &*found;
    }

    void fields(auto&& field) {
        field("cards", cards);
        field("dealt", dealt);
        field("dailyUntil", dailyUntil);
        field("majorUntil", majorUntil);
        field("finished", finished);
        field("lastReturn", lastReturn);
        field("replaced", replaced);
        field("played", played);
        field("machine", machine);
    }
};

// The stickers of a rarity that a card lacks beyond what the player holds: of all cards the one that needs the fewest,
// so that he completes one after the other.
std::vector<int> stickersLacking(Player& player, int rarity);

// A pick of the gamble, and the `questAchievements` of a reply.
void countGamble(Game& game, Player& player, bool isWon);
void tellAchievements(Player& player, Value& reply);

}  // namespace server::features
