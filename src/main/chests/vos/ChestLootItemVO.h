#pragma once
#include <optional>

#include "Vocabulary.h"
#include "platform/sound/SoundAsset.h"

namespace client::chests::vos {

// One thing out of a box or for a full card, as it is revealed.
struct ChestLootItemVO {
    enum class Type { COINS, GEMS, STICKER };

    Type type = Type::COINS;
    std::string id;             // of a sticker
    std::string animationType;  // the rarity, in whose light it comes
    std::string itemName;       // translated, as the next one
    std::string descriptionText;
    std::string bkgTextureName;  // its pictures: the card, what lies on it, and the sign beside the balance
    std::string iconTextureName;
    std::string iconStyle;
    std::string balanceIconTextureName;
    std::string balanceIconStyle;
    std::int64_t initialBalance = 0;  // what the player had before; of coins and gems, once they are revealed
    std::int64_t amountAwarded = 0;
    platform::sound::SoundAsset sfxClass;
    std::optional<platform::sound::SoundAsset> balanceUpdatingSfxClass;  // while the balance counts up
    bool collected = false;                                              // it is booked
};

using LootItem = std::shared_ptr<ChestLootItemVO>;
using LootItems = std::vector<LootItem>;

}  // namespace client::chests::vos

using client::chests::vos::ChestLootItemVO, client::chests::vos::LootItem, client::chests::vos::LootItems;
