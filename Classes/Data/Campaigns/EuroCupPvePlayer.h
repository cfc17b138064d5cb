/*
 * Declares a country with its bonus and reward, and the reader that looks countries up within one
 * europeType.
 */
#pragma once
#include "Data/Table.h"

// A country that the club meets in the euro-cup campaign.
struct EuroCupPvePlayerVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, EuropeType)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Type)
  FIELD(int, AddType)  // bonus
  FIELD(int, AddValue)
  FIELD(std::string, AddDesc)
  FIELD(int, PlayerId)
  FIELD(int, PropId)  // reward
  FIELD(int, PropNum)
  FIELD(std::string, PropDesc)
  FIELD(int, PlayerParam)
};

class EuroCupPvePlayer : public Reader<EuroCupPvePlayer> {
 public:
  void getCountryWithType(int europeType, int type, Dictionary<EuroCupPvePlayerVo>& countries);
  // The id alone is not enough: a country with this id but another europeType is not found.
  void getCountryInfoWithType(int europeType, int id, EuroCupPvePlayerVo& country);
};
