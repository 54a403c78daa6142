#pragma once
#include "machine/component/anticipation/reelview/GroupFlash.h"
#include "machine/component/anticipation/reelview/IAnticipationReelView.h"
#include "machine/component/anticipation/reelview/Tracer.h"

namespace machine::component::anticipation::reelview {

// Keeps a view's tracers, one a reel, and its flash. It draws around the centre of the reels. A kind of view says what
// its tracers are.
class AnticipationReelViewBase : public IAnticipationReelView {
public:
    void initialise() override;

    void setTracerAnticipationDisplay(const AnticipationReel& reel) override;
    void finishTracer(int reelId) override;
    void destroyTracers() override;
    bool hasTracers() const override { return !_tracers.empty(); }

    void setActivateReelSymbolIDs(std::set<int> symbolIds) override { _flash.symbolIds = std::move(symbolIds); }
    void setActiveFlashReels(std::set<int> reelIds) override { _flash.reelIds = std::move(reelIds); }
    void reelGroupAnimationOnComponentFinish() override;

    void tick(double dt) override;
    void clearResult() override;

protected:
    AnticipationReelViewBase(const ReelViewContext& context, const GroupFlash::Style& flashStyle,
                             const char* removalLine)
        : _context(context), _flash(context, flashStyle), _removalLine(removalLine) {}

    virtual void prepare() {}  // its pictures, once the atlas has loaded: a spin makes no texture
    virtual std::shared_ptr<Tracer> createTracer(const AnticipationReel& reel) = 0;

    const ReelViewContext _context;

private:
    void removeCompleted();

    const std::shared_ptr<Container2d> _tracerLayer = create<Container2d>();
    std::map<int, std::shared_ptr<Tracer>> _tracers;  // by reel
    GroupFlash _flash;
    const char* const _removalLine;  // what the log says of a tracer that has ended
};

}  // namespace machine::component::anticipation::reelview
