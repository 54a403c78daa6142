#pragma once
#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <utility>
#include <vector>

#include "base/Object.h"

// Half the game includes this file, so it only declares. Each feature has a block here, and one in the class.

namespace zel::ui::dialog {
class DisplayDialog;
}

// The system's own
namespace client::ui::dialogs {
class ChromeUIDialog;
class GameDialog;
class PopupDialog;
// clang-format off
namespace alert { class AlertDialog; class VarDialog; struct VarButton; }
namespace apple { class AppleSignInDialog; }
namespace connection { class RetryConnectionDialog; class RetryStatusDialog; }
namespace error { class ErrorDialog; struct ErrorDialogProperties; class NativeXReportDialog; class TrialPayReportDialog; }
namespace faq { class IFaqDialog; }
namespace fb { class FbLoadingDialog; }
namespace gamecircle { class GameCircleNagDialog; }
namespace hostwelcome { class BaseHostWelcomeDialog; }
namespace loading { class CancelLoadingDialog; class LoadingDialog; class MessageLoadingDialog; class ProgressLoadingDialog; }
namespace reportproblem { class ReportProblemDialog; }
namespace sale { class SalesDialog; }
namespace status { class StatusDialog; }
namespace update { class UpdateDialog; }
}

// Machines and their screen
namespace client::paytable::views { class LobbyInfoDialog; }

// Free spins and reel features
namespace machine::component::tapmenow { class RewardVideoTapMeDialog; }

// Celebrations and rewards
namespace client::ui::dialogs {
namespace buycredit { class AnnounceBuyCreditDialog; class AnnounceBuyPrizesDialog; }
namespace dailyreward { class DailyRewardDialog; }
namespace endfreespin { class EndFreeSpinDialog; }
namespace fiverow { class FiveRowDialog; }
namespace mysteryack { class MysteryAckDialog; }
namespace newmachine { class NewMachineDialog; }
namespace onload { class OnloadDialog; }
namespace prizewheel { class PrizeWheelDialog; }
namespace resume { class ResumeBonusDialog; }
}
namespace client::data { class CollectionUserMachineProgress; class LevelData; class PlayableMachineThemeData; }
namespace client::doubleyourwin::models { struct DoubleYourWinDialogVM; }
namespace client::doubleyourwin::views { class DoubleYourWinDialog; }
namespace base { class Value; }
namespace machine { class MachineSymbol; }
namespace zel::sound { class SoundItem; }

// Settings
namespace client::settings { class SettingsDialog; }

// Staff tools
namespace client::ui::dialogs::debug { class NumericStepperDialog; }

// clang-format on

namespace client {

// Where the game opens its dialogs: each operation makes one, and queues it as befits it. The dialog opens after the
// next frame at the earliest, so the caller can still listen to it. The dialog engine holds it; callers keep it weakly.
class Dialog {
public:
    template <class D>
    using Opened = std::shared_ptr<D>;
    using DialogClass = bool (*)(const zel::ui::dialog::DisplayDialog&);

    enum class Turn {
        LAST,      // behind all that wait
        NEXT,      // before them
        PRIORITY,  // at once, over the one on the screen
    };
    static constexpr Turn priorityIf(bool priority) { return priority ? Turn::PRIORITY : Turn::LAST; }

    // What all the operations below come to; also for dialogs that only one feature knows.
    template <class D, class... Args>
    static Opened<D> open(Turn turn, Args&&... args) {
        return queue(turn, base::create<D>(std::forward<Args>(args)...));
    }
    template <class D>
    static Opened<D> queue(Turn turn, Opened<D> dialog) {
        enqueue(turn, dialog);
        return dialog;
    }

    // Promotions and adverts, which give way when the dialog engine is told to drop them.
    static const std::span<const DialogClass> ADS_DIALOGS;

