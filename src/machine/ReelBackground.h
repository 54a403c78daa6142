#pragma once
#include "machine/Forward.h"
#include "zel/anim/CrossfadeTween.h"

namespace machine {

// The band that runs behind a reel's symbols, a piece for each cell; that of free spins fades in over it. Until it has
// textures it is empty.
class ReelBackground {
public:
    using Texture = std::shared_ptr<CoreTexture>;

    explicit ReelBackground(double symbolHeight) : _symbolHeight(symbolHeight) {}

    const std::shared_ptr<Container2d>& container() const { return _container; }

    void setTextures(Texture standard, Texture freeSpins) { _textures = {std::move(standard), std::move(freeSpins)}; }
    void build(int cellCount);  // the standard one shows again
    void moveTo(double topCellY);
    void fadeTo(double ratio, double time);
    void tick(double dt);
    void setCellVisible(int cell, bool visible);
    void showAllCells();

private:
    std::shared_ptr<Container2d> addStrip(const Texture& texture, int cellCount);

    const double _symbolHeight;
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    std::array<Texture, 2> _textures;
    std::vector<std::shared_ptr<Container2d>> _strips;
    std::optional<zel::anim::CrossfadeTween> _crossfade;
};

}  // namespace machine
