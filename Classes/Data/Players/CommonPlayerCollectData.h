#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Table.h"

// One star of a player in the collection, or a player that the club has collected.
struct PlayerAchieveVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PlayerId)
  FIELD(int, Club)
  FIELD(int, Star)
  FIELD(int, MaxStar)
  FIELD(int, CollectNum)  // collection value that the star adds
  FIELD(int, AddType)     // attribute
  FIELD(int, AddValue)
  FIELD(int, Cost)  // number of props needed for the star; star 1 activates the player
  FIELD(int, TotleValue)
  FIELD(long long, Score)  // for sorting
};

struct PlayerAchieveLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Require)  // collection value needed for the level
  FIELD(int, AddType1)
  FIELD(int, AddValue1)
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
};

class CommonPlayerCollectData : public Reader<CommonPlayerCollectData> {
 public:
  using Stars = Dictionary<PlayerAchieveVo>;
  const Stars& collectAddDic();                 // cost and gain of each star, as for most players
  int getTotleValueByType(int type, int star);  // total up to the star: 1 the collection value, 2 the bonus
  int getComStar1Cost();                        // cost of star 1 of the player whose stars were read last
  int getMaxLevel();

  void getAllCollPlayerData(Dictionary<PlayerInstanceVo>& players);
  void getPlayerCollAddInfoById(int playerId, Stars& stars);
  void getPlayerCollAddInfoByIdAndStar(int playerId, int star, PlayerAchieveVo& info);
  void getAllPlayerColLevelDic(Dictionary<PlayerAchieveLevelVo>& levels);
  int getMaxColLevel(int points);
  int getColNumByLevel(int level);
  // Fills in the bonuses of players in the dictionary.
  void getAllPlayerAddTypeAndValue(std::string_view playerIds, Stars& players);

 private:
  config::Kept<Stars> stars_;
  int star1Cost_ = 0;
};
