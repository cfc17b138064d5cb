#pragma once
#include "Model/Grounds/Advertise/AdvertiseCenterModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Advertise/AdvertisePage.h"

class CommonTabItem;
class PageArrows;
class TipItem;

// The main page of the advertising centre: its figures, the fans' news, and the buttons that lead to the deals.
class AdvertiseCenterLayer : public AdvertisePage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Model = AdvertiseCenterModel;
  void enterCb(Model& model);
  void updateAdCenterInfo(const Model& model);
  void updateData(const Model& model);
  Ref<Widget> createFensiPage(const Model& model, const AdFensiVo& event);
  void pageScrollCallback();
  void panelClicked(Widget* panel);

  PageView* pages_ = nullptr;
  PageArrows* arrows_ = nullptr;
  CommonTabItem* dots_ = nullptr;
  TipItem* tips_[2] = {};  // red dots of the two deal buttons
  LabelCoin* target_ = nullptr;
  bool isFirst_ = true;  // until the first response
  Pending<Model> request_;
};
