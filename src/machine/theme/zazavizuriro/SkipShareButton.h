/*
 * Makes the two buttons that close or share a result, both through one private factory, so that
 * they differ only in picture and label.
 */
#pragma once
#include "machine/theme/zazavizuriro/Lettering.h"
#include "main/Core.h"
#include "main/ui/buttons/ExpandableQuadTextTextureButton.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace machine::theme::zazavizuriro {

// The way on from a bag of coins, and from the card game; and beside it the way to the player's friends.
struct SkipShareButton {
    // Reads "Skip" only where sharing is possible; without that choice there is nothing to skip,
    // and it reads "OK".
    static std::shared_ptr<IButton> createSkip(TextureGroup& machinePictures, std::shared_ptr<TextureGroup> textGroup) {
        return create(machinePictures, std::move(textGroup), "SkipShareButton",
                      client::Dialog::canShare() ? "Skip" : "OK");
    }
    // Does not ask canShare() itself, so whether to offer the button is left to the caller.
    static std::shared_ptr<IButton> createShare(TextureGroup& machinePictures,
                                                std::shared_ptr<TextureGroup> textGroup) {
        return create(machinePictures, std::move(textGroup), "ShareButton", "Share");
    }

private:
    static std::shared_ptr<IButton> create(TextureGroup& machinePictures, std::shared_ptr<TextureGroup> textGroup,
                                           const char* picture, const char* label) {
        using Button = client::ui::buttons::ExpandableQuadTextTextureButton;
        // Must be qualified, since the struct's own create hides base::create. The label is the
        // key of the translation, and capitals are applied after the lookup, to the translated
        // text.
        const auto button =
            base::create<Button>(std::move(textGroup), base::text::toUpper(Core::localString->load(label)),
                                 Button::Options{.up = machinePictures.getTextureId(picture),
                                                 .textStyle = Lettering::style(30, Lettering::PAPER, false),
                                                 .slices = {28, 20, 28, 20}});
        button->setPadding(40, 5, 40, 15);
        return button;
    }
};

}  // namespace machine::theme::zazavizuriro
