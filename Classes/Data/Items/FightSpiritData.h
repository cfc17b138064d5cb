#pragma once
#include <array>

#include "Data/Table.h"

// A fight-spirit card: one of the table, or one that the club owns. Its bonus texts are lists such as
// "5-1-120|7-2-300": attribute, how its value counts (1: as flat power), value.
struct FightSpiritVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, PropId)  // item id of the card
  FIELD(int, PropNum)
  FIELD(int, PropType)
  FIELD(std::string, Name)
  FIELD(std::string, WearName)
  FIELD(std::string, Desc)
  FIELD(int, Exp)
  FIELD(int, BigPropId)  // item that represents all cards of the type
  FIELD(std::string, Uid)
  FIELD(int, Icon)
  FIELD(int, Price)
  FIELD(int, Quality)  // also the highest star
  FIELD(int, Star)
  FIELD(int, Position)  // the slot in which it is worn
  FIELD(int, Type)      // cards of one type form a suit
  FIELD(std::string, Initial)
  FIELD(std::string, Evolution)  // bonus for each star
  FIELD(std::string, TwoStars)   // additional bonus from two stars on; the next four fields likewise
  FIELD(std::string, ThreeStars)
  FIELD(std::string, FourStars)
  FIELD(std::string, FiveStars)
  FIELD(std::string, SixStars)
  FIELD(std::string, StarsAdd)  // for stars 7, 8 and 9, each entry begins with its star
  FIELD(long long, PlayerId)    // the wearer; 0: nobody
};

// The sum of the bonuses that raise one attribute in the same way.
struct FSAddVo : BaseObject {
  FIELD(int, AddType)
  FIELD(int, AddValue)
  FIELD(std::string, AddName)
  FIELD(int, AddValueType)
};

// The bonus for wearing a number of cards of one type.
struct FSSuitVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, Count)
  FIELD(std::string, Name)
  FIELD(std::string, Addition)
  FIELD(int, AddType)
  FIELD(int, AddValue)
  FIELD(std::string, AddName)
  FIELD(int, AddValueType)
  FIELD(int, AddType1)  // 0: no second bonus
  FIELD(int, AddValue1)
  FIELD(std::string, AddName1)
  FIELD(int, AddValueType1)
};

// A level of the fight-spirit challenge.
struct FSNpcVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, Grade)
  FIELD(int, NpcId)
  FIELD(std::string, NpcName)
  FIELD(int, Icon)
  FIELD(int, Param)
};

class FightSpiritData : public Reader<FightSpiritData> {
 public:
  using Adds = TextDictionary<FSAddVo>;  // by "attribute-valueType"

  // The power that fight spirits give to the player who was computed last. The lineup shows it beside the player's own
  // power.
  FIELD(int, AllAddZhanli)

  void getFightSpiritInfoById(int propId, FightSpiritVo& card);  // keeps the fields that only owned cards have
  int getFightSpiritBigIdByType(int type);
  int getNeedExpByStar(int star);                  // total experience needed for the star
  int getProvideExpByStar(int quality, int star);  // experience gained by using up such a card

  // Adds the bonuses of a text, multiplied by "times".
  void getProDetal(std::string_view bonuses, Adds& adds, int times, bool withNames);
  // Returns the bonus texts of stars 7, 8 and 9.
  std::array<std::string, 3> makeStarAdd(std::string_view starsAdd);
  // Fills in a suit whose type and count are set, and adds its bonuses.
  void getSuitInfo(FSSuitVo& suit, Adds* adds, int times);
  int getFightSpiritAddByType(int type, int valueType, const Adds* adds);

  const std::vector<Ref<FSNpcVo>>& getAllNpcList();  // by id

 private:
  const Dictionary<FightSpiritVo>& cards();

  config::Kept<Dictionary<FightSpiritVo>> cards_;
  config::Kept<TextDictionary<FSSuitVo>> suits_;
  config::Kept<std::vector<Ref<FSNpcVo>>> npcs_;
};
