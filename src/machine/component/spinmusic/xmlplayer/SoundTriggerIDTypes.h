/*
 * Holds the ids under which the spin music component looks up its own calls among the triggers of
 * a mode. They must match the id attribute of a soundTrigger element letter for letter, since an
 * id without an entry is passed over silently. Ids taken from events are looked up too, but are
 * not listed here.
 */
#pragma once

namespace machine::component::spinmusic::xmlplayer {

// The machine's calls to its music, as the sound triggers of a configuration name them.
struct SoundTriggerIDTypes {
    static constexpr const char* INITIALISE = "SoundTriggerIDTypes_INITIALISE";
    static constexpr const char* INITIALISE_PENDING_BONUS = "SoundTriggerIDTypes_INITIALISE_PENDING_BONUS";
    static constexpr const char* START_SPIN = "SoundTriggerIDTypes_START_SPIN";
    static constexpr const char* ALL_REELS_COMPLETED = "SoundTriggerIDTypes_ALL_REELS_COMPLETED";
    static constexpr const char* MACHINE_TURN_COMPLETE = "SoundTriggerIDTypes_MACHINE_TURN_COMPLETE";
    static constexpr const char* DUCK_ANTICIPATION = "SoundTriggerIDTypes_DUCK_ANTICIPATION";
    static constexpr const char* CANCEL_ANTICIPATION_DUCK_NOW = "SoundTriggerIDTypes_CANCEL_ANTICIPATION_DUCK_NOW";
    static constexpr const char* CANCEL_ANTICIPATION_DUCK = "SoundTriggerIDTypes_CANCEL_ANTICIPATION_DUCK";
    static constexpr const char* EARLY_STOP = "SoundTriggerIDTypes_EARLY_STOP";
};

}  // namespace machine::component::spinmusic::xmlplayer
