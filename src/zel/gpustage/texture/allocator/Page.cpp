/*
 * Makes a page's GPU texture and lets it go again. preRender() repeats make() until the page is
 * complete or the time is spent, and goes on from there next time; demandRawTexture() finishes the
 * work at once, without a limit. Each request for the texture renews the demand time, which keeps
 * a page wanted though its group is released, and cleanup() frees the texture of a page that is
 * not wanted.
 */
#include "zel/gpustage/texture/allocator/Page.h"

#include <algorithm>

#include "platform/drawing/Bitmap.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace zel::gpustage::texture::allocator {

namespace {

constexpr auto DEMAND_TIME = 1s;
constexpr auto POSTPONE_TIME = 2s;
constexpr int STRIP_PIXELS = 2048 * 256;

}  // namespace

Page::Page(TextureManager& manager, const TextureGroup& group, int width, int height)
    : _manager(manager), _group(group), _width(width), _height(height) {}

Page::~Page() {
    // Textures may outlive the page and must not keep a pointer to it.
    for (const Texture& texture : _textures) texture->setBaseTexture(nullptr);
}

void Page::addTexture(Texture texture) {
    texture->setBaseTexture(this);
    _textures.push_back(std::move(texture));
}

bool Page::isSpent(platform::Milliseconds stopTime) {
    return stopTime != 0ms && platform::Clock::now() >= stopTime;
}

bool Page::isGroupWanted() const {
    return !_group.isReleased();
}

bool Page::isWanted() const {
    if (_manager.isReleased() || _destroyMarked) return false;
    return isGroupWanted() || isInUse();
}

bool Page::isInUse() const {
    return platform::Clock::now() < _demandExpiry;
}

void Page::postpone() {
    _postponedUntil = platform::Clock::now() + POSTPONE_TIME;
}

bool Page::isPostponed() const {
    return platform::Clock::now() < _postponedUntil;
}

bool Page::preRender(platform::Milliseconds stopTime) {
    // True also for a page that is not wanted or is postponed, or it would hold up the pages after
    // it.
    if (_complete || !isWanted() || isPostponed()) return true;
    // make() runs at least once even if the time is already spent, so a page that is reached
    // always moves on.
    while (!make(stopTime)) {
        if (isSpent(stopTime)) return false;
    }
    // make() may also end by postponing the page, which then stays incomplete for a later try.
    _complete = !isPostponed();
    return !isSpent(stopTime);
}

void Page::cleanup() {
    // Marked first, so that isWanted() already refuses the page and its texture goes in this same
    // pass.
    if (isAbandoned()) _destroyMarked = true;
    if (_raw && !isWanted()) release();
}

void Page::release() {
    discardWork();
    if (_raw) _manager.destroyRawTexture(_raw);
    _raw.reset();
    // The next texture starts empty, so its upload must begin at row 0.
    _uploadedRows = 0;
    _complete = false;
    _demandExpiry = 0ms;
}

platform::gpu::Texture* Page::getRawTexture() {
    _demandExpiry = platform::Clock::now() + DEMAND_TIME;
    return _complete ? _raw.get() : nullptr;
}

platform::gpu::Texture* Page::demandRawTexture() {
    // Nobody would free what a destroyed group uploads.
    if (!_complete && !isPostponed() && !_group.isDestroyed()) {
        while (!make(0ms)) {
        }
        _complete = !isPostponed();
    }
    return getRawTexture();
}

platform::gpu::Texture* Page::rawTexture(platform::gpu::TextureFormat format) {
    if (!_raw) _raw = _manager.createRawTexture(_width, _height, format, this);
    return _raw.get();
}

bool Page::upload(const std::uint32_t* pixels, platform::Milliseconds stopTime) {
    platform::gpu::Texture* texture = rawTexture(platform::gpu::TextureFormat::BGRA);
    // A strip has 524,288 pixels: 256 rows at a width of 2048, 1024 rows at 512, and never less
    // than one row.
    const int strip = std::max(1, STRIP_PIXELS / _width);
    while (texture && _uploadedRows < _height) {
        const int rows = std::min(strip, _height - _uploadedRows);
        texture->upload(pixels + std::size_t(_uploadedRows) * std::size_t(_width), _uploadedRows, rows);
        _uploadedRows += rows;
        // After the last strip the answer is true even when time is up; before it, the next call
        // goes on from _uploadedRows.
        if (_uploadedRows < _height && isSpent(stopTime)) return false;
    }
    return true;
}

base::Value Page::getDebugInfo() const {
    return base::Value::object({{"demandExpireTime", base::Value(_demandExpiry.count()).toText() + ":" +
                                                         base::Value(platform::Clock::now().count()).toText()},
                                {"width", _width},
                                {"height", _height},
                                {"rawTexture", _raw != nullptr}});
}

base::Value Page::getLeakInfo() const {
    base::Value info = base::Value::object({{"type", typeName()}});
    const base::Value details = getDebugInfo();
    for (const auto& [key, value] : details.members()) info.set(key, value);
    info.set("textureGroup", _group.getId());
    return info;
}

}  // namespace zel::gpustage::texture::allocator
