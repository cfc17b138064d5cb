#pragma once
#include "Model/Countries/Shared/CupModel.h"
#include "Scenes/Common/Boards/CupRankRow.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class RankBoard;

// Base of the two rankings of the nation cup or the top match, with the club's own place below them. They count from 0
// as they are asked for; the first tab is ranking 1.
struct CupRankKind {
  const char* titles[2];         // of ranking 0 and 1
  const char* score;             // the text of the own one, in "worldcup2018.xml"
  const char* background = "";   // "": the scene's
  bool scoreFirst = false;       // it stands at the left, and the place at the right
  float footY = 16;              // of both, above the middle area's lower edge
  bool staysForVisible = false;  // the list begins at the top for every row that it then shows; else for the first five
};

class CupRankingsLayer : public SubLayer {
 public:
  enum Ranking { kSecond = 0, kFirst = 1 };
  bool init() override;
  void onEnter() override;

  // So many rows lie above the list, so that the own one stands in its middle.
  static float rowsAbove(int rank, int rows, int firstRows = 5);

 protected:
  explicit CupRankingsLayer(const CupRankKind& kind) : kind_(kind) {}
  int ranking() const;       // the chosen one
  int shownRanking() const;  // that of the rows
  int rank() const { return rank_; }
  void choose(int ranking);
  void answered(const CupModel& model);
  void showRanks(const Dictionary<NationRankVo>& ranks, int own, int score);  // of the chosen ranking
  int count() const { return ranks_.count(); }

  ServerStamp told_;  // of the ranks

  virtual bool requestRankInfo() = 0;  // whether it was sent; a member that knows both calls showRanks()
  virtual bool mayChoose(int /*ranking*/) { return true; }
  virtual bool hasRank() const = 0;                                  // the club itself, in the chosen one
  virtual int rowsToScroll() const = 0;                              // 0: it begins at the top
  virtual CupRankStyle styleOf(const NationRankVo& club) const = 0;  // in the one shown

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
