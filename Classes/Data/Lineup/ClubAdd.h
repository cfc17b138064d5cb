#pragma once
#include "Data/Table.h"

// A bonus for fielding players of one club, or of one country: clubId is the country then.
struct ClubAddVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, ClubId)
  FIELD(std::string, Clubname)
  FIELD(std::string, Name)
  FIELD(std::string, Desc1)
  FIELD(std::string, Desc2)
  FIELD(int, MinNum)  // players of the club for which it holds
  FIELD(int, MaxNum)
  FIELD(int, AddValue)  // 1/10000 of a player's power
  FIELD(int, Status)
  FIELD(int, PlayerId1)  // named players; 0: none
  FIELD(int, PlayerId2)
  FIELD(int, PlayerId3)
  FIELD(int, PlayerId4)
};

// The bonus rows of clubs and of countries lie in two tables of one form.
class ClubAddTable {
 public:
  using Rows = Dictionary<ClubAddVo>;  // by id, ascending
  explicit ClubAddTable(const char* name);
  void ofClub(int clubId, Rows& rows) const;
  void ofAll(Dictionary<Rows>& clubs) const;  // these rows have no fourth player

 private:
  Table<ClubAddVo> whole_, listed_;
};

class ClubAdd : public Reader<ClubAdd> {
 public:
  void getClubAddDic(int clubId, Dictionary<ClubAddVo>& rows);
  void getAllClubAddDic(Dictionary<Dictionary<ClubAddVo>>& clubs);
  void getAllClubAddIdDic(IntDictionary& clubIds);  // clubs with bonuses for named players
};
