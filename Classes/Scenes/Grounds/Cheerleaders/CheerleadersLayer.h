/*
 * Declares the page that lists the cheerleaders: entering sends a request through request_, and
 * its answer in enterCb() refreshes the figures, the bonus texts and the tip.
 */
#pragma once
#include "Model/Grounds/Cheerleaders/StadiumCheerModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;
struct Cheerleader;

// The four cheerleaders, and what they add to their lines.
class CheerleadersLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestEnter();
  void enterCb(StadiumCheerModle& model);
  void updateUI();
  void updateGirl(const Cheerleader& girl);
  void updateTip();
  void girlBtnCallback(Widget* touched);

  Widget* root_ = nullptr;
  TipItem* tip_ = nullptr;
  Pending<StadiumCheerModle> request_;
};
