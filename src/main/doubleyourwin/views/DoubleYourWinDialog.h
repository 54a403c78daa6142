#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/DoubleYourWinDialogVM.h"
#include "main/doubleyourwin/models/GambleResultVO.h"
#include "main/doubleyourwin/views/CardTable.h"
#include "main/doubleyourwin/views/GambleButton.h"
#include "main/ui/dialogs/GameDialog.h"

namespace client::doubleyourwin::views {

// The card table, on which a win is staked on the colour or the suit of the next card until it is lost or collected.
// It asks for each pick's result and shows it; its mediator closes it.
class DoubleYourWinDialog : public GameDialog {
public:
    static constexpr const char* REGISTER_CHEAT = "cheat_six_gamble";  // every pick wins, and the server hears nothing

    explicit DoubleYourWinDialog(const models::DoubleYourWinDialogVM& viewModel);

    Signal<const models::CardPickVO&, std::int64_t> gambleTrigger;  // with the stake; the result comes inside it
    Signal<std::int64_t> collectTrigger;                            // the fountain has the winnings by then
    Signal<> loseTrigger;

    void initialise() override;
    void onGambleResult(const models::GambleResultVO& result);

private:
    std::shared_ptr<UIObject> createContent();
    std::shared_ptr<UIObject> createWinBox();
    std::shared_ptr<UIObject> createPicks(const char* id, std::initializer_list<models::CardPickVO> picks);
    std::shared_ptr<UIObject> createOutOfLuck();
    std::shared_ptr<UIText> label(const char* id, const std::string& text, double size,
                                  std::uint32_t color = CREAM) const;

    void pickH(const models::CardPickVO& pick);
    void cardTurnedH();
    void countedH();
    void filedH();
    void showOutOfLuck();
    void collect();
    void setBusy(bool busy);
    void showAmount(double amount);
    void tickPulse(double dt);
    void playLoop(std::optional<platform::sound::SoundAsset> sound);  // in place of the last

    void processBounds() override;
    void tick(double dt) override;
    void destroy() override;

    std::int64_t _winnings;
    models::GambleResultVO _result;
    bool _animating = false;
    double _idleTime = 0;  // seconds

    CardTable _cards;
    std::shared_ptr<UIBox> _root;
    std::shared_ptr<UIQuad> _background;
    std::shared_ptr<UIObject> _table;
    std::shared_ptr<UIBox> _outOfLuck;
    std::shared_ptr<UIText> _outOfLuckText;
    std::shared_ptr<UIText> _amountText;
    std::shared_ptr<AtlasAnimation2d> _winBorder;
    std::shared_ptr<IButton> _collectButton;
    std::vector<std::shared_ptr<GambleButton>> _pickButtons;
    std::shared_ptr<SoundItem> _loop;
    Timeline _motions;
    TickTimeout _timeouts;
};

}  // namespace client::doubleyourwin::views
