#pragma once
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/IconHub.h"

// The store: a tab for each shop that the server reports as open. Without a tag the scout's shop opens.
class NewStoreLayer : public IconHub {
 public:
  explicit NewStoreLayer(int tag = 0);
  bool init() override;
  void onEnter() override;

 private:
  bool isListed(const HubEntry& entry) const override;
  void requestMallList();
  void updateStoreNotificationCallback();
  void onMallListCb(MallModel& model);
  void refreshAllStore();

  Dictionary<MallStatusVo> openMallDic_;  // by mall type
  bool needRefresh_ = false;
  Pending<MallModel> malls_;
};
