// The announcements of a win, from the least up. Durations are those of the count, in seconds.
#pragma once
#include "main/ui/dialogs/spinwin/anounce/AnnounceNumberDialog.h"

namespace client::ui::dialogs::spinwin::anounce {

// No more than the bet has come back: a small number, at once.
class AnnounceNegativeWinDialog : public AnnounceNumberDialog {
public:
    explicit AnnounceNegativeWinDialog(std::int64_t win, XmlSection settings = {});

private:
    Number getNumberText(const std::shared_ptr<TextureGroup>& textureGroup) const override;
    void celebrate() override { continueAfter(0); }
};

class AnnounceWinDialog : public AnnounceNumberDialog {
public:
    AnnounceWinDialog(std::int64_t win, double duration, XmlSection settings = {});

private:
    void celebrate() override { continueAfter(_countUpTime); }
};

class AnnounceBigWinDialog : public AnnounceNumberDialog {
public:
    AnnounceBigWinDialog(std::int64_t win, double duration, XmlSection settings = {});

private:
    void celebrate() override;
};

// The wins whose fireworks outlast their count.
class AnnounceFireworksDialog : public AnnounceNumberDialog {
public:
    using AnnounceNumberDialog::AnnounceNumberDialog;

    void resizeH() override;

protected:
    void celebrate() override;
};

class AnnounceSuperWinDialog : public AnnounceFireworksDialog {
public:
    AnnounceSuperWinDialog(std::int64_t win, double duration, XmlSection settings = {});
};

}  // namespace client::ui::dialogs::spinwin::anounce
