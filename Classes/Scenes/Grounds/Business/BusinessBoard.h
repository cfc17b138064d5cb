#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Business/BusinessPage.h"

class BusinessMatchModel;
class CommonTimer;

// The map of an area, which the club conquers cell by cell: each is opened, then settled, then its award is claimed.
// Who derives from it draws the map and knows which cells touch.
class BusinessBoard : public BusinessPage {
 public:
  enum Area { kAmerica = 1, kEurope, kOlympic };
  bool init() override;
  void onEnter() override;

 protected:
  using Cell = BusinessInfoVo;
  struct Habits {
    int restsBelow;     // a rest is refused from this energy on
    bool claimsAtOnce;  // what a victory or a payment has earned; else the player taps the cell once more
  };
  BusinessBoard(int area, const Habits& habits) : area_(area), habits_(habits) {}

  void touchCell(int id);
  void giftTouchEvent(Widget* box);                     // its user object is the award
  virtual Widget* widgetOf(int cell) const = 0;         // none: it is not on the map
  virtual std::vector<int> around(int cell) const = 0;  // what is opened by it
  virtual void showCell(Cell& cell, bool settled) = 0;  // settled: just now, by the player
  virtual void showMap() = 0;                           // after the map's answer
  virtual void showProgress() = 0;                      // energy, share and boxes
  virtual void onward(const Cell&) {}                   // the way goes on from here
  virtual void endGuide() {}                            // the first cell was opened

  int percent() const { return playable_ > 0 ? resolved_ * 100 / playable_ : 0; }
  void raiseAwards();  // the share of the map has reached them

  static constexpr const char* kGainLabel = "blockPropNum";  // rises from a cell
  const int area_;
  Dictionary<Cell> cells_;
  Dictionary<BusinessAwardVo> awards_;
  int playable_ = 0, resolved_ = 0;
  int guideStatus_ = 0;  // 0: the guide is shown
  CommonTimer* remaining_ = nullptr;
  TipItem* adventures_ = nullptr;  // the red dot of their button

 private:
  using Model = BusinessExtendModel;
  void requestMapInfo();
  void mapInfoCb(Model& model);
  void requestLogic();
  void clickCb(Model& model);
  void qiyuResolveCb(Model& model);
  void awardCb(Model& model);
  void renxingResolveCb(Model& model);
  void claimPaid();
  void shangyeLingquCb(Model& model);
  void requestOneKeyLingqu();
  void oneKeyLingquCb(Model& model);
  void clickLogic();
  void settle(Cell& cell);
  void showGainPropNum(const char* key, int amount, Color color);

  void settleWithClub(int choice);
  void challenge();
  void eventResolveCb(BusinessMatchModel& match);
  void takeVictory();
  void awardNotificationCallback(int award);

  const Habits habits_;
  ControlButton* oneKey_ = nullptr;
  Pending<Model> request_;
  int current_ = -1;  // the cell that was touched last; the request is about it
  int fought_ = -1;   // the one that a match is about
  bool won_ = false;  // and the map does not know yet
};
