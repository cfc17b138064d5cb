/*
 * Finds the bonus that a lineup earns for starters of the same club or country. Special players
 * are first assigned to a club, then starters are grouped, and the largest group is checked
 * against the table of bonus rows. If it earns nothing, a second search may accept another group
 * that has enough named players. The youth bonus comes last, because it behaves differently when
 * no other bonus was found. The rule passed in decides which of these steps apply.
 */
#include "Util/Team/SetBonus.h"

#include "Base/Texts.h"
#include "Data/Lineup/ClubAdd.h"
#include "Data/Players/PlayerCountry.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"

namespace {

// kLeastNamed serves both as the number of names that makes a row a named one and as the number of
// players such a row needs.
constexpr int kYouthBonus = 100, kLeastNamed = 3;

struct SetGroup {
  int club = 0;
  std::vector<int> players;  // template ids, without duplicates
  int honours = 0;
  int count() const { return static_cast<int>(players.size()); }
  bool has(int playerId) const { return std::ranges::find(players, playerId) != players.end(); }
};
using SetGroups = std::vector<SetGroup>;

// Special starters join the largest of three groups, or the first of equal ones. The other special players count for
// the user's own club.
void placeSpecials(const Arrangement& players, int ownClub) {
  // The order decides ties: the own club comes before the other two.
  const int clubs[] = {ownClub, 20888, 21000};
  int counts[std::size(clubs)] = {};
  std::vector<PlayerInstanceVo*> starters;
  for (const Placed& placed : players) {
    PlayerInstanceVo& player = *placed.player;
    // Special players are not counted themselves, since their club is what is being decided. This
    // writes to the players, so the caller's data changes.
    if (PlayerUtil::getIsVipPlayer(player.getPlayerId(), player.getBindPlayer())) {
      if (placed.starts())
        starters.push_back(&player);
      else
        player.setClubAdd(ownClub);
    } else if (placed.starts()) {
      const auto* club = std::ranges::find(clubs, player.getClubAdd());
      if (club != std::end(clubs)) ++counts[club - clubs];
    }
  }
  // max_element returns the first of equal values: counts of 2, 3 and 3 choose 20888. If all
  // counts are 0, the special starters keep the club they have.
  const auto* most = std::ranges::max_element(counts);
  const int club = *most > 0 ? clubs[most - counts] : 0;
  for (PlayerInstanceVo* player : starters)
    if (club > 0) player->setClubAdd(club);
}

SetGroup& groupOf(SetGroups& groups, int club) {
  const auto found = std::ranges::find(groups, club, &SetGroup::club);
  // Adding a group can move the others in the vector, so a returned reference holds only until the
  // next call that adds one.
  return found != groups.end() ? *found : groups.emplace_back(SetGroup{club, {}, 0});
}

// The clubs that are added first are in the list even without players, since their order decides ties.
SetGroups groupsOf(const Arrangement& players, const SetBonusRule& rule) {
  SetGroups groups;
  if (!rule.byCountry) {
    for (const int club : kClubIcons) groupOf(groups, club);
    groupOf(groups, 21000);
    if (rule.generalsFirst) groupOf(groups, 20888);
  }
  for (const Placed& placed : players) {
    const PlayerInstanceVo& player = *placed.player;
    const int club = rule.byCountry ? player.getCountry() : player.getClubAdd();
    // Club 0 forms a group of its own, which the second bonus can use, while country 0 means no
    // country and is skipped.
    if (!placed.starts() || club < (rule.byCountry ? 1 : 0)) continue;
    SetGroup& group = groupOf(groups, club);
    // Two cards of the same player count once, since rows ask for different players.
    if (!group.has(player.getPlayerId())) group.players.push_back(player.getPlayerId());
  }
  if (rule.honours == SetBonusRule::Honours::None) return groups;
  // With Honours::Squad, players on the bench count too. They are kept apart from the players, so
  // they do not make a group larger.
  for (const Placed& placed : players)
    if (placed.player->getHonourStaus() == 1 && (placed.starts() || rule.honours == SetBonusRule::Honours::Squad))
      ++groupOf(groups, placed.player->getClubAdd()).honours;
  return groups;
}

const SetGroup* largest(const SetGroups& groups, int ownClub, bool ownTies) {
  const SetGroup* best = nullptr;
  int most = 0;
  bool settled = !ownTies;
  for (const SetGroup& group : groups) {
    // Without ownTies only a larger group replaces the best one, so the first of equal groups
    // wins, and the result is null if no group has a player.
    if (group.count() > most) {
      best = &group;
      most = group.count();
      settled = settled || group.club == ownClub;
    } else if (group.count() == most && !settled) {
      best = &group;
      settled = true;
    }
  }
  return best;
}

Dictionary<ClubAddVo> bonusRowsOf(int club, bool byCountry) {
  Dictionary<ClubAddVo> rows;
  if (byCountry)
    PlayerCountry::getInstance()->getCountryAddDic(club, rows);
  else
    ClubAdd::getInstance()->getClubAddDic(club, rows);
  return rows;
}

enum class BonusRows { All, FirstNamed, EveryNamed };

SetBonus bonusOfGroup(const SetGroup& group, bool byCountry, BonusRows which) {
  SetBonus bonus{.count = group.count(), .club = group.club};
  const Dictionary<ClubAddVo> rows = bonusRowsOf(group.club, byCountry);
  for (auto [id, row] : rows) {
    int names = 0, present = 0;
    for (const int named : {row.getPlayerId1(), row.getPlayerId2(), row.getPlayerId3(), row.getPlayerId4()}) {
      // Counts the names in the row: an id from 10000000 to 19999999 adds 1 and an empty 0 adds
      // nothing.
      names += named / 10'000'000;
      present += group.has(named);
    }
    // A named row needs three different players in the group, and three of its names present,
    // where honours fill gaps: two names and one honour are enough. Other rows depend on the
    // group's size alone and count only with BonusRows::All.
    const bool applies = names >= kLeastNamed ? bonus.count >= kLeastNamed && present + group.honours >= kLeastNamed
                                              : which == BonusRows::All && row.getMinNum() <= bonus.count &&
                                                    bonus.count <= row.getMaxNum();
    if (!applies) continue;
    // Values of all rows that apply add up, while the name is that of the last one.
    bonus.value += row.getAddValue();
    bonus.name = row.getClubname();
    if (which == BonusRows::FirstNamed) break;
  }
  // Without a value, the count and club are dropped as well, so callers need to test just the
  // value.
  return bonus.value > 0 ? bonus : SetBonus();
}

SetBonus secondBonus(const SetGroups& groups, const SetBonusRule& rule) {
  using Second = SetBonusRule::Second;
  if (rule.second == Second::None) return {};
  const BonusRows which = rule.second == Second::EveryNamed ? BonusRows::EveryNamed : BonusRows::FirstNamed;
  for (const SetGroup& group : groups) {
    // Looks at groups in list order, not by size. With Second::Clubless, only the group of club 0
    // qualifies.
    if (group.count() < kLeastNamed || (rule.second == Second::Clubless && group.club != 0)) continue;
    if (SetBonus bonus = bonusOfGroup(group, rule.byCountry, which); bonus.value > 0) return bonus;
  }
  return {};
}

// The bonus counts once, even if several players bring it.
void addYouthBonus(SetBonus& bonus, const Arrangement& players, bool byCountry) {
  const auto count = std::ranges::count_if(players, [byCountry](const Placed& placed) {
    const PlayerInstanceVo& player = *placed.player;
    // Countries and clubs recognise an honour by different fields: the honour's id or its status.
    const bool honour = byCountry ? player.getHonorId() > 0 : player.getHonourStaus() > 0;
    return placed.starts() && (player.getAcademyId() > 0 || honour) && player.getExtraAdd() > 0;
  });
  if (count == 0) return;
  // With no other bonus, the youth bonus supplies the count, club and name itself. Otherwise the
  // found bonus keeps its name and just grows by 100.
  if (bonus.value == 0) {
    bonus = {.count = static_cast<int>(count), .club = kYouthBonusId};
    const Dictionary<ClubAddVo> rows = bonusRowsOf(kYouthBonusId, byCountry);
    for (auto [id, row] : rows) bonus.name = row.getClubname();
  }
  bonus.youth = kYouthBonus;
  bonus.value += kYouthBonus;
}

}  // namespace

