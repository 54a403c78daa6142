/*
 * Turns one cue of the configuration into lists of playlists to stop, select and duck, and carries
 * them out on demand. The constructor resolves the ids once, so run() needs no lookup; it holds
 * plain pointers, so the playlists must outlive the trigger. run() does not test the mask: that is
 * left to the caller.
 */
#include "machine/component/spinmusic/xmlplayer/SoundTrigger.h"

#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::spinmusic::xmlplayer {

namespace {

using playlist::PlayList;

std::vector<PlayList*> namedIn(const XmlSection& action, const PlayListLookup& playLists) {
    std::vector<PlayList*> named;
    for (const std::string& id : action.attribute("id").texts()) {
        if (const auto found = playLists.find(id); found != playLists.end()) named.push_back(found->second);
    }
    return named;
}

PlayList::Duck readDuck(const XmlSection& xml) {
    PlayList::Duck duck;
    xml["fadeDurationSeconds"].readFinite(duck.fadeDurationSeconds);
    xml["fadeVolume"].readFinite(duck.fadeVolume);
    xml["fadeOutDelaySeconds"].readFinite(duck.fadeOutDelaySeconds);
    xml["fadeOutDuration"].readFinite(duck.fadeOutDurationSeconds);
    duck.stopOnDuckComplete = xml["stopOnDuckComplete"].flag();
    return duck;
}

}  // namespace

SoundTrigger::SoundTrigger(const XmlSection& xml, const PlayListLookup& playLists) {
    // First and last attribute are the same when there is one or none, so a trigger with nothing
    // but its id keeps an empty mask.
    const bool hasConditions = xml.node().first_attribute() != xml.node().last_attribute();
    if (hasConditions) _mask = SpinResultComponent::createMaskedPropertiesFromXML(xml);

    for (const XmlSection& action : xml.children()) {
        for (PlayList* playList : namedIn(action, playLists)) {
            if (action.name() == "stopPlayList") {
                _stops.push_back(playList);
            } else if (action.name() == "selectPlayList") {
                _selects.emplace_back(playList, action.attribute("forceNextTrack").flag());
            } else if (action.name() == "duckPlayList") {
                _ducks.emplace_back(playList, readDuck(action));
            }
        }
    }
}

// Ducks come last so that they fade from the volume of the track that a select has just made
// active.
void SoundTrigger::run() const {
    for (PlayList* playList : _stops) playList->stop();
    for (const auto& [playList, forceNextTrack] : _selects) playList->select(forceNextTrack);
    for (const auto& [playList, duck] : _ducks) playList->duck(duck);
}

}  // namespace machine::component::spinmusic::xmlplayer
