#pragma once
#include "bonus/pick/Card.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"

namespace bonus::pick {

// An end screen that is a card and a tune. The pieces with the ids of its buttons become those.
class CardEndScreen : public BaseEndScreen {
public:
    static constexpr const char* CLOSE_ID = "BonusClose";

    void loadResources(BonusResources& resources) override {
        BaseEndScreen::loadResources(resources);
        _sounds.load(resources, {{"EndScreen"}});
    }
    void init() override {
        _card.emplace(*this, describe());
        if (const auto button = _card->createButton(SHARE_ID)) setShareButton(button);
        if (const auto button = _card->createButton(SKIP_ID)) setSkipButton(button);
        if (const auto button = _card->createButton(CLOSE_ID)) setCloseButton(button);
        setUI(_card->getUI());
    }
    void start() override { _sounds["EndScreen"].play(); }
    void tick(double dt) override {
        _card->tick(dt);
        BaseEndScreen::tick(dt);
    }

protected:
    virtual std::vector<Card::Piece> describe() const = 0;

private:
    std::optional<Card> _card;
};

}  // namespace bonus::pick
