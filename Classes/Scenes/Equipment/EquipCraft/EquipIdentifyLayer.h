#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Equipment/Equip/EquipIdentifyModel.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Equipment/EquipCraft/IdentifyPanels.h"

class EquipIdentifyConfirmPop;

// Identification gives a piece one additional attribute. On the second tab that attribute is rolled again. A tab shows
// the chosen piece only if it can use it.
class EquipIdentifyLayer : public TabHost {
 public:
  enum Tag { kIdentify, kConvert };

  explicit EquipIdentifyLayer(int tab = kIdentify, long long equipId = 0) : firstTab_(tab), equipId_(equipId) {}
  bool init() override;
  void onEnter() override;

 private:
  void entered(int tag) override;
  EquipmentInstanceVo* shown() const;
  bool suitsTab(const EquipmentInstanceVo* piece) const;
  void redraw();
  void showPropBtnCallback();
  void equipSelectCallback();
  void equipListCallback(const Ref<ConfigEquipItem>& item);

  // Returns whether the request can be sent. Shows a message if the club has too few of the needed item.
  bool prepare(int costKey, const char* tooFewKey);
  EquipmentInstanceVo* takePayment(const EquipIdentifyModel& model);  // returns the piece that was paid for
  void takeRoll(const EquipIdentifyModel& model);
  void centifyBtnCallback();
  void identifyCb(EquipIdentifyModel& model);
  void requestWashEquipe(int wash);
  void waashEquipeCb(EquipIdentifyModel& model);
  void saveEquipIdentifyCb();
  void saveEquipeCb(EquipIdentifyModel& model);

  int firstTab_, filledTab_ = kNoTab;
  long long equipId_, requestedId_ = 0;
  int requestedItem_ = 0;
  bool onCard_ = false, backFromPicker_ = false;
  IdentifyPanel::Costs costs_;
  HeldItems held_;
  FreshEquipment pieces_;
  Pending<EquipIdentifyModel> request_;
  Weak<EquipIdentifyConfirmPop> roll_;
  CardSlot<EquipBigItem>* card_ = nullptr;
  ControlButton* identify_ = nullptr;
};
