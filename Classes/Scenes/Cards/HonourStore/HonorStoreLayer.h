/*
 * Declares the store screen, which holds the loaded offers, their deadline and the purchase under
 * way. Score, goods and purchases have separate requests, so one can be waiting while another is
 * asked.
 */
#pragma once
#include "Model/Cards/HonourStore/HonorStoreModle.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/HonourStore/HonourScorePage.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Team/ServerStamp.h"

// Naming these two classes is enough here, because the header holds just pointers to them.
class MixedRowList;
class CommonTimer;

// The store that sells goods for honour score. The goods change when the countdown ends.
class HonorStoreLayer : public HonourScorePage {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void requestScore();
  void propCb(PropertyModel& model);
  void requestGoods();
  void enterCb(HonorStoreModle& model);
  void updateTimeLab();
  void fillRow(Node& cell, size_t index);
  void addIcon(Node& board, const HonorMallInfoVo& offer);
  void packageCallback(Node* icon);
  void goumaiCallback(Control* button);
  void buy(int count);
  void buyCb(HonorStoreModle& model);
  void closeQuantityPop();
  void duihuanBtnCallback();

  Dictionary<HonorMallInfoVo> goods_;
  // The offer last tapped, set in goumaiCallback() and used by buy() and buyCb().
  Ref<HonorMallInfoVo> chosen_;
  int chosenCount_ = 0;
  // The end of the countdown in server time, or 0 before the first answer.
  long long deadTime_ = 0;
  ServerStamp loadedState_, scoreLoadedState_;  // when the goods and the score were loaded
  MixedRowList* list_ = nullptr;
  Label* timeTitle_ = nullptr;
  CommonTimer* timer_ = nullptr;
  // Weak, because the pop can be closed by the user and must not be kept alive from here.
  Weak<Pop> quantityPop_;
  Pending<PropertyModel> scoreRequest_;
  Pending<HonorStoreModle> goodsRequest_, buyRequest_;
};
