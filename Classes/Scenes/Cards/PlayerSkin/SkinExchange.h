#pragma once
#include "Data/Players/PlayerSkin.h"
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "engine/scene/node.h"

// The button on the back bar that opens the shop where a skin can be got, or explains in a toast how to get it. There
// is no button while the skin shop is closed, or if the user has come from the store.
class SkinExchange : public Node {
 public:
  bool init() override;
  void setSkin(const PlayerSkinVo& skin, bool ofYouthPlayer = false);

 private:
  void duihuanEvent();
  void onMallListCb(MallModel& model);

  int type_ = 0, jumpId_ = 0;
  bool ofYouthPlayer_ = false;
  Pending<MallModel> malls_;
};
