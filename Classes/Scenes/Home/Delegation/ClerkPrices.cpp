/*
 * Calculates what an order costs and whether it can start, and filters the advertising types on
 * offer. The functions depend only on their arguments, so a form can call them again after every
 * change.
 */
#include "Scenes/Home/Delegation/ClerkPrices.h"

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

ClerkPrice delegationPrice(const HelpDelUserVo& order, const HelpDelMainVo& state) {
  ClerkPrice price;
  // The type is a set of bits, one for each activity. Games need clerks and cost no cards; they
  // only decide whether the order can start.
  if (order.getType() & kDelegatedGames && order.hasClerks()) {
    const int today = state.gamesVo.getTodayStatus();
    price.canStart = today == 0 || (today == 1 && order.autoDaysOf(kDelegatedGames) > 0);
  }
  // Each selected activity costs a card for today, if today is still unused, and one for each
  // automatic day. Unused today with 7 automatic days makes 8 cards.
  for (const DelegatedActivity activity : {kDelegatedQA, kDelegatedClass})
    if (order.getType() & activity)
      price.cards += (state.stateOf(activity).getTodayStatus() == 0) + order.autoDaysOf(activity);
  // Any card to pay means that there is something to run, even if the games alone could not start.
  if (price.cards > 0) price.canStart = true;
  if (price.canStart) price.diamonds = state.getCostDiamond();
  return price;
}

ClerkPrice adClerkPrice(const HelpAdUserVo& order, const HelpAdMainVo& state) {
  ClerkPrice price{.canStart = state.getTodayStatus() != 1 || order.getAutoAssigned() != 0};
  // Without a clerk the costs are 0 but canStart may be true, so the caller has to check the clerk
  // as well.
  if (order.getClerkId() <= 0) return price;
  const auto options = [](const HelpAdUserVo& of) { return (of.getBusTendency() > 0) + (of.getAddSettlement() == 1); };
  const int days = (state.getTodayStatus() == 0) + (order.getAutoAssigned() == kAutomaticDays ? kAutomaticDays : 0);
  // Options that are added to a running week are also paid for its remaining days.
  const long long added = std::max(options(order) - options(state.arrangement), 0);
  // Each day costs one card plus one for each option. With today unused, no automatic days, two
  // options instead of one and 4 days left, this is 3 * 1 + 1 * 4 = 7. Dropped options give
  // nothing back, as added is at least 0.
  price.cards = (1 + options(order)) * days + added * state.getLeftDay();
  price.diamonds = state.getCostDiamond();
  return price;
}

std::vector<int> offeredAdTypes(std::string_view clerkTypes, int level) {
  constexpr int kFirstTypeLevel = 2, kSecondTypeLevel = 4;
  std::vector<int> types;
  if (clerkTypes.empty()) return types;
  for (const std::string& piece : Util::split(clerkTypes, "-")) {
    const int type = toInt(piece);
    // Types 1 and 2 need levels 2 and 4, others are always offered: "1-2-3" gives 1 and 3 at level
    // 3, but only 3 at level 1.
    if ((type != 1 || level >= kFirstTypeLevel) && (type != 2 || level >= kSecondTypeLevel)) types.push_back(type);
  }
  return types;
}
