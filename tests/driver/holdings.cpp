/*
 * Writes what a club owns into a map from labels to texts and compares two such maps.
 * inTeamState() reads the data that the game holds now, while fetched() first requests lists from
 * the server. The checks at the end take one copy, log in anew, take another and report the
 * differences, which shows where the running game has drifted from what a new login brings. The
 * labels matter for this: " of " in a label marks a detail of some object, and differencesFrom()
 * relies on it.
 */
#include "tests/driver/holdings.h"

#include <set>
#include <span>

#include "Data/Club/ManagerData.h"
#include "Data/Coaches/CoachData.h"
#include "Data/Competitions/CulturalTourismData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Items/SouvenirData.h"
#include "Data/Players/CommonPlayerCollectData.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Util/Team/UserData.h"

namespace {

using Team = TeamInfoVo;
// Pairs a label with the member that holds the value, so another int member needs only another
// row. Labels must be unique, also among those that inTeamState() adds by hand, or one value
// overwrites the other. "days of privilege" contains " of " like a detail, which does no harm
// because each copy has this entry.
constexpr std::pair<const char*, int Team::*> kAmounts[] = {{"diamonds", &Team::mDiamond},
                                                            {"stamina", &Team::mTili},
                                                            {"energy", &Team::mJingli},
                                                            {"gems", &Team::mGem},
                                                            {"score", &Team::mScore},
                                                            {"collection items", &Team::mPlayerColPro},
                                                            {"collection level", &Team::mPlayerColLevel},
                                                            {"level", &Team::mLevel},
                                                            {"VIP level", &Team::mVip},
                                                            {"diamonds towards the VIP level", &Team::mVipDiamond},
                                                            {"privilege", &Team::mPrivilege},
                                                            {"days of privilege", &Team::mPrivilegeDay},
                                                            {"league rank", &Team::mLeagueRank},
                                                            {"guild status", &Team::mGuildStatus},
                                                            {"club", &Team::mClub},
                                                            {"badge", &Team::mIcon},
                                                            {"formation", &Team::mformationId},
                                                            {"attack tactics", &Team::mAtkTactics},
                                                            {"defence tactics", &Team::mDefTactics},
                                                            {"stadium level", &Team::mStadiumLevel},
                                                            {"coach hall level", &Team::mCoachHallLevel},
                                                            {"fan shop level", &Team::mBallfanLevel}};

using Card = PlayerInstanceVo;
// Here the label is only the first half of the key: note() adds the owner, as in "stars of card
// 12". So "level" can stand in this table, in the team's and in that of the pieces without a
// clash.
constexpr std::pair<const char*, int Card::*> kCardAmounts[] = {{"level", &Card::mLevel},
                                                                {"experience", &Card::mExp},
                                                                {"stars", &Card::mStar},
                                                                {"grade", &Card::mGradation},
                                                                {"place", &Card::mPosition},
                                                                {"stamina", &Card::mTili},
                                                                {"form", &Card::mZhuangTai},
                                                                {"wound", &Card::mWound},
                                                                {"shirt", &Card::mNumber},
                                                                {"locked", &Card::mLockStatus},
                                                                {"skin", &Card::mSkinId},
                                                                {"potential", &Card::mQianli},
                                                                {"trained shooting", &Card::mAddShemen},
                                                                {"trained passing", &Card::mAddChuanqiu},
                                                                {"trained dribbling", &Card::mAddGuoren},
                                                                {"trained clearance", &Card::mAddJiewei},
                                                                {"trained tackling", &Card::mAddQiangduan},
                                                                {"trained marking", &Card::mAddDingren},
                                                                {"trained saves", &Card::mAddPujiu},
                                                                {"trained duels", &Card::mAdd1VS1},
                                                                {"sublimed attack", &Card::mRAtkLevel},
                                                                {"sublimed defence", &Card::mRDefLevel},
                                                                {"sublimed goalkeeping", &Card::mRGkLevel},
                                                                {"super attack", &Card::mDAtkLevel},
                                                                {"super defence", &Card::mDDefLevel},
                                                                {"super goalkeeping", &Card::mDGkLevel},
                                                                {"skill", &Card::mSkillBreakLv},
                                                                {"breach", &Card::mBreachLevel},
                                                                {"remould", &Card::mReformLevel},
                                                                {"remould count", &Card::mReformCount},
                                                                {"remould 7", &Card::mReformLevel7},
                                                                {"remould 8", &Card::mReformLevel8},
                                                                {"remould 9", &Card::mReformLevel9},
                                                                {"remould 10", &Card::mReformLevel10}};

using Piece = EquipmentInstanceVo;
constexpr std::pair<const char*, int Piece::*> kPieceAmounts[] = {{"level", &Piece::mLevel},
                                                                  {"stars", &Piece::mStar},
                                                                  {"identified", &Piece::mAuthType},
                                                                  {"value", &Piece::mAuthValue},
                                                                  {"identifications", &Piece::mAuthCount},
                                                                  {"locked", &Piece::mLockStatus}};

// Any name other than these two gives the newcomer, without an error.
Account accountNamed(const std::string& name) {
  return name == "veteran" ? Account::Veteran : name == "manager" ? Account::Manager : Account::Newcomer;
}

}  // namespace

