/*
 * Decides which parts of a player's training can be transferred, prices the selected ones and
 * writes the server's answer into team state. One test of whether an option has anything to move
 * serves both the filter and the price. After a transfer, cards that lost their skin or whose
 * player's favour changed get their power computed again. The result of the older experience
 * transfer is worked out separately and changes nothing.
 */
#include "Model/Cards/Transfer/PlayerTransfer.h"

#include <algorithm>

#include "Data/Growth/PlayerLevel.h"
#include "Data/Players/PlayerData.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Util/Players/SeniorText.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace playerTransfer {
namespace {

bool hasToMove(int option, const PlayerInstanceVo& card) {
  switch (option) {
    case kExperience:
      return card.getExp() > 0;
    case kStar:
      // Only stars above the player's original ones count.
      return card.getStar() > PlayerData::getInstance()->getOriginalStar(card.getPlayerId());
    case kGradation:
      return card.getGradation() > 0;
    // One positive value among the eleven is enough.
    case kTraining:
      return std::max({card.getAddShemen(), card.getAddChuanqiu(), card.getAddGuoren(), card.getAddJiewei(),
                       card.getAddDingren(), card.getAddQiangduan(), card.getAddPujiu(), card.getAdd1VS1(),
                       card.getDAtkLevel(), card.getDDefLevel(), card.getDGkLevel()}) > 0;
    case kSkillBreak:
      return card.getSkillBreakLv() > 0;
    case kFavour: {
      // Favour is stored by player, so all cards of a player share it, whereas the entries of the
      // newer remould below are stored by card.
      const PlayerFetterItemVo* favour = user().playerFetterDic.at(card.getPlayerId());
      return favour && favour->getExp() > 0;
    }
    case kRemould:
      // A senior text equal to kNone means no progress, just like an empty one.
      return card.getReformLevel() > 0 ||
             (!card.getReformSenior().empty() && card.getReformSenior() != seniorText::kNone);
    case kNewRemould: {
      const auto* entries = user().playerReformAddDic.at(card.getId());
      return entries && !entries->empty();
    }
    case kSublimation:
      return card.getRAtkLevel() > 0 || card.getRDefLevel() != 0 || card.getRGkLevel() > 0;
    case kBreach:
      return card.getBreachLevel() > 0;
  }
  return false;
}

// Gives the middle part of a price key. Training is priced by the card's stars, and options
// without levels of their own use 0.
int priceLevel(int option, const PlayerInstanceVo& card) {
  return option == kStar || option == kTraining ? card.getStar() : option == kGradation ? card.getGradation() : 0;
}

// Writes the favour into team state. Returns whether it has changed.
bool takeFavour(const PlayerFetterItemVo& favour) {
  Dictionary<PlayerFetterItemVo>& all = user().playerFetterDic;
  const PlayerFetterItemVo* known = all.at(favour.getPlayerId());
  // An experience below 1 means that the favour is gone. The entry is removed, and this counts as
  // a change only if there was one.
  if (favour.getExp() < 1) {
    const bool had = known != nullptr;
    all.remove(favour.getPlayerId());
    return had;
  }
  if (known && known->getExp() == favour.getExp()) return false;
  all.need(favour.getPlayerId()) = favour;
  return true;
}

}  // namespace

int viable(int options, const PlayerInstanceVo& source) {
  return TransferOptions::filter(options, [&](int option) { return hasToMove(option, source); });
}

TransferPrice priceOf(const TransferOptions& options, const PlayerInstanceVo& source,
                      const CommonPlayerInheritConsume::Costs& rows) {
  TransferPrice price{kItems};
  for (const auto group : {TransferOptions::kFirst, TransferOptions::kSecond})
    for (auto [type, option] : options.groups[group]) {
      // A selected option with nothing to move costs nothing.
      if (!option.getSelect() || !hasToMove(option.getType(), source)) continue;
      const int level = group == TransferOptions::kFirst ? priceLevel(option.getType(), source) : 0;
      // For type 4 in the first group and a level of 6 the key is "4-6-3". The second group is
      // always looked up with level 0.
      price.add(rows.at(formatted("%d-%d-%d", type, level, kPercentType)));
    }
  return price;
}

// Both cards are written first, because the loop over the owned cards below must see their new
// state. A skin id of 0 means that no skin was lost.
void take(const ReinforceModel& answer) {
  const int lostSkin = answer.getSkinId();
  answer.takeSource();
  answer.takeTarget();
  if (lostSkin > 0) user().playerSkinDic.remove(lostSkin);
  std::vector<int> favoured;
  // Only favour that really changed is remembered, which avoids computing power again for players
  // who aren't affected.
  for (const PlayerFetterItemVo* favour : {&answer.sourceFetter, &answer.targetFetter})
    if (takeFavour(*favour)) favoured.push_back(favour->getPlayerId());
  for (auto [id, card] : user().playerDic) {
    // Every owned card that wears the lost skin is undressed, not only the two cards of the
    // transfer.
    const bool undressed = lostSkin > 0 && card.getSkinId() == lostSkin;
    if (undressed) card.setSkinId(0);
    if (undressed || std::ranges::count(favoured, card.getPlayerId())) user().calcPlayerZhanli(card, true);
  }
  for (auto [index, goods] : answer.propListDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
}

Experience experienceAfter(const PlayerInstanceVo& target, const PlayerInstanceVo& material, float rate) {
  constexpr float kMost = 2e9f;
  const float sum = static_cast<float>(target.getExp()) + static_cast<float>(material.getExp()) * rate;
  // The sum is clamped before the conversion, because converting a float beyond the range of int
  // is undefined.
  const int level = PlayerLevel::getInstance()->getLevelByExp(static_cast<int>(std::clamp(sum, 0.0f, kMost)));
  const int cap = 10 * target.getStar();
  // With 3 stars the limit is level 30, so experience for level 34 gives 30 and reports a spill.
  // Exactly 30 doesn't.
  return {std::min(level, cap), level > cap};
}

}  // namespace playerTransfer
