/*
 * Builds the bracket stages of the cups from a common page, which translates between the rows of
 * its picker and the groups that requests name. Showing a stage turns the group into a row, and
 * picking a row turns it back into a group for onCupGroup. The stages differ mostly in the Draw
 * they pass, which holds the rows and both translations.
 */
#include "Scenes/Leagues/Cups/CupBrackets.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/MatchStage.h"
#include "Scenes/Leagues/Competition/EightToOneView.h"

namespace {

constexpr int kUpperHalf = 1, kLowerHalf = 2;
// Groups 1 to 8 form the upper half and 9 to 16 the lower. Group 9 gives row (9 + 7) / 8 = 2, and
// row 2 sends group (2 - 1) * 8 + 1 = 9.
constexpr int kAllianceGroups = 16, kGroupsInHalf = 8;
// The 56 seats make 8 letters of 7 seats. Seat 8 gives letter (8 + 6) / 7 = 2, whose first seat is
// (2 - 1) * 7 + 1 = 8.
constexpr int kSeats = 56, kSeatsOfLetter = 7;

Groups cupHalves() {
  return {2, [](int half) { return texts::match(half == kUpperHalf ? "shangbanqu" : "xiabanqu"); }};
}

// Group 1 is a1, group 5 is b1 and group 16 is d4.
std::string allianceGroupName(int group) {
  constexpr int kOfLetter = 4;
  return groupLetter((group - 1) / kOfLetter + 1, 'a') + std::to_string((group - 1) % kOfLetter + 1);
}

}  // namespace

// The base class is initialised before draw_, so the row count is read before the draw is moved
// away.
CupStagePage::CupStagePage(Draw draw)
    : GroupPage({.picker = draw.rows.count > 0, .titleColor = colors::white, .titleDepth = 80}),
      draw_(std::move(draw)) {
  onGroup = {this, &CupStagePage::rowPicked};
}

CupStagePage::Draw CupStagePage::bySeat(const char* titleKey) {
  // The function keeps the pointer and not the text, so titleKey must outlive the page, as a
  // string literal does.
  const auto title = [titleKey](int seat) { return texts::match(titleKey, matchStage::seatName(seat)); };
  return {{kSeats, matchStage::seatName, title}, matchStage::seat, matchStage::groupOfSeat};
}

CupBracketPage::CupBracketPage(const BracketKind& kind, Draw draw) : CupStagePage(std::move(draw)) {
  bracket_ = add(make<EightToOneView>(kind));
  // The bracket is placed by its centre; taking off half its height puts the upper edge 162 below
  // top().
  bracket_->setPosition(320, top() - 162 - bracket_->height() / 2);
}

void CupBracketPage::setParam(int cupGroup, const Ties& ties) {
  showGroup(cupGroup);
  bracket_->updateData(ties);
}

MatchCupGuanjunFusai::MatchCupGuanjunFusai() : CupBracketPage(bracket::kChampions, {cupHalves()}) {
  // A chosen half is answered from the stored ties, so owners should leave this callback as it is.
  onCupGroup = {this, &MatchCupGuanjunFusai::showHalf};
}

void MatchCupGuanjunFusai::setParam(int finalGroup, Ties upper, Ties lower) {
  upper_ = std::move(upper);
  lower_ = std::move(lower);
  // Any group other than 2, such as 0, opens the upper half. The ties are stored first because
  // showHalf() reads them.
  showHalf(finalGroup == kLowerHalf ? kLowerHalf : kUpperHalf);
}

void MatchCupGuanjunFusai::showHalf(int half) { CupBracketPage::setParam(half, half == kUpperHalf ? upper_ : lower_); }

MatchCupLianmengTaotai::MatchCupLianmengTaotai()
    : CupBracketPage(bracket::kAllianceKnockOut, {{kAllianceGroups, allianceGroupName}}) {}

// Requests for a half of the bracket send the number of its first group.
MatchCupLianmengFusai::MatchCupLianmengFusai()
    : CupBracketPage(bracket::kAllianceLegs,
                     {cupHalves(), [](int cupGroup) { return (cupGroup + kGroupsInHalf - 1) / kGroupsInHalf; },
                      [](int half) { return (half - 1) * kGroupsInHalf + 1; }}) {}

MatchCupZuxieYusai::MatchCupZuxieYusai() : CupBracketPage(bracket::kAssociation, bySeat("zuyusai")) {}

// Requests for a letter send the group in the letter's first seat.
MatchCupZuxieFusai::MatchCupZuxieFusai()
    : CupBracketPage(bracket::kAssociation,
                     {{kSeats / kSeatsOfLetter, [](int letter) { return groupLetter(letter); },
                       [](int letter) { return texts::match("zufusai", groupLetter(letter)); }},
                      [](int cupGroup) { return (matchStage::seat(cupGroup) + kSeatsOfLetter - 1) / kSeatsOfLetter; },
                      [](int letter) { return matchStage::groupOfSeat((letter - 1) * kSeatsOfLetter + 1); }}) {}

MatchCupZuxieJuesai::MatchCupZuxieJuesai()
    : CupBracketPage(bracket::kAssociation, {{.title = [](int) { return texts::match("zujuesai"); }}}) {
  // There are no rows to choose from, and the title ignores its argument. The call with 0 merely
  // puts the title up before any data come.
  showGroup(0);
}
