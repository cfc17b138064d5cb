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
  int count = 0;  // number of pieces, rounded down to an even number
};

// Bonuses are listed by line: forwards, midfield, defence, goalkeeper (line codes 1, 2, 4, 8).
using LineValues = std::array<int, 4>;
// Eight attribute kinds and, last, their total.
using KindValues = std::array<int, 9>;

// The data of the logged-in team, which is removed on logout. Keys are ids; pairKey joins two numbers.
struct TeamSession {
  // ---- 1: the list has to be loaded again before it is shown
  FIELD(int, PlayerSyncFlag, 1)
  FIELD(int, EquiptSyncFlag, 1)
  FIELD(int, ClothSyncFlag, 1)  // kits
  FIELD(int, HpSyncFlag, 1)     // honour players
  FIELD(int, FsSyncFlag, 1)     // fight spirit
  FIELD(bool, Doubtful)         // the club's data may be wrong, so it has to be loaded again

  FIELD(int, TeensPlayerZhanLiFlag)  // youth power has to be computed again
  FIELD(int, TeensTuiYiNum)          // players who have retired from the academy
  FIELD(bool, Affiche)               // the notices were shown since the login
  FIELD(bool, HelpPop)               // the next home screen opens the hints on how to get stronger
  FIELD(long long, ServerTime)       // seconds since 1970, one minute behind the server
  // The player has opened the details of a card or of goods: on return, the list before them stays as it is.
  FIELD(bool, EntryInfo)
  FIELD(int, MaxNumClub)  // these four are the set bonus of the lineup, see SetBonus
  FIELD(int, MaxNumClubId)
  FIELD(int, ClubAddValue)
  FIELD(std::string, ClubAddName)
  FIELD(bool, TeamWound)
  FIELD(bool, CrossServerChampion)
  FIELD(int, GuildTypeStatus)  // 1: the contention for stadiums opens at certain hours
  FIELD(int, MidGuideStatus)   // 2: the growth guide is open; TipFlags knows whether a reward waits there
  FIELD(int, NewSkinType, 1)   // the look of the home screen
  FIELD(std::string, TeamStatusCardTime)
  FIELD(std::string, TeamTiliCardTime)
  FIELD(int, ServerStatus, 1)  // 1: the server has no honour draws yet
  FIELD(std::string, ExpCardTime)
  FIELD(int, ExpCardNum)
  FIELD(std::string, ManagerName)
  FIELD(std::string, ClubName)
  FIELD(int, EuropeStatus)     // 1: the euro cup is open
  FIELD(int, CorpsStatus)      // 2: the user is in a team of managers
  FIELD(int, CorpsTeamStatus)  // 2: the user leads that team
  FIELD(int, StarNumStatus)
  FIELD(int, RealNameStatus)  // 0 not verified, 1 adult, 2 minor
  FIELD(int, FormationOpen)
  FIELD(int, LuaMatchStatus)    // 1: scripts play the matches, with tactics of their own
  FIELD(int, ResourceStatus)    // which pictures accounts may see: 1 the real ones, 2 and 3 others
  FIELD(int, MyResourceStatus)  // not 0: this account may choose its pictures, unless ResourceStatus is 3
  FIELD(int, SkinMallStatus)    // 1: skins can be exchanged
  FIELD(int, EnterStoreStatus)  // 1: a store is open, see ShopKind
  FIELD(int, LoginOrActyStatus, 1)
  FIELD(int, AllWayAlongStatus)
  FIELD(int, Cheerleading)
  FIELD(bool, TrainingRaised)  // rooms of the training hub have raised something that the server has not counted yet

  TeamInfoVo teamInfo;
  CoachInfoVo coachInfo;
  ClothInfoVo clothInfo;
  HonorRoomVo honorRoom;

  // ---- bonuses that are the same for all players, added up in advance
  FIELD(int, SouvenirAdd)
  FIELD(int, BadgeAddFW)
  FIELD(int, BadgeAddMF)
  FIELD(int, BadgeAddDF)
  FIELD(int, BadgeAddGK)
  KindValues equipCollectAdd{}, playerCollectAdd{};     // kinds 5, 7, 6, 8, 10, 9, 14, 15
  KindValues fitnessCenterAdd{}, culturalTourismAdd{};  // kinds 5, 6, 7, 8, 9, 10, 14, 15
  LineValues stadiumCheerAdd{}, stadiumCheerPer{}, cheerleadingAdd{}, cheerleadingPer{}, posterAdd{};
  std::array<int, 5> culturalTourismPer{};  // the four lines, then all
  power::Kinds<double> singleValue{};       // share of each attribute in the power that was computed last

