// The prices of the services with clerks, and the clerks that each service offers.
#include <gtest/gtest.h>

#include "Scenes/Home/Delegation/ClerkDuty.h"
#include "Scenes/Home/Delegation/ClerkPrices.h"

namespace {

// The columns chosen, weekly and doneToday are bit sets of the three activities. The last number
// of a price fits 7 for each chosen weekly activity and 1 for each other chosen one that is not
// done: {7, 4, 0} gives 1 + 1 + 7 = 9. Two clerks bring it to 0, while a single clerk yields an
// empty price.
TEST(ClerkRules, ThePriceOfADelegationDependsOnTheOrderAndOnWhatIsDoneToday) {
  constexpr struct {
    int chosen, weekly, doneToday, clerk1, clerk2;
    ClerkPrice price;
  } kCases[] = {{0, 7, 0, 3, 5, {}},
                {2, 0, 0, 0, 0, {true, 10, 1}},
                {2, 4, 2, 0, 0, {}},
                {6, 6, 6, 0, 0, {true, 10, 14}},
                {7, 4, 0, 0, 0, {true, 10, 9}},
                {1, 0, 0, 3, 0, {}},
                {1, 0, 0, 65536, 65536, {true, 10, 0}},
                {1, 0, 1, 3, 5, {}},
                {1, 1, 1, 3, 5, {true, 10, 0}}};
  for (const auto& one : kCases) {
    HelpDelUserVo order;
    order.mType = one.chosen, order.mUseSelectOpenType = one.weekly;
    order.mClerkId1 = one.clerk1, order.mClerkId2 = one.clerk2;
    HelpDelMainVo state;
    state.setCostDiamond(10);
    // Spreads the bits over the three states: 6 leaves the first at 0 and sets the others to 1.
    state.gamesVo.setTodayStatus(one.doneToday & 1);
    state.footballQAVo.setTodayStatus(one.doneToday >> 1 & 1);
    state.footballClassVo.setTodayStatus(one.doneToday >> 2);
    // The difference of the pointers is the row's index; it needs the loop to take rows by
    // reference.
    EXPECT_EQ(delegationPrice(order, state), one.price) << "case " << &one - kCases;
  }
}

// The rows fit a daily rate of 1, plus 1 for a type and 1 for the settlement. Today and a week at
// 3 make 24. With today done, 7 days at 2 and 5 held days raised by 1 make 19; a cheaper order
// gets nothing back (7).
TEST(ClerkRules, ThePriceOfAdvertisingDependsOnTheOrderAndThePresentContract) {
  constexpr struct {
    int clerk, type, settlement, week, doneToday, heldType, heldSettlement, daysLeft;
    ClerkPrice price;
  } kCases[] = {{0, 1, 1, 7, 0, 0, 0, 0, {true, 0, 0}},  {9, 0, 0, 0, 0, 0, 0, 0, {true, 5, 1}},
                {9, 2, 1, 7, 0, 0, 0, 0, {true, 5, 24}}, {9, 2, 1, 7, 1, 0, 0, 0, {true, 5, 21}},
                {9, 2, 0, 7, 1, 0, 0, 5, {true, 5, 19}}, {9, 2, 0, 7, 1, 0, 1, 5, {true, 5, 14}},
                {9, 0, 0, 7, 1, 3, 1, 5, {true, 5, 7}},  {9, 0, 0, 0, 1, 0, 0, 0, {false, 5, 0}}};
  for (const auto& one : kCases) {
    HelpAdUserVo order;
    order.mClerkId = one.clerk, order.mBusTendency = one.type;
    order.mAddSettlement = one.settlement, order.mAutoAssigned = one.week;
    HelpAdMainVo state;
    state.mCostDiamond = 5, state.mTodayStatus = one.doneToday, state.mLeftDay = one.daysLeft;
    state.arrangement.mBusTendency = one.heldType, state.arrangement.mAddSettlement = one.heldSettlement;
    EXPECT_EQ(adClerkPrice(order, state), one.price) << "case " << &one - kCases;
  }
}

TEST(ClerkRules, KindsOfAdvertisementsOpenAtTheirLevels) {
  // The extra parentheses keep the macro from splitting its arguments at the commas in the braces.
  EXPECT_EQ(offeredAdTypes("1-2-3", 1), (std::vector{3}));
  EXPECT_EQ(offeredAdTypes("1-2-3", 3), (std::vector{1, 3}));
  EXPECT_EQ(offeredAdTypes("1-2-3", 4), (std::vector{1, 2, 3}));
  EXPECT_TRUE(offeredAdTypes("", 4).empty());
}

TEST(ClerkRules, EachDutyListsItsOwnClerks) {
  constexpr struct {
    int id, type, addType, position;
  } kStaff[] = {{1, 8, 400, 100}, {2, 8, 500, 101}, {3, 8, 600, 0}, {4, 8, 0, 0},
                {5, 9, 0, 1},     {6, 9, 200, 0},   {7, 9, 400, 0}, {8, 9, 100, 2}};
  Dictionary<ClerkInstanceVo> staff;
  for (const auto& one : kStaff) {
    ClerkInstanceVo& clerk = staff.need(one.id);
    clerk.mClerkId = one.id, clerk.mType = one.type, clerk.mAddType = one.addType, clerk.mCurPosition = one.position;
  }
  const auto listed = [&](const ClerkDuty& duty, const ClerkIds& chosen) {
    ClerkIds ids;
    for (const ClerkInstanceVo& clerk : duty.candidates(staff, chosen)) ids.push_back(clerk.getClerkId());
    return ids;
  };
  // Chosen clerks come first, then free ones (position 0), then busy ones, each group by id.
  // Advertising puts clerk 2, at its own position 101, first.
  EXPECT_EQ(listed(kDelegationDuty, {8, 6}), (ClerkIds{6, 8, 3, 4, 7, 1, 2, 5}));
  EXPECT_EQ(listed(kAdvertisingDuty, {0}), (ClerkIds{2, 3, 1}));
  EXPECT_EQ(listed(kFansDuty, {8}), (ClerkIds{8, 6, 5}));
}

}  // namespace
