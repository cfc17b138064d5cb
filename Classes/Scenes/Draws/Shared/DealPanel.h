#pragma once
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Draws/Shared/CardHand.h"

// Base of the games with five cards: shows the game while the activity runs, and the result afterwards. The subclass
// adds the requests and the looks.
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

  // ---- for the subclass
  virtual void requestStart(int deals) = 0;
  virtual void requestExchange(const std::string& places) = 0;
  virtual void requestComplete() = 0;
  virtual const HandLook& look() const = 0;
  virtual void createGamePage(Widget& page) = 0;  // everything except the hand
  virtual void updateGamePage() = 0;
  virtual void createResultPage(Widget& page) = 0;
  virtual void updateNum() = 0;  // updates the counters above the bar with the back button

 private:
  void pageLogic();
  Widget* newPage();

  DealVo deal_;
  Widget* page_ = nullptr;
  CardHand* hand_ = nullptr;  // null on the result page
};