  // ---- squad
  FIELD(int, PlayerBattleSyncFlag)  // 1: the lineup has to be put together again
  FIELD(int, NeedResetLineup)
  FIELD(int, TotalZhanli)  // power of the eleven
  FIELD(int, TotalZonghe)  // their average rating, and that of each line
  FIELD(int, ZongheQianchang)
  FIELD(int, ZongheZhongchang)
  FIELD(int, ZongheHouchang)
  Dictionary<PlayerInstanceVo> playerDic;  // by instance id
  // By position, as last put together; read it through clubSquad().lineup().
  Dictionary<PlayerInstanceVo> playerBattleDic;
  Dictionary<PlayerInstanceVo> teensPlayerDic;   // by player id
  Dictionary<RecruitPlayerVo> recruitPlayerDic;  // by instance id
  Dictionary<FormationVo> formationDic;
  Dictionary<SubPosVo> subPositionDic;         // the bench, by position; empty: not loaded yet
  Dictionary<HonourPlayerVo> honourRecordDic;  // the server's records, by honour id
  Dictionary<PlayerInstanceVo> honourCardDic;  // the complete cards, by honour id

  // ---- equipment
  Dictionary<EquipmentInstanceVo> equipmentDic;            // by instance id
  Dictionary<Dictionary<EquipRemouldVo>> equipRemouldDic;  // by instance id, then by slot 1-5
  Dictionary<Dictionary<Box<long long>>> equipSoulDic;     // soul ids, by the host's instance id, then by slot
  Dictionary<EquipAchieveProVo> equipCollectDic;           // by (type, minimum type)
  Dictionary<WardrobeVo> wardrobeArray;
  Dictionary<FightSpiritVo> fightSpiritDic;

  // ---- relations, bonds, reform, skins, collections
  Dictionary<SelfRelationListVo> relationDic;
  Dictionary<SelfPlayerRelationVo> playerRelationDic;       // by (player id, type)
  Dictionary<PlayerFetterItemVo> playerFetterDic;           // by player id
  Dictionary<Dictionary<ReformUserVo>> playerReformAddDic;  // by instance id, then by (type, first value)
  Dictionary<PlayerSkinDataVo> playerSkinDic;               // by skin id
  Dictionary<PlayerSkinDataVo> teensSkinDic;                // by (skin id, player id)
  TextDictionary<Box<int>> seniorRemouldDic;                // by "uid-player-skin-type"
  Dictionary<PlayerAchieveVo> playerCollectDic;             // by player id
  Dictionary<GuideGloryAddVo> gloryAddDic;                  // by (goal id, level)
  TextDictionary<Box<int>> supervisorDic;
  Dictionary<Box<std::string>> playerStatusCardDic, playerTiliCardDic;  // end time, by instance id

  // ---- staff, buildings, club
  Dictionary<CoachInstanceVo> coachDic;                  // by coach id
  Dictionary<CoachInstanceVo> coachBattleDic;            // by lineup position
  Dictionary<ClerkInstanceVo> managerDic;                // by staff id
  Dictionary<ClubSkillAddVo> clubSkillAddDic;            // by attribute kind
  Dictionary<IntDictionary> badgeAddDic;                 // by line code, then by attribute kind
  Dictionary<StadiumCheerVo> stadiumCheerDic;            // by (line 1-4, cheer 1-3); always all twelve
  IntDictionary fitnessCenterDic;                        // level, by type of centre
  Dictionary<CulturalTourismGrapVo> culturalTourismDic;  // by (type, space)
  IntDictionary cheerleadingDic;                         // level, by line code
  IntDictionary clothAddDic;                             // by kind of the kit's bonus
  Dictionary<ClothInfoVo> clothBagDic;                   // by kit id
  Dictionary<PosterUserVo> posterDic;
  Dictionary<SouvenirVo> souvenirDic;
  Dictionary<HonourInfoVo> honourDic;
  TextDictionary<Box<int>> crossServerChampionDic;  // by "server-uid"
  Dictionary<LoginNoticeVo> noticeListDic;
  Dictionary<MatchLogVo> matchLogDic;
};

// The only copy of account, team and squad. Responses fill it and screens read it; it sends no requests and posts
// nothing.
class UserData : public Object, public TeamSession {
 public:
  using Card = PlayerInstanceVo;
  template <class T>
  using Kinds = power::Kinds<T>;

  static UserData* getInstance();
  UserData();

  // The saved step of the tutorial; it is kept after a logout, and shows that this is not the first start.
  FIELD(int, HelpStep)

  // ---- account at the store channel, and servers: also kept after a logout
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

  Dictionary<ServerListVo> serverListDic;      // by server number
  Dictionary<Box<std::string>> updateInfoDic;  // lines of the legal notice in the login, by order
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
  void purgeSelf();             // on logout: clears the session
  void distrust();              // marks the club's data as possibly wrong, so that it is loaded again
  void initStadiumCheerData();  // twelve empty cheers

