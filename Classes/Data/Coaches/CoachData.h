#pragma once
#include "Data/Table.h"

// A coach: a card of the catalogue, or one that a club owns.
struct CoachInstanceVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, CoachId)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Star)
  FIELD(int, Level)
  FIELD(int, Quality)
  // The coach's tactic in usual matches, and in those that the scripts play (1 to 6; 0: none).
  FIELD(int, TacticalId)
  FIELD(int, LuaTacticalId)
  FIELD(int, Image)
  FIELD(int, CoachType)
  FIELD(int, CoachPos)   // position among the club's coaches
  FIELD(int, Num)        // number of copies held
  FIELD(int, FormatId1)  // the formation mastered, and its level
  FIELD(int, FormatLevel1)
  FIELD(int, FormatId2)  // the second formation
  FIELD(int, FormatLevel2)
  FIELD(int, AwakeLevel)
  // Growth of the attack (shooting, dribbling, passing), the defence (clearance, tackling, marking) and the goalkeeping
  // attributes for each awakening and each star.
  FIELD(int, AtkAwakeGrow)
  FIELD(int, DefAwakeGrow)
  FIELD(int, GkAwakeGrow)
  FIELD(int, AttackGrow)
  FIELD(int, DefendGrow)
  FIELD(int, GkGrow)
  FIELD(int, SheMen)
  FIELD(int, DaiQiu)
  FIELD(int, ChuanQiu)
  FIELD(int, JieWei)
  FIELD(int, QiangDuan)
  FIELD(int, DingRen)
  FIELD(int, PuJiu)
  FIELD(int, VS)
  // Growth for each level.
  FIELD(int, ShemenGrow)
  FIELD(int, DaiQiuGrow)
  FIELD(int, ChuanqiuGrow)
  FIELD(int, JieweiGrow)
  FIELD(int, QiangduanGrow)
  FIELD(int, DingrenGrow)
  FIELD(int, PujiuGrow)
  FIELD(int, VSGrow)
  FIELD(std::string, Road)
  // Values at the coach's present star, level and awakening.
  FIELD(int, TactticsAdd)
  FIELD(int, CurSheMen)
  FIELD(int, CurDaiQiu)
  FIELD(int, CurChuanQiu)
  FIELD(int, CurJieWei)
  FIELD(int, CurQiangDuan)
  FIELD(int, CurDingRen)
  FIELD(int, CurPuJiu)
  FIELD(int, CurVS)
  FIELD(int, CurShemenGrow)
  FIELD(int, CurDaiQiuGrow)
  FIELD(int, CurChuanqiuGrow)
  FIELD(int, CurJieweiGrow)
  FIELD(int, CurQiangduanGrow)
  FIELD(int, CurDingrenGrow)
  FIELD(int, CurPujiuGrow)
  FIELD(int, CurVSGrow)
  FIELD(int, Status)  // 1: owned
};

class CoachData : public Reader<CoachData> {
 public:
  void getCoachInfoById(int coachId, CoachInstanceVo& coach);  // keeps the fields that only owned coaches have
  // Both functions add coaches of level 1.
  void getAllCoachIds(Dictionary<CoachInstanceVo>& coaches);
  void getCoachesWithType(int quality, Dictionary<CoachInstanceVo>& coaches);  // of the catalogue, with one star
};
