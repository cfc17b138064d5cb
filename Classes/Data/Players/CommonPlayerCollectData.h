#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// One star of a player in the collection, or a player that the club has collected.
struct PlayerAchieveVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PlayerId)
  FIELD(int, Club)
  FIELD(int, Star)
  FIELD(int, MaxStar)
  FIELD(int, CollectNum)  // points that the star earns
  FIELD(int, AddType)     // attribute
  FIELD(int, AddValue)
  FIELD(int, Cost)  // points: at star 1 to collect the player, else for the next star
  FIELD(int, TotleValue)
  FIELD(long long, Score)  // for sorting
};

struct PlayerAchieveLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Require)  // points
  FIELD(int, AddType1)
  FIELD(int, AddValue1)
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
};

class CommonPlayerCollectData : public Reader<CommonPlayerCollectData> {
 public:
  using Stars = Dictionary<PlayerAchieveVo>;
  const Stars& collectAddDic();                 // what a star costs and earns, as with most players
  int getTotleValueByType(int type, int star);  // up to the star: 1 the points, 2 the bonus
  int getComStar1Cost();                        // of the player whose stars were read last
  int getMaxLevel();

  void getAllCollPlayerData(Dictionary<PlayerInstanceVo>& players);
  void getPlayerCollAddInfoById(int playerId, Stars& stars);
  void getPlayerCollAddInfoByIdAndStar(int playerId, int star, PlayerAchieveVo& info);
  void getAllPlayerColLevelDic(Dictionary<PlayerAchieveLevelVo>& levels);
  int getMaxColLevel(int points);
  int getColNumByLevel(int level);
  void getAllPlayerAddTypeAndValue(std::string_view playerIds, Stars& players);  // writes the bonuses of those there

 private:
  config::Kept<Stars> stars_;
  int star1Cost_ = 0;
};
