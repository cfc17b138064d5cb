#pragma once
#include <array>
#include <string>
#include <vector>

#include "Data/Records/ChannelLoginVo.h"
#include "Data/Records/ClothInfoVo.h"
#include "Data/Records/CoachInfoVo.h"
#include "Data/Records/HonorRoomVo.h"
#include "Data/Records/TeamInfoVo.h"
#include "Util/Power/Power.h"

struct ClubSkillAddVo;
struct CoachAddValueVo;
struct CoachInstanceVo;
struct ClerkInstanceVo;
struct CulturalTourismGrapVo;
struct EquipAchieveProVo;
struct EquipRemouldVo;
struct EquipmentInstanceVo;
struct FSAddVo;
struct FightSpiritVo;
struct FormationVo;
struct GuideGloryAddVo;
struct HonourInfoVo;
struct HonourPlayerVo;
struct LoginNoticeVo;
struct MatchLogVo;
struct PlayerAchieveVo;
struct PlayerCoachInfoVo;
struct PlayerFetterItemVo;
struct PlayerInstanceVo;
struct PlayerRelationVo;
struct PlayerSkinDataVo;
struct PlayerSkinVo;
struct PosterUserVo;
struct RecruitPlayerVo;
struct ReformUserVo;
struct SelfPlayerRelationVo;
struct SelfRelationListVo;
struct ServerListVo;
struct SouvenirVo;
struct StadiumCheerVo;
struct SubPosVo;
struct WardrobeVo;

// Identified pieces of one kind that a player wears together.
struct IdentifySet : Object {
  double percent = 0;
  int count = 0;  // pieces that make pairs
};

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
  FIELD(bool, Doubtful)      // all of the club is to be told again: what is held of it may be wrong

  FIELD(int, TeensPlayerZhanLiFlag)  // youth power has to be computed again
  FIELD(int, TeensTuiYiNum)          // players who have retired from the academy
  FIELD(bool, Affiche)               // the notices were shown since the login
  FIELD(bool, HelpPop)               // the next home screen opens the hints on how to get stronger
  FIELD(long long, ServerTime)       // seconds, one minute behind
  FIELD(bool, EntryInfo)             // a card or goods were looked at: the list before them stays as it is
  FIELD(int, MaxNumClub)             // these four are the set bonus of the lineup, see SetBonus
  FIELD(int, MaxNumClubId)
  FIELD(int, ClubAddValue)
  FIELD(std::string, ClubAddName)
  FIELD(bool, TeamWound)
  FIELD(bool, CrossServerChampion)
  FIELD(int, GuildTypeStatus)
  FIELD(int, MidGuideStatus)  // 2: the growth guide is open; whether an award waits there, TipFlags tells
  FIELD(int, NewSkinType, 1)  // the look of the home screen
  FIELD(std::string, TeamStatusCardTime)
  FIELD(std::string, TeamTiliCardTime)
  FIELD(int, ServerStatus, 1)  // 1: the server has no honour draws yet
  FIELD(std::string, ExpCardTime)
  FIELD(int, ExpCardNum)
  FIELD(std::string, ManagerName)
  FIELD(std::string, ClubName)
  FIELD(int, EuropeStatus)     // 1: the euro cup is open
  FIELD(int, CorpsStatus)      // 2: the user is in a team of managers,
  FIELD(int, CorpsTeamStatus)  // 2: and leads it
  FIELD(int, StarNumStatus)
  FIELD(int, RealNameStatus)  // 0 not verified, 1 adult, 2 minor
  FIELD(int, FormationOpen)
  FIELD(int, LuaMatchStatus)    // 1: scripts play the matches, with tactics of their own
  FIELD(int, ResourceStatus)    // which pictures accounts may see: 1 the real ones, 2 and 3 others
  FIELD(int, MyResourceStatus)  // not 0: this account may choose, unless that is 3
  FIELD(int, SkinMallStatus)    // 1: skins can be exchanged
  FIELD(int, EnterStoreStatus)  // 1: a store is open, see ShopKind
  FIELD(int, LoginOrActyStatus, 1)
  FIELD(int, AllWayAlongStatus)
  FIELD(int, Cheerleading)
  FIELD(bool, TrainingRaised)  // the server has yet to count what the training hub's rooms have raised

  TeamInfoVo teamInfo;
  CoachInfoVo coachInfo;
  ClothInfoVo clothInfo;
  HonorRoomVo honorRoom;

  // ---- bonuses summed up once for all players
  FIELD(int, SouvenirAdd)
  FIELD(int, BadgeAddFW)
  FIELD(int, BadgeAddMF)
  FIELD(int, BadgeAddDF)
  FIELD(int, BadgeAddGK)
  KindValues equipCollectAdd{}, playerCollectAdd{};     // kinds 5, 7, 6, 8, 10, 9, 14, 15
  KindValues fitnessCenterAdd{}, culturalTourismAdd{};  // kinds 5, 6, 7, 8, 9, 10, 14, 15
  LineValues stadiumCheerAdd{}, stadiumCheerPer{}, cheerleadingAdd{}, cheerleadingPer{}, posterAdd{};
  std::array<int, 5> culturalTourismPer{};  // the four lines, then all
  power::Kinds<double> singleValue{};       // of the power computed last, what each attribute brought

  // ---- squad
  FIELD(int, PlayerBattleSyncFlag)  // 1: the lineup has to be put together again
  FIELD(int, NeedResetLineup)
  FIELD(int, TotalZhanli)  // power of the eleven
  FIELD(int, TotalZonghe)  // their average rating, and that of each line
  FIELD(int, ZongheQianchang)
  FIELD(int, ZongheZhongchang)
  FIELD(int, ZongheHouchang)
  Dictionary<PlayerInstanceVo> playerDic;        // instance id
  Dictionary<PlayerInstanceVo> playerBattleDic;  // by position, as last put together: read it by clubSquad().lineup()
  Dictionary<PlayerInstanceVo> teensPlayerDic;   // player id
  Dictionary<RecruitPlayerVo> recruitPlayerDic;  // instance id
  Dictionary<FormationVo> formationDic;
  Dictionary<SubPosVo> subPositionDic;         // the bench, by position; empty: it has to be fetched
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
class UserData : public Object, public TeamSession {
 public:
  using Card = PlayerInstanceVo;
  template <class T>
  using Kinds = power::Kinds<T>;

