/*
 * Declares the layer that introduces a match step by step; its members carry the nodes and the
 * progress from one timed step to the next.
 */
#pragma once
#include "engine/scene/layer.h"

class LineupView;
struct MatchSide;

// Before the kick-off: the clubs meet, then each eleven takes its places. A tap shortens the places.
class MatchOpenScene : public Layer {
 public:
  static Ref<Scene> scene();
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool touchBegan(const Touch&) override { return true; }
  void touchEnded(const Touch&) override;

 private:
  Ref<Node> clubGroup(const MatchSide& side, bool home);
  LineupView* addPitch(const MatchSide& side, bool home);
  void showMomentAnimation();
  void startLoadingAnim();
  void showFormation();
  void showFormation2();
  void enterMatchProgressScene();
  void leave();
  void next(float seconds, void (MatchOpenScene::*step)());

  Node *teams_ = nullptr, *home_ = nullptr, *away_ = nullptr, *badge_ = nullptr, *pitches_ = nullptr,
       *loading_ = nullptr;
  // Null until the line-ups are built, which is how a tap that comes too early is recognised.
  LineupView *homeView_ = nullptr, *awayView_ = nullptr;
  // Each goes from false to true once and is not reset: one hurry for each line-up, one departure.
  bool homeSkipped_ = false, awaySkipped_ = false, left_ = false;
};
