#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Business/BusinessPage.h"

class BusinessMatchModel;
class CommonTimer;

// The map of an area, which the club conquers cell by cell: it opens a cell, settles it, and claims its award. A
// derived class draws the map and knows which cells touch.
class BusinessBoard : public BusinessPage {
 public:
  enum Area { kAmerica = 1, kEurope, kOlympic };
  bool init() override;
  void onEnter() override;

 protected:
  using Cell = BusinessInfoVo;
  struct Habits {
    int restsBelow;     // a cell of rest is refused from this energy on
    bool claimsAtOnce;  // after a victory or a payment; otherwise the player claims the award by tapping the cell again
  };
  BusinessBoard(int area, const Habits& habits) : area_(area), habits_(habits) {}

  void touchCell(int id);
  void giftTouchEvent(Widget* box);                     // the box has its award as user object
  virtual Widget* widgetOf(int cell) const = 0;         // null: the cell is not on the map
  virtual std::vector<int> around(int cell) const = 0;  // the cells that can be reached once this one is settled
  virtual void showCell(Cell& cell, bool settled) = 0;  // "settled": the player has just settled the cell
  virtual void showMap() = 0;                           // called when the map was loaded
  virtual void showProgress() = 0;                      // energy, settled share of the map, and boxes
  virtual void onward(const Cell&) {}                   // called when the player has settled a cell
  virtual void endGuide() {}                            // removes the guide once the first cell was opened

  int percent() const { return playable_ > 0 ? resolved_ * 100 / playable_ : 0; }
  void raiseAwards();  // marks the awards that the settled share of the map has earned

  static constexpr const char* kGainLabel = "blockPropNum";  // name of the label that rises from a cell
  const int area_;
  Dictionary<Cell> cells_;
  Dictionary<BusinessAwardVo> awards_;
  int playable_ = 0, resolved_ = 0;
  int guideStatus_ = 0;  // 0: the guide is shown
  CommonTimer* remaining_ = nullptr;
  TipItem* adventures_ = nullptr;  // red dot of the adventures' button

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
  int current_ = -1;  // the cell that was touched last, which the open request is about
  int fought_ = -1;   // the cell that the last match was about
  bool won_ = false;  // the match was won, but the cell is not settled on the map yet
};
