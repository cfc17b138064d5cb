#pragma once
#include "Control/TapItem.h"
#include "Data/Records/DisplayRecords.h"
#include "Model/Trades/LegendMerchant/LegendMerchantModel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"

// Hands in what one of the merchant's places wants, or pays for it. It sends nothing itself: the merchant's page hears
// what was decided.
//   Pop::over(parent(), make<LegendMerchantTradePop>(place), 200);
class LegendMerchantTradePop : public Pop {
 public:
  // With the chosen thing's id as a text, "0" for none, or kDiamonds.
  static constexpr char kTrade[] = "LegendMerchantTrade", kTradeAll[] = "LegendMerchantTradeTotle",
                        kCancelled[] = "LegendMerchantTradeCancel";
  static constexpr char kClosed[] = "LegendMerchantTradePopClose";
  static constexpr char kDiamonds[] = "*";

  explicit LegendMerchantTradePop(const Ref<LRGoodsVo>& place) : place_(place), haveNum_(place->getNum()) {}
  bool init() override;

 private:
  bool choosesKit() const;
  bool wantsEquipment() const;
  void addChooser();
  void showName(const std::string& name, int count);
  void showChosen(const Ref<TapItem>& item);
  int getInitStatEquipNum() const;
  void itemTouchCallback();
  void selectKit(Object* item);
  void selectEquipment(const Ref<ConfigEquipItem>& item);
  void submitBtnCallback();
  void diamondBtnCallback();
  void closeBtnCallback();

  Ref<LRGoodsVo> place_;
  Widget* bgImg_ = nullptr;
  long long chosenId_ = 0;
  int haveNum_;
};
