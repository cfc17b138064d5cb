#pragma once
#include "Data/Records/RioPokerVo.h"
#include "Net/BaseModel.h"

// A game of five cards: what is on the table, and what it costs to go on.
struct DealVo : BaseObject {
  enum Activity { Running = 1, Over = 2 };
  enum Hand { NoHand = 1, CanExchange = 2, CanOnlyFinish = 3 };

  FIELD(int, ActivityStatus)
  FIELD(std::string, Time)     // the activity's period, in words
  FIELD(int, OlympicesStatus)  // Hand
  FIELD(int, StartPropNum)     // tickets for one deal; five cost five times as much
  FIELD(int, StartDiamond)     // in place of too few tickets
  FIELD(int, ChangePropNum)    // the same two for an exchange
  FIELD(int, ChangeDiamond)
  FIELD(int, PropNum1)  // tickets that the club holds: for deals
  FIELD(int, PropNum2)  // and for exchanges
  FIELD(int, PropScore)
  Dictionary<RioPokerVo> proDic;  // by place, 1 to 5
};

class DealModel : public BaseModel {
 public:
  DealVo deal;

 protected:
  void readInfo(const Json::Value& data);
  void readDealt(const Json::Value& data);  // after a deal or an exchange; the club's diamonds too
};

// After a deal or an exchange: what both do not tell stays.
void takeDealt(DealVo& deal, const DealVo& dealt);
