#pragma once
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "rigwork/Context.h"

namespace client::cheststutorial::commands::unstaged {

// Shows one hint where it is due, until the player has done what it points at, or has at least touched the screen. One
// that goes unseen, with its dialog for instance, comes again.
class HintCommand : public Command {
public:
    using Hint = ChestTutorialUnStagedLocalHintsEnum;

protected:
    HintCommand(const Hint& hint, ChestTutorialModel& tutorial, EventDispatcher& eventBus, Context& context)
        : _hint(hint), _tutorial(tutorial), _eventBus(eventBus), _context(context) {}

    bool isNew() const { return !_tutorial.hasSeen(_hint.nameID); }
    bool isDue() const { return isNew() && !_tutorial.stagesActive(); }
    void show();
    void completeAtTouch();
    void complete();  // for good
    virtual void end() { _context.release(*this); }

    const Hint& _hint;
    ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::cheststutorial::commands::unstaged
