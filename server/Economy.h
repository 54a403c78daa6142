// All that the house gives and asks for, in one place, where a designer tunes it. A feature's file under features/ says
// how its numbers fit the others'. Only what belongs to one machine stands with that: its bets, pays and lock, in
// content/machines/TEMPLATE/machine.toml.
//
// A machine keeps 5 % of what is bet on it, or 3 % if it has a jackpot. What else returns with the play must stay below
// that, also under double experience; what comes by the day may not, and is small beside an evening's bets.
//
// The client counts with the numbers marked BOUND by itself: they change there, too, or a test fails.
#pragma once
#include <cmath>
#include <cstdint>

namespace server::economy {

// Multiplies what a player gets by the day or buys, so that it keeps its worth beside his growing bets.
constexpr std::int64_t scaleAt(int level) {
    return 1 + level / 25;
}

// A new player
constexpr std::int64_t FIRST_COINS = 50000;
constexpr std::int64_t FIRST_GEMS = 25;

// Once in his life
constexpr std::int64_t COINS_FOR_CONNECTING = 25000;
constexpr std::int64_t COINS_FOR_THE_FIRST_SHARE = 2500;

// Once with each version of the game, for who rates it
constexpr std::int64_t COINS_FOR_RATING = 1000;
constexpr int SPINS_TO_RATING = 400;  // a first evening is full of other news

// The daily wheel: its sixteen sectors at scale 1, all equally likely. They bring 10,000 on average.
constexpr std::int64_t WHEEL[] = {50000, 2000, 6000, 3500, 15000, 2500, 8000,  4000,
                                  25000, 3000, 7000, 4500, 12000, 5000, 10000, 5500};
constexpr int STREAK_PERCENT_A_DAY = 10;
constexpr int MAX_STREAK_PERCENT = 100;

// One step of the ladder of experience: what fills it, and what reaching it brings.
struct Level {
    static constexpr int HIGHEST = 3000;  // BOUND

    std::int64_t span = 0;
    std::int64_t coins = 0;
    int gems = 0;
    int keys = 0;
    int vipPoints = 0;

