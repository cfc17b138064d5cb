#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Table.h"

// The state of a club in the qualifying season.
struct QualifyingInfoVo : BaseObject {
  FIELD(int, Season)
  FIELD(int, Dan1)  // grade
  FIELD(int, Dan2)  // level within it
  FIELD(int, Star)
  FIELD(int, MaxStar)
  FIELD(int, Club)
  FIELD(std::string, Name)
  FIELD(std::string, TeamName)
  FIELD(int, Rank)
  FIELD(std::string, Icon)
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(int, MatchSatus)
  FIELD(int, NewSeason)
  FIELD(int, Win)
  FIELD(int, Settlement)
  Dictionary<GoodsExVo> awardDic;
};

// A bonus for a lineup in which enough players have something in common.
struct QualifyingeRelationVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  // 1 country, 2 club, 3 old, 4 young, 5 tall, 6 small, 7 club legends, 8 retired, 9 named players
  FIELD(int, Type)
  FIELD(int, Id1)  // country, club, years or height; the first player of type 9
  FIELD(int, Id2)
  FIELD(int, Id3)
  FIELD(int, Id4)
  FIELD(int, Id5)
  FIELD(int, AddNum)   // bonus for each player
  FIELD(int, HasNum)   // number of the named players in the last lineup that was checked
  FIELD(int, NeedNum)  // number of players needed
  FIELD(std::string, Tips)
};

class CommonQualifyingData : public Reader<CommonQualifyingData> {
 public:
  using Relations = Dictionary<QualifyingeRelationVo>;
  void getQualifyingInfo(int grade, int level, QualifyingInfoVo& info);  // name, stars and icon of the rank
  const Relations& getQualifyingeRelationDic();
  void getRelationDataById(int id, QualifyingeRelationVo& relation);
  // If id1 is 0, reads the first relation of the type. Ignores type 9.
  void getRelationData(int type, int id1, QualifyingeRelationVo& relation);
  // Returns the relations that each player of a lineup profits from, by player id. The lineup's keys must be 1, 2, 3
  // ...
  Dictionary<Relations> getRelationDicByPlayers(const Dictionary<PlayerInstanceVo>& lineup);

 private:
  config::Kept<Relations> relations_;
};
