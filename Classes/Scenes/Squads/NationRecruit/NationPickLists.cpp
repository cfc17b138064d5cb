/*
 * Feeds two tick lists for one line of the nation's squad: one takes the candidates held in
 * NationUserData, several of whom can be ticked, the other the user's own players, of whom one can
 * be. The constructors preset the ticks, and init sets kind_ before setUp builds the list. Neither
 * class sends the result itself; it goes to done_, which the opener supplies.
 */
#include "Scenes/Squads/NationRecruit/NationPickLists.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerScores.h"
#include "Util/Team/NationUserData.h"

namespace {

constexpr size_t kMostInSquad = 22, kMostOfALineInMelee = 6;

}  // namespace

// ---- the manager selects the squad

NationRecruitPlayerListLayer::NationRecruitPlayerListLayer(int type, const Call<const Ids&>& done) : done_(done) {
  Ids inSquad;
  for (auto [place, candidate] : NationUserData::getInstance()->playerNationDic) {
    if (candidate.getPlayerType() == type) {
      candidates_.set(candidate.getIndexId(), Ref(&candidate));
      if (candidate.inSquad()) inSquad.push_back(candidate.getIndexId());
    } else if (candidate.inSquad()) {
      // Squad players of other lines are not listed, but mayTick needs them for the size of the
      // squad and for duplicates. A multiset keeps equal battle ids apart, so size() counts
      // players.
      others_.insert(candidate.playerInstanceVo.getBattleId());
    }
  }
  preset(inSquad);
}

bool NationRecruitPlayerListLayer::init() {
  kind_ = {.most = kMostInSquad, .unticks = true, .closes = false, .empty = "emptylist9.png", .emptyScale = 0.5f};
  return setUp("qylb", "nationCandidate.json");
}

void NationRecruitPlayerListLayer::gather() {
  for (auto [indexId, candidate] : candidates_) {
    const PlayerInstanceVo& player = candidate.playerInstanceVo;
    offer(indexId, make<ConfigCardItem>(player),
          PlayerScores::getRemoudPlayerScore(isTicked(indexId), player.getZonghe(), player.getPlayerId()));
  }
}

void NationRecruitPlayerListLayer::showRow(Widget& row, const Pick& pick) {
  const NationPlayerInfoVo& candidate = *candidates_.at(pick.id);
  showPlayer(row, Ref<ConfigCardItem>(as<ConfigCardItem>(pick.item.get())));
  row.get<TextView>("rating")->setText(ratingText(candidate.playerInstanceVo.getZonghe()));
  putName(*row.get<TextView>("club"),
          Util::getStrBySid(candidate.getTeamName(), candidate.getChannelId(), candidate.getSid()));
}

// The squad has a limited number of players, and each footballer only once.
bool NationRecruitPlayerListLayer::mayTick(const Pick& pick) {
  // Two index ids can stand for the same footballer, so players are compared by battle id.
  const auto footballer = [this](long long indexId) { return candidates_.at(indexId)->playerInstanceVo.getBattleId(); };
  const int wanted = footballer(pick.id);
  const char* refusal = nullptr;
  // With 15 players in other lines and 7 ticked here, 7 + 15 reaches 22 and another tick is
  // refused.
  if (ticked().size() + others_.size() >= kMostInSquad)
    refusal = "recruitfull";
  else if (others_.contains(wanted) || std::ranges::find(ticked(), wanted, footballer) != ticked().end())
    refusal = "lineupTip8";
  if (refusal) CommonTip::show(texts::nation(refusal));
  return !refusal;
}

void NationRecruitPlayerListLayer::chosen(const Ids& indexIds) {
  // The melee's limit is checked on confirming, not on ticking. Seven ids bring the tip, and
  // neither done_ nor leftItemCb is called.
  if (NationUserData::getInstance()->inMelee() && indexIds.size() > kMostOfALineInMelee)
    return void(CommonTip::show(texts::clanNew("pm_limit_six")));
  done_(indexIds);
  leftItemCb(nullptr);
}

// ---- the user recommends a player

NationPlayerListLayer::NationPlayerListLayer(int type, long long recommended, const Call<long long>& done)
    : type_(type), choice_(recommended), done_(done) {
  preset({recommended});
}

bool NationPlayerListLayer::init() {
  kind_ = {.most = 1, .unticks = true};
  return setUp("qylb", "playerRow.json");
}

bool NationPlayerListLayer::fits(const Card& player, int type, bool melee) {
  static constexpr int kForNobody[] = {10008660, 10008856, 10007915, 10007938};
  static constexpr std::pair<int, int> kSuits[] = {{1, 1}, {1, 3}, {2, 2}, {2, 3}, {2, 6}, {4, 4}, {4, 6}, {8, 8}};
  if (player.getAcademyId() > 0 || player.getHonourStaus() == 1 || player.getRecruit() == 1 ||
      player.getOutStatus() != 0)
    return false;
  // The melee ignores the list of ids but wants position 0; the nation ignores the position but
  // refuses the listed ids.
  if (melee ? player.getPosition() != 0 : std::ranges::count(kForNobody, player.getPlayerId()) > 0) return false;
  return std::ranges::count(kSuits, std::pair(type, player.getSelfPosition())) > 0;
}

// A player who does not fit the line gets an empty Score instead of a low one.
NationPlayerListLayer::Score NationPlayerListLayer::scoreOf(const Card& player, bool ticked) const {
  if (!fits(player, type_, NationUserData::getInstance()->inMelee())) return {};
  return PlayerScores::getRemoudPlayerScore(ticked, player.getZonghe(), player.getPlayerId());
}

void NationPlayerListLayer::showRow(Widget& row, const Pick& pick) {
  PlayerPickList::showRow(row, pick);
  row.get<TextView>("value")->setText(ratingText(itemOf(pick)->playerVo.getZonghe()));
}
