#include "main/common/purchasing/managers/keys/KeysModel.h"

namespace client {

void wirePurchasing(Wiring& w) {
    w.single<KeysModel>();
}

}  // namespace client