  // ---- positions. Formation 0 is the current one, for lines and for the bonuses below
  const std::string& formationName(int formationId);            // "442"; "" for an unknown one
  int getPlayerPosByPosAndFora(int position, int formationId);  // the line: 1, 2, 4, 8; 0 outside the eleven
  // Returns whether the player is a starter. "type" adds a condition: 1, 2, 4, 8: he plays in this line; 99: he belongs
  // to the user's own club; 20888, 21000: he counts for this club; 0: none.
  bool checkPlayerPos(const Card& player, int type);
  int getPositionRate(int suits, int position, int formationId);  // percent of the power that a player shows there
  int getPoistionMark(int suits, int position, int formationId);  // 2: out of position
  int getWoundRate(int wound);                                    // percent
  void getCoachTeamPositionRate(int position, int formationId, CoachAddValueVo& rates);
  int calcCoachTeamPlayerZhanli(int position, int formationId, PlayerCoachInfoVo* shares = nullptr);
  void updateCoachBattleDic();

  // ---- bonuses of the club's buildings and collections. The "cale" functions add them up again after a change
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
  // Returns 1 if something in the player collection can be activated or raised. Mode 0 checks the whole collection, 1 a
  // player who was just gained, 2 a player who has risen to "star".
  int checkPlayerActive(int playerId, int star, int mode);
  int caleEquipCollectAddZhanli();
  // Marks the positions in the equipment collection that this piece can take. Without a piece, or with "all", does so
  // for all pieces of the club. Returns the bits of the groups in which a position was newly marked.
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
  // All bonuses that a starter gets for his position: points for each of eight attributes, and a rate of his power in
  // 1/10000.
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
  // Returns the five remould slots as a screen shows them, with the open and the locked ones.
  void getCalEquipRemoDic(Dictionary<EquipRemouldVo>& slots, long long equipmentId, int star);
  int getEquipCollectAdd(int position, int slot);

  // ---- fight spirits, skins, kit
  using FightSpiritAdds = TextDictionary<FSAddVo>;
  using FightSpirits = Dictionary<FightSpiritVo>;
  // Returns the flat power of the fight spirits that the player wears, and stores every bonus in "adds". "worn": null
  // for the club's own fight spirits.
  int caleFightSpiritAddZhanli(const Card& player, FightSpiritAdds& adds, const FightSpirits* worn = nullptr);
  struct SpiritPower {
    int flat = 0;
    Kinds<int> percent{};
  };
  // Returns the flat power and the percentages of the fight spirits that the player wears. "worn" is as above.
  SpiritPower spiritPower(const Card& player, const FightSpirits* worn = nullptr);
  Kinds<int> skinPercents(const Card& player);
  void getRemouldSkinData(PlayerSkinVo& skin);  // applies the user's remould choices to the skin
  bool isPlayerHasSkin(int skinId);
  double getPercentByCloth(const Card& player);

  // ---- relations
  Kinds<double> relationPercents(long long instanceId);  // includes club skills and kit
  Dictionary<PlayerRelationVo> getPivRelationDic(long long instanceId);

  // ---- power and ratings of one player
  // Returns the overall rating, and stores it on the card, with the rating that the player has without the lineup's
  // bonuses (Zonghe3). "recompute": computes the power first.
  int calcPlayerZhanli(Card& player, bool recompute);
  int calcPlayerZonghe3(Card& player);
  int calcPlayerZhanliNoFetter(Card& player, bool recompute);  // without favour, glory and most bonuses of the club
  int calcPlayerTransferZhanli(Card& player, int favourLevel);
  int calcHonourPlayerZhanli(Card& player);
  int calcRemouldPlayerZhanli(Card& player);
  // Computes the ratings of a player alone and with the honour player, and stores them on the two cards. "values"
  // receives the attributes, "additions" what the honour player adds, by position on the card.
  void calcYulanHonourZhanli(Card& player, Card& honour, IntDictionary& values, IntDictionary& additions);
  int getNackedPlayerZhanli(const Card& player);  // a rating of the attributes alone; stores nothing
  // Return the rating, or the power, that a player would have elsewhere. They store nothing on the card.
  int ratingElsewhere(const Card& player, int position, int formationId, int clubAddValue);
  int powerElsewhere(const Card& player, int position, int formationId, int& spiritPower);
  int getPlayerSkillBreakZhanliValue(int skillId, int level);
  int getPlayerBaseZhanli(const Card& player);
  void addSinglePro(const Card& player);

  // ---- the lineup
  void updatePlayerBattleDic();     // puts the lineup together again after a change
  int calcBattleZhanli();           // computes the ratings of the eleven and their totals; returns the average
  void calcAllPlayerZhanli();       // the same, and the ratings of all other players
  void updatePlayersZhanli();       // computes the powers of all players with a position
  void updateBattlePlayerZonghe();  // the same, after putting the lineup together
};

inline UserData& user() { return *UserData::getInstance(); }
