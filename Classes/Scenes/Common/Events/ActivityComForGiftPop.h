#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks how many are to be bought or exchanged. It posts "ActivityComForGiftDuiHuan" with the count, or
// "ActivityComForGiftClose"; who opened it sends the request.
//   void GiftLayer::onEnter() {
//     ScreenPage::onEnter();
//     observe("ActivityComForGiftDuiHuan", &GiftLayer::exchange);  // void exchange(int count)
//   }
//   void GiftLayer::ask(const Offer& offer) {
//     quantity_ = ActivityComForGiftPop::show(offer.left, offer.price, ActivityComForGiftPop::RechargeGift);
//   }
//   void GiftLayer::onExit() {
//     if (quantity_) quantity_->close();  // Weak<Pop> quantity_
//     ScreenPage::onExit();
//   }
class ActivityComForGiftPop : public Pop, public EditBox::Delegate {
 public:
  // Chooses the hint, the button and the currency of the cost.
  enum LayerType {
    None = 0,
    Goods = 1,
    LegendSlogan = 2,
    Diamonds = 3,
    StarMall = 4,
    Rio = 5,
    Clan = 7,
    Skin = 8,
    WorldRank = 9,
    Legend = 10,
    Haomen = 11,
    Peak = 12,
    Society = 13,
    Relation = 14,
    Lottery = 15,
    Honor = 16,
    Tactical = 17,
    RechargeGift = 18,
    NationalDay = 19,
    Treasure = 20,
    Active = 21,
    NationCountry = 22,
    CoachRecruit = 23,
  };

  // "price" and "cost" are those of one. Without a parent it lies over the present screen.
  static ActivityComForGiftPop* show(int most, int price, LayerType type, Node* parent = nullptr);
  static ActivityComForGiftPop* show(int most, const GoodsList& cost, Node* parent = nullptr);

  ActivityComForGiftPop(int most, LayerType type, int price, GoodsList cost);
  bool init() override;
  void editBoxBegan(EditBox* box) override;
  void editBoxChanged(EditBox* box, const std::string& text) override;
  void editBoxReturned(EditBox* box) override;

 private:
  void addEditBox();
  void numBtnCallback(Widget* button, TouchEvent event);
  void calcateInputNum();
  void setCount(int count);
  void showCost();
  void showCostGoods();
  void duihuanBtnCallback();
  void closeBtnCallback();

  int maxNum_;
  LayerType layerType_;
  int price_;
  GoodsList cost_;
  int count_ = 1, step_ = 0;
  Widget* root_ = nullptr;
  Node* costHolder_ = nullptr;
};
