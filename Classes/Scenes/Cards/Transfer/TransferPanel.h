#pragma once
#include <array>

#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class CardItem;
class ControlButton;

// The older transfer, a page of the training screen: a share of one player's experience goes to another, for one item.
class TransferPanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;
  void updateLeftCardCb(long long id);
  void updateRightCardCb(long long id);

 private:
  PlayerInstanceVo* target() const;
  PlayerInstanceVo* material() const;
  void onTarget();
  void onMaterial();
  void onKind(Widget* button);
  void update();
  void onGetPropertyNum(PropertyModel& model);
  void onTransfer();
  void requestTransfer();
  void requestTransferCb(ReinforceModel& model);

  long long targetId_ = 0, materialId_ = 0;
  size_t kind_ = 0;
  std::array<int, 3> counts_{};  // by kind
  CardSlot<CardItem>*targetSlot_ = nullptr, *materialSlot_ = nullptr;
  Widget* board_ = nullptr;
  ControlButton* button_ = nullptr;
  Pending<PropertyModel> count_;
  Pending<ReinforceModel> request_;  // while it is open, players and kind can't be changed
};
