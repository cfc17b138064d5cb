#pragma once
#include <array>
#include <string>
#include <vector>

#include "Data/ChannelLoginVo.h"
#include "Data/ClothInfoVo.h"
#include "Data/CoachInfoVo.h"
#include "Data/HonorRoomVo.h"
#include "Data/TeamInfoVo.h"

struct ClubSkillAddVo;
struct CoachInstanceVo;
struct ClerkInstanceVo;
struct CulturalTourismGrapVo;
struct EquipAchieveProVo;
struct EquipRemouldVo;
struct EquipmentInstanceVo;
struct FightSpiritVo;
struct FormationVo;
struct GuideGloryAddVo;
struct HonourInfoVo;
struct HonourPlayerVo;
struct LoginNoticeVo;
struct MatchLogVo;
struct PlayerAchieveVo;
struct PlayerFetterItemVo;
struct PlayerInstanceVo;
struct PlayerRelationVo;
struct PlayerSkinDataVo;
struct PosterUserVo;
struct RecruitPlayerVo;
struct ReformUserVo;
struct SelfPlayerRelationVo;
struct SelfRelationListVo;
struct ServerListVo;
struct SouvenirVo;
struct StadiumCheerVo;
struct WardrobeVo;

using IntDictionary = Dictionary<Box<int>>;

// Bonuses are listed by line: forwards, midfield, defence, goalkeeper (line codes 1, 2, 4, 8).
using LineValues = std::array<int, 4>;
// Eight attribute kinds and, last, their total.
using KindValues = std::array<int, 9>;

// What belongs to the logged-in team, and is gone after a logout. Keys are ids; pairKey joins two numbers.
struct TeamSession {
  // ---- lists that have to be fetched again before they are shown (1), by kind
  FIELD(int, PlayerSyncFlag, 1)
  FIELD(int, EquiptSyncFlag, 1)
  FIELD(int, ClothSyncFlag, 1)
  FIELD(int, HpSyncFlag, 1)  // honour players
  FIELD(int, FsSyncFlag, 1)  // fight spirit

  FIELD(int, TeensPlayerZhanLiFlag)  // youth power has to be computed again
  FIELD(int, TeensTuiYiNum)
  FIELD(bool, Affiche)  // the notices were shown since the login
  FIELD(bool, HelpPop)
  FIELD(long long, ServerTime)  // seconds, one minute behind
  FIELD(bool, EntryInfo)
  FIELD(int, MaxNumClub)  // starters from the best-represented club
  FIELD(int, MaxNumClubId)
  FIELD(int, ClubAddValue)
  FIELD(std::string, ClubAddName)
  FIELD(bool, TeamWound)
  FIELD(bool, CrossServerChampion)
  FIELD(int, GuildTypeStatus)
  FIELD(int, MidGuideStatus)
  FIELD(int, NewSkinType, 1)
  FIELD(std::string, TeamStatusCardTime)
  FIELD(std::string, TeamTiliCardTime)
  FIELD(int, ServerStatus, 1)
  FIELD(std::string, ExpCardTime)
  FIELD(int, ExpCardNum)
  FIELD(int, SouvenirAdd)

  // ---- bonuses summed up once for all players
  KindValues equipCollectAdd{}, playerCollectAdd{};     // kinds 5, 7, 6, 8, 10, 9, 14, 15
  KindValues fitnessCenterAdd{}, culturalTourismAdd{};  // kinds 5, 6, 7, 8, 9, 10, 14, 15
  LineValues stadiumCheerAdd{}, stadiumCheerPer{}, cheerleadingAdd{}, cheerleadingPer{}, posterAdd{};
  std::array<int, 5> culturalTourismPer{};  // the four lines, then all
  std::array<double, 12> singleValue{};     // power by attribute kind - 5

  // ---- squad
  Dictionary<PlayerInstanceVo> playerDic;        // instance id
  Dictionary<PlayerInstanceVo> playerBattleDic;  // lineup position: 1-11 start, higher ones sit on the bench
  Dictionary<PlayerInstanceVo> teensPlayerDic;   // player id
  Dictionary<RecruitPlayerVo> recruitPlayerDic;  // instance id
  Dictionary<FormationVo> formationDic;
  IntDictionary subPositionDic;
  Dictionary<HonourPlayerVo> honourRecordDic;  // honour id: what the server says
  Dictionary<PlayerInstanceVo> honourCardDic;  // honour id: the complete cards

  // ---- equipment
  Dictionary<EquipmentInstanceVo> equipmentDic;            // instance id
  Dictionary<Dictionary<EquipRemouldVo>> equipRemouldDic;  // instance id, then slot 1-5
  Dictionary<Dictionary<Box<long long>>> equipSoulDic;     // host's instance id, then slot: the soul's id
  Dictionary<EquipAchieveProVo> equipCollectDic;           // (type, minimum type)
  Dictionary<WardrobeVo> wardrobeArray;
  Dictionary<FightSpiritVo> fightSpiritDic;

