#pragma once
#include "Model/Countries/EuroHistory/CsHistoryInfoModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CseuHistoryPveModel;

// The history of the euro cup. It first shows the categories, one on each page. When a category is under way, it shows
// the category's matches, which are played in order against the computer.
class CsHistoryLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum View { None, Categories, Matches };
  enum class Ending { None, Won, NotWon };  // the end of a category; shown when the player returns from its last match
  using Category = CsEuroCupHistoryCategoryVo;
  using Match = CsEuroCupHistoryMatchVo;

  void requestInfo();
  void infoCb(CsHistoryInfoModel& model);
  void takeProgress(const Dictionary<Category>& progress);
  void showEnding();
  const Category* category() const { return history_.at(categoryId_); }

  bool open(View view);  // returns whether the view has to be built
  void addRules();
  void showRules();
  Button* addPanelButton(const char* name, const char* pictures, Vec place, void (CsHistoryLayer::*tapped)());
  PageView* addPages(Size size, Vec place);

  void showCategories();
  static Ref<Widget> categoryPage(const Category& category);
  void updateCategories();
  void categoryPageEvent();
  void updateArrows();
  void turnBack() { turn(-1); }
  void turnOn() { turn(1); }
  void turn(int by);
  void enterCategory();
  void onStartGloryCb() { requestInfo(); }
  void showTipPanel(int categoryId);
  void hideTipPanel() { tip_->setVisible(false); }
  void openLottery();

  void askToBuy();
  void requestBuyGloryCount();
  void buyGloryCountCb(CsHistoryInfoModel& model);

  void showMatches();
  static Ref<Widget> matchPage(const Match& match);
  void updateMatches();
  void matchPageEvent();
  const Match* matchShown() const;
  void playMatch();
  void onHistoryMatchCb(CseuHistoryPveModel& match);

  Pending<CsHistoryInfoModel> request_;
  Dictionary<Category> history_;  // the categories of the tables, with the club's progress
  int matchCount_ = 0, buyCount_ = 0, buyDiamond_ = 0, categoryId_ = 0, matchId_ = 0;
  Ending ending_ = Ending::None;
  int sumCount_ = 0;
  bool isOutdated_ = false;  // true while the progress is being loaded; buttons then only load it again

  View view_ = None;
  Panel* panel_ = nullptr;  // holds the current view; its origin is the middle of the window
  PageView* pages_ = nullptr;
  PageTarget heading_;
  Widget* tip_ = nullptr;
  // These buttons only exist in the view of the categories.
  Button *earlier_ = nullptr, *later_ = nullptr, *enter_ = nullptr, *buy_ = nullptr;
  TextView* left_ = nullptr;
  Button* play_ = nullptr;  // only in the view of the matches
  TextView* special_ = nullptr;
};
