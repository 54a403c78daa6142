/*
 * Brings a line of the tutorial from request to voice. The first command silences the line before
 * it and sends the new one on, as PLAY or, if it has to wait, as DELAY_SOUND_PLAY. The delayed
 * command counts the time and then dispatches PLAY itself. The last one speaks, if sound effects
 * are on. The line travels by reference through all of this and is not copied.
 */
#pragma once
#include "main/cheststutorial/events/ChestTutorialSoundEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/voiceover/VoiceOver.h"
#include "rigwork/Context.h"

namespace client::cheststutorial::commands {

// The hostess says one thing at a time, and nothing if there is no pack with her voice.
class ChestTutorialPlaySoundEnumCommand : public Command {
public:
    ChestTutorialPlaySoundEnumCommand(const ChestTutorialSoundEvent& event, ChestTutorialModel& tutorial,
                                      voiceover::VoiceOver& voice, EventDispatcher& eventBus)
        : _line(event.chestTutorialSoundEnum), _tutorial(tutorial), _voice(voice), _eventBus(eventBus) {}

    void execute() override {
        if (_tutorial.assetSourceID.empty()) return;
        // The model keeps the address of the line, so a line has to outlive this command. The same
        // line asked for twice is hushed and begins anew.
        const auto* const last = std::exchange(_tutorial.currentChestTutorialSoundEnum, &_line);
        if (last) _voice.hush(_tutorial.assetSourceID, last->fileName);
        // A delayTime of 0 without waitsForDialogs plays at once; either a delay of 2 or the flag
        // alone takes the other way.
        const bool waits = _line.delayTime > 0 || _line.waitsForDialogs;
        _eventBus.dispatchEvent(ChestTutorialSoundEvent(
            waits ? ChestTutorialSoundEvent::DELAY_SOUND_PLAY : ChestTutorialSoundEvent::PLAY, _line));
    }

private:
    const ChestTutorialSoundEnum& _line;
    ChestTutorialModel& _tutorial;
    voiceover::VoiceOver& _voice;
    EventDispatcher& _eventBus;
};

// A line that has to wait is dropped when she is asked for another.
class ChestTutorialDelayedSoundPlayCommand : public Command {
public:
    ChestTutorialDelayedSoundPlayCommand(const ChestTutorialSoundEvent& event,
                                         const ui::dialogs::CHDialogEngine& dialogs, TickProvider& ticks,
                                         EventDispatcher& eventBus, Context& context)
        : _line(event.chestTutorialSoundEnum),
          _dialogs(dialogs),
          _ticks(ticks),
          _eventBus(eventBus),
          _context(context) {}

    void execute() override {
        // The work goes on after execute returns, so the context has to keep the command alive
        // until it is released.
        _context.detain(*this);
        _ticks.tickSignal.add(this, [this](double dt) { tick(dt); });
        // The request that led here may still be under way. Added at once, this listener could
        // hear that same request and drop its own line.
        _eventBus.add(ChestTutorialSoundEvent::PLAY_ENUM, this, [this] { _context.release(*this); },
                      {.delayAdd = true});
    }

private:
    void tick(double dt) {
        // Time with a dialog open isn't counted, but what was counted before is kept. With a
        // delayTime of 2, one second, then a dialog for five, then one more second makes the line
        // play after about seven.
        if (_line.waitsForDialogs && !_dialogs.isEmpty()) return;
        _waited += dt;
        if (_waited < _line.delayTime) return;
        // The release may give up the last owner of this command. The hold keeps it alive for the
        // dispatch, which still reads _eventBus and _line.
        const Hold hold(*this);
        _context.release(*this);
        _eventBus.dispatchEvent(ChestTutorialSoundEvent(ChestTutorialSoundEvent::PLAY, _line));
    }

    const ChestTutorialSoundEnum& _line;
    const ui::dialogs::CHDialogEngine& _dialogs;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    Context& _context;
    double _waited = 0;
};

class ChestTutorialPlaySoundCommand : public Command {
public:
    ChestTutorialPlaySoundCommand(const ChestTutorialSoundEvent& event, const ChestTutorialModel& tutorial,
                                  const SFXEngine& effects, voiceover::VoiceOver& voice)
        : _line(event.chestTutorialSoundEnum), _tutorial(tutorial), _effects(effects), _voice(voice) {}

    void execute() override {
        // Asked only when the line is due, so a switch turned off during the delay still silences
        // it.
        if (_effects.isEnabled()) _voice.say(_tutorial.assetSourceID, _line.fileName);
    }

private:
    const ChestTutorialSoundEnum& _line;
    const ChestTutorialModel& _tutorial;
    const SFXEngine& _effects;
    voiceover::VoiceOver& _voice;
};

}  // namespace client::cheststutorial::commands
