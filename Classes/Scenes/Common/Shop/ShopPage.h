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

// Base of the shops of the store: the goods, the balance, the time until the shop closes, and purchases. A feature adds
// its shop with one file in its own folder. The name of the door is in the table of NewStoreLayer.cpp, and its argument
// is the type of the shop.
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
// If ShopKind is not enough, override the functions below. sample/content/Shops/Store/answers/shops.lua describes how a
// shop gets sample goods.
class ShopPage : public HubPage {
 public:
  explicit ShopPage(const ShopKind& kind);
  ~ShopPage() override;
  bool init() override;
  void onEnter() override;
  void onExit() override;
  // Call when the goods are outdated. They are loaded at once if the page is shown, otherwise when it enters.
  void refreshPanel(bool shown);

 protected:
  // ---- the list
  virtual void requestGoods();
  virtual void onGetMallGoodsListCb(MallModel& model);
  void setGoods(const Dictionary<MallGoodsVo>& goods);
  virtual void fillRow(ShopRow& row);
  void addDiscountTimer(ShopRow& row);  // loads the goods again when the discount ends
  static constexpr int kAfterEnd = 2;   // seconds after the end of an offer, since the server's clock may be behind
  void askAnew();                       // loads the goods again, as soon as no purchase is open
  void updateScore(int balance);
  void showRows();                               // builds all rows again, and keeps the scroll position
  float footY() const { return bottom() + 15; }  // height of the line with the balance

  // ---- a purchase
  virtual void choose(MallGoodsVo& goods);  // called by a tap on its button
  virtual int unitPrice(const MallGoodsVo& goods) const;
  virtual void requestPurchase(MallGoodsVo& goods, int count);
  virtual void bought(MallGoodsVo& goods, int count, const MallModel& answer);
  virtual void refused(const MallModel& answer);
  // Adds the goods to the club's data. Returns the contents of packages.
  GoodsList gain(const MallGoodsVo& goods, int count) const;

  // Handlers of the buttons and icons in a row.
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
  // Whether the shop has closed. The store then looks for other open shops, but only once: its list may still contain
  // this shop.
  bool isClosed_ = false;
  ServerStamp loadedState_;   // when the goods were loaded
  Ref<MallGoodsVo> chosen_;   // the goods of the open question
  Ref<MallGoodsVo> ordered_;  // the goods of the open request
  int orderedCount_ = 0;

  MixedRowList* list_ = nullptr;
  TextTarget* balance_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Weak<Pop> quantityPop_;
  Pending<MallModel> mall_;
  Pending<PropertyModel> currency_;
};