    // Experience is coins bet. The early prizes are generous; later ones give back 1 % of what the level took.
    static Level at(int number) {
        const std::int64_t span = 500 + std::llround(10 * number * std::sqrt(number)) * 100;
        return {.span = span,
                .coins = 2000 + (span + 5000) / 10000 * 100,  // in hundreds
                .gems = number % 5 == 0 ? 5 + number / 25 : 0,
                .keys = 1,
                .vipPoints = 5 + number / 2};
    }
};

// A rank of the VIP programme, with its extras in per cent. The client's pictures and colours go by this order.
struct VipTier {
    const char* id;
    const char* name;
    std::int64_t points;  // at which it starts
    int extraOnPurchase;
    int extraHourly;
    int extraDaily;
    bool hasOffers;
};

constexpr VipTier VIP_TIERS[] = {
    {"starlight", "Starlight", 0, 0, 0, 0, false},
    {"neon", "Neon", 100, 10, 10, 10, false},
    {"gold", "Gold", 600, 25, 20, 25, true},
    {"prestige", "Prestige", 3000, 50, 35, 50, true},
    {"royalty", "Royalty", 12000, 75, 50, 75, true},
    {"luxury", "Luxury", 50000, 100, 75, 100, true},
    {"diamond", "Diamond", 200000, 150, 100, 150, true},
    {"skyline", "Skyline", 750000, 200, 150, 200, true},
    {"supreme", "Supreme", 2000000, 300, 200, 300, true},
};

constexpr int VIP_INFO_LEVEL = 12;  // The client then shows the ranks; play alone brings the first at 13.

// The tiers of the daily tournament. What a tier adds holds for the coins of the free box and of the shop's packs, and
// for the stickers in boxes.
struct TournamentTier {
    const char* name;
    const char* frenchName;
    int extraPercent;
    int strength;  // of its players, in per cent of Bronze
};
constexpr TournamentTier TOURNAMENT_TIERS[] = {{"Bronze", "Bronze", 0, 100},
                                               {"Silver", "Argent", 10, 150},
                                               {"Gold", "Or", 20, 220},
                                               {"Platinum", "Platine", 35, 330},
                                               {"Diamond", "Diamant", 50, 500}};
constexpr int TOURNAMENT_STAGES = 5;  // in each tier but the last, which has one
constexpr int TOURNAMENT_GROUP = 30;
constexpr int TOURNAMENT_LEVEL = 3;  // from which it is open
constexpr int BETS_TO_SCORE = 5;     // that a spin must win; BOUND

// Three hundred spins win about so many bets in wins that score. Whoever plays them comes to the middle of a group in
// Bronze; the first has four times as many points.
constexpr int BETS_OF_THE_MIDDLE = 85;
constexpr int FIRST_TO_MIDDLE = 4;

// What the first place brings in the first stage, and the others of it. Each tier doubles the coins, and each stage
// adds a tenth. The pool is the tier's: the best three of every group get these parts of it.
constexpr std::int64_t TOURNAMENT_COINS = 25000;
constexpr std::int64_t POOL_COINS = 50000;
constexpr std::int64_t POOL_GROWTH = 1;  // a second; both double with each tier
struct TournamentPlace {
    int percent;
    int gems;
    int poolPercent;
    const char* envelope;  // the client's pictures
};
constexpr TournamentPlace TOURNAMENT_PLACES[] = {
    {100, 10, 10, "epic"}, {60, 7, 6, "gold"},   {40, 5, 4, "silver"}, {30, 4, 0, "bronze"}, {25, 3, 0, "bronze"},
    {20, 3, 0, "bronze"},  {16, 2, 0, "common"}, {12, 2, 0, "common"}, {10, 1, 0, "common"}, {8, 1, 0, "common"},
};

// The old prize system, in place of boxes, stickers and cards. A prize that a spin brings is one of the machine's prize
// symbols; a complete set of one opens a box, and all sets together a tier. All of it gives back 3 %: what is in a box
// grows with the bets that filled it, from the amounts here, which are for a machine's first bet. Only spare prizes
// don't, as the client counts them, and so they bring little.
constexpr int SPINS_TO_PRIZE = 12;
constexpr std::int64_t SECONDS_TO_SWITCH_PRIZES = 24 * 60 * 60;  // from one system to the other, and back

// The tiers of a machine's collection, one after the other; the sets of the last one repeat.
struct CollectionTier {
    int prizes;  // that each symbol needs
    std::int64_t coins;
    std::int64_t coinsForSet;  // if its box has coins
    std::int64_t coinsForSharingTier;
    std::int64_t coinsForSharingSet;
    std::int64_t coinsForSparePrize;
    std::int64_t askCost;
};

constexpr CollectionTier COLLECTION_TIERS[] = {
    {3, 4000, 500, 500, 100, 20, 100},       {5, 6000, 700, 1000, 200, 20, 200},
    {8, 10000, 900, 2000, 400, 20, 400},     {12, 15000, 1200, 4000, 800, 20, 800},
    {16, 20000, 1400, 6000, 1200, 20, 1200}, {20, 25000, 1500, 8000, 1600, 20, 1600},
};

// What else the box of a set may have in it
constexpr int PRIZES_IN_SET_BOX = 3;
constexpr int XP_MINUTES_IN_SET_BOX = 5;  // of double experience
constexpr std::int64_t XP_IN_SET_BOX = 5000;
constexpr int LEVEL_COINS_IN_SET_BOX = 2;  // times the coins of the next level

// Friends, whom the computer plays. What a player can collect from them in a period is worth the free boxes of that
// time. What he shares with them costs him nothing.
constexpr std::int64_t COINS_FROM_A_FRIEND = 1000;
constexpr std::int64_t FRIENDS_PERIOD = 4 * 60 * 60;  // also how long nobody gets the same again; BOUND
constexpr int FRIENDS_WHO_GIVE = 3;                   // unasked, each period
constexpr int GIFTS_TO_COLLECT = 10;                  // each period
constexpr std::int64_t COINS_TO_SHARE = 500;
constexpr std::int64_t COINS_TO_SHARE_OF_A_JACKPOT = 2500;

struct Name {
    const char* english;
    const char* french;
};

// What is sold for money, by the store's id of the product. Coins are multiplied by the scale of the day on which they
// are paid out.
struct Product {
    const char* id;
    Name name;
    int cents;
    int extraPercent = 0;  // that it brings more for its price than the smallest of its kind
    std::int64_t coins = 0;
    int gems = 0;
    int keys = 0;
    int xpMinutes = 0;  // of double experience
    int prizes = 0;     // of a machine's collection

