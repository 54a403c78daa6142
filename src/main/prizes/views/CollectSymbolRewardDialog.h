#pragma once
#include "main/prizes/models/PrizeRewardVO.h"
#include "main/prizes/views/PrizeBoxDialog.h"
#include "main/ui/components/StarBurstAnimation.h"

namespace client::prizes::views {

// The mystery prize box of a complete set. A video may double what is in it; a coin offer is bought here, or declined.
class CollectSymbolRewardDialog : public PrizeBoxDialog {
public:
    explicit CollectSymbolRewardDialog(PrizeReward reward);

    Signal<> doubleUpTriggerSignal;

    void initialise() override;
    void doubleUpActivated();  // the reward has grown

protected:
    void revealH() override { _burst->fadeIn(); }
    void tick(double dt) override;

private:
    struct Kind;
    static const Kind& kindOf(std::string_view type);

    void showAward();
    void showText();
    void showButtons();
    std::string describe(std::int64_t value) const;
    std::shared_ptr<UIObject> createPriceLine() const;
    void offerDoubling();
    void buyH();

    const PrizeReward _reward;
    const Kind& _kind;
    std::shared_ptr<ui::components::StarBurstAnimation> _burst;
    std::shared_ptr<UIBox> _text;
    IThemeHelper::Text _label;
    std::int64_t _shownValue = 0;
};

}  // namespace client::prizes::views
