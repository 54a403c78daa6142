#pragma once
#include "machine/component/anticipation/standardgeneral/calculator/AnticipationCalculatorLocationGroup.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::anticipation::standardgeneral::calculator {

enum class AnticipationReelState { INVALID, ACTIVE, LAST_ACTIVE };

// Searches a result for the symbols of a feature, and tells from which reel on it is within reach.
class AbstractCalulator {
public:
    using Group = AnticipationCalculatorLocationGroup;

    struct Reel {
        std::vector<int> symbolIds;  // as it first lands, from the top
        std::set<int> stripIds;
    };

    explicit AbstractCalulator(const XmlSection& settings);
    virtual ~AbstractCalulator() = default;

    void calculate(std::span<const Reel> reels);

    const std::vector<Group>& getAnticipationLocationGroups() const { return _groups; }
    AnticipationReelState getReelAnticipationStateByReelID(int reelId) const;
    // Neither its strip nor a later one has a symbol that is searched for, so nobody waits for it.
    bool isBeyondHope(int reelId) const { return _firstHopelessReel && reelId >= *_firstHopelessReel; }
    int getMinActivatingSymbols() const { return _minActivatingSymbols; }
    const std::vector<int>& getActivatedSearchSymbolIDs() const { return _searchIds; }

protected:
    static bool canShow(const Reel& reel, const std::vector<int>& ids);
    static int countPossible(std::span<const Reel> reels, const std::vector<int>& ids);

    virtual void search(std::span<const Reel> reels) = 0;  // makes the groups, and notes how far it came
    std::vector<int> primaryIdsAnd(const std::vector<int>& wildIds) const;

    const int _minActivatingSymbols;
    const std::vector<int> _primaryIds;
    const std::vector<int> _wildIds;
    std::vector<int> _searchIds;
    std::vector<Group> _groups;
    int _highestReelIDPossibility = 0;
    std::optional<int> _firstHopelessReel;
};

}  // namespace machine::component::anticipation::standardgeneral::calculator
