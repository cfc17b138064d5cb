#pragma once
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/Facility/FacilityItem.h"
#include "Util/Team/ServerStamp.h"

struct FacilityKind {
  struct Goods {
    int id;
    Currency icon;
  };
  const char *background, *title, *goodsName;
  std::vector<Goods> counted;  // goods whose number is shown below the list; the facilities make the first one
  const char* event;           // name of the countdown for a facility's red dot; a format for the facility's id
  void (*setDot)(int ready);
  bool closedIsTinted = false;  // a locked facility is tinted; otherwise it shows the level at which it opens
};

// A list of facilities that make goods on a timer. Each has one button: start, speed up or claim.
class FacilityLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit FacilityLayer(FacilityKind kind) : kind_(std::move(kind)) {}
  virtual void requestList() = 0;                                        // listCb() handles the response
  virtual bool operate(FacilityModel::Operation operation, int id) = 0;  // operateCb() handles the response
  virtual void takeList(const Dictionary<InfimaryPkgVo>& facilities) = 0;

  void listCb(FacilityModel& model);
  void operateCb(FacilityModel& model);
  void addItem(const InfimaryPkgVo& facility, const FacilityItem::Rate& rate);
  void watch(const InfimaryPkgVo& facility) const;  // shows the red dot when the facility's run ends

 private:
  void showItem(Widget& row, size_t index);
  void showRun(Widget& open, const FacilityItem& item);
  void updateTimer();
  void btnClicked(size_t index);
  void lingquHandle(FacilityItem& item, const FacilityModel& model);
  void notifyUpdateFacNum(int held);
  void showCounts();
  std::string eventOf(const InfimaryPkgVo& facility) const;

  FacilityKind kind_;
  RowList* rows_ = nullptr;
  std::vector<FacilityItem> items_;
  std::vector<LabelCoin*> counts_;
  HeldItems held_;
  ServerStamp loadedState_;  // when the list was loaded
  FacilityModel::Operation sent_ = FacilityModel::kStart;
};
