#pragma once
#include "main/stickers/vos/StickerVO.h"

namespace client::shop::vos {

// A sticker that the prize shop offers at the moment, alone or as a bundle of all that are left. Prices are in gems.
struct PurchaseStickersVO {
    bool isSoldOut() const { return amountLeft <= 0 || price <= 0; }

    Sticker stickerVO;  // never null
    int price = 0;
    int amountUserHas = 0;
    int amountLeft = 0;
    int itemsLeftPrice = 0;
    int multipleBuyNum = 0;  // in the bundle
};

}  // namespace client::shop::vos

using client::shop::vos::PurchaseStickersVO;
