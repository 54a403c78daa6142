#pragma once
#include "main/data/MachineThemeData.h"

namespace client::data {

// A tile that advertises another app.
class CrossPromoMachineThemeData : public MachineThemeData {
public:
    CrossPromoMachineThemeData(const Value& themeData, const MachinesHelpers& machineHelpers)
        : MachineThemeData(themeData, machineHelpers),
          clickURL(themeData["clickURL"].text()),
          onClickDlg(themeData["onClickDlg"]),
          onLoadDlg(themeData["onLoadDlg"]),
          targetAppId(themeData["targetAppId"].text()) {}

    const std::string clickURL;
    const Value onClickDlg;  // where there is one, a touch opens this dialog instead of the address
    const Value onLoadDlg;
    const std::string targetAppId;  // selects the logo
};

}  // namespace client::data
