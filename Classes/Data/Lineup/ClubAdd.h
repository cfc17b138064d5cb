#pragma once
#include "Data/Table.h"

// A bonus for using players of one club or of one country. For a country, ClubId is the country's id.
struct ClubAddVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, ClubId)
  FIELD(std::string, Clubname)
  FIELD(std::string, Name)
  FIELD(std::string, Desc1)
  FIELD(std::string, Desc2)
  FIELD(int, MinNum)  // lowest number of players of the club that gives the bonus
  FIELD(int, MaxNum)
  FIELD(int, AddValue)  // 1/10000 of a player's power
  FIELD(int, Status)
  FIELD(int, PlayerId1)  // named players; 0: none
  FIELD(int, PlayerId2)
  FIELD(int, PlayerId3)
  FIELD(int, PlayerId4)
};

// Reads the bonuses of clubs or of countries. The two tables have the same columns.
class ClubAddTable {
 public:
  using Rows = Dictionary<ClubAddVo>;  // by id, ascending
  explicit ClubAddTable(const char* name);
  void ofClub(int clubId, Rows& rows) const;
  void ofAll(Dictionary<Rows>& clubs) const;  // without PlayerId4

 private:
  Table<ClubAddVo> whole_, listed_;
};

class ClubAdd : public Reader<ClubAdd> {
 public:
  void getClubAddDic(int clubId, Dictionary<ClubAddVo>& rows);
  void getAllClubAddDic(Dictionary<Dictionary<ClubAddVo>>& clubs);
  void getAllClubAddIdDic(IntDictionary& clubIds);  // clubs with bonuses for named players
};
