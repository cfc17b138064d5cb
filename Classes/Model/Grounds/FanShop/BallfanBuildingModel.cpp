/*
 * Reads the fan shop's responses into its board, shelves, warehouse, market offers, messages and
 * awards. The three kinds of windows share one record type, so several tables map differing keys
 * to the same fields. Window and offer lists are read in two passes: the first fills the
 * dictionary by index, and the second uses that index to return to the JSON entry for the
 * remaining fields. The board brings the coin balance with it, so reading a board also updates the
 * club's coins.
 */
#include "Model/Grounds/FanShop/BallfanBuildingModel.h"

#include "Model/Readers/Balances.h"
#include "Util/Team/PropertyUtil.h"

namespace {

using Window = BallfanChuangkouVo;
using Board = BallfanShopInfoVo;

// Keys that shelf and warehouse windows have in common. They have to match the response letter by
// letter: the fashion value is "fanshionDegree" here but "fashionDegree" in kOfferedGoods, and
// both go to mGchaoliu.
constexpr FieldOf<Window> kAnyWindow[] = {{"windowId", &Window::mCid},
                                          {"position", &Window::mCposition},
                                          {"windowStatus", &Window::mCstatus},
                                          {"windowLevel", &Window::mClevel},
                                          {"goodsId", &Window::mGid},
                                          {"icon", &Window::mGicon},
                                          {"num", &Window::mGnum},
                                          {"name", &Window::mGname},
                                          {"fanshionDegree", &Window::mGchaoliu},
                                          {"desc", &Window::mGdes},
                                          {"stockPrice", &Window::mGstockPrice},
                                          {"sellPrice", &Window::mGsellPrice},
                                          {"maxPrice", &Window::mGmaxPrice},
                                          {"minPrice", &Window::mGminPrice},
                                          {"maxNum", &Window::mGmaxNum},
                                          {"quality", &Window::mGquality},
                                          {"totalCostTime", &Window::mGtotalCostTime},
                                          {"defaultSellPrice", &Window::mGdefaultSellPrice},
                                          FIELDS(Window, SellPercent, CoinPercent)};
constexpr FieldOf<Window> kShelfWindow[] = {{"sellTime", &Window::mGsellTime},
                                            {"singleSellTime", &Window::mGsingleSellTime}};
// "singleSellTime" goes to mGsellTime here, while a shelf keeps it in mGsingleSellTime and fills
// mGsellTime from "sellTime". This is why the two kinds need separate tables.
constexpr FieldOf<Window> kWarehouseWindow[] = {{"type", &Window::mGtype}, {"singleSellTime", &Window::mGsellTime}};

// Keys at the top level of an offer. The goods themselves are nested one level deeper and have
// their own table. "effectPercent" shares mSellPercent with the windows' sell percentage.
constexpr FieldOf<Window> kOffer[] = {{"status", &Window::mCstatus},
                                      {"time", &Window::mCtime},
                                      {"totalStockTime", &Window::mCtotalStockTime},
                                      {"incomeNum", &Window::mCincomeNum},
                                      {"incomeNum2", &Window::mCincomeNum2},
                                      {"remainNum", &Window::mGremainNum},
                                      {"effectPercent", &Window::mSellPercent}};
constexpr FieldOf<Window> kOfferedGoods[] = {{"id", &Window::mGid},
                                             {"icon", &Window::mGicon},
                                             {"name", &Window::mGname},
                                             {"type", &Window::mGtype},
                                             {"priceType", &Window::mGpriceType},
                                             {"stockPrice", &Window::mGstockPrice},
                                             {"stockTime", &Window::mGstockTime},
                                             {"fashionDegree", &Window::mGchaoliu},
                                             {"desc", &Window::mGdes},
                                             {"quality", &Window::mGquality}};

constexpr FieldOf<Board> kBoard[] = {{"customerFlow", &Board::mPeople},
                                     {"dayIncome", &Board::mIncome},
                                     {"totalFans", &Board::mFansNum},
                                     {"saleGoodsNum", &Board::mSaleNum},
                                     {"saleGoodsWindow", &Board::mShopHas},
                                     {"saleTotalWindow", &Board::mShopAll},
                                     {"warehouseGoodsWindow", &Board::mWarehouseHas},
                                     {"warehouseTotalWindow", &Board::mWarehouseAll},
                                     {"nextLevelFansNum", &Board::mNextFansNum},
                                     FIELDS(Board, DayFans, SaleTime, Level)};
constexpr FieldOf<BallfanShopMsgInfoVo> kShopMessage[] = {
    FIELDS(BallfanShopMsgInfoVo, MsgId, Type, Desc, Name, AddTime)};

// Applies the common table first and then the one for the kind of window. No key member is passed
// to readList(), so the windows are stored by index.
void readWindows(ShopWindows& windows, const Json::Value& entries, Fields<BallfanChuangkouVo> ofItsKind) {
  readList(windows, entries, kAnyWindow);
  // The window at place 2 gets its remaining fields from entries[2]. If the dictionary were keyed
  // by window id instead, this would read the wrong entry.
  for (auto [place, window] : windows) read(window, entries[static_cast<int>(place)], ofItsKind);
}

}  // namespace

