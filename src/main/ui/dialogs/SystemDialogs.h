#pragma once
#include "main/Dialog.h"

// clang-format off
namespace client::ui::dialogs {
namespace alert { class AlertDialog; class VarDialog; struct VarButton; }
namespace apple { class AppleSignInDialog; }
namespace connection { class RetryConnectionDialog; class RetryStatusDialog; }
namespace error { class ErrorDialog; struct ErrorDialogProperties; class NativeXReportDialog; class TrialPayReportDialog; }
namespace faq { class IFaqDialog; }
namespace fb { class FbLoadingDialog; }
namespace fbnag { class FbNagDialog; }
namespace gamecircle { class GameCircleNagDialog; }
namespace hostwelcome { class BaseHostWelcomeDialog; }
namespace loading { class CancelLoadingDialog; class LoadingDialog; class MessageLoadingDialog; class ProgressLoadingDialog; }
namespace reportproblem { class ReportProblemDialog; }
namespace sale { class SalesDialog; }
namespace status { class StatusDialog; }
namespace update { class UpdateDialog; }
}
// clang-format on

// The system's own dialogs: messages, waits, errors, the connection, the account.
namespace client::Dialog {

Opened<ui::dialogs::alert::AlertDialog> openAlert(std::string message, std::string buttonText = {},
                                                  bool priority = false, bool multiline = false);
void openIAPBlockDialog(std::string message);
Opened<ui::dialogs::alert::VarDialog> openVar(std::string header, std::string body,
                                              std::vector<ui::dialogs::alert::VarButton> buttons,
                                              bool showCloseButton = false);
Opened<ui::dialogs::status::StatusDialog> openStatus(std::string message);
Opened<ui::dialogs::update::UpdateDialog> openUpdate(bool optional, std::string changeLog);
void openGDPR(std::string url);
Opened<ui::dialogs::faq::IFaqDialog> openFaq();
Opened<ui::dialogs::error::ErrorDialog> openError(ui::dialogs::error::ErrorDialogProperties properties);
Opened<ui::dialogs::reportproblem::ReportProblemDialog> openErrorReport();
Opened<ui::dialogs::error::NativeXReportDialog> openNativeXReportDialog();
Opened<ui::dialogs::error::TrialPayReportDialog> openTrialPayReportDialog();
// These two restart the game into the account that has signed in. The first opens nothing while that login is off.
Opened<ui::dialogs::fb::FbLoadingDialog> openFBLoadingDialog(bool awardCoinsForConnect = true);
Opened<ui::dialogs::fbnag::FbNagDialog> openFbNag();  // the reasons to sign in, or the way to log out
Opened<ui::dialogs::apple::AppleSignInDialog> openAppleSignInLoadingDialog();
Opened<ui::dialogs::gamecircle::GameCircleNagDialog> openGameCircleNag(std::string message = {});
Opened<ui::dialogs::loading::LoadingDialog> openLoading(std::string id = {});
Opened<ui::dialogs::loading::MessageLoadingDialog> openMessageLoading(std::string message);
Opened<ui::dialogs::loading::ProgressLoadingDialog> openProgressLoading(std::string message);
Opened<ui::dialogs::loading::CancelLoadingDialog> openCancelLoading(std::string message);
Opened<ui::dialogs::connection::RetryStatusDialog> openRetryStatus();
Opened<ui::dialogs::connection::RetryConnectionDialog> openRetryConnection(std::string message = {},
                                                                           std::string buttonLabel = {},
                                                                           bool enableReportError = false,
                                                                           std::string titleString = {},
                                                                           std::string noteString = {});
// These three are queued once their picture has come. One whose picture fails closes unseen, as dismissed.
Opened<ui::dialogs::sale::SalesDialog> openSalesDialog(std::string url);
Opened<ui::dialogs::sale::SalesDialog> openWhatsNewDialog(std::string url);
Opened<ui::dialogs::sale::SalesDialog> openCrosspromoDialog(std::string adImgUrl);
Opened<DisplayDialog> createWhatsNewDialog();  // for the start: none if there is no news
Opened<ui::dialogs::hostwelcome::BaseHostWelcomeDialog> openHostWelcomeDialog();

}  // namespace client::Dialog
