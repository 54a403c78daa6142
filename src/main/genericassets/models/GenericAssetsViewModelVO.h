/*
 * Bundles the textures, fonts, style rows and button styles that a view reads, with the pack's id.
 */
#pragma once
#include "main/genericassets/helpers/GenericAssetsButtonStyleApplicator.h"
#include "main/genericassets/models/GenericAssetsModelVO.h"
#include "main/genericassets/models/IGenericAssetSource.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/styling/TextureGroupStylingInfoProvider.h"

namespace client::genericassets::models {

// All that a view needs of a loaded pack. GenericLayoutProviderFactory puts it together.
struct GenericAssetsViewModelVO {
    // Null if the view stands for no offer or the like; the dialog mediator then skips its offer
    // check.
    std::shared_ptr<const IGenericAssetSource> source;
    GenericAssetsModelVO::Fonts bitmapFonts;
    // Shared with the pack, whose destroy() ends the group for every holder.
    std::shared_ptr<TextureGroup> textureGroup;
    zel::styling::StylingHelpers styling;
    zel::styling::StyleSheet styleSheet;
    helpers::GenericAssetsButtonStyleApplicator buttonStyleSheetApplicator;
    std::shared_ptr<const zel::styling::TextureGroupStylingInfoProvider> stylingInfo;
    std::string assetID;
};

}  // namespace client::genericassets::models
