#pragma once
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/scene/layer.h"

class LineupView;

// Before the kick-off: the clubs meet, then each eleven takes its places. A tap shortens the places.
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
  bool backKey() override { return true; }  // nobody leaves a match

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

  const Ref<MatchModel> match_;  // the launcher may have another one before this scene has gone
  const MatchKind kind_;
  const ShownTeams shown_;
  Node *teams_ = nullptr, *home_ = nullptr, *away_ = nullptr, *badge_ = nullptr, *pitches_ = nullptr,
       *loading_ = nullptr;
  LineupView *homeView_ = nullptr, *awayView_ = nullptr;
  bool homeSkipped_ = false, awaySkipped_ = false, left_ = false;
};
