/*
 * Supplies what the panels for a new server share: background, banner, countdown, request member
 * and the reading of a reward's status. A derived init calls this init first and then addBanner or
 * addTime. One of these has to run before showTime, since timer_ is null until addTime has made
 * it.
 */
#pragma once
#include "Model/Offers/NewServer/NewServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"

// Base of the four panels for a new server's first days: the background, a banner with the time left, and the member
// for their requests.
class NewServerPanel : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override {
    setSceneBackground("ns_bg.jpg");
    return true;
  }

 protected:
  ImageView* addBanner(const char* picture) {
    auto* banner = add(make<ImageView>(picture));
    banner->setPosition(width() / 2, top() - banner->height() / 2);
    addTime(*banner, {319, -74});
    return banner;
  }
  void addTime(Widget& on, Vec lowerRight) {
    auto* strip = on.add(make<ImageView>("ns_mask8.png"), lowerRight);
    strip->setAnchor(1, 0);
    timer_ = strip->add(Ref(addClock({}, "huodongtime")), Vec{-158, 15}, 3);
    timer_->setColor(colors::yellow);
  }
  void showTime(const NewServerModel& model) { timer_->setLeftTime(model.getTime()); }

  // Status 2 is ready and 3 is taken. Every other value, known or not, counts as locked.
  static ClaimState stateOf(const NewServerRankVo& reward) {
    constexpr int kReady = 2, kTaken = 3;
    const int status = reward.getAwardStatus();
    return status == kReady ? ClaimState::Ready : status == kTaken ? ClaimState::Taken : ClaimState::Locked;
  }
  // Changes the reward object alone and sends nothing. Callers use it after a successful claim and
  // must redraw to show the result; a reward that is not ready stays as it is.
  static void take(NewServerRankVo& reward) {
    if (stateOf(reward) == ClaimState::Ready) reward.setAwardStatus(3);
  }

  Pending<NewServerModel> model_;

 private:
  CommonTimer* timer_ = nullptr;
};
