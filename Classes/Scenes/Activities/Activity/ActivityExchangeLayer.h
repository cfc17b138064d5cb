#pragma once
#include <map>

#include "Model/Start/Setting/SettingModel.h"
#include "Scenes/Activities/Activity/ActivityCommonLayer.h"

class MixedRowList;

// A list of offers that exchange goods for goods. The player can get new offers.
class ActivityExchangeLayer : public ActivityCommonLayer {
 public:
  explicit ActivityExchangeLayer(int activityId)
      : ActivityCommonLayer(activityId, Kind::Exchange, "model_title3.png") {}
  bool init() override;

 private:
  void showInfo(ActivityCommonModel& model) override;
  void takeNewOffers(const ActivityCommonModel& model);
  void takeOffers(const ActivityCommonModel& model);
  void showOffer(Widget& line, size_t index);
  void showPackage(Widget& row, ActivityExchangeVo& offer);
  void showPackageInfo(Node* icon);

  void duihuanBtnCallback(Widget* button);
  void duhuanCb(int count);
  void countOwned(const GoodsList& goods, int times);
  void onActivityDuihuanCb(ActivityCommonModel& model);
  void updateSkin(SettingModel& model);
  void shuaxinBtnCallback();
  void requestRefeshList();

  MixedRowList* list_ = nullptr;
  Button* refresh_ = nullptr;
  std::vector<Ref<ActivityExchangeVo>> offers_;
  std::map<int, long long> owned_;  // by id of the offer: how many of its goods the player has
  int refreshPrice_ = 0, exchangeStatus_ = 0;
  Ref<ActivityExchangeVo> chosen_, sent_;  // offer in the quantity pop, and offer in the open request
  int sentCount_ = 0;
  Pending<SettingModel> skin_;
};
