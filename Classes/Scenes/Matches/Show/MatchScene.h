#pragma once
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

class ControlButton;
class LineupView;
class MatchFeed;
class MatchTVShow;
class PageCountView;
class StatisticsPage;

// A match as a commentary: attacks, goals and the end. Then the result, the statistics and the way back.
class MatchScene : public Layer {
 public:
  static Ref<Scene> scene(const Ref<MatchModel>& match, const MatchKind& kind);
  MatchScene(const Ref<MatchModel>& match, const MatchKind& kind)
      : model_(match), kind_(kind), shown_(*match, kind, ShownTeams::Commentary) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override;  // acts like the end button once the match is over

 private:
  void initMatchProgress();
  void addHeader();
  void addTeam(const ShownTeam& side, bool home);
  void initMatchLineup();
  void addButtons();
  void addSkip();
  ControlButton* addButton(const std::string& picture, float x, void (MatchScene::*handler)());
  const MatchModel& model() const { return *model_; }

  void openAudio();
  void kickOff();
  void playNextAnimation();
  void after(float seconds, void (MatchScene::*next)());
  void countGoal();
  void showLine();
  void countDown();
  void showMatchResult();

  void tiaoguoCallback();
  void jieshuCallback();
  void bisai2DCallback();
  void guochengCallback() { showPage(0); }
  void tongjiCallback() { showPage(1); }
  void lineupBtnCallback() { showPage(2); }
  void switchBtnCallback();
  void showPage(int page);
  void onResult(int button);  // handles "bisaitongji"

  const Ref<MatchModel> model_;  // kept here, since the launcher may have another match before this scene is removed
  const MatchKind kind_;
  const ShownTeams shown_;
  Label* skipTime_ = nullptr;
  AtlasLabel* scores_[2] = {};
  MatchFeed* feed_ = nullptr;
  MatchTVShow* tv_ = nullptr;
  Node *match_ = nullptr, *line_ = nullptr, *lineups_ = nullptr;
  LineupView* teams_[2] = {};
  StatisticsPage* statistics_ = nullptr;
  PageCountView* dots_ = nullptr;
  ControlButton *skip_ = nullptr, *end_ = nullptr, *pages_[3] = {};
  size_t next_ = 0;  // index of the next line
  int goals_[2] = {}, secondsToSkip_ = 0;
  bool started_ = false, attackShown_ = false, finished_ = false, hasLeft_ = false;
};
