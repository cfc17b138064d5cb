#pragma once
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// How a match has changed the club's rank. Both records need the number of stars of their level.
struct StarChange {
  enum Opening { Nothing, Count, Star, StarThenGrade, Grade };
  QualifyingInfoVo before, after;  // "after" also has the result, in "win"

  bool won() const { return after.getWin() > 0; }
  int starsWon() const;
  bool changesLevel() const;
  Opening opening() const;  // first step of the animation
};

// Shown after a match: the club wins or loses a star, and perhaps changes its level. Then the server is told that the
// match is over.
class QualifyGetStarLayer : public SubLayer {
 public:
  explicit QualifyGetStarLayer(const StarChange& change) : change_(change) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override { return true; }  // the back bar appears after the animation

 private:
  using Step = void (QualifyGetStarLayer::*)();
  void addHeader(Widget& root);
  void showRank(const QualifyingInfoVo& rank, int filled);
  Node* filledStar(int number) const;  // null for a number above five

  void begin();
  void gainStars(int first, int last, Step next);
  void loseStar(int number, Step next);
  void doFadeAni();
  void updateDan();
  void doLabStarAni();
  void setLab();
  void endAni();
  void enterMatchCb(QualifyingModel& model);

  StarChange change_;
  bool begun_ = false;
  Widget* box_ = nullptr;
  Node *loseVeil_ = nullptr, *backBar_ = nullptr;
  Pending<QualifyingModel> end_;
};