// Only reads the data in memory and sends no request. What the game has not loaded yet is
// therefore missing from the copy, or stands there with the value that it has before loading.
Holdings Holdings::inTeamState() {
  const TeamInfoVo& team = user().teamInfo;
  Holdings held;
  auto& all = held.all_;
  // Works for any record whose table pairs labels with members of its type. The team passes an
  // empty owner, so its labels stay as they are.
  const auto note = [&all](const auto& record, const auto& amounts, const std::string& owner) {
    for (const auto& [name, amount] : amounts) all[name + owner] = std::to_string(record.*amount);
  };
  note(team, kAmounts, "");
  all["coins"] = std::to_string(team.getCoin());
  all["experience"] = std::to_string(team.getExperience());
  all["team"] = team.getTeamName() + ", led by " + team.getNickName();
  // Each card gets one entry without " of ", which stands for the card itself, and many with it
  // for its details. For a card 12 these are "card 12" with its player, then "level of card 12"
  // and so on. New details must keep " of " in their label, or a card that only one side has would
  // be reported several times.
  for (auto [id, card] : user().playerDic) {
    all[formatted("card %lld", id)] = formatted("player %d", card.getPlayerId());
    note(card, kCardAmounts, formatted(" of card %lld", id));
    all[formatted("senior remould of card %lld", id)] = card.getReformSenior();
    all[formatted("honour player of card %lld", id)] = std::to_string(card.getHonorId());
    all[formatted("power of %lld", id)] = std::to_string(card.getZhanLi());
  }
  // The same scheme as for the cards: "piece 5" stands for the piece, and the labels with " of
  // piece 5" for its details.
  for (auto [id, piece] : user().equipmentDic) {
    all[formatted("piece %lld", id)] = formatted("kind %d", piece.getEid());
    note(piece, kPieceAmounts, formatted(" of piece %lld", id));
    all[formatted("wearer of piece %lld", id)] = std::to_string(piece.getPid());
  }
  // Puts all the given members of an object into a single entry, unlike note(). A bond 4 with
  // level 3 and experience 20 becomes "bond 4" with "3 20 ". The numbers carry no labels, so to
  // read a difference one needs the order of the members in the call.
  const auto noteAll = [&all](const char* kind, const auto& owned, auto... amounts) {
    for (auto [id, one] : owned) {
      // The entry starts empty and the fold appends the members from left to right. Two calls with
      // the same kind would append to the same entries if their ids met, so each call needs a kind
      // of its own.
      std::string& what = all[formatted("%s %lld", kind, static_cast<long long>(id))];
      ((what += std::to_string(one.*amounts) + " "), ...);
    }
  };
  const UserData& club = user();
  using Honour = HonourPlayerVo;
  noteAll("honour player", club.honourRecordDic, &Honour::mPlayerId, &Honour::mLevel, &Honour::mStar,
          &Honour::mAdvanced, &Honour::mBind, &Honour::mBindPlayer);
  noteAll("skin", club.playerSkinDic, &PlayerSkinDataVo::mSkinNum, &PlayerSkinDataVo::mDebrisStatus);
  noteAll("poster", club.posterDic, &PosterUserVo::mStage);
  // A souvenir that is taken off display loses its entry, so it shows up in a comparison as "none"
  // on that side.
  for (auto [id, one] : club.souvenirDic)  // only souvenirs on display: the hall loads the others whenever it opens
    if (one.getPosition1() > 0)
      all[formatted("souvenir %lld", id)] =
          formatted("kind %d, level %d, at %d", one.getCommonId(), one.getLevel(), one.getPosition1());
  noteAll("bond", club.playerFetterDic, &PlayerFetterItemVo::mLevel, &PlayerFetterItemVo::mExp);
  noteAll("fight spirit", club.fightSpiritDic, &FightSpiritVo::mPropId, &FightSpiritVo::mExp, &FightSpiritVo::mStar,
          &FightSpiritVo::mPosition, &FightSpiritVo::mPlayerId);
  for (auto [id, player] : club.playerCollectDic)  // a player without a star is not collected yet
    if (player.getStar() > 0) all[formatted("collected player %lld", id)] = std::to_string(player.getStar());
  // These dictionaries hold boxed numbers instead of records. The box's member lets noteAll() read
  // them like the others.
  noteAll("fitness centre", club.fitnessCenterDic, &Box<int>::value);
  noteAll("cheerleaders", club.cheerleadingDic, &Box<int>::value);
  noteAll("tourism", club.culturalTourismDic, &CulturalTourismGrapVo::mLevel);
  noteAll("coach", club.coachDic, &CoachInstanceVo::mLevel, &CoachInstanceVo::mStar, &CoachInstanceVo::mCoachPos);
  noteAll("clerk", club.managerDic, &ClerkInstanceVo::mClerkId, &ClerkInstanceVo::mCurPosition);
  all["kit"] = std::to_string(club.clothInfo.getDebrisId());
  return held;
}

