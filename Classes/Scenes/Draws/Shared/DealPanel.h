#pragma once
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Draws/Shared/CardHand.h"

// Base of the games of five cards: the game while the activity runs, its result afterwards. The member has the
// requests and the looks.
//   void requestInfo() override { model_.ask(this, &RioPokerLayer::infoCb, &RioModel::pokerInfo, activityId()); }
//   void infoCb(RioModel& model) { ranks_ = model.rankDic; showInfo(model.deal); }
class DealPanel : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  void onExit() override;

 protected:
  void showInfo(const DealVo& deal);
  void showDealt(const DealVo& dealt);  // after a deal or an exchange
  const DealVo& deal() const { return deal_; }

  // ---- the member's
  virtual void requestStart(int deals) = 0;
  virtual void requestExchange(const std::string& places) = 0;
  virtual void requestComplete() = 0;
  virtual const HandLook& look() const = 0;
  virtual void createGamePage(Widget& page) = 0;  // all but the hand
  virtual void updateGamePage() = 0;
  virtual void createResultPage(Widget& page) = 0;
  virtual void updateNum() = 0;  // the counters on the line above the back bar

 private:
  void pageLogic();
  Widget* newPage();

  DealVo deal_;
  Widget* page_ = nullptr;
  CardHand* hand_ = nullptr;  // none on the result page
};
