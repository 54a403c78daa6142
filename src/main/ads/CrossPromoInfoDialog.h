#pragma once
#include "main/Dialog.h"
#include "main/data/MachineThemeData.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ads {

// Tells that a machine can be played in another of the maker's apps.
class CrossPromoInfoDialog : public TitleDialog {
public:
    enum Source { SOURCE_LOBBY, SOURCE_MACHINE };  // where he has met it

    CrossPromoInfoDialog(std::shared_ptr<MachineThemeData> machine, const Value& content, Source source);

    void initialise() override;

    Signal<> installBtnClickSignal;

private:
    const std::shared_ptr<MachineThemeData> _machine;
    const std::string _targetAppName;
    const std::string _newUserCoinsTxt;
    const Source _source;
};

}  // namespace client::ads
