#pragma once
#include "Data/Record.h"

// A shelf window of the shop, a window of its warehouse, or an offer of the stock market. Times are seconds.
struct BallfanChuangkouVo : BaseObject {
  enum Status { kLocked = 0, kEmpty = 1, kFilled = 2, kArriving = 3 };  // of a window
  static constexpr int kStocking = 1;                                   // of an offer

  FIELD(int, Cid)
  FIELD(int, Cposition)
  FIELD(int, Cstatus)
  FIELD(int, Clevel)            // of the shop, at which the window opens
  FIELD(int, Ctime)             // left of the stocking
  FIELD(long long, CfinalTime)  // its end on the game clock
  FIELD(int, CtotalStockTime)
  FIELD(int, CincomeNum)   // pieces for which the warehouse has room
  FIELD(int, CincomeNum2)  // pieces for which the club has the coins

  FIELD(int, Gid)
  FIELD(int, Gicon)
  FIELD(int, Gnum)
  FIELD(std::string, Gname)
  FIELD(int, Gtype)
  FIELD(int, Gchaoliu)  // fashion: the fans that a piece brings
  FIELD(std::string, Gdes)
  FIELD(int, GpriceType)
  FIELD(int, GstockPrice)
  FIELD(int, GsellPrice)
  FIELD(int, GmaxPrice)
  FIELD(int, GminPrice)
  FIELD(int, GstockTime)
  FIELD(int, GsellTime)  // in the warehouse: of one piece
  FIELD(int, GmaxNum)
  FIELD(int, GremainNum)  // still to be had
  FIELD(int, Gquality)
  FIELD(std::string, GtotalCostTime)
  FIELD(int, GdefaultSellPrice)
  FIELD(int, GsingleSellTime)
  FIELD(int, SellPercent)  // by which its times are raised
  FIELD(int, CoinPercent)  // by which its income is raised
};

// The shop's board.
struct BallfanShopInfoVo : BaseObject {
  FIELD(int, Level)
  FIELD(std::string, Income)  // today's
  FIELD(std::string, FansNum)
  FIELD(int, NextFansNum)  // for the next level
  FIELD(int, People)       // customer flow
  FIELD(int, SaleNum)
  FIELD(int, ShopHas)  // windows with goods, and all of them
  FIELD(int, ShopAll)
  FIELD(int, WarehouseHas)
  FIELD(int, WarehouseAll)
  FIELD(std::string, DayFans)
  FIELD(int, SaleTime)  // minutes until all is sold
};

struct BallfanShopMsgInfoVo : BaseObject {
  FIELD(int, MsgId)
  FIELD(int, Type)
  FIELD(std::string, Desc)
  FIELD(std::string, Name)
  FIELD(std::string, AddTime)
};

using ShopWindows = Dictionary<BallfanChuangkouVo>;  // 0, 1, 2 ...
