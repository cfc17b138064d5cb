#pragma once
#include "Data/Records/PlayerRelationVo.h"

// Relations by relation id. A copy has records of its own.
struct PlayerRelationDictionary : Dictionary<PlayerRelationVo> {
  PlayerRelationDictionary() = default;
  PlayerRelationDictionary(const PlayerRelationDictionary& other) : Dictionary() { *this = other; }
  PlayerRelationDictionary& operator=(const PlayerRelationDictionary& other) {
    if (this == &other) return *this;
    clear();
    for (auto [key, relation] : other) set(relation.getRelationId(), make<PlayerRelationVo>(relation));
    return *this;
  }
};

// One player card, used wherever a player is shown or computed. The player table has its base data, the server its
// development. PlayerUtil computes the attributes and the ratings of the lines, and the power computation sets ZhanLi
// and Zonghe.
struct PlayerInstanceVo : BaseObject {
  FIELD(long long, Id)  // of the owned card; 0 on a card made from the table
  FIELD(int, PlayerId)
  FIELD(int, BattleId)  // id of the player in match data
  FIELD(int, Exp)
  FIELD(int, Level)
  FIELD(int, Star)
  FIELD(int, Position)  // position in the lineup: 0 outside, 1 to 11 on the pitch, above 11 on the bench
  FIELD(int, Status)
  FIELD(int, Image)
  FIELD(int, PlayerType)  // picks the attribute factors of the growth tables
  FIELD(int, GrowType)    // picks the growth rows
  FIELD(int, SkillId1)
  FIELD(int, SkillId2)
  FIELD(int, SkillId3)
  FIELD(int, SkillBreakLv)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Club)
  FIELD(std::string, ClubName)
  FIELD(int, Country)
  FIELD(int, CommentBase)  // base rating

  FIELD(int, Attack)  // Attack, Defend, Quality and Gk are truncated means of three attributes each, in the order below
  FIELD(int, Defend)
  FIELD(int, Quality)
  FIELD(int, Gk)
  FIELD(int, SheMen)     // shooting
  FIELD(int, DaiQiu)     // dribbling
  FIELD(int, ChuanQiu)   // passing
  FIELD(int, JieWei)     // clearance
  FIELD(int, DingRen)    // marking
  FIELD(int, QiangDuan)  // tackling
  FIELD(int, LiLiang)    // strength
  FIELD(int, JiShu)      // technique
  FIELD(int, SuDu)       // speed
  FIELD(int, PuJiu)      // saves
  FIELD(int, 1VS1)       // one-on-one
  FIELD(int, ZhiKong)    // aerial control
  FIELD(int, Tongyu)     // leadership

  FIELD(int, ZhanLi)        // combat power
  FIELD(int, Sex)           // 1: gives more experience when consumed
  FIELD(int, SelfPosition)  // lines the player suits: 1 forward, 2 midfield, 4 defence, 8 goalkeeper
  FIELD(int, Legend)
  FIELD(std::string, Road)  // career text
  FIELD(int, Qianli)        // potential
  FIELD(int, AddShemen)     // additions to the attributes that training raises
  FIELD(int, AddChuanqiu)
  FIELD(int, AddGuoren)  // dribbling
  FIELD(int, AddJiewei)
  FIELD(int, AddQiangduan)
  FIELD(int, AddDingren)
  FIELD(int, AddPujiu)
  FIELD(int, Add1VS1)
  FIELD(int, ClubAdd)       // club under which the player counts for the club bonus
  FIELD(int, ZhuangTai)     // condition, 1 to 6
  FIELD(int, OldZhuangTai)  // condition before the last talk with him
  FIELD(int, Wound)         // 0 none, 1 light, 2 heavy
  FIELD(int, Day)           // days until the injury has healed
  FIELD(long long, InjuryTime)
  FIELD(int, Gradation)
  FIELD(int, Tili, 100)  // stamina
  FIELD(int, Zonghe)     // overall rating, from the combat power
  FIELD(int, Recruit)    // 1: lent by another team; in a nation's squad the code of his line

  FIELD(int, Position2)  // position, power and rating in the lineup of another mode
  FIELD(int, ZhanLi2)
  FIELD(int, Zonghe2)
  FIELD(std::string, Uid)  // owner of a card of another club
  FIELD(int, Sid)          // server, team and channel of the club that lends the card
  FIELD(std::string, TeamName)
  FIELD(int, ChannelId)
  FIELD(int, ProvideId)  // offer under which the card is lent

  FIELD(int, RAtkLevel)  // sublimation levels
  FIELD(int, RDefLevel)
  FIELD(int, RGkLevel)
  FIELD(int, InitStar)   // star in the player table
  FIELD(int, DAtkLevel)  // super-training levels
  FIELD(int, DDefLevel)
  FIELD(int, DGkLevel)
  FIELD(int, Number, -1)  // shirt number; -1: none
  FIELD(int, CardType)    // 1: booked, with the count of yellow cards; 2: sent off
  FIELD(int, CardNum)
  FIELD(int, SkinId)
  FIELD(std::string, SkinAttr, "0-0#0-0")  // twice: skin id, and which of the skin's two bonuses counts
  FIELD(int, RentStatus)                   // 1: borrowed, 2: lent out, 3: borrowed, but the loan has ended
  FIELD(std::string, RentOutUid)           // who has lent the player to this club
  FIELD(int, Zonghe3)                      // rating and power in further modes
  FIELD(int, zhanLi3)
  FIELD(int, Disposition)
  FIELD(int, Age)  // the year of birth
  FIELD(int, Height)
  FIELD(int, HungUp)  // 1: retired

  FIELD(int, ReformLevel)  // remould
  FIELD(int, ReformCount)
  FIELD(int, ReformLevel7)
  FIELD(int, ReformLevel8)
  FIELD(int, ReformLevel9)
  FIELD(int, ReformLevel10)
  FIELD(std::string, ReformSenior, "0-0-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0")  // the first group: level and count
  FIELD(int, IndexId)          // id by which the server knows him in a nation's squad
  FIELD(int, OutStatus)        // not 0: away on an appointment
  FIELD(int, JuexingStatus)    // awakening
  FIELD(long long, AcademyId)  // not 0: a youth-academy player
  FIELD(int, Sign)             // state of a youth-academy player, see youthState()
  FIELD(int, LockStatus)       // 1: the user has locked him against being sold or used up
  FIELD(int, BreachLevel)
  FIELD(int, ExtraAdd)  // above 0: gives the youth bonus

  FIELD(int, HonourStaus)  // 1: an honour player
  FIELD(int, HonourValue)
  FIELD(int, HonourOldValue)
  FIELD(int, HonourLevel)
  FIELD(int, HonourStar)
  FIELD(int, ActiveTime)        // place in the list of tactical-campaign players; decides between buffs of equal level
  FIELD(int, HonourPlayerType)  // picks attribute factors; for tactical-campaign players also the buffs and the skill
  FIELD(int, RecruitStatus)
  FIELD(std::string, HonourBuff)        // "id-level#id-level"
  FIELD(std::string, HonourStatusBuff)  // in the same form
  FIELD(std::string, TypeStr)           // types of a tactical-campaign player
  FIELD(int, HonourSkill)
  FIELD(int, RentAdd, 1000)  // per mille
  FIELD(int, FocusStatus)    // of an honour player: 1 if the user follows him
  FIELD(int, BindStatus)     // 1: bound
  FIELD(long long, HonorId)  // bound honour player; 0: none
  FIELD(int, BindPlayer)     // player id of the card to which an honour player is bound
  FIELD(int, BindCount)

  PlayerRelationDictionary relationDic;
};

inline bool isStarter(int position) { return position >= 1 && position <= 11; }
inline bool isStarter(const PlayerInstanceVo& player) { return isStarter(player.getPosition()); }
