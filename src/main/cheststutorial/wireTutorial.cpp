#include "Vocabulary.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client {

void wireTutorial(Wiring& w) {
    w.single<ChestTutorialModel>();
}

}  // namespace client
