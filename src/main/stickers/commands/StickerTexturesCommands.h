#pragma once
#include "main/stickers/models/StickersModel.h"

namespace client::stickers::commands {

// Draws the figures that stickers wear, once for all of them: text styles find them under "BITMAPTEXT2D_" and their
// names.
class CreateStickerTexturesCommand : public Command {
public:
    CreateStickerTexturesCommand(models::StickersModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override;

private:
    models::StickersModel& _model;
    EventDispatcher& _eventBus;
};

class DestroyStickerTexturesCommand : public Command {
public:
    explicit DestroyStickerTexturesCommand(models::StickersModel& model) : _model(model) {}

    void execute() override;

private:
    models::StickersModel& _model;
};

}  // namespace client::stickers::commands
