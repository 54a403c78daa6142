/*
 * Keeps the record of seen hints as one JSON object in the store. load() rebuilds the model's map
 * from it and saves the result at once; after later changes to the map, save() has to be called.
 */
#include "main/cheststutorial/models/HintsCookie.h"

#include "base/Json.h"
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"

namespace client::cheststutorial::models {

void HintsCookie::load(ChestTutorialModel& model, zel::data::IPersistanceManager& store) {
    const std::string text = store.getData(ChestTutorialModel::UNSTAGED_LOCAL_HINTS_COOKIE_STR_NAME, "").text();
    const std::optional<Value> parsed = base::json::parse(text);
    // Empty text is what the store gives when it holds nothing, and is not worth a log entry.
    if (!parsed && !text.empty()) Log::debug(typeid(HintsCookie), "error parsing cookie error: ", text);
    const Value stored = parsed.value_or(Value());
    model.unstagedLocalHints.clear();
    for (const auto& [name, isSeen] : stored.members()) model.unstagedLocalHints[name] = isSeen.toBool();
    // try_emplace leaves a stored true as it is and adds false only for names not found.
    for (const auto* hint : ChestTutorialUnStagedLocalHintsEnum::LIST) {
        model.unstagedLocalHints.try_emplace(hint->nameID, false);
    }
    save(model, store);
}

void HintsCookie::save(const ChestTutorialModel& model, zel::data::IPersistanceManager& store) {
    Value hints = Value::object();
    for (const auto& [name, isSeen] : model.unstagedLocalHints) hints.set(name, isSeen);
    store.setData(ChestTutorialModel::UNSTAGED_LOCAL_HINTS_COOKIE_STR_NAME, base::json::write(hints));
}

}  // namespace client::cheststutorial::models
