#pragma once
#include <deque>

#include "Model/Festivals/RedPacket/RedRebateModel.h"
#include "Net/Pending.h"
#include "engine/scene/layer.h"

class Ticker;
class Widget;

// Who has won: one notice after the other slides into the strip and out of it. With each answer it also posts how much
// is left in the pool, as "RefreshLeftDiamond".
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
