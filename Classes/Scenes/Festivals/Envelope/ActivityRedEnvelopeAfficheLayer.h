#pragma once
#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Net/Pending.h"
#include "engine/ui/widgets.h"

class TickerStrip;

// A strip with running messages: who has taken how many diamonds from whose envelope.
class ActivityRedEnvelopeAfficheLayer : public ImageView {
 public:
  ActivityRedEnvelopeAfficheLayer();
  void onEnter() override;
  void onExit() override;

 private:
  void getAffich() {
    model_.send(this, &ActivityRedEnvelopeAfficheLayer::onGetAfficheListCb, &ActivityRedEnvelopModel::getAfficheInfo);
  }
  void onGetAfficheListCb(ActivityRedEnvelopModel& model);

  TickerStrip* strip_;
  Pending<ActivityRedEnvelopModel> model_;
};
