#pragma once
#include "main/prizes/models/PrizeRewardVO.h"
#include "main/prizes/views/PrizeBoxDialog.h"

namespace client::prizes::views {

// The mystery prize box of a complete set. A coin offer in it is bought here, or declined.
class CollectSymbolRewardDialog : public PrizeBoxDialog {
public:
    explicit CollectSymbolRewardDialog(PrizeReward reward);

    void initialise() override;

private:
    struct Kind;
    static const Kind& kindOf(std::string_view type);

    void showAward();
    void showText();
    void showButtons();
    std::shared_ptr<UIObject> createPriceLine() const;
    void buyH();

    const PrizeReward _reward;
    const Kind& _kind;
    std::shared_ptr<UIBox> _text;
};

}  // namespace client::prizes::views
