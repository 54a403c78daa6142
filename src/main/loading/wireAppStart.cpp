#include "main/loading/models/AppStartLoadModel.h"
#include "rigwork/Wiring.h"

namespace client {

void wireAppStart(rigwork::Wiring& w) {
    w.single<loading::models::AppStartLoadModel>();
}

}  // namespace client
