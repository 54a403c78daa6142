/*
 * Binds the events of the chest tutorial to the commands that answer them, and its views to their
 * mediators. wireTutorial() is the entry: it registers the shared model, the start-up and box
 * events, the hostess and the sounds, then hands over to wireSteps() for the staged tutorial and
 * to wireHints() for the one-off hints. No tutorial logic runs here; a step or hint whose binding
 * is dropped is simply no longer started by its event.
 */
#include "machine/events/MachineEvent.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/PreloadInitEvent.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/cheststutorial/commands/ChestTutorialBootVarsCommands.h"
#include "main/cheststutorial/commands/ChestTutorialLifecycleCommands.h"
#include "main/cheststutorial/commands/ChestTutorialSoundCommands.h"
#include "main/cheststutorial/commands/ChestTutorialStartUpOnUpdateCommand.h"
#include "main/cheststutorial/commands/StartStageCommand.h"
#include "main/cheststutorial/commands/staged/WaitingStageCommands.h"
#include "main/cheststutorial/commands/unstaged/HintCommands.h"
#include "main/cheststutorial/commands/unstaged/TournamentHintCommands.h"
#include "main/cheststutorial/mediators/TutorialHUDUIMediator.h"
#include "main/cheststutorial/mediators/TutorialHintUIMediators.h"
#include "main/quests/events/QuestEvent.h"

namespace client {

namespace {

using namespace cheststutorial;

// Nine events activate a stage each, and a tenth reports completion. A new stage needs an event
// and a command of its own, paired here.
void wireSteps(Wiring& w) {
    using namespace commands::staged;
    using events::ChestStagedTutorialEvent;
    w.on<ChestTutorialActivateStageMachinePickCommand>(ChestStagedTutorialEvent::STAGE_MACHINEPICK_ACTIVATE);
    w.on<ChestTutorialActivateStageWelcomeCommand>(ChestStagedTutorialEvent::STAGE_WELCOME_ACTIVATE);
    w.on<ChestTutorialActivateStageGotBoxCommand>(ChestStagedTutorialEvent::STAGE_GOTBOX_ACTIVATE);
    w.on<ChestTutorialActivateStageBakingBoxCommand>(ChestStagedTutorialEvent::STAGE_BAKINGBOX_ACTIVATE);
    w.on<ChestTutorialActivateStageGotPrizesCommand>(ChestStagedTutorialEvent::STAGE_GOTPRIZES_ACTIVATE);
    w.on<ChestTutorialActivateStageIntroducingCardCommand>(ChestStagedTutorialEvent::STAGE_INTRODUCINGCARD_ACTIVATE);
    w.on<ChestTutorialActivateStageIntroducingPrizeCommand>(ChestStagedTutorialEvent::STAGE_INTRODUCINGPRIZE_ACTIVATE);
    w.on<ChestTutorialActivateStageInfoStepCommand>(ChestStagedTutorialEvent::STAGE_INFOSTEP_ACTIVATE);
    w.on<ChestTutorialActivateStageLegacyPrizeToggleCommand>(ChestStagedTutorialEvent::STAGE_LEGACYTOGGLE_ACTIVATE);
    // One completion event serves all the stages, so the binding does not tell which of them has
    // ended. The command needs its qualifier because only the staged namespace is opened in this
    // function.
    w.on<commands::ChestTutorialStageCompletedCommand>(ChestStagedTutorialEvent::STAGE_COMPLETED);
}

// Most of these bindings listen to events of other features, such as quests, benefits and
// leaderboards, so a change to when those are sent also changes when a hint may come.
void wireHints(Wiring& w) {
    using namespace commands::unstaged;
    w.on<ChestTutorialUnStagedHintCompleteCommand>(events::ChestTutorialUnStagedEvent::UNSTAGED_HINT_COMPLETE);
    w.on<ChestTutorialUnstagedTabPageQuestsOpenCommand>(benefit::BenefitDialogEvent::OPENED);
    // The same event is bound to two commands, here and on the next line. Whoever changes when it
    // is sent must look at both.
    w.on<ChestTutorialUnstagedQuestDialogOpenCommand>(quests::events::QuestDialogEvent::OPENED);
    w.on<ChestTutorialUnstagedAnyGameQuestDialogOpenCommand>(quests::events::QuestDialogEvent::OPENED);
    w.on<ChestTutorialUnstagedLobbyButtonOpenCommand>(HomeButtonTutorialEvent::ATTEMPT);
    w.on<LeaderboardTutorialUnstagedIntroducingLbCommand>(LeaderboardTutorialEvent::SHOW_BUTTON_INTRO);
    w.on<LeaderboardTutorialUnstagedProfileCommand>(LeaderboardTutorialEvent::SHOW_PROFILE_TUTORIAL);
    w.on<LeaderBoardTutorialUnstagedDailyCommand>(leaderboard::events::LeaderDialogEvent::OPENED);
    w.mediate<TutorialHintUI, mediators::TutorialHintUIMediator>();
}

}  // namespace

void wireTutorial(Wiring& w) {
    using namespace cheststutorial::commands;
    using common::bootvars::BootvarsEvent;
    w.single<ChestTutorialModel>();

    // A log-in, a machine, and a restart
    w.on<ChestTutorialProcessBootVarsCommand>(BootvarsEvent::PROCESS);
    // Kept apart from PROCESS, in which the features take their keys: this event comes once the
    // version is known to be good.
    w.on<ChestTutorialPostBootVarsInitPreloadCommand>(BootvarsEvent::POST_BOOTVARS_INIT);
    // Start-up work hangs on quest updates as well as on the end of the preload below. Nothing
    // here fixes which of the two events comes first.
    w.on<ChestTutorialStartUpOnUpdateCommand>(quests::events::QuestEvent::IS_UPDATED);
    w.on<ChestTutorialStartUpPostPreloadInitCommand>(app::events::PreloadInitEvent::POST);
    w.on<ChestTutorialMachineLoadCompleteCommand>(MachineEvent::LOAD_COMPLETE);
    w.on<ChestTutorialBoxOnItsWayCommand>(chests::events::PrizeBoxEvent::FLY_TO_TRAY_STARTED);
    // A box may arrive with or without a sound of its event's name, and both arrivals run the same
    // command. Without the second binding, a silent arrival would not reach it.
    w.on<ChestTutorialBoxArrivedCommand>(chests::events::PrizeBoxEvent::FLY_TO_TRAY_FINISHED);
    w.on<ChestTutorialBoxArrivedCommand>(chests::events::PrizeBoxEvent::FLY_TO_TRAY_FINISHED_SILENT);
    w.on<ChestTutorialAppResetCommand>(app::events::AppEvent::SOFT_RESET);

    // The hostess
    w.mediate<cheststutorial::views::TutorialHUDUI, cheststutorial::mediators::TutorialHUDUIMediator>();
    // The view adds nothing to BaseTutorialUI. Being a type of its own is what lets it have a
    // mediator of its own.
    w.mediate<cheststutorial::views::LegacyPrizeToggleTutorialUI,
              cheststutorial::mediators::LegacyPrizeToggleTutorialUIMediator>();
    w.on<ChestTutorialPlaySoundEnumCommand>(ChestTutorialSoundEvent::PLAY_ENUM);
    w.on<ChestTutorialDelayedSoundPlayCommand>(ChestTutorialSoundEvent::DELAY_SOUND_PLAY);
    w.on<ChestTutorialPlaySoundCommand>(ChestTutorialSoundEvent::PLAY);

    wireSteps(w);
    wireHints(w);
}

}  // namespace client
