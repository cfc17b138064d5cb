#pragma once
#include <optional>
#include <vector>

#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/PointsMatch/IntegralFixtures.h"

class TouchCover;

// The league of the points match: two tables, and its schedule by rounds. If the club's rank has changed since the user
// last saw it, its row moves to the new rank.
class IntegralMatchRankLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

  struct Line {
    int rank = 0, lastRank = 0;
    std::string uid{}, name{};
    int channel = 0, sid = 0, club = 0;
    bool seen = false;  // the user has already seen the change of rank
    std::vector<int> numbers{};
  };
  struct Move {
    int from, to;  // ranks
    bool operator==(const Move&) const = default;
  };
  static std::optional<Move> moveOf(const std::vector<Line>& lines, const std::string& uid);

 private:
  enum Tab { Results = 101, Youths = 102, Schedule = 103 };

  void addSchedule();
  void selectedStateEvent(Widget* box) { setCheckBtnState(static_cast<Tab>(box->tag())); }
  void setCheckBtnState(Tab tab);
  void stopAnimations();
  void guizeBtnCallback();
  void zhenRongBtnCallback();

  // ---- the tables
  void onGetZhanjiRankListCb(IntegralMatchModel& model);
  void onGetYouthRankListCb(IntegralMatchModel& model);
  void showLines(std::vector<Line> lines);
  void swapMoved();
  void showLine(Widget& row, size_t index);
  void fill(Widget& row, const Line& line, int rank) const;
  void rankAnimate();
  void moveListView();
  void moveRank();
  void showSomeItem();
  void moveEndCallback();
  float heightOf(int rank) const;
  float percentOf(int rank) const;

  // ---- the schedule
  void requestSchedule();
  void askForNews();
  void onGetSaichenRankListCb(IntegralMatchModel& model);
  void showRound();
  void checkUpdateSaichenView();
  void showMatch(Widget& row, size_t index);
  void viewMatchCallback(size_t index);
  void viewMatchCb() { reloads_ = false; }
  void previousRound() { arrowBtnCallback(-1); }
  void nextRound() { arrowBtnCallback(1); }
  void arrowBtnCallback(int direction);
  void playItemShowAni();
  float slideRows(float from);
  void stopRows();
  void endSlide();

  Tab tab_ = Results;
  bool reloads_ = true;
  std::vector<Line> lines_;
  std::optional<Move> move_;  // set until the row has moved to its new rank
  int hidden_ = 0;            // the rank whose row is hidden, because it is shown as the moving row; 0: none
  Widget* flying_ = nullptr;
  Dictionary<IntegralSaiChenVo> matches_;
  std::vector<IntegralSaiChenVo*> shown_;  // the matches of the round that is shown
  int round_ = 1, lastRound_ = 1, direction_ = 0;

  Widget* root_ = nullptr;
  MixedRowList* table_ = nullptr;
  RowList* schedule_ = nullptr;
  TouchCover* cover_ = nullptr;
  IntegralViewer viewer_;
  Pending<IntegralMatchModel> model_;
};
