/*
 * Groups the collectable players by club and works out what can be done with them. The stars
 * aren't kept here but in the user's playerCollectDic, which merge() fills and the other
 * calculations read. A negative star counts as not owned, 0 as owned but not activated, and 1 to 9
 * as activated. The estimates only compute and leave the records unchanged.
 */
#include "Scenes/Collections/Collection/PlayerCollection.h"

#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"

namespace {

constexpr size_t kCollectionGroups = 14;

// Star 0 is excluded because it calls for an activation. The record's own maximum also limits the
// raise: with star 5 and maximum 5 the player has to wait.
bool isRaisable(const PlayerAchieveVo& record) {
  return record.getStar() > 0 && record.getStar() < std::min(record.getMaxStar(), PlayerCollection::kTopStar) &&
         PlayerCollection::isMainClub(record.getClub());
}

}  // namespace

PlayerCollection::PlayerCollection() {
  CommonPlayerCollectData& tables = *CommonPlayerCollectData::getInstance();
  // The entry for the first star holds the cost and gain of an activation. Without it, the
  // defaults of the header remain.
  if (const PlayerAchieveVo* first = tables.collectAddDic().at(1)) {
    price_ = first->getCost();
    gain_ = first->getCollectNum();
  }
  const int own = user().teamInfo.getIcon();
  // The order of the groups is also their priority in rankInGroups(): the user's own club, two
  // fixed ones, then other clubs until there are 14 groups.
  for (const int club : {own, 20888, 21000}) groups_.push_back({club, {}});
  for (const int club : kClubIcons)
    if (club != own && groups_.size() < kCollectionGroups) groups_.push_back({club, {}});

  tables.getAllCollPlayerData(players_);
  for (auto [id, player] : players_) {
    // Club 0 stands for the user's own club and must be replaced before the search for a group.
    // The groups then point into players_, so its entries must not be replaced or removed later.
    if (player.getClub() == 0) player.setClub(own);
    const auto group = std::ranges::find(groups_, player.getClub(), &Group::club);
    if (group != groups_.end()) group->players.push_back(&player);
  }
}

bool PlayerCollection::isMainClub(int club) { return club == user().teamInfo.getIcon() || isGeneralClub(club); }

int PlayerCollection::starOf(int playerId) {
  const PlayerAchieveVo* record = user().playerCollectDic.at(playerId);
  return record ? record->getStar() : kNotOwned;
}

// The order of the checks matters: a player with nine stars is Full even in a club whose players
// can't be raised. Waiting means that the star has reached the record's current maximum.
PlayerCollection::State PlayerCollection::stateOf(const PlayerInstanceVo& player) {
  const PlayerAchieveVo* record = user().playerCollectDic.at(player.getPlayerId());
  if (!record || record->getStar() < 0) return State::NotOwned;
  if (record->getStar() == 0) return State::Activatable;
  if (record->getStar() >= kTopStar) return State::Full;
  if (!isMainClub(player.getClub())) return State::CollectedElsewhere;
  return record->getStar() < record->getMaxStar() ? State::Raisable : State::Waiting;
}

PlayerCollection::Share PlayerCollection::share(Filter filter) const {
  Share share{(filter == Filter::Others ? 0 : loadedMain_) + (filter == Filter::Main ? 0 : loadedOthers_)};
  for (const Group& group : groups_)
    if (fits(group.club, filter)) share.total += static_cast<int>(group.players.size());
  return share;
}

void PlayerCollection::merge(const Records& loaded) {
  // The counts start anew, so players who appear in successive answers aren't counted twice.
  loadedMain_ = loadedOthers_ = 0;
  for (auto [id, entry] : loaded) {
    const PlayerInstanceVo* player = players_.at(id);
    if (!player || entry.getStar() < 0) continue;
    ++(isMainClub(player->getClub()) ? loadedMain_ : loadedOthers_);
    PlayerAchieveVo& record = user().playerCollectDic.need(id);
    record.setPlayerId(entry.getPlayerId());
    record.setStar(entry.getStar());
    record.setMaxStar(entry.getMaxStar());
    // The club comes from the player table, where club 0 has already been replaced, so that the
    // filters and isRaisable() see the user's own club.
    record.setClub(player->getClub());
  }
}

// Returns a score that puts earlier groups first and, within a group, lower player ids. A club without a group gives 0.
long long PlayerCollection::rankInGroups(const PlayerAchieveVo& record) const {
  const auto group = std::ranges::find(groups_, record.getClub(), &Group::club);
  if (group == groups_.end()) return 0;
  // One group is worth 100,000,000, more than the part for the id can vary while ids stay between
  // 0 and 20,000,000. Id 1234 in the first group scores 10,000,000,000 + 20,000,000 - 1234 =
  // 10,019,998,766.
  return (100 - (group - groups_.begin())) * 100'000'000LL + 20'000'000 - record.getPlayerId();
}

PlayerCollection::Outlook PlayerCollection::outlook(Filter filter, int props) const {
  // The weights are far enough apart that a lower criterion can't outweigh a higher one:
  // activation before raising, then fewer stars, then rankInGroups(). One star is worth
  // 100,000,000,000, while the group part stays near 10,000,000,000 at most.
  constexpr long long kActivation = 100'000'000'000'000, kRaise = 10'000'000'000'000, kStarBelowTen = 100'000'000'000;
  Outlook outlook;
  long long best = 0;
  for (auto [id, record] : user().playerCollectDic) {
    const bool activates = record.getStar() == 0;
    if (!activates && !isRaisable(record)) continue;
    // Set before the filter is applied, so that the dots also point to clubs that aren't being
    // shown.
    if (props >= price_) (isMainClub(record.getClub()) ? outlook.mainMark : outlook.otherMark) = true;
    if (!fits(record.getClub(), filter)) continue;
    (activates ? outlook.canActivate : outlook.canRaise) = true;
    const long long score =
        (activates ? kActivation : kRaise + (10 - record.getStar()) * kStarBelowTen) + rankInGroups(record);
    if (score <= best) continue;
    best = score;
    outlook.tipPlayer = record.getPlayerId();
  }
  return outlook;
}

PlayerCollection::Estimate PlayerCollection::calMaxActivePlayers(Filter filter, int props) const {
  // With a price of 20, a gain of 10 and 50 props, two players are affordable, which costs 40 and
  // gains 20. A price of 0 gives an empty estimate instead of a division by zero.
  const int affordable = price_ > 0 ? props / price_ : 0;
  long long count = 0;
  for (auto [id, record] : user().playerCollectDic)
    if (count < affordable && record.getStar() == 0 && fits(record.getClub(), filter)) ++count;
  return {count * gain_, count * price_};
}

PlayerCollection::Estimate PlayerCollection::calMacLevelUpPlayers(int props) const {
  Estimate estimate;
  if (props < price_) return estimate;
  // Each pass lifts the eligible players from star to star + 1. With A at star 1 and B at 2, both
  // with maximum 3, the first pass raises A and the second both. If the steps cost 30 and 50, then
  // 100 props pay 30 + 50 = 80, and the estimate ends there because 20 is less than 50.
  for (int star = 1; star < kTopStar; ++star) {
    const PlayerAchieveVo* step = CommonPlayerCollectData::getInstance()->collectAddDic().at(star + 1);
    if (!step) break;
    for (auto [id, record] : user().playerCollectDic) {
      if (!isRaisable(record) || record.getStar() > star || record.getMaxStar() <= star) continue;
      if (props - estimate.cost < step->getCost()) return estimate;
      estimate.cost += step->getCost();
      estimate.gain += step->getCollectNum();
    }
  }
  return estimate;
}
