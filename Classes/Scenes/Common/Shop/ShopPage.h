#pragma once
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Common/Shop/ShopKind.h"
#include "Util/Team/ServerStamp.h"

class MixedRowList;
class CommonTimer;
class PropertyModel;
class ShopRow;

// A shop of the store: its goods, the balance, the time until it closes, and the purchase. A feature adds its shop with
// one file in its own folder; the door has the name that the table in NewStoreLayer.cpp gives it, and gets the mall
// type.
//   constexpr ShopKind kRankShop{.mallType = 1,
//                                .coin = Currency::Score,
//                                .balance = {texts::worldrank, "CurJifen"},
//                                .purse = &TeamInfoVo::mScore,
//                                .price = {texts::worldrank, "JifenPrice"},
//                                .origin = "3-3",
//                                .privilege = true,
//                                .bought = "worldrankupdatejifeng"};
//
//   struct WorldRankStore : ShopPage {
//     WorldRankStore() : ShopPage(kRankShop) {}
//   };
//   const Door rankShop{"WorldRankStore", [](int) { return make<WorldRankStore>(); }};
// What no member of ShopKind covers, it overrides. sample/content/Shops/Store/answers/shops.lua tells how it gets
// sample goods.
class ShopPage : public HubPage {
 public:
  explicit ShopPage(const ShopKind& kind);
  ~ShopPage() override;
  bool init() override;
  void onEnter() override;
  void onExit() override;
  // The goods are out of date: they are asked for at once when the page is shown, else at its next entry.
  void refreshPanel(bool shown);

 protected:
  // ---- the list
  virtual void requestGoods();
  virtual void onGetMallGoodsListCb(MallModel& model);
  void setGoods(const Dictionary<MallGoodsVo>& goods);
  virtual void fillRow(ShopRow& row);
  void addDiscountTimer(ShopRow& row);  // the goods are asked for when it ends
  static constexpr int kAfterEnd = 2;   // seconds, since the server may get there later than the clock
  void askAnew();                       // once no purchase is out
  void updateScore(int balance);
  void showRows();                               // anew; the list stays where it is
  float footY() const { return bottom() + 15; }  // of the line with the balance

  // ---- a purchase
  virtual void choose(MallGoodsVo& goods);  // its button was tapped
  virtual int unitPrice(const MallGoodsVo& goods) const;
  virtual void requestPurchase(MallGoodsVo& goods, int count);
  virtual void bought(MallGoodsVo& goods, int count, const MallModel& answer);
  virtual void refused(const MallModel& answer);
  GoodsList gain(const MallGoodsVo& goods, int count) const;  // books them; the answer is what was unpacked

  // The handlers of a row's pieces.
  void goumaiCallback(Control* button);
  void packageCallback(Node* icon);

 private:
  void addFoot();
  void fillCell(Node& cell, size_t index);
  void onGetPropertyNumCb(PropertyModel& model);
  void timerEndCb();
  void delayJump();
  void batchBuyCb3(int count);
  void onOfferEnd();
  void followOffer();
  bool isOver(const MallGoodsVo& goods);
  void onBuyCb(MallModel& model);
  void resetCallback(Control* button);
  void requestReset(const Ref<MallGoodsVo>& goods);
  void onResetCb(MallModel& model);
  void closeQuantityPop();

  const ShopKind kind_;
  Dictionary<MallGoodsVo> goodsDic_;
  std::vector<Ref<MallGoodsVo>> rows_;
  bool stale_ = false, visited_ = false;
  bool toldClosed_ = false;   // the store looks for open shops once; it may well list this one again
  ServerStamp told_;          // of the goods
  Ref<MallGoodsVo> chosen_;   // what the open question is about
  Ref<MallGoodsVo> ordered_;  // what the request that is out is about
  int orderedCount_ = 0;

  MixedRowList* list_ = nullptr;
  TextTarget* balance_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Weak<Pop> quantityPop_;
  Pending<MallModel> mall_;
  Pending<PropertyModel> currency_;
};