std::string SetBonus::text(bool byCountry) const {
  // Values are hundredths of a percent: 250 is shown as +2.5%. Without a bonus, a general label is
  // returned.
  return value < 1 ? texts::lineup(byCountry ? "countryadd" : "clubadd") : formatted("%s +%.1f%%", name, value / 100.0);
}

Arrangement arrangementOf(const Dictionary<PlayerInstanceVo>& players) {
  Arrangement arrangement;
  // The arrangement points to the players of the dictionary, so it must not outlive them, and
  // clubs set by placeSpecials() show up there.
  for (auto [id, player] : players) arrangement.push_back({&player, player.getPosition()});
  return arrangement;
}

SetBonus setBonusOf(const Arrangement& players, const SetBonusRule& rule) {
  return setBonusOf(players, rule, user().teamInfo.getIcon());
}

SetBonus setBonusOf(const Arrangement& players, const SetBonusRule& rule, int ownClub) {
  // This has to come before the grouping, which reads the clubs that it assigns.
  if (rule.specials) placeSpecials(players, ownClub);
  const SetGroups groups = groupsOf(players, rule);
  const SetGroup* best = largest(groups, ownClub, rule.ownTies);
  SetBonus bonus = best ? bonusOfGroup(*best, rule.byCountry, BonusRows::All) : SetBonus();
  // The second search never adds to a first bonus; it only replaces a missing one.
  if (bonus.value == 0) bonus = secondBonus(groups, rule);
  if (rule.byCountry || rule.youth) addYouthBonus(bonus, players, rule.byCountry);
  return bonus;
}
