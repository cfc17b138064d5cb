#pragma once
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/scene/layer.h"

class LineupView;

// Before the kick-off: the two clubs are shown, then the lineup of each. A tap ends the animation of a lineup.
class MatchOpenScene : public Layer {
 public:
  static Ref<Scene> scene(const Ref<MatchModel>& match, const MatchKind& kind);
  MatchOpenScene(const Ref<MatchModel>& match, const MatchKind& kind)
      : match_(match), kind_(kind), shown_(*match, kind, ShownTeams::Opening) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool touchBegan(const Touch&) override { return true; }
  void touchEnded(const Touch&) override;
  bool backKey() override { return true; }  // a match can't be left

 private:
  Ref<Node> clubGroup(const ShownTeam& side, bool home);
  LineupView* addPitch(const ShownTeam& side, bool home);
  void showMomentAnimation();
  void startLoadingAnim();
  void showFormation();
  void showFormation2();
  void enterMatchProgressScene();
  void leave();
  void next(float seconds, void (MatchOpenScene::*step)());

  const Ref<MatchModel> match_;  // kept here, since the launcher may have another match before this scene is removed
  const MatchKind kind_;
  const ShownTeams shown_;
  Node *teams_ = nullptr, *home_ = nullptr, *away_ = nullptr, *badge_ = nullptr, *pitches_ = nullptr,
       *loading_ = nullptr;
  LineupView *homeView_ = nullptr, *awayView_ = nullptr;
  bool homeSkipped_ = false, awaySkipped_ = false, hasLeft_ = false;
};
