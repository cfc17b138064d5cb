#pragma once
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What a match did to the club's rank. Both ranks know the stars of their level.
struct StarChange {
  enum Opening { Nothing, Count, Star, StarThenGrade, Grade };
  QualifyingInfoVo before, after;  // the result is the "win" of the latter

  bool won() const { return after.getWin() > 0; }
  int starsWon() const;
  bool changesLevel() const;
  Opening opening() const;  // how its animation begins
};

// After a match: the star comes or goes, and with it perhaps the level. Then the server is told that it is over.
class QualifyGetStarLayer : public SubLayer {
 public:
  explicit QualifyGetStarLayer(const StarChange& change) : change_(change) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override { return true; }  // the back bar comes when the stars have been seen

 private:
  using Step = void (QualifyGetStarLayer::*)();
  void addHeader(Widget& root);
  void showRank(const QualifyingInfoVo& rank, int filled);
  Node* filledStar(int number) const;  // none beyond the five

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
