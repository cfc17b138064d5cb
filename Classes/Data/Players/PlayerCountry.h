/*
 * Declares a country's record and the reader that fills dictionaries with flags, countries or
 * bonus rows.
 */
#pragma once
#include "Data/Lineup/ClubAdd.h"

struct PlayerCountryVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Icon)  // picture of the flag
  FIELD(std::string, CountryName)
};

class PlayerCountry : public Reader<PlayerCountry> {
 public:
  int getPlayerCountryIconById(int id);
  // These functions leave out countries without a flag.
  void getAllPlayerCountryIcon(IntDictionary& icons);
  // "ids" is the text that goes between the brackets of the query's "in (...)" condition.
  void getSomePlayerCountryIcon(std::string_view ids, IntDictionary& icons);
  void getAllPlayerCountryDic(Dictionary<PlayerCountryVo>& countries);

  void getCountryAddDic(int countryId, Dictionary<ClubAddVo>& rows);
  void getAllCountryAddDic(Dictionary<Dictionary<ClubAddVo>>& countries);
};
