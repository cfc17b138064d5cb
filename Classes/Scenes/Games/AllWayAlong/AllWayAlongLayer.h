/*
 * Holds the state of the contests' screen: a Page for each place, and the stage, the seals and the
 * time that all pages share. The server's contests are kept in openDic_ and matched to the pages
 * by index. Data arrives through enterCb, which then has the update methods redraw the widgets
 * pointed to below.
 */
#pragma once
#include "Model/Games/AllWayAlong/AllWayAlongModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CommonTabItem;
class CommonTimer;
class PageArrows;
class Ticker;
class TipItem;

// The contests that accompany the world cup, a page for each, with the latest votes of other clubs.
class AllWayAlongLayer : public SubLayer {
 public:
  // Posted by the pops after a vote or a claim; the layer then asks for the visible contest again.
  static constexpr const char* kUpdate = "updateAllWayAlongLayer";

  bool init() override;
  void onEnter() override;

 private:
  static constexpr int kPages = 4;
  struct Page {
    int contest = 0;  // id of the contest; 0: none
    // While false, the page is requested as soon as it is shown.
    bool loaded = false;
    Dictionary<InfoVo> messages;
  };

  void addForm();
  void addButtons();

  void requestEnter(int contest);
  void refresh();
  void refreshAll();
  void timerCb();
  void enterCb(AllWayAlongModel& model);
  void takeContests(const Dictionary<OpenVo>& contests);
  void updatePage(int place, const Dictionary<RankVo>& ranks);
  static void updateRank(Widget& place, const RankVo& rank, int number);
  void updateMessages();
  void showMessage(Widget& line, size_t index);
  void updateSealAndTime();

  void pageScrollCallback();
  void showPosition();

  bool isClosed() const;
  bool isVotingOver() const;
  void vote();
  void showMyVotes();
  void earnSeals();
  void awardClick();
  void ruleCallback();
  void footballContestClick();

  Page contests_[kPages];
  Dictionary<OpenVo> openDic_;
  // A stage from 0 up is the time left for claims.
  int stage_ = 0, sealNum_ = 0;
  std::string activityTime_;
  int current_ = 0, requested_ = 0;  // indices of the visible page and of the requested one
  Pending<AllWayAlongModel> request_;

  Widget* form_ = nullptr;
  PageView* pages_ = nullptr;
  Ticker* ticker_ = nullptr;
  // Height of the ticker when all its lines are in use.
  float tickerY_ = 0;
  TextView *empty_ = nullptr, *time_ = nullptr;
  CommonTimer* timer_ = nullptr;
  CommonTabItem* dots_ = nullptr;
  Label* seals_ = nullptr;
  PageArrows* arrows_ = nullptr;
  TipItem *sealTip_ = nullptr, *awardTip_ = nullptr;
};
