/*
 * Gives the answers of an advert item that has no adverts of its own, and mutes the program around
 * one that has sound.
 */
#include "main/ads/AdItem.h"

#include "main/Core.h"
#include "main/audio/AudioEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"

namespace client::ads {

using audio::AudioEvent;

Promise<bool> AdItem::hasAd(const std::string& /*placement*/) const {
    const Deferred<bool> answer;
    answer.resolve(false);
    return answer.promise();
}

bool AdItem::canShowAd(const std::string& /*placement*/) const {
    // Also false while there is no user data yet.
    return Core::userData && !Core::userData->getPlayerData().isPayingUser();
}

void AdItem::disableSnd() {
    _isSndDisabled = true;
    Core::eventBus->dispatchEvent(AudioEvent(AudioEvent::DISABLE_AUDIO));
}

void AdItem::renableSnd() {
    // The flag is cleared as it is read, so a call without a disableSnd before it sends nothing.
    if (std::exchange(_isSndDisabled, false)) Core::eventBus->dispatchEvent(AudioEvent(AudioEvent::ENABLE_AUDIO));
}

}  // namespace client::ads
