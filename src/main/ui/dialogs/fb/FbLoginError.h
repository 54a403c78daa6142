#pragma once
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "zel/fb/FbNxError.h"

namespace client::ui::dialogs::fb {

// What a failed login with the social network means.
struct FbLoginError {
    error::ErrorDialogProperties dialog;
    bool endsSession = false;
    bool isUnrecognised = false;  // worth a report

    static FbLoginError ofAuthorisation(const zel::fb::FbNxError& error);
    static FbLoginError ofProfile(const zel::fb::FbNxError& error);
};

}  // namespace client::ui::dialogs::fb