  static UserData* getInstance();
  UserData();

  FIELD(int, HelpStep)  // the saved step of the tutorial; after a logout it tells that this is not the first start

  // ---- of the account at the store channel and of the servers: outlives a logout, too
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
  int getPlayerExp(long long instanceId) const;  // 0: the club has no such card
  void updateMatchLog();                         // reads the commentary once
  void clearSingleValue() { singleValue.fill(0); }
  void purgeSelf();             // logout: back to an empty session
  void distrust();              // the club may have changed, and is told again
  void initStadiumCheerData();  // twelve empty cheers

  // ---- positions; for a line, and for the bonuses below, formation 0 is the current one
  const std::string& formationName(int formationId);              // "442"; "" for an unknown one
  int getPlayerPosByPosAndFora(int position, int formationId);    // the line: 1, 2, 4, 8; 0 outside the eleven
  bool checkPlayerPos(const Card& player, int type);              // a line, 0 any starter, 99 or a club: of that club
  int getPositionRate(int suits, int position, int formationId);  // percent of the power that a player shows there
  int getPoistionMark(int suits, int position, int formationId);  // 2: out of position
  int getWoundRate(int wound);                                    // percent
  void getCoachTeamPositionRate(int position, int formationId, CoachAddValueVo& rates);
  int calcCoachTeamPlayerZhanli(int position, int formationId, PlayerCoachInfoVo* shares = nullptr);
  void updateCoachBattleDic();

  // ---- what the club's buildings and collections bring; "cale" adds up anew after a change
  void caleBadgeAddZhanli();
  void caleStadiumCheerAddZhanli();
  void caleCheerleadingAddZhanli();
  void caleFitnessCenterAddZhanli();
  void caleCulturalTourismAddZhanli();
  void calePosterAddZhanli();
  void caleSouvenirAddZhanli();
  void calcClothAddValue();
  void calePlayerCollectAddZhanli();
  void handPlayerColData(int kind, int value);
  // 1: something of the player collection can be activated or raised. Mode 0 looks at all of it, 1 at a player just
  // gained, 2 at one that has risen to the star.
  int checkPlayerActive(int playerId, int star, int mode);
  int caleEquipCollectAddZhanli();
  // Marks the places of the equipment collection that a piece can take, or all pieces (none given, or "all"); the bits
  // of the groups that have gained one.
  int checkEquipActive(const EquipmentInstanceVo* piece, bool all);

