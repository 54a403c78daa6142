#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// Names what is playing. With a machine open it plays that one's tunes and loops, and steers wins into a bracket.
class SoundsGroup : public ToolGroup {
public:
    void createDisplay(zel::debug::view::DebugView& view, bool flipH, bool flipV) override;
    void destroyDisplay() override;

protected:
    void setUp() override;

private:
    using Sounds = std::vector<std::shared_ptr<SoundItem>>;

    void addPlayerRow(const std::string& name, std::size_t count, const std::string& label,
                      void (SoundsGroup::*chosenH)(const Value&));
    void addBracketRow(std::size_t count);
    void addTempoRow();
    void listSounds();

    void winTuneH(const Value& index);
    void playWinTune() const;
    void spinLoopH(const Value& index);
    void playSpinLoop() const;

    std::size_t _winTuneIdx = 0;
    std::size_t _spinLoopMusicIdx = 0;
    std::size_t _numSpinSoundSlices = 0;  // 0: the machine has several loops instead
    std::string _lastActive;
};

}  // namespace debug::groups
