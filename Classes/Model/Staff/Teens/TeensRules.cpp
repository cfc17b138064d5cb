/*
 * Reads item texts, decides who may retire, sums up refunds and brings the followed youth player
 * into the team state. The last works in two steps joined by a flag: followedChanged() sets it,
 * and takeFollowed() later finds it set and rebuilds the matching card of the first team.
 */
#include "Model/Staff/Teens/TeensRules.h"

#include <algorithm>

#include "Data/Items/TeensData.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace teens {
namespace {

void rebuildPromoted(const PlayerInstanceVo& youth) {
  for (auto [id, card] : user().playerDic) {
    // Without the test for 0 or less, a youth id of 0 would match a card that has no academy id.
    if (card.getAcademyId() <= 0 || card.getAcademyId() != youth.getId()) continue;
    // The higher star wins, so a rebuild does not lower it.
    card.setStar(std::max(card.getStar(), youth.getStar()));
    rebuildCard(card);
    card.relationDic = youth.relationDic;
    user().calcPlayerZhanli(card, true);
    user().setPlayerBattleSyncFlag(1);
    return;
  }
}

}  // namespace

std::vector<std::pair<int, int>> pairsOf(std::string_view text) {
  std::vector<std::pair<int, int>> pairs;
  for (const std::string& piece : Util::split(text, "#"))
    if (const auto parts = Util::split(piece, "-"); parts.size() == 2)
      pairs.emplace_back(toInt(parts[0]), toInt(parts[1]));
  return pairs;
}

Items itemsOf(std::string_view text) {
  Items items;
  for (const auto& [id, count] : pairsOf(text)) items.push_back(make<GoodsVo>(goods::kItem, id, count));
  return items;
}

// All three limits are inclusive: a rating of 230, a growth of 5 and an age of 25 are enough.
bool mayRetire(const TeensPlayerVo& youth) {
  constexpr int kLeastRating = 230, kLeastGrowth = 5, kLeastAge = 25;
  const PlayerInstanceVo& card = youth.playerInstance;
  return card.getZonghe() >= kLeastRating && card.getGrowType() >= kLeastGrowth && youth.getAge() >= kLeastAge;
}

Items refundOf(const TeensPlayerVo& youth) {
  constexpr int kForwardMidfielder = 3, kMidfielderDefender = 6;
  TeensData& table = *TeensData::getInstance();
  const int position = youth.playerInstance.getSelfPosition();
  TeensData::Assessments passed;
  table.getPlayerAssessDataById(passed, youth.getAssessmentId(), position, youth.getPlayerQuality());
  if (position == kForwardMidfielder || position == kMidfielderDefender) table.getPlayerAssessDataByPos(passed);

  Items refund;
  for (auto [id, assessment] : passed)
    for (const Ref<GoodsVo>& paid : itemsOf(assessment.getProp())) {
      // Costs of 801-2 and 801-3 become one entry of item 801 with 5 pieces. itemsOf() makes new
      // objects, so adding to them leaves the table unchanged.
      const auto same =
          std::ranges::find(refund, paid->getGoodsId(), [](const auto& one) { return one->getGoodsId(); });
      if (same == refund.end())
        refund.push_back(paid);
      else
        (*same)->mGoodsNum += paid->getGoodsNum();
    }
  return refund;
}

void followedChanged() {
  user().setTeensPlayerZhanLiFlag(1);
  PlayerUtil::getInstance()->setSyncZhuangtaiFlag(1);
}

void takeFollowed(const TeensPlayerVo& youth) {
  const PlayerInstanceVo& card = youth.playerInstance;
  // An empty record would otherwise be stored under key 0.
  if (card.getPlayerId() == 0) return;
  if (youth.isPromoted()) ownAcademySkins(youth.getSkinAttr(), card.getPlayerId());
  // Stores a copy, so later changes to youth do not reach the team state.
  user().teensPlayerDic.set(card.getPlayerId(), make<PlayerInstanceVo>(card));
  if (user().getTeensPlayerZhanLiFlag() == 1) rebuildPromoted(card);
}

}  // namespace teens
