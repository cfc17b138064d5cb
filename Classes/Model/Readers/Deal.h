#pragma once
#include "Data/Records/RioPokerVo.h"
#include "Net/BaseModel.h"

// A game of five cards: what is on the table, and what it costs to go on.
struct DealVo : BaseObject {
  enum Activity { Running = 1, Over = 2 };
  enum Hand { NoHand = 1, CanExchange = 2, CanOnlyFinish = 3 };

  FIELD(int, ActivityStatus)
  FIELD(std::string, Time)     // the activity's period, in words
  FIELD(int, OlympicesStatus)  // a value of Hand
  FIELD(int, StartPropNum)     // tickets for one deal; a series of five deals costs five times as many
  FIELD(int, StartDiamond)     // price if the club has too few tickets
  // The next two fields are the prices of an exchange, in tickets and in diamonds.
  FIELD(int, ChangePropNum)
  FIELD(int, ChangeDiamond)
  FIELD(int, PropNum1)  // the club's tickets for deals
  FIELD(int, PropNum2)  // the club's tickets for exchanges
  FIELD(int, PropScore)
  Dictionary<RioPokerVo> proDic;  // by position, 1 to 5
};

// Base of the models of such games.
class DealModel : public BaseModel {
 public:
  DealVo deal;

 protected:
  void readInfo(const Json::Value& data);
  void readDealt(const Json::Value& data);  // after a deal or an exchange; also stores the club's diamonds
};

// Copies what a deal or an exchange changes. All other fields of "deal" stay.
void takeDealt(DealVo& deal, const DealVo& dealt);
