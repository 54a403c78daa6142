#include "main/shop/commands/ShopProcessInitDataCommand.h"

namespace client {

void wireShop(Wiring& w) {
    using namespace shop;
    w.single<ShopModel>();
    w.on<commands::ShopProcessInitDataCommand>(data::InitDataEvent::PROCESS);
}

}  // namespace client
