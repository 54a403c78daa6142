/*
 * Creates sound items, plays them and moves their volumes forward with each tick. Played items
 * stand in a list until they complete, are removed or the engine stops. Two kinds of fade exist:
 * an engine-wide one between 0 and 1, which is multiplied by the maximum volume, and the fades of
 * single items, with which one sound can silence the others while it plays. For the second kind an
 * item remembers its earlier volume, and NaN means that it remembers none.
 */
#include "zel/sound/SoundEngine.h"

#include <algorithm>
#include <cmath>

#include "Log.h"
#include "base/ClassName.h"
#include "base/Random.h"
#include "platform/sound/Sound.h"
#include "zel/sound/SoundItemStreamed.h"

namespace zel::sound {

void SoundEngine::setUp() {
    _tickProvider.tickSignal.add(this, &SoundEngine::tick);
}

std::shared_ptr<SoundItem> SoundEngine::playQuickSfx(const SoundAsset& soundClass, double volume, int playCount) {
    auto item = createItemFromClass(soundClass, volume, playCount);
    item->play();
    return item;
}

std::shared_ptr<SoundItem> SoundEngine::playQuickRandomSfx(std::span<const SoundAsset> soundList, double volume,
                                                           int playCount) {
    // The list must hold at least one sound, as the index is used unchecked.
    const std::size_t index = base::randomBelow(soundList.size());
    return playQuickSfx(soundList[index], volume, playCount);
}

std::shared_ptr<SoundItem> SoundEngine::createItem(std::shared_ptr<Sound> sound, double volume, int playCount) {
    auto item = base::create<SoundItem>(*this, std::move(sound), volume, playCount);
    item->soundID = base::className(*item->getSound());
    return item;
}

std::shared_ptr<SoundItem> SoundEngine::createItemFromClass(const SoundAsset& soundClass, double volume,
                                                            int playCount) {
    auto item = createItem(soundClass.create(), volume, playCount);
    // Replaces the name that createItem took from the sound object, so the item is known by its
    // asset's class.
    item->soundID = soundClass.className;
    // A missing sound is only logged; the caller still gets an item.
    if (!item->getSound()->isLoaded()) Log::warn(this, "The program has no such sound", "id", item->soundID);
    return item;
}

std::shared_ptr<SoundItemStreamed> SoundEngine::createStreamedItem(const std::string& url, double volume, int playCount,
                                                                   double pan) {
    return base::create<SoundItemStreamed>(*this, url, volume, playCount, pan);
}

std::shared_ptr<SoundItem> SoundEngine::registerItem(std::shared_ptr<SoundItem> item) {
    // Sets the item's engine but doesn't list it; that happens when it is played.
    item->setSoundEngine(*this);
    return item;
}

void SoundEngine::removeItem(SoundItem& item) {
    item.signalComplete.remove(this, &SoundEngine::itemCompleteH);
    unlist(item);
}

void SoundEngine::setEnabled(bool enabled, double fadeTime) {
    if (enabled == _enabled) return;
    if (enabled) {
        // Channels are made before the fade begins, so that they exist when it raises their
        // volume.
        for (const auto& item : _itemList) item->createChannel(getVolume(), true, true);
    }
    fadeTo(enabled ? 1 : 0, fadeTime);
    // Set last, because fadeTo reads the old value as its starting point: enabling with no fade
    // under way goes from 0 to 1.
    _enabled = enabled;
}

void SoundEngine::fadeTo(double volume, double fadeTime, double originalVolume) {
    // The fade runs below the maximum volume: it does not start with that, or all would grow louder first.
    if (originalVolume == -1) originalVolume = _tween ? _tween->getValue() : _enabled;
    _tween = anim::GameTween::fromTo(originalVolume, volume, fadeTime);
    // Applies the starting volume at once instead of at the next tick.
    tick(0);
}

double SoundEngine::getVolume() const {
    if (_tween) return _tween->getValue();
    return _enabled ? _maxVolume : 0;
}

void SoundEngine::allItemsFadeOut() {
    for (const auto& item : _itemList) {
        // What is silent already, since others faded it out, returns to the volume that it had before them.
        const double volume = item->_tween ? item->_tween->getEndValue() : item->getVolume();
        // A volume of 0 doesn't replace a remembered one. An item at 0.6 that is faded out twice
        // stores 0.6 the first time and keeps it the second.
        if (volume != 0 || std::isnan(item->getLastVolume())) item->setLastVolume(volume);
        item->setVolume(0, _fadeDuration);
    }
}

void SoundEngine::allItemsFadeIn() {
    for (const auto& item : _itemList) {
        // Items that are fading to their stop, and those with nothing remembered, are left alone.
        if (item->isFadeStopping() || std::isnan(item->getLastVolume())) continue;
        item->setVolume(item->getLastVolume(), _fadeDuration);
        item->setLastVolume(std::numeric_limits<double>::quiet_NaN());
    }
}

void SoundEngine::stop() {
    _isStoppping = true;
    // Stopping an item can run listeners that change the list, so the loop goes over a copy. The
    // clear at the end also drops whatever was listed meanwhile.
    const auto items = _itemList;
    for (const auto& item : items) {
        item->signalComplete.remove(this, &SoundEngine::itemCompleteH);
        item->stop();
    }
    _isStoppping = false;
    _itemList.clear();
}

void SoundEngine::tick(double dt) {
    if (_tween) {
        _tween->tick(dt);
        const double volume = _tween->getValue();
        // Halfway through a fade, with a maximum of 0.8, items get 0.5 * 0.8 = 0.4.
        for (const auto& item : _itemList) item->setGlobalVolume(volume * _maxVolume);
        if (_tween->isComplete()) {
            Log::debug(this, "tween done ", volume, _itemList.size());
            // Once the engine has faded to silence its items are paused rather than ended, so they
            // stay in the list.
            if (volume == 0) {
                for (const auto& item : _itemList) item->pause();
            }
            _tween.reset();
        }
    }
    // Items may end, start and fade others in this step, and even step the engine again.
    auto items = std::exchange(_ticked, {});
    // The copy holds the items alive through the loop. Its storage is kept from tick to tick; a
    // nested tick finds the member empty and fills a list of its own.
    items.assign(_itemList.begin(), _itemList.end());
    for (const auto& item : items) item->tick(dt);
    items.clear();
    _ticked = std::move(items);
}

void SoundEngine::playItem(const std::shared_ptr<SoundItem>& item) {
    prepare(*item);
    item->createChannel(getVolume());
    item->signalComplete.add(this, &SoundEngine::itemCompleteH, {.delayAdd = true});
    _itemList.push_back(item);
}

void SoundEngine::playItemWhileFadingOutOther(const std::shared_ptr<SoundItem>& item, double fadeDuration) {
    prepare(*item);
    // Kept beyond this call: allItemsFadeIn uses the same duration when the solo item completes.
    _fadeDuration = fadeDuration;
    // Runs before the item is listed, so the new item isn't faded out with the others.
    allItemsFadeOut();
    item->createChannel(getVolume());
    item->signalComplete.add(this, &SoundEngine::soloItemCompleteH, {.delayAdd = true});
    _itemList.push_back(item);
    item->setLastVolume(item->getVolume());
}

// An earlier run ends. One that had got no voice can't, and is still listed.
void SoundEngine::prepare(SoundItem& item) {
    item.stop();
    // The callers list the item again afterwards; without this an item that is still listed would
    // be there twice and tick twice as fast.
    unlist(item);
    item.begin();
}

void SoundEngine::unlist(const SoundItem& item) {
    std::erase_if(_itemList, [&](const auto& listed) { return listed.get() == &item; });
}

// A listener before this one may have started the item again: then it stays.
void SoundEngine::itemCompleteH(SoundItem& item) {
    if (item.isComplete()) unlist(item);
}

void SoundEngine::soloItemCompleteH(SoundItem& item) {
    // If the item was started again it is still playing, so the others stay faded out.
    if (!item.isComplete()) return;
    // Unlisted before the fade-in, which would otherwise set the volume of the finished item too.
    unlist(item);
    allItemsFadeIn();
}

}  // namespace zel::sound
