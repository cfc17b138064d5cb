#pragma once
#include "Data/Players/PlayerSkin.h"
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "engine/scene/node.h"

// The button on the back bar that leads to where a skin is had, or tells it. There is none while the skin shop is
// closed, or while the player comes from it.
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