void BallfanBuildingModel::readInfo(const Json::Value& data) {
  state = readState(data, "fansShopStatus");
  setBallfanUserStatus(integer(data, "useStatus"));
}

void BallfanBuildingModel::readBoard(const Json::Value& board) {
  read(*shopInfoVo, board, kBoard);
  storeBalances(board, {FIELDS(TeamInfoVo, Coin)});
}

// Also handles the shop state nested in the response to a quick sale, so both paths process
// awards, messages, board and shelves in the same order.
void BallfanBuildingModel::paresShopInfo(const Json::Value& shop) {
  parseCommonAward(member(member(shop, "account"), "awardList"), awardDic);
  for (auto [place, goods] : awardDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  readList(msgDic, member(shop, "messagelist"), kShopMessage);
  readBoard(member(shop, "boardInfo"));  // after the awards, since the coins in it include them
  readWindows(windowDic, member(shop, "sellWindowInfo"), kShelfWindow);
}

void BallfanBuildingModel::onGetBuhuoNumCb(const Json::Value& data) {
  // These percentages go to the model itself, not to the fields of the same names in a window's
  // record.
  static constexpr FieldOf<Self> kLimit[] = {{"num", &Self::mMaxBuhuoNum},
                                             FIELDS(Self, UserPriviligePercent, SellPercent, CoinPercent)};
  read(*this, data, kLimit);
}

void BallfanBuildingModel::onQuickSaleCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  // The response contains the whole shop, so the board and the shelves are renewed without another
  // getShopInfo().
  paresShopInfo(member(data, "fansShopInfo"));
}

void BallfanBuildingModel::onWareHouseInfo(const Json::Value& data) {
  setUserPriviligePercent(integer(data, "userPriviligePercent"));
  readWindows(wareHouseDic, member(data, "wharehouseWindowInfo"), kWarehouseWindow);
}

void BallfanBuildingModel::onStockInfoCb(const Json::Value& data) {
  // The price of the next change of offers comes as "nextDiamond" here and as "diamond" in
  // onHuanhuoCb(). Both end in mNeedDiamond.
  static constexpr FieldOf<Self> kMarket[] = {{"time", &Self::mCountdownTime},
                                              {"nextDiamond", &Self::mNeedDiamond},
                                              FIELDS(Self, FreeNum, UserPriviligePercent)};
  read(*this, data, kMarket);
  readBoard(member(data, "boardInfo"));
  readOffers(member(data, "goodsList"));
}

void BallfanBuildingModel::onHuanhuoCb(const Json::Value& data) {
  static constexpr FieldOf<Self> kMarket[] = {{"diamond", &Self::mNeedDiamond},
                                              {"incomePercent", &Self::mSellPercent},
                                              FIELDS(Self, FreeNum, UserPriviligePercent)};
  read(*this, data, kMarket);
  // In this response "diamond" is the price of a change, so the balance has to be taken from
  // "userDiamond". Swapping the two would show the price as the club's diamonds.
  storeBalances(data, {{"userDiamond", &TeamInfoVo::mDiamond}});
  readOffers(member(data, "stockList"));
}

// Only the coins are taken from the response to an order. The offers in goodsDic are read again by
// stockInfo() or huanhuo().
void BallfanBuildingModel::onPostGoods(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Coin)}); }

void BallfanBuildingModel::onJiasuCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

// Serves both market responses, which name the list differently: "goodsList" when the market is
// loaded, "stockList" after a change of offers.
void BallfanBuildingModel::readOffers(const Json::Value& entries) {
  readList(goodsDic, entries, kOffer);
  // The second pass completes the same record from the nested object: the offer at place 0 takes
  // its status and times from entries[0], and its name and price from the "goods" member of
  // entries[0]. It relies on the dictionary's keys being positions in the array.
  for (auto [place, offer] : goodsDic) read(offer, member(entries[static_cast<int>(place)], "goods"), kOfferedGoods);
}
