#pragma once
#include "bonus/pick/Card.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"

namespace bonus::pick {

// An end screen that is a card and a tune. The pieces with the ids of its buttons become those. Where the player can
// share his win, the button for it comes beside that with SKIP_ID, and its line below. Elsewhere that one reads OK.
class CardEndScreen : public BaseEndScreen {
public:
    static constexpr const char* CLOSE_ID = "BonusClose";

    void loadResources(BonusResources& resources) override;
    void init() override;
    void start() override { _sounds[didWin() ? _won.name : _lost.name].play(); }
    void tick(double dt) override;

protected:
    explicit CardEndScreen(SoundTable::Row tune = {"EndScreen"}) : CardEndScreen(tune, tune) {}
    CardEndScreen(SoundTable::Row won, SoundTable::Row lost) : _won(std::move(won)), _lost(std::move(lost)) {}

    virtual bool didWin() const { return true; }
    virtual bool showersCoins() const { return _payout > 0; }               // behind all that lies on the card
    virtual std::vector<Card::Piece> describe() const = 0;                  // first the card's own picture
    virtual std::vector<Card::Piece> describeBehind() const { return {}; }  // what the card stands before

private:
    void addSharing(std::vector<Card::Piece>& pieces) const;

    const SoundTable::Row _won;
    const SoundTable::Row _lost;
    std::optional<Card> _card;
};

}  // namespace bonus::pick
