#pragma once
#include "machine/Forward.h"
#include "main/jackpots/models/Jackpot.h"

namespace client::ui::panels::machine::hud::betselector {

class JackpotBetSelectorDetails;
class PopoutItem;

// The grid of bets, the lowest at the bottom left. On a machine with a jackpot it shows that, and which bets qualify.
// It is built anew whenever it is shown.
class BetSelectorPopout : public UIBox {
public:
    static constexpr int NUM_COLS = 3;
    static constexpr int TOTAL_ROWS = 4;

    BetSelectorPopout(const MachineBase& machine, std::shared_ptr<TextureGroup> textureGroup,
                      std::optional<Jackpot> jackpot);

    // The options that it shows, by their indexes: the lowest and the highest that the player's level allows, an even
    // spread between them, and then what is locked.
    static std::vector<int> chooseOptions(const std::vector<int>& requiredLevels, int playerLevel);

    Signal<std::int64_t> signalClicked;  // with the bet

    void show();
    void hide() { setVisible(false); }
    bool isShown() const { return getVisible(); }
    void setJackpot(std::optional<Jackpot> jackpot);
    void updateActiveStates();
    void updateBetAmountDisplay();
    // The bet to start with: the machine's own, or the lowest that qualifies. None: it has a better one.
    std::optional<std::int64_t> openingChoice() const;

private:
    std::shared_ptr<UIObject> createGrid();
    void addJackpot();
    void popoutItemPressH(std::int64_t bet);
    int qualifyingIndex() const;

    const MachineBase& _machine;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::optional<Jackpot> _jackpot;
    std::vector<std::shared_ptr<PopoutItem>> _items;
    std::shared_ptr<JackpotBetSelectorDetails> _details;
};

}  // namespace client::ui::panels::machine::hud::betselector
