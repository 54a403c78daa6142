#pragma once
#include "Vocabulary.h"
#include "main/loading/IProgressLoader.h"

namespace client::loading::models {

// What must have loaded before the first screen shows. Once the application has started, nothing joins it any more.
class AppStartLoadModel : public Object {
public:
    void addProgressLoaderItem(std::shared_ptr<IProgressLoader> loader);
    double getTotalLoadProgress() const;  // 1 without any loader
    bool isComplete() const { return getTotalLoadProgress() == 1; }
    void destroy();  // forgets its loaders

    Signal<> signalAllComplete;
    bool appStarted = false;

private:
    std::vector<std::shared_ptr<IProgressLoader>> _loaders;
};

}  // namespace client::loading::models
