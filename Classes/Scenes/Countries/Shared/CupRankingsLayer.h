#pragma once
#include "Model/Countries/Shared/CupModel.h"
#include "Scenes/Common/Boards/CupRankRow.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class RankBoard;

// Base of the screen with two rankings in the nation cup and the top match, and the rank of the player's club below
// them. In requests the rankings have the numbers 0 and 1. The first tab shows ranking 1.
struct CupRankKind {
  const char* titles[2];        // of ranking 0 and 1
  const char* score;            // key in "worldcup2018.xml" for the score of the player's club
  const char* background = "";  // "": only the background of the scene
  bool scoreFirst = false;      // whether the score is on the left side, and the rank on the right
  float footY = 16;             // y of both texts, from the middle area's lower edge
  // Whether the list stays at the top for all ranks that are visible there; otherwise only for the first five.
  bool staysForVisible = false;
};

class CupRankingsLayer : public SubLayer {
 public:
  enum Ranking { kSecond = 0, kFirst = 1 };
  bool init() override;
  void onEnter() override;

  // Returns the number of rows to scroll past, so that the row of the player's club is in the middle of the list.
  static float rowsAbove(int rank, int rows, int firstRows = 5);

 protected:
  explicit CupRankingsLayer(const CupRankKind& kind) : kind_(kind) {}
  int ranking() const;       // the chosen ranking
  int shownRanking() const;  // the ranking whose rows are shown
  int rank() const { return rank_; }
  void choose(int ranking);
  void answered(const CupModel& model);
  void showRanks(const Dictionary<NationRankVo>& ranks, int own, int score);  // shows rows of the chosen ranking
  int count() const { return ranks_.count(); }

  ServerStamp loadedState_;  // when the ranks were loaded

  // Returns whether the request was sent. A derived class that has both rankings already calls showRanks() instead.
  virtual bool requestRankInfo() = 0;
  virtual bool mayChoose(int /*ranking*/) { return true; }
  virtual bool hasRank() const = 0;  // whether the player's club is in the chosen ranking
  // The ranks up to which the list scrolls to the player's club; 0: it stays at the top.
  virtual int rowsToScroll() const = 0;
  virtual CupRankStyle styleOf(const NationRankVo& club) const = 0;  // for a row of the shown ranking

 private:
  void panelCallback(Control* tab);
  void ask();
  void lightTabs();
  void showRow(Widget& row, size_t index);
  void updateLabel(int score);

  CupRankKind kind_;
  Dictionary<NationRankVo> ranks_;
  int rank_ = 0;
  RankBoard* board_ = nullptr;
  ControlButton* tabs_[2] = {};
  TextView *score_ = nullptr, *place_ = nullptr;
};
