/*
 * Registers the fan shop, its warehouse and market, and pops for the board, a purchase and
 * shelving. One sample board feeds both the warehouse and the board pop, so their figures agree.
 * The order pop gets the same goods in both modes.
 */
#include "Scenes/Grounds/FanShop/BallfanReplenPop.h"
#include "Scenes/Grounds/FanShop/BallfanShop.h"
#include "Scenes/Grounds/FanShop/BallfanShopInfo.h"
#include "Scenes/Grounds/FanShop/BallfanStock.h"
#include "Scenes/Grounds/FanShop/BallfanWarehouse.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Income and the fan count are set as strings, while the next fan count is a number.
Ref<BallfanShopInfoVo> shopBoard() {
  const auto board = make<BallfanShopInfoVo>();
  board->setLevel(5);
  board->setIncome("28400");
  board->setFansNum("12600");
  board->setNextFansNum(14400);
  board->setPeople(120);
  board->setSaleNum(3120);
  board->setShopHas(5);
  board->setShopAll(7);
  board->setWarehouseHas(4);
  board->setWarehouseAll(7);
  return board;
}

Ref<BallfanWarehouse> shopWarehouse() {
  const auto warehouse = make<BallfanWarehouse>();
  // The warehouse gets its board through this call and not through its constructor.
  warehouse->updateInfo(shopBoard(), 0);
  return warehouse;
}

// The temporary Ref keeps the board alive until the end of this statement, which covers the call
// to show.
void openShopBoard() { BallfanShopInfo::show(*shopBoard()); }

// The mode is a template parameter, so over<> can take each variant as a function without
// arguments.
template <ShopOrder::Mode mode>
void openShopOrder() {
  const auto goods = make<BallfanChuangkouVo>();
  goods->mCid = 1;
  goods->mGid = goods->mGicon = 90010;
  // All four counters start from the same 45, so the pop shows no difference between them.
  goods->mGnum = goods->mGremainNum = goods->mCincomeNum = goods->mCincomeNum2 = 45;
  goods->setGname("主场球衣");
  goods->setGchaoliu(6);
  goods->setGstockPrice(400);
  goods->setGstockTime(40);
  goods->setGdefaultSellPrice(720);
  goods->setGsellTime(200);
  // The designators must keep the order in which the fields are declared; fields not named here
  // keep their defaults.
  BallfanReplenPop::show({.mode = mode, .goods = goods});
}

const Screen fanShopScreens[] = {{"fan shop", +[] { return make<BallfanShop>(); }},
                                 {"fan shop warehouse", &shopWarehouse},
                                 {"fan shop market", +[] { return make<BallfanStock>(); }},
                                 {"fan shop board", &over<openShopBoard>},
                                 {"fan shop purchase", &over<openShopOrder<ShopOrder::kBuy>>},
                                 {"fan shop shelving", &over<openShopOrder<ShopOrder::kShelve>>}};

}  // namespace
