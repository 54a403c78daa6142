#pragma once
#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/TestSpins.h"
#include "main/ui/FontCore.h"

namespace machine::theme {

// A machine with five reels, thirty lines and a button for each, free spins for its scatters, and a bonus game. Its
// theme is little but a row: see MachineBeach.
class ClassicMachine : public MachineBase {
public:
    using BonusGame = std::shared_ptr<::bonus::BaseBonusGame>;

    struct InactiveNumber {
        std::optional<std::uint32_t> color = {};  // none: as ever
        bool hasFilters = true;
        double alpha = 1;
    };
    struct LineNumber {
        client::ui::FontCore::Font font;  // none: the button has a picture alone
        double size;
        std::optional<std::uint32_t> color = {};  // none: that of its line
        platform::drawing::FilterList filters = {};
        double letterSpacing = 0;
        bool hasButton = true;     // else it stands alone on the machine's art
        Point offset = {};         // from the middle of its button
        Point offsetOnRight = {};  // in the right column
        double scale = 1;          // on its plate
        InactiveNumber inactive = {};
    };
    struct Theme {
        MachineSettings settings;
        LineNumber lineNumber;
        BonusGame (*createBonusGame)();  // play<its class>
        double bonusScale = 1;
        const char* testRegister = nullptr;  // where staff choose one of the tests
        std::vector<TestSpins::Test> tests = {};
    };

    BonusGame createBonusGame() override { return _createBonusGame(); }
    void setMachineDebugRequest(Value& request) override;

protected:
    ClassicMachine(std::shared_ptr<PlayableMachineThemeData> themeData, Theme theme);

    template <class Game>
    static BonusGame play() {
        return create<Game>();
    }

    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;

private:
    const LineNumber _lineNumber;
    BonusGame (*const _createBonusGame)();
    std::optional<TestSpins> _tests;
};

}  // namespace machine::theme
