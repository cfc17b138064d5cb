#pragma once
#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "Model/Grounds/Stadium/BuildingModel.h"

// The fan shop: a building of the grounds, in which goods are bought into the warehouse, put on shelves and sold.
class BallfanBuildingModel : public BuildingModel {
  using Self = BallfanBuildingModel;

 public:
  BallfanBuildingModel() : BuildingModel({.info = 1874, .upgrade = 1872, .finish = 1873}) {}
  FIELD(int, BallfanUserStatus)  // 1: the shop can be entered
  FIELD(int, CountdownTime)
  FIELD(int, FreeNum)               // number of free changes of the offers
  FIELD(int, NeedDiamond)           // price of a change when no free one is left
  FIELD(int, UserPriviligePercent)  // percent of the time that the player's privilege saves
  FIELD(int, SellPercent)
  FIELD(int, CoinPercent)
  FIELD(int, MaxBuhuoNum)  // number of pieces with which a shelf can be restocked

  ShopWindows windowDic, wareHouseDic, goodsDic;
  Dictionary<BallfanShopMsgInfoVo> msgDic;
  Dictionary<GoodsExVo> awardDic;  // goods earned since the shop was last loaded
  const Ref<BallfanShopInfoVo> shopInfoVo = make<BallfanShopInfoVo>();

  // ---- the shelves
  bool getShopInfo(Call<> done) { return post(1875, &Self::paresShopInfo, done); }
  bool getBuhuoNum(int window, Call<> done) {
    return post(1888, {{"windowId", window}}, &Self::onGetBuhuoNumCb, done, Asking);
  }
  bool buhuo(int window, int amount, Call<> done) {
    return post(1876, {{"windowId", window}, {"goodsNum", amount}}, done);
  }
  bool quickSale(int window, Call<> done) { return post(1877, {{"windowId", window}}, &Self::onQuickSaleCb, done); }
  bool xiajia(int window, Call<> done) { return post(1880, {{"windowId", window}}, done); }

  // ---- the warehouse
  bool wareHouseInfo(Call<> done) { return post(1878, &Self::onWareHouseInfo, done); }
  // With shelf 0 the server chooses the shelf.
  bool putGoods(int shelf, int from, int goods, int amount, int price, Call<> done) {
    return post(1879,
                {{"windowId", shelf},
                 {"wharehouseWindowId", from},
                 {"goodsId", goods},
                 {"goodsNum", amount},
                 {"goodsPrice", price}},
                done);
  }

  // ---- the stock market
  bool stockInfo(Call<> done) { return post(1881, &Self::onStockInfoCb, done); }
  bool huanhuo(Call<> done) { return post(1882, &Self::onHuanhuoCb, done); }
  bool postGoods(int goods, int amount, Call<> done) {
    return post(1887, {{"goodsId", goods}, {"goodsNum", amount}}, &Self::onPostGoods, done);
  }
  bool jiasu(int goods, Call<> done) { return post(1889, {{"goodsId", goods}}, &Self::onJiasuCb, done); }

 private:
  void readInfo(const Json::Value& data) override;
  void readBoard(const Json::Value& board);
  void paresShopInfo(const Json::Value& shop);
  void onGetBuhuoNumCb(const Json::Value& data);
  void onQuickSaleCb(const Json::Value& data);
  void onWareHouseInfo(const Json::Value& data);
  void onStockInfoCb(const Json::Value& data);
  void onHuanhuoCb(const Json::Value& data);
  void onPostGoods(const Json::Value& data);
  void onJiasuCb(const Json::Value& data);
  void readOffers(const Json::Value& entries);
};
