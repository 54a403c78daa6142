/*
 * Animates the position, scale, angle and alpha of display nodes. A call pairs a tween with a
 * setter that writes its value to the node, and hands both to the inherited add(), so progress
 * depends on the owner's ticks. Except for fadeIn and popUp, which set their own start, the tween
 * begins at the node's state at the call.
 */
#pragma once
#include "main/ui/dialogs/Motions.h"

namespace machine::theme::zazavizuriro {

// Moves nodes from where they are at the call, and holds each until it has arrived. Its owner ticks it.
class Choreography : public client::ui::dialogs::Motions {
public:
    using Node = std::shared_ptr<Display2d>;
    using Ease = zel::tween::TweenFunction;

    void move(const Node& node, Point to, double seconds, Ease ease = TweenFcn::outQuad) {
        // One tween from 0 to 1 drives both axes, so they stay in step: from x = 10 to x = 30, t =
        // 0.5 gives 20.
        add(GameTween(0, 1, seconds, ease), [node, from = node->getPosition(), to](double t) {
            node->setPosition(std::lerp(from.x, to.x, t), std::lerp(from.y, to.y, t));
        });
    }
    // Reads the x scale alone but writes both axes, so an unevenly stretched node becomes uniform
    // at the first step.
    void scale(const Node& node, double to, double seconds, Ease ease = TweenFcn::outQuad) {
        add(GameTween::fromTo(node->getScaleX(), to, seconds, ease),
            [node](double size) { node->setScale(size, size); });
    }
    void turn(const Node& node, double radians, double seconds) {
        add(GameTween::fromTo(node->getAngle(), radians, seconds, TweenFcn::outQuad),
            [node](double angle) { node->setAngle(angle); });
    }
    void fadeIn(const Node& node, double seconds) { fade(node, 0, 1, seconds); }
    void fadeOut(const Node& node, double seconds) { fade(node, node->alpha(), 0, seconds); }
    void popUp(const Node& node, double seconds = 0.3) {
        // Must come before scale(), which takes the node's present scale as the start of its
        // tween.
        node->setScale(0.6, 0.6);
        scale(node, 1, seconds, TweenFcn::outBack);
    }

private:
    void fade(const Node& node, double from, double to, double seconds) {
        // Visibility follows alpha: a node faded down to 0 is also hidden, and one fading in shows
        // from its first value above 0.
        add(GameTween::fromTo(from, to, seconds, TweenFcn::outQuad), [node](double alpha) {
            node->alpha(alpha);
            node->setVisible(alpha > 0);
        });
    }
};

}  // namespace machine::theme::zazavizuriro
