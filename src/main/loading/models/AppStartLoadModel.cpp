/*
 * Averages the progress of the loaders that the start waits for. Whenever one of them completes,
 * the average is taken anew, and signalAllComplete goes out if it is 1.
 */
#include "main/loading/models/AppStartLoadModel.h"

namespace client::loading::models {

void AppStartLoadModel::addProgressLoaderItem(std::shared_ptr<IProgressLoader> loader) {
    if (appStarted) {
        Log::debug(this, "could not add to app start as app is already started");
        return;
    }
    loader->signalComplete.add(this, [this] {
        if (isComplete()) signalAllComplete.dispatch();
    });
    _loaders.push_back(std::move(loader));
}

double AppStartLoadModel::getTotalLoadProgress() const {
    if (_loaders.empty()) return 1;
    double sum = 0;
    for (const auto& loader : _loaders) sum += loader->loadProgress();
    // Each loader weighs the same: 1 and 0.5 give 0.75.
    return sum / static_cast<double>(_loaders.size());
}

void AppStartLoadModel::destroy() {
    // The list is already empty while the old loaders are being unsubscribed.
    for (const auto& loader : std::exchange(_loaders, {})) loader->signalComplete.removeOwner(*this);
}

}  // namespace client::loading::models
