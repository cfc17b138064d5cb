#pragma once
#include <deque>

#include "Model/Festivals/RedPacket/RedRebateModel.h"
#include "Net/Pending.h"
#include "engine/scene/layer.h"

class Ticker;
class Widget;

// A strip with notices about winners, which slide in and out one after the other. With each response it also posts the
// diamonds left in the pool, as "RefreshLeftDiamond".
class RedAfficheLayer : public Node {
 public:
  explicit RedAfficheLayer(int activityId);
  void onEnter() override;

 private:
  void getRedAffich() {
    model_.send(this, &RedAfficheLayer::onGetRedAfficheListCb, &RedRebateModel::getNoticeInfo, activityId_);
  }
  void onGetRedAfficheListCb(RedRebateModel& model);
  void showRedAffiche();
  void slideIn();
  void slideOut();
  void fill(Widget& line, size_t notice);

  const int activityId_;
  std::deque<Ref<RedRebateNoticeVo>> queue_;
  Ref<RedRebateNoticeVo> shown_;
  Ticker* ticker_;
  Pending<RedRebateModel> model_;
};