  double getPercentByClubSkill(const Card* player, int kind);
  int getClubAddValueWithParam(int position, int clubId, int value);
  int getPlayerBadgeAdd(int position, int formationId);
  int getPlayerShowBadgeAdd(int position, int formationId, int slot);
  int getPlayerCollectAdd(int position, int slot);
  void getStadiumCheerAllAdd(int line, int& add, int& per);  // lines 0 to 3
  void getPlayerStadiumCheerAdd(int& add, int& per, int position, int formationId);
  void getCheerleadingAllAdd(int line, int& add, int& per);
  void getCheerleadingAdd(int& add, int& per, int position, int formationId);
  int getFitnessCenterAdd(const Card* player, int kind);  // 0: of all kinds
  int getCulturalTourismAdd(const Card* player, int kind);
  int getCulturalTourismPer(int position, int formationId);
  void getPosterAdd(int& add, int position, int formationId);
  struct Glory {
    Kinds<int> points{}, percent{};
  };
  Glory gloryOf(const Card& player);
  // All that a starter gets for its place: points for each of eight attributes, and a rate of its power in 1/10000.
  struct PlaceBonus {
    int flat = 0, rate = 0;
  };
  PlaceBonus placeBonus(int position, int formationId);

  // ---- equipment
  int getEquiptZhanli(long long playerId);
  int getEquiptItemZhanli(long long playerId, int kind);
  Dictionary<IdentifySet> getEquipIdentifyAddPerDic(long long playerId);  // by kind
  IntDictionary getEquipIdentifyAddValueDic(long long playerId);          // by kind; of the last piece that has it
  IntDictionary getEquipRemoAddDic(long long equipmentId);                // by kind: remould and soul
  int getEquipRemoAddValueByType(long long equipmentId, int kind, bool first);
  int getEquipRemouldValue(long long equipmentId);  // points by which the frame is chosen
  // The five remould slots, as they are or as they would be shown.
  void getCalEquipRemoDic(Dictionary<EquipRemouldVo>& slots, long long equipmentId, int star);
  int getEquipCollectAdd(int position, int slot);

  // ---- fight spirits, skins, kit
  using FightSpiritAdds = TextDictionary<FSAddVo>;
  using FightSpirits = Dictionary<FightSpiritVo>;
  // The flat power of what the player wears; "adds" gets every bonus. None given: the club's own fight spirits.
  int caleFightSpiritAddZhanli(const Card& player, FightSpiritAdds& adds, const FightSpirits* worn = nullptr);
  struct SpiritPower {
    int flat = 0;
    Kinds<int> percent{};
  };
  SpiritPower spiritPower(const Card& player, const FightSpirits* worn = nullptr);  // the same without a list
  Kinds<int> skinPercents(const Card& player);
  void getRemouldSkinData(PlayerSkinVo& skin);  // a remould skin gets what the user has made of it
  bool isPlayerHasSkin(int skinId);
  double getPercentByCloth(const Card& player);

  // ---- relations
  Kinds<double> relationPercents(long long instanceId);  // with club skills and kit
  Dictionary<PlayerRelationVo> getPivRelationDic(long long instanceId);

  // ---- power and ratings of one player
  // The overall rating, stored as well as the personal one; "recompute" makes the power anew before.
  int calcPlayerZhanli(Card& player, bool recompute);
  int calcPlayerZonghe3(Card& player);
  int calcPlayerZhanliNoFetter(Card& player, bool recompute);  // without favour, glory and the club's bonuses
  int calcPlayerTransferZhanli(Card& player, int favourLevel);
  int calcHonourPlayerZhanli(Card& player);
  int calcRemouldPlayerZhanli(Card& player);
  // What the player is worth alone and with the honour player: both get their rating, "values" the attributes and
  // "additions" what the honour player brings, by place on the card.
  void calcYulanHonourZhanli(Card& player, Card& honour, IntDictionary& values, IntDictionary& additions);
  int getNackedPlayerZhanli(const Card& player);  // a rating of the attributes alone; stores nothing
  // The rating, and the power, that a player would have elsewhere; these store nothing on the card.
  int ratingElsewhere(const Card& player, int position, int formationId, int clubAddValue);
  int powerElsewhere(const Card& player, int position, int formationId, int& spiritPower);
  int getPlayerSkillBreakZhanliValue(int skillId, int level);
  int getPlayerBaseZhanli(const Card& player);
  void addSinglePro(const Card& player);

  // ---- the lineup
  void updatePlayerBattleDic();     // puts it together again where something has changed
  int calcBattleZhanli();           // ratings of the eleven and their totals; the average
  void calcAllPlayerZhanli();       // the same with the ratings of all others
  void updatePlayersZhanli();       // powers of everyone with a position
  void updateBattlePlayerZonghe();  // the same after the lineup was put together
};

inline UserData& user() { return *UserData::getInstance(); }
