#pragma once
#include "Model/Games/LegendGame/ActivityLegendGameModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Games/LegendGame/MiniGame.h"

// The start screen of a small game, with the club's scores and a start button. While the game runs, a bar shows its
// points and seconds. Each finished game is reported to the server once, even if it is left before its result is shown.
//   class ActivitySuyaLayer : public MiniGameLayer {
//    public:
//     explicit ActivitySuyaLayer(int activityId) : MiniGameLayer(activityId, kSuya) {}
//     bool init() override {
//       addFrame({this, &ActivitySuyaLayer::showRules});
//       addBar("sy_score2.png", place, make<AtlasLabel>(...), {162, 25}, make<AtlasLabel>(...), {520, 25});
//       best_ = info().add(...);
//       return true;
//     }
//    private:
//     Ref<MiniGame> makeGame() override { return make<SuyaLayer>(); }
//     void showScores(int best, int) override { best_->setText(std::to_string(best)); }
//   };
struct MiniGameKind {
  const char* background;   // background of the start screen
  const char* playing;      // background while a game runs
  const char* secondsText;  // a format for the seconds left
  const char* firstSeconds;
  Vec gamePlace{};
};

class MiniGameLayer : public SubLayer {
 public:
  void onEnter() override;
  void onExit() override;

 protected:
  MiniGameLayer(int activityId, const MiniGameKind& kind) : activityId_(activityId), kind_(kind) {}
  void addFrame(Tap rules);
  template <class T>
  void addBar(const Ref<Sprite>& bar, Vec place, const Ref<T>& score, Vec scorePlace, const Ref<T>& seconds,
              Vec secondsPlace) {
    bar_ = add(bar, place, 4);
    for (const auto& [label, at] : {std::pair{score, scorePlace}, std::pair{seconds, secondsPlace}}) {
      label->setAnchor(0, 0.5f);
      bar_->add(label, at);
    }
    score_ = score.get();
    seconds_ = seconds.get();
    showBar(false);
  }
  Node& info() { return *info_; }  // parent of everything that a running game hides
  virtual Ref<MiniGame> makeGame() = 0;
  virtual void showScores(int best, int lowest) = 0;

  Node* bar_ = nullptr;

 private:
  void requestInfo();
  void onInfoCb(ActivityLegendGameModel& model);
  void start();
  void scoreChanged();
  void timeChanged();
  void gameOver();
  void onScoreCb(ActivityLegendGameModel& model);
  void backToMain();
  void showBar(bool shown);
  void removeGame();

  int activityId_;
  const MiniGameKind& kind_;
  Node* info_ = nullptr;
  TextTarget *score_ = nullptr, *seconds_ = nullptr;
  TextView* today_ = nullptr;
  MiniGame* game_ = nullptr;
  Weak<Node> result_;
  int reported_ = 0;  // score of the last game
  int dayScore_ = 0;
  Pending<ActivityLegendGameModel> model_;
};