    int vipPoints() const { return (cents + 1) / 10; }
};

constexpr Name HANDFUL_OF_COINS{"Handful of Coins", "Poignée de pièces"};
constexpr Name STACK_OF_COINS{"Stack of Coins", "Pile de pièces"};
constexpr Name BAG_OF_COINS{"Bag of Coins", "Bourse de pièces"};
constexpr Name SACKS_OF_COINS{"Sacks of Coins", "Sacs de pièces"};
constexpr Name CHEST_OF_COINS{"Chest of Coins", "Coffre de pièces"};
constexpr Name ROYAL_TREASURE{"Royal Treasure", "Trésor royal"};
constexpr Name HANDFUL_OF_CHIPS{"Handful of Chips", "Poignée de jetons"};
constexpr Name STACK_OF_CHIPS{"Stack of Chips", "Pile de jetons"};
constexpr Name TRAY_OF_CHIPS{"Tray of Chips", "Plateau de jetons"};
constexpr Name CASE_OF_CHIPS{"Case of Chips", "Mallette de jetons"};
constexpr Name CHEST_OF_CHIPS{"Chest of Chips", "Coffre de jetons"};
constexpr Name VAULT_OF_CHIPS{"Vault of Chips", "Chambre forte de jetons"};
constexpr Name PIGGY_BANK{"Piggy Bank", "Tirelire"};

constexpr Product COIN_PACKS[] = {
    {.id = "coins_1", .name = HANDFUL_OF_COINS, .cents = 199, .coins = 100000},
    {.id = "coins_2", .name = STACK_OF_COINS, .cents = 499, .extraPercent = 10, .coins = 275000},
    {.id = "coins_3", .name = BAG_OF_COINS, .cents = 999, .extraPercent = 20, .coins = 600000, .gems = 10},
    {.id = "coins_4",
     .name = SACKS_OF_COINS,
     .cents = 1999,
     .extraPercent = 30,
     .coins = 1300000,
     .gems = 25,
     .keys = 1},
    {.id = "coins_5",
     .name = CHEST_OF_COINS,
     .cents = 4999,
     .extraPercent = 40,
     .coins = 3500000,
     .gems = 75,
     .keys = 3},
    {.id = "coins_6",
     .name = ROYAL_TREASURE,
     .cents = 9999,
     .extraPercent = 60,
     .coins = 8000000,
     .gems = 200,
     .keys = 8},
};

constexpr Product GEM_PACKS[] = {
    {.id = "gems_v3_1", .name = HANDFUL_OF_CHIPS, .cents = 199, .gems = 40},
    {.id = "gems_v3_2", .name = STACK_OF_CHIPS, .cents = 499, .extraPercent = 10, .gems = 110},
    {.id = "gems_v3_3", .name = TRAY_OF_CHIPS, .cents = 999, .extraPercent = 20, .gems = 240},
    {.id = "gems_v3_4", .name = CASE_OF_CHIPS, .cents = 1999, .extraPercent = 30, .gems = 520},
    {.id = "gems_v3_5", .name = CHEST_OF_CHIPS, .cents = 4999, .extraPercent = 40, .gems = 1400},
    {.id = "gems_v3_6", .name = VAULT_OF_CHIPS, .cents = 9999, .extraPercent = 50, .gems = 3000},
};

constexpr Product KEY_PACKS[] = {
    {.id = "keys_3", .name = {"3 Keys", "3 clés"}, .cents = 199, .keys = 3},
    {.id = "keys_10", .name = {"10 Keys", "10 clés"}, .cents = 499, .keys = 10},
    {.id = "keys_25", .name = {"25 Keys", "25 clés"}, .cents = 999, .keys = 25},
};

constexpr Product DOUBLE_XP_PACKS[] = {
    {.id = "double_xp_60",
     .name = {"Double XP for an Hour", "XP doublée pendant une heure"},
     .cents = 199,
     .xpMinutes = 60},
};
constexpr int DOUBLE_XP_OFFER_LEVEL = 10;

// The sale doubles the coins of each pack. It lasts a day, on every fifth that a player has known the house.
constexpr int SALE_EVERY_DAYS = 5;
constexpr Product SALE_PACKS[] = {
    {.id = "sale_coins_1", .name = HANDFUL_OF_COINS, .cents = 199, .extraPercent = 100, .coins = 200000},
    {.id = "sale_coins_2", .name = STACK_OF_COINS, .cents = 499, .extraPercent = 120, .coins = 550000},
    {.id = "sale_coins_3", .name = BAG_OF_COINS, .cents = 999, .extraPercent = 140, .coins = 1200000, .gems = 10},
    {.id = "sale_coins_4",
     .name = SACKS_OF_COINS,
     .cents = 1999,
     .extraPercent = 160,
     .coins = 2600000,
     .gems = 25,
     .keys = 1},
    {.id = "sale_coins_5",
     .name = CHEST_OF_COINS,
     .cents = 4999,
     .extraPercent = 180,
     .coins = 7000000,
     .gems = 75,
     .keys = 3},
    {.id = "sale_coins_6",
     .name = ROYAL_TREASURE,
     .cents = 9999,
     .extraPercent = 220,
     .coins = 16000000,
     .gems = 200,
     .keys = 8},
};

// Bargains. Whatever they bring, they bring at least twice what the same money buys in the shop. Those that lie over
// one of its tiles lie over that of the best value, whose mark would no longer be true.
constexpr Product OFFER_PACKS[] = {
    {.id = "offer_coins_1", .name = STACK_OF_COINS, .cents = 499, .extraPercent = 150, .coins = 625000, .gems = 10},
    {.id = "offer_coins_2", .name = BAG_OF_COINS, .cents = 999, .extraPercent = 140, .coins = 1200000, .gems = 20},
    {.id = "offer_coins_3",
     .name = ROYAL_TREASURE,
     .cents = 9999,
     .extraPercent = 300,
     .coins = 20000000,
     .gems = 400,
     .keys = 8},
    {.id = "offer_coins_4", .name = HANDFUL_OF_COINS, .cents = 199, .extraPercent = 100, .coins = 200000},
    {.id = "offer_gems_v3_1", .name = VAULT_OF_CHIPS, .cents = 9999, .extraPercent = 200, .gems = 6000},
};
constexpr std::size_t ONE_TIME_OFFER = 1;  // which says so
constexpr Product BUTTON_PACKS[] = {
    {.id = "button_coins_1", .name = HANDFUL_OF_COINS, .cents = 199, .extraPercent = 100, .coins = 200000},
    {.id = "button_coins_2", .name = BAG_OF_COINS, .cents = 999, .extraPercent = 140, .coins = 1200000, .gems = 10},
    {.id = "button_gems_v3_1", .name = HANDFUL_OF_CHIPS, .cents = 199, .extraPercent = 100, .gems = 80},
    {.id = "button_gems_v3_2", .name = TRAY_OF_CHIPS, .cents = 999, .extraPercent = 140, .gems = 480},
};
constexpr int BUTTON_SECONDS[] = {30 * 60, 60 * 60};  // for which each stands

// For who has never paid: the first when he has hardly any coins left, the other when he can't pay a bet.
constexpr Product FIRST_PACKS[] = {
    {.id = "first_coins", .name = HANDFUL_OF_COINS, .cents = 199, .extraPercent = 200, .coins = 300000}};
constexpr int FIRST_PACK_MINUTES = 45;  // below 60: the client's countdown shows no hours
constexpr Product SPECIAL_PACKS[] = {
    {.id = "special_coins", .name = HANDFUL_OF_COINS, .cents = 199, .extraPercent = 300}};  // than in the shop
constexpr int SPECIAL_SESSION = 3;                                                          // from which it is offered

// Who has lost may buy back what he lost on a machine: each price is for a loss from here on, up to the next one. The
// losses are scaled as what the shop sells, and never less than that for the same money.
constexpr Product RECOUP_PACKS[] = {
    {.id = "recoup_1", .name = HANDFUL_OF_COINS, .cents = 99},
    {.id = "recoup_2", .name = STACK_OF_COINS, .cents = 299},
    {.id = "recoup_3", .name = BAG_OF_COINS, .cents = 699},
    {.id = "recoup_4", .name = SACKS_OF_COINS, .cents = 1499},
};
constexpr std::int64_t RECOUP_LOSSES[] = {50000, 200000, 600000, 1800000, 5000000};  // the last is the most that counts

// The piggy bank starts with the coins that the shop has for its price. A tenth of each paid bet comes on top, until it
// holds three times as many. Its price is that of the level at which it was mended.
constexpr int PIGGY_PERCENT = 10;
constexpr int PIGGY_FULL = 3;
constexpr std::int64_t PIGGY_MENDING = 24 * 60 * 60;  // seconds
constexpr Product PIGGY_PACKS[] = {
    {.id = "piggy_1", .name = PIGGY_BANK, .cents = 199},
    {.id = "piggy_2", .name = PIGGY_BANK, .cents = 499},
    {.id = "piggy_3", .name = PIGGY_BANK, .cents = 999},
};
constexpr int PIGGY_LEVELS[] = {1, 25, 75};  // from which each is for sale

// Videos and adverts
constexpr std::int64_t COINS_FOR_A_VIDEO = 5000;
constexpr int VIDEOS_A_DAY = 10;
constexpr int VIDEOS_IN_A_ROW = 5;
constexpr int VIDEO_PAUSE_MINUTES = 10;
constexpr std::int64_t VIDEO_DAY_BEGINS = 7 * 60 * 60;  // UTC; BOUND
constexpr int ADVERT_LEVEL = 5;
constexpr int ADVERT_MINUTES = 10;  // at least, from one to the next
constexpr int ADVERTS_A_SESSION = 5;
constexpr int SPINS_TO_PROMOTION = 100;  // of another app, at the machine
constexpr Product ADVERT_PACKS[] = {{.id = "remove_ads",
                                     .name = {"No More Adverts", "Sans publicité"},
                                     .cents = 199,
                                     .coins = 100000}};  // as in the shop

// A deal is won in the box of a set: so many times the coins that the shop has for the money.
constexpr Product PRIZE_DEALS[] = {
    {.id = "prize_deal_2", .name = STACK_OF_COINS, .cents = 499, .extraPercent = 100, .coins = 550000},
    {.id = "prize_deal_3", .name = STACK_OF_COINS, .cents = 499, .extraPercent = 200, .coins = 825000},
};
// Each machine sells its own.
constexpr Product PRIZE_PACKS[] = {
    {.id = "prizes_15", .name = {"15 Prizes", "15 lots"}, .cents = 199, .prizes = 15},
    {.id = "prizes_40", .name = {"40 Prizes", "40 lots"}, .cents = 499, .prizes = 40},
    {.id = "prizes_90", .name = {"90 Prizes", "90 lots"}, .cents = 999, .prizes = 90},
};

// What gems and keys buy
constexpr int COINS_FOR_A_GEM = 500;
constexpr int COIN_PACKS_IN_GEMS[] = {10, 25, 50, 100, 250, 500};
constexpr int KEYS_TO_TRADE_IN = 5;
constexpr std::int64_t COINS_FOR_KEYS = 10000;

// A spin wins this once in a thousand: over a long evening a quarter of an hour, which pays 1 % of its bets once more.
constexpr int SPINS_TO_DOUBLE_XP = 1000;
constexpr int DOUBLE_XP_SECONDS_WON = 600;

// Stickers come in three rarities.
struct Rarity {
    const char* key;
    int weight;  // among those that come at random
    int price;   // in gems
    int stock;   // how many the prize shop has of one
};
constexpr Rarity RARITIES[] = {{"c", 80, 2, 10}, {"r", 17, 8, 4}, {"e", 3, 30, 2}};
constexpr int SPINS_TO_STICKER = 15;
constexpr int PRIZE_SHOP_HOURS = 4;
constexpr int PERCENT_FOR_ALL = 90;  // of the price, for who buys all that are left

// Prize boxes. Those with a weight are won by playing, and wait in the tray until they are unlocked.
struct Box {
    const char* type;
    int weight = 0;
    std::int64_t seconds = 0;
    std::int64_t coins = 0;
    int gems = 0;
    int stickers = 0;
    int rares = 0;  // at least, among the stickers
    int epics = 0;
    int price = 0;  // in gems; 0 if it isn't sold
};
constexpr Box BOXES[] = {
    {.type = "free", .seconds = 3600, .coins = 2500, .gems = 1},
    {.type = "daily"},
    {.type = "silver", .weight = 60, .seconds = 900, .coins = 500, .stickers = 4},
    {.type = "gold", .weight = 25, .seconds = 3600, .coins = 1000, .stickers = 8, .rares = 1},
    {.type = "emerald", .weight = 9, .seconds = 3 * 3600, .coins = 2000, .stickers = 14, .rares = 3, .price = 40},
    {.type = "platinum",
     .weight = 5,
     .seconds = 6 * 3600,
     .coins = 4000,
     .gems = 5,
     .stickers = 25,
     .rares = 5,
     .epics = 1,
     .price = 100},
    {.type = "diamond",
     .weight = 1,
     .seconds = 12 * 3600,
     .coins = 10000,
     .gems = 15,
     .stickers = 45,
     .rares = 9,
     .epics = 3,
     .price = 250},
};
constexpr int SPINS_TO_BOX[] = {3, 20, 50, 100};    // the last repeats; the hostess names the first: BOUND
constexpr int SECONDS_FOR_A_GEM = 600;              // of the time that is left, to open a box now; BOUND
constexpr int FIRST_BOX_STICKERS[] = {1, 2, 3, 4};  // the first box is silver, and fills the first card

// Quest cards, by what they ask for: so many different stickers of each rarity, and so many of each.
struct CardPlan {
    int kinds[3];
    int copies[3];
    bool hasAchievement;
    std::int64_t coins;
    int gems;
    int stickers;
};
constexpr CardPlan DAILY_CARD = {{4, 1, 0}, {2, 1, 0}, false, 1000, 1, 0};     // 9 stickers
constexpr CardPlan MAJOR_CARD = {{6, 2, 1}, {5, 4, 2}, false, 10000, 15, 10};  // 40
constexpr CardPlan GAME_CARD = {{5, 1, 0}, {2, 3, 0}, true, 2500, 2, 0};       // 13
constexpr CardPlan TUTORIAL_CARD = {{4, 0, 0}, {1, 0, 0}, false, 2500, 5, 0};  // those of the first box
constexpr int DAILY_CARDS = 3;
constexpr int GAME_CARDS = 2;

}  // namespace server::economy
