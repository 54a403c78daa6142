#pragma once
#include "bonus/BonusResources.h"

namespace bonus {

// The sounds of a screen, by the names of their files:
//
//     _sounds.load(resources, {{"Dig"}, {.name = "GameLoop", .playCount = SoundTable::LOOP}});
//     _sounds["Dig"].play();  // from its beginning, if it is playing
class SoundTable {
public:
    static constexpr int LOOP = 0;

    struct Row {
        std::string name;
        double volume = 1;
        int playCount = 1;
        bool isMusic = false;  // else an effect
    };

    static std::shared_ptr<SoundItem> loadItem(BonusResources& resources, const Row& row);  // for who keeps it himself

    void load(BonusResources& resources, const std::vector<Row>& rows);
    SoundItem& operator[](std::string_view name) const;  // a name without a row is an error
    void stopLoops() const;

private:
    std::vector<std::shared_ptr<SoundItem>> _loops;
    std::map<std::string, std::shared_ptr<SoundItem>, std::less<>> _items;
};

}  // namespace bonus