  // ---- relations, bonds, reform, skins, collections
  Dictionary<SelfRelationListVo> relationDic;
  Dictionary<SelfPlayerRelationVo> playerRelationDic;       // (player id, type)
  Dictionary<PlayerFetterItemVo> playerFetterDic;           // player id
  Dictionary<Dictionary<ReformUserVo>> playerReformAddDic;  // instance id, then (type, first value)
  Dictionary<PlayerSkinDataVo> playerSkinDic;               // skin id
  Dictionary<PlayerSkinDataVo> teensSkinDic;                // (skin id, player id)
  TextDictionary<Box<int>> seniorRemouldDic;                // "uid-player-skin-type"
  Dictionary<PlayerAchieveVo> playerCollectDic;             // player id
  Dictionary<GuideGloryAddVo> gloryAddDic;                  // (goal id, level)
  TextDictionary<Box<int>> supervisorDic;
  Dictionary<Box<std::string>> playerStatusCardDic, playerTiliCardDic;  // instance id: end time

  // ---- staff, buildings, club
  Dictionary<CoachInstanceVo> coachDic;                  // coach id
  Dictionary<CoachInstanceVo> coachBattleDic;            // lineup position
  Dictionary<ClerkInstanceVo> managerDic;                // staff id
  Dictionary<ClubSkillAddVo> clubSkillAddDic;            // attribute kind
  Dictionary<IntDictionary> badgeAddDic;                 // line code, then attribute kind
  Dictionary<StadiumCheerVo> stadiumCheerDic;            // (line 1-4, cheer 1-3): always all twelve
  IntDictionary fitnessCenterDic;                        // centre type: level
  Dictionary<CulturalTourismGrapVo> culturalTourismDic;  // (type, space)
  IntDictionary cheerleadingDic;                         // line code: level
  IntDictionary clothAddDic;                             // kit bonus kind
  Dictionary<ClothInfoVo> clothBagDic;                   // kit id
  Dictionary<PosterUserVo> posterDic;
  Dictionary<SouvenirVo> souvenirDic;
  Dictionary<HonourInfoVo> honourDic;
  TextDictionary<Box<int>> crossServerChampionDic;  // "server-uid"
  Dictionary<LoginNoticeVo> noticeListDic;
  Dictionary<MatchLogVo> matchLogDic;
};

// The one copy of account, team and squad. Answers fill it, screens read it; it sends and posts nothing.
class UserData : public TeamSession {
 public:
  static UserData* getInstance();
  UserData();

  // ---- outlives a logout
  FIELD(int, PlayerBattleSyncFlag)  // 1: the lineup has to be put together again
  FIELD(int, NeedResetLineup)
  FIELD(int, HelpStep)  // the saved step of the tutorial
  FIELD(std::string, QihooToken)
  FIELD(std::string, Pf)
  FIELD(std::string, PfKey)
  FIELD(std::string, PayToken)
  FIELD(std::string, OpenId)
  FIELD(std::string, AccessToken)
  FIELD(std::string, Sid)
  FIELD(std::string, UcAccountId)
  FIELD(std::string, AccountUrl)  // base addresses from the server list; each ends in "/"
  FIELD(std::string, StaticUrl)
  FIELD(std::string, CosUrl)
  FIELD(std::string, DcUrl)
  FIELD(std::string, PayUrl)
  FIELD(std::string, ManagerName)
  FIELD(std::string, ClubName)
  FIELD(int, TotalZhanli)  // power of the eleven
  FIELD(int, TotalZonghe)  // their average rating, and that of each line
  FIELD(int, ZongheQianchang)
  FIELD(int, ZongheZhongchang)
  FIELD(int, ZongheHouchang)
  FIELD(int, BadgeAddFW)
  FIELD(int, BadgeAddMF)
  FIELD(int, BadgeAddDF)
  FIELD(int, BadgeAddGK)
  FIELD(int, EuropeStatus)
  FIELD(int, CorpsStatus)
  FIELD(int, CorpsTeamStatus)
  FIELD(int, StarNumStatus)
  FIELD(bool, NeedCalcClothAdd)
  FIELD(int, RealNameStatus)  // 0 not verified, 1 adult, 2 minor
  FIELD(int, FormationOpen)
  FIELD(int, LuaMatchStatus)
  FIELD(int, ResourceStatus)
  FIELD(int, MyResourceStatus)
  FIELD(int, SkinMallStatus)
  FIELD(int, EnterStoreStatus)
  FIELD(int, LoginOrActyStatus, 1)
  FIELD(int, AllWayAlongStatus)
  FIELD(int, Cheerleading)

  TeamInfoVo teamInfo;
  CoachInfoVo coachInfo;
  ClothInfoVo clothInfo;
  HonorRoomVo honorRoom;
  HwLoginVo hwLoginVo;
  MiLoginVo miLoginVo;
  BaiduLoginVo baiduLoginVo;
  KekeLoginVo kekeLoginVo;
  VivoLoginVo vivoLoginVo;
  MeizuLoginVo meizuLoginVo;
  TencentLoginVo tencentLoginVo;
  TencentInfoVo tencentInfoVo;

  Dictionary<ServerListVo> serverListDic;      // server number
  Dictionary<Box<std::string>> updateInfoDic;  // filing lines, by order
  Dictionary<Box<std::string>> switchDic;      // by item number

  // ---- identity
  std::string getUid() const;  // "server-uid", the identity of every request
  static int parseUid(const std::string& identity);
  bool getCrossServerChamStatus(const std::string& identity) const;
  bool getSelfCrosSerChamStatus(bool recheck);

  // ---- look-ups
  RecruitPlayerVo* isRecruitPlayer(long long instanceId) const;
  int getPlayerExp(long long instanceId) const;
  void clearSingleValue() { singleValue.fill(0); }
  void purgeSelf();  // logout: back to an empty session
};