    // The system's own: DialogSystem.cpp
    static Opened<ui::dialogs::ChromeUIDialog> openChrome(Opened<ui::dialogs::ChromeUIDialog> dialog);
    static Opened<ui::dialogs::GameDialog> openPayTableDialog(Opened<ui::dialogs::GameDialog> dialog);
    static Opened<ui::dialogs::alert::AlertDialog> openAlert(std::string message, std::string buttonText = {},
                                                             bool priority = false, bool multiline = false);
    static void openIAPBlockDialog(std::string message);
    static Opened<ui::dialogs::alert::VarDialog> openVar(std::string header, std::string body,
                                                         std::vector<ui::dialogs::alert::VarButton> buttons,
                                                         bool showCloseButton = false);
    static Opened<ui::dialogs::status::StatusDialog> openStatus(std::string message);
    static Opened<ui::dialogs::update::UpdateDialog> openUpdate(bool optional, std::string changeLog);
    static void openGDPR(std::string url);
    static Opened<ui::dialogs::faq::IFaqDialog> openFaq();
    static Opened<ui::dialogs::error::ErrorDialog> openError(ui::dialogs::error::ErrorDialogProperties properties);
    static Opened<ui::dialogs::reportproblem::ReportProblemDialog> openErrorReport();
    static Opened<ui::dialogs::error::NativeXReportDialog> openNativeXReportDialog();
    static Opened<ui::dialogs::error::TrialPayReportDialog> openTrialPayReportDialog();
    // These two restart the game into the account that has signed in. The first opens nothing while that login is off.
    static Opened<ui::dialogs::fb::FbLoadingDialog> openFBLoadingDialog(bool awardCoinsForConnect = true);
    static Opened<ui::dialogs::apple::AppleSignInDialog> openAppleSignInLoadingDialog();
    static Opened<ui::dialogs::gamecircle::GameCircleNagDialog> openGameCircleNag(std::string message = {});
    static Opened<ui::dialogs::loading::LoadingDialog> openLoading(std::string id = {});
    static Opened<ui::dialogs::loading::MessageLoadingDialog> openMessageLoading(std::string message);
    static Opened<ui::dialogs::loading::ProgressLoadingDialog> openProgressLoading(std::string message);
    static Opened<ui::dialogs::loading::CancelLoadingDialog> openCancelLoading(std::string message);
    static Opened<ui::dialogs::connection::RetryStatusDialog> openRetryStatus();
    static Opened<ui::dialogs::connection::RetryConnectionDialog> openRetryConnection(std::string message = {},
                                                                                      std::string buttonLabel = {},
                                                                                      bool enableReportError = false,
                                                                                      std::string titleString = {},
                                                                                      std::string noteString = {});
    // These three are queued once their picture has come. One whose picture fails closes unseen, as dismissed.
    static Opened<ui::dialogs::sale::SalesDialog> openSalesDialog(std::string url);
    static Opened<ui::dialogs::sale::SalesDialog> openWhatsNewDialog(std::string url);
    static Opened<ui::dialogs::sale::SalesDialog> openCrosspromoDialog(std::string adImgUrl);
    static Opened<ui::dialogs::hostwelcome::BaseHostWelcomeDialog> openHostWelcomeDialog();

    // Machines and their screen: DialogMachine.cpp
    static Opened<paytable::views::LobbyInfoDialog> openLobbyInfoDialog();

    // Free spins and reel features: DialogFreeSpins.cpp
    static Opened<::machine::component::tapmenow::RewardVideoTapMeDialog> openRewardVideoTapMeDialg(
        std::int64_t crAmount, std::int64_t videoAmount);

    // Celebrations and rewards: DialogRewards.cpp
    static Opened<ui::dialogs::PopupDialog> openLevelUp(const data::LevelData& levelUpData);
    static Opened<ui::dialogs::endfreespin::EndFreeSpinDialog> openEndFreeSpins(int freeSpins, std::int64_t payout);
    // These two take the pictures of their symbols at once.
    static Opened<ui::dialogs::fiverow::FiveRowDialog> openFiveRow(const ::machine::MachineSymbol& symbol);
    static Opened<ui::dialogs::prizewheel::PrizeWheelDialog> openPrizeWheel(
        const std::vector<const ::machine::MachineSymbol*>& symbolList,
        const data::CollectionUserMachineProgress& machineProgress, const ::machine::MachineSymbol& targetSymbol,
        std::shared_ptr<zel::sound::SoundItem> targetSymbolSfx, double reelOffset);
    static Opened<doubleyourwin::views::DoubleYourWinDialog> openDoubleYourWinDialog(
        doubleyourwin::models::DoubleYourWinDialogVM vm);
    static Opened<ui::dialogs::dailyreward::DailyRewardDialog> openDailyReward(const base::Value& dailyReward);
    static Opened<ui::dialogs::resume::ResumeBonusDialog> openResumeBonus(const base::Value& udata);
    static Opened<ui::dialogs::mysteryack::MysteryAckDialog> openMysteryAck(const base::Value& mysteryAckData);
    static Opened<ui::dialogs::onload::OnloadDialog> openOnload(std::string message, std::int64_t coinAmount);
    static Opened<ui::dialogs::newmachine::NewMachineDialog> openNewMachine(
        std::shared_ptr<data::PlayableMachineThemeData> themeData);
    static Opened<ui::dialogs::buycredit::AnnounceBuyCreditDialog> openAnnounceBuyCredit(std::int64_t buyAmount,
                                                                                         bool addedToBalance = true,
                                                                                         bool priority = false);
    static Opened<ui::dialogs::buycredit::AnnounceBuyPrizesDialog> openAnnounceBuyPrizes(int machineId, int addedPrizes,
                                                                                         bool priority = false,
                                                                                         bool debugDialog = false);

    // Settings: DialogSettings.cpp
    static Opened<settings::SettingsDialog> openSettingsDialog(bool isMachineView);

    // Staff tools: DialogDebug.cpp
    static void openDebugInfo();
    static Opened<ui::dialogs::debug::NumericStepperDialog> openNumericStepper(std::string message, int number);
    static void openTextStyleTestDialog();

private:
    static void enqueue(Turn turn, std::shared_ptr<zel::ui::dialog::DisplayDialog> dialog);
};

}  // namespace client
