/*
 * Reads the server's record of an offer and keeps it whole as the template for each later filling.
 * The constructor fills it without goods; updateDynamicData() then brings an end time, goods or
 * both, and fillIn() writes the goods into texts, button texts and button actions. isLoaded()
 * holds an offer back until its pack is there and, where the template needs an update, until one
 * has come.
 */
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

#include "base/Json.h"
#include "main/data/Record.h"

namespace client::playersegmentationoffers::models {

namespace {

using Actions = PlayerSegmentationOfferVO::Actions;

Actions readActions(const Value& sequence) {
    Actions actions;
    for (const Value& action : sequence.items()) actions.emplace_back(action);
    return actions;
}

std::string filled(std::string text, const auto& placeholders) {
    // The order of the placeholders counts: with "sku_1" first and standing for "coins_3",
    // "sku_10" would become "coins_30".
    for (const auto& [id, sku] : placeholders) text = base::text::replaceAll(std::move(text), id, sku);
    return text;
}

PlayerSegmentationOfferVO::Texts filledAll(const Value& templates, const auto& placeholders) {
    PlayerSegmentationOfferVO::Texts texts;
    for (const Value& entry : templates.items()) {
        texts[entry["id"].text()] = filled(entry["value"].text(), placeholders);
    }
    return texts;
}

bool needsUpdate(const Value& entries, const char* member) {
    return std::ranges::any_of(entries.items(), [&](const Value& entry) {
        const std::string text = entry[member].text();
        return text.find("sku_") != text.npos || text.find("{timer") != text.npos;
    });
}

}  // namespace

// Members are set in the order the header declares them, not the order here. The public ones must
// stay ahead of _record, since they read record before it is moved from, and
// _templateContainsDynamicData must stay last, since it is worked out from _record and
// _expiryTime.
PlayerSegmentationOfferVO::PlayerSegmentationOfferVO(Value record)
    : type(record["type"].text()),
      assetSourceID(record["assetSourceID"].text()),
      loadAssetsOnStartUp(record["loadAssetsOnStartUp"].flag()),
      activateActions(readActions(record["activateActionSequence"])),
      expireActions(readActions(record["expireActionSequence"])),
      _record(std::move(record)),
      _expiryTime(_record["expiryTime"].number(NAN)),
      _packagesLeft(data::toInt(_record["packagesLeft"])),
      _templateContainsDynamicData(containsDynamicData()) {
    for (const Value& button : _record["button_actions"].items()) {
        _actions.insert_or_assign(button["id"].text(), readActions(button["sequence"]));
    }
    fillIn({});
}

bool PlayerSegmentationOfferVO::containsDynamicData() const {
    // An end time is enough: such an offer waits for an update even if its texts show neither
    // goods nor a timer.
    return _expiryTime > 0 || needsUpdate(_record["text_replacements"], "value") ||
           needsUpdate(_record["button_text_replacements"], "value") ||
           std::ranges::any_of(_record["button_actions"].items(),
                               [](const Value& button) { return needsUpdate(button["sequence"], "sku"); });
}

void PlayerSegmentationOfferVO::updateDynamicData(const Value& update) {
    dynamicTextUpdated = true;
    if (update.has("expiryTime")) _expiryTime = update["expiryTime"].number(NAN);
    // Without "skus" the earlier goods and texts stay; an empty list instead clears the goods and
    // puts the templates back into the texts.
    if (!update.has("skus")) return;
    Placeholders placeholders;
    _skus.emplace();
    for (const Value& entry : update["skus"].items()) {
        if (entry["id"].text().empty()) continue;
        placeholders.emplace_back(entry["id"].text(), entry["value"].text());
        _skus->push_back(entry["value"].text());
    }
    // "sku_10" before "sku_1", which it begins with.
    std::ranges::stable_sort(placeholders, std::greater(), [](const auto& each) { return each.first.size(); });
    fillIn(placeholders);
}

// A button goes on selling what it sold if the update says nothing of it.
void PlayerSegmentationOfferVO::fillIn(const Placeholders& skus) {
    _texts = filledAll(_record["text_replacements"], skus);
    _buttonTexts = filledAll(_record["button_text_replacements"], skus);
    for (const Value& button : _record["button_actions"].items()) {
        Actions& actions = _actions[button["id"].text()];
        const std::span<const Value> templates = button["sequence"].items();
        for (std::size_t place = 0; place < std::min(actions.size(), templates.size()); ++place) {
            // Read from the template, as actions[place].sku has no placeholder left once an update
            // has filled it. If "sku_1" became "coins_3" and the next update leaves sku_1 out, the
            // filled sku equals before and "coins_3" stays.
            const std::string before = templates[place]["sku"].text();
            if (std::string sku = filled(before, skus); sku != before) actions[place].sku = std::move(sku);
        }
    }
}

Actions PlayerSegmentationOfferVO::actionsOf(const std::string& buttonID) const {
    const auto found = _actions.find(buttonID);
    return found == _actions.end() ? Actions() : found->second;
}

bool PlayerSegmentationOfferVO::isLoaded() const {
    if (_templateContainsDynamicData && !dynamicTextUpdated) return false;
    return genericAssetsModelVO && genericAssetsModelVO->isLoaded();
}

double PlayerSegmentationOfferVO::secondsLeft(std::int64_t serverTimeSec) const {
    // With an end at 1000 and the server at 940 this is 60; an end of 0 counts as none.
    return _expiryTime > 0 ? _expiryTime - static_cast<double>(serverTimeSec) : NAN;
}

bool PlayerSegmentationOfferVO::hasExpired(std::int64_t serverTimeSec) const {
    // At the very second of the end the offer is over; NaN compares false, so one without an end
    // does not expire.
    return secondsLeft(serverTimeSec) <= 0;
}

void PlayerSegmentationOfferVO::decrementPackagesRemaining() {
    // 5 becomes 4 and 2 becomes 1, where it stays; 0 is left alone.
    if (_packagesLeft != 0) _packagesLeft = std::max(1, _packagesLeft - 1);
}

std::string PlayerSegmentationOfferVO::debug() const {
    Value skus = Value::list();
    for (const std::string& sku : _skus.value_or(std::vector<std::string>())) skus.push(sku);
    return base::json::write(Value::object({{"offer", _record},
                                            {"skus", skus},
                                            {"expiryTime", _expiryTime},
                                            {"templateContainsDynamicData", _templateContainsDynamicData},
                                            {"dynamicTextUpdated", dynamicTextUpdated}}));
}

}  // namespace client::playersegmentationoffers::models
