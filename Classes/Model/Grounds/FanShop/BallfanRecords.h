#pragma once
#include "Data/Record.h"

// A shelf window of the fan shop, a window of its warehouse, or an offer of its stock market. Times are in seconds.
struct BallfanChuangkouVo : BaseObject {
  enum Status { kLocked = 0, kEmpty = 1, kFilled = 2, kArriving = 3 };  // status of a window
  static constexpr int kStocking = 1;  // status of an offer whose goods are on their way

  FIELD(int, Cid)
  FIELD(int, Cposition)
  FIELD(int, Cstatus)
  FIELD(int, Clevel)            // level of the shop at which the window opens
  FIELD(int, Ctime)             // until the ordered goods arrive
  FIELD(long long, CfinalTime)  // when the ordered goods arrive, on the game clock
  FIELD(int, CtotalStockTime)
  FIELD(int, CincomeNum)   // pieces for which the warehouse has room
  FIELD(int, CincomeNum2)  // pieces for which the club has the coins

  FIELD(int, Gid)
  FIELD(int, Gicon)
  FIELD(int, Gnum)
  FIELD(std::string, Gname)
  FIELD(int, Gtype)
  FIELD(int, Gchaoliu)  // fashion: number of fans that each piece brings
  FIELD(std::string, Gdes)
  FIELD(int, GpriceType)
  FIELD(int, GstockPrice)
  FIELD(int, GsellPrice)
  FIELD(int, GmaxPrice)
  FIELD(int, GminPrice)
  FIELD(int, GstockTime)
  FIELD(int, GsellTime)  // in the warehouse: time to sell one piece
  FIELD(int, GmaxNum)
  FIELD(int, GremainNum)  // pieces that are still available
  FIELD(int, Gquality)
  FIELD(std::string, GtotalCostTime)
  FIELD(int, GdefaultSellPrice)
  FIELD(int, GsingleSellTime)
  FIELD(int, SellPercent)  // percent by which the times are raised
  FIELD(int, CoinPercent)  // percent by which the income is raised
};

// Figures of the fan shop, shown on its board.
struct BallfanShopInfoVo : BaseObject {
  FIELD(int, Level)
  FIELD(std::string, Income)  // of today
  FIELD(std::string, FansNum)
  FIELD(int, NextFansNum)  // fans needed for the next level
  FIELD(int, People)       // customer flow
  FIELD(int, SaleNum)
  FIELD(int, ShopHas)  // shelf windows with goods; the next field counts all shelf windows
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

using ShopWindows = Dictionary<BallfanChuangkouVo>;  // by index