// Brings the lists up to date before the copy is taken, so that two copies are not different
// merely because one game had loaded less. It sends requests and moves the time by five frames, so
// it is no mere reading.
Holdings Holdings::fetched(GameTest& game) {
  Fresh lists(Fresh::kSquad | Fresh::kEquipment | Fresh::kHonourPlayers);
  lists.need({});
  // This model and "lists" live until the function returns, so they are still there while the
  // steps below deliver the answers.
  const auto spirits = make<FightSpititModel>();
  if (user().getFsSyncFlag() == 1) spirits->getFightSpiritList({});
  // Each step() delivers responses once, for one frame. Several rounds leave room for a request
  // that is only sent after an earlier answer.
  for (int answers = 0; answers < 5; ++answers) game.step();
  return inTeamState();
}

// Gives one line for each difference, or an empty string if there is none. The values of this
// object come first: "level of card 12: 4 instead of 5" means that this one has 4 and "brought"
// has 5.
std::string Holdings::differencesFrom(const Holdings& brought) const {
  std::string differences;
  const auto report = [&differences](const std::string& what, const std::string& held, const std::string& anew) {
    differences += formatted("  %s: %s instead of %s\n", what, held, anew);
  };
  // An object that only one side has gets a single line.
  const auto isWhole = [](const std::string& what) { return what.find(" of ") == std::string::npos; };
  // An entry that the other side lacks is reported only if it stands for a whole object. If "card
  // 12" is missing there, the result is one line, "card 12: player 7 instead of none", and the
  // card's details stay silent. Entries that both sides have are compared by value, details
  // included.
  for (const auto& [what, value] : all_) {
    const auto anew = brought.all_.find(what);
    if (anew == brought.all_.end() ? isWhole(what) : anew->second != value)
      report(what, value, anew == brought.all_.end() ? "none" : anew->second);
  }
  // The first loop has dealt with all the labels of this side, so only those that "brought" alone
  // has are left. Here too, details are skipped.
  for (const auto& [what, value] : brought.all_)
    if (!all_.contains(what) && isWhole(what)) report(what, "none", value);
  return differences;
}

// Changes a copy and leaves this object as it is. The names must match the labels in inTeamState()
// exactly: erasing an unknown name does nothing, so a renamed label would silently be compared
// again.
Holdings Holdings::withoutMoney() const {
  Holdings rest = *this;
  for (const char* name : {"coins", "diamonds", "stamina", "energy", "gems", "score"}) rest.all_.erase(name);
  return rest;
}

namespace {

// Both copies go through fetched(), so the game before the login and the one after it have
// requested the same lists. The failure names the line of the test and the commands that may have
// caused the difference.
void compareWithNewLogin(GameTest& game, bool money, GameTest::Here here) {
  const auto fetched = [&] { return money ? Holdings::fetched(game) : Holdings::fetched(game).withoutMoney(); };
  const Holdings held = fetched();
  // Read before playAs(), so that the requests of the new login don't get into the list.
  const std::string commands = changingCommands(game.net());
  // The server's club tells which account is playing, so the caller need not pass it.
  game.playAs(accountNamed(game.onServer("club.account").asString()));
  if (const std::string differences = held.differencesFrom(fetched()); !differences.empty())
    ADD_FAILURE_AT(here.file, here.line) << "after" << commands << "\n" << differences;
}

}  // namespace

void expectSameAfterNewLogin(GameTest& game, GameTest::Here here) { compareWithNewLogin(game, true, here); }
// Apart from coins, diamonds and gems this also leaves out stamina, energy and score, as
// withoutMoney() does.
void expectSameButMoneyAfterNewLogin(GameTest& game, GameTest::Here here) { compareWithNewLogin(game, false, here); }

// Looks at the requests from index "first" on, which must not be greater than their number; if it
// is equal, the result is empty. The set names each command once and in sorted order: 1702, 1609,
// 1702 gives " 1609 1702" if both have changed a club. The space before each name lets a caller
// put the result directly after a word.
std::string changingCommands(const TestNet& net, size_t first) {
  std::set<std::string> changing;
  for (const auto& request : std::span(net.sent()).subspan(first))
    if (TestNet::answers().hasChangedAClub(request.name)) changing.insert(request.name);
  std::string names;
  for (const std::string& name : changing) names += " " + name;
  return names;
}
