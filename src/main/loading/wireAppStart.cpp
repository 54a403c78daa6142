#include "Vocabulary.h"
#include "main/loading/models/AppStartLoadModel.h"

namespace client {

void wireAppStart(Wiring& w) {
    w.single<loading::models::AppStartLoadModel>();
}

}  // namespace client
