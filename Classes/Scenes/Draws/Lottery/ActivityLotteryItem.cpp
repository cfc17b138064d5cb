/*
 * Builds the card of one match in the constructor: league, time, both teams and a middle part,
 * then either the odds with two buttons or the result with a claim button. The kind given to the
 * constructor decides between these halves, and the match status chooses what the middle and the
 * result show. Places on the board are counted from its centre, so kTop is the upper edge and
 * -kTop the lower one. Button taps hand the quiz to the owner through the three public calls.
 */
#include "Scenes/Draws/Lottery/ActivityLotteryItem.h"

#include <algorithm>
#include <numeric>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Draws/Lottery/LotteryBetPop.h"
#include "Scenes/Draws/Lottery/OddsBar.h"
#include "engine/base/text.h"

namespace {

constexpr Color kCardSand{255, 210, 142};
constexpr Size kCard{600, 280};
constexpr float kTop = kCard.height / 2, kBar = 540;
constexpr ClaimButtons kWinnings{.ready = "lottery_lingqu_001_1t.png",
                                 .pressed = "lottery_lingqu_001_2t.png",
                                 .taken = "lottery_lingqu_001_4t.png",
                                 .locked = "lottery_lingqu_001_3t.png"};

// In UTF-8 the bytes after a letter's first one have the form 10xxxxxx; leaving them out counts
// code points, so "é" is one although it takes two bytes.
size_t lettersIn(const std::string& text) {
  return static_cast<size_t>(std::ranges::count_if(text, [](char c) { return (c & 0xC0) != 0x80; }));
}

std::string subtitleOf(const ActivityLotteryVo& quiz) {
  const int type = quiz.getQuizType();
  // Types outside 1 to 6 have no subtitle; type 1 has a single text, while the others also use
  // getMinType(), as in title_3_2_text.
  if (type < 1 || type > 6) return "";
  return texts::lottery(type == 1 ? "title_1_1_text" : formatted("title_%d_%d_text", type, quiz.getMinType()));
}

}  // namespace

// Divides the bar's 540 among the outcomes by chance, taken as 1 / odds. Outcomes below a tenth of
// the sum get a fixed 54, and the others share what is left. Odds of 2, 4 and 20 give chances of
// 0.5, 0.25 and 0.05; the last is only 0.0625 of the sum, so it gets 54 and the first two split
// 486 into 324 and 162. Rounding down can leave the total slightly under 540.
std::vector<int> oddsWidths(const ActivityLotteryVo& quiz) {
  constexpr double kLeastShare = 0.1;
  constexpr int kLeast = 54;
  std::vector<double> chances;
  for (int outcome = 1; outcome <= quiz.outcomeCount(); ++outcome) {
    const double odds = quiz.outcome(outcome).odds;
    chances.push_back(odds > 0 ? 1 / odds : 0);
  }
  const double sum = std::accumulate(chances.begin(), chances.end(), 0.0);
  // With no positive odds the bar is split evenly, which also avoids dividing by a sum of zero
  // below.
  if (sum <= 0) return std::vector<int>(chances.size(), static_cast<int>(kBar) / static_cast<int>(chances.size()));
  double rest = 0, room = kBar;
  for (double& chance : chances) {
    if (chance / sum < kLeastShare) chance = 0, room -= kLeast;
    rest += chance;
  }
  std::vector<int> widths;
  for (const double chance : chances) widths.push_back(chance > 0 ? static_cast<int>(room * chance / rest) : kLeast);
  return widths;
}

ActivityLotteryItem::ActivityLotteryItem(const Ref<ActivityLotteryVo>& quiz, Kind kind)
    : Panel(600, kHeight), quiz_(quiz), kind_(kind), board_(add(make<ImageView>("lottery_panel001.png"), 300, 150)) {
  board_->setKeepsSize(true);
  board_->setNineSlice({20, 20, 80, 80});
  board_->setSize(kCard);
  board_->setName(formatted("quiz %d", quiz->getId()));
  const TextView* league = write(quiz->getLeagueName(), kTop - 20, 22);
  const std::string& time = quiz->getStartTime();
  write(kind == Open ? texts::lottery("matchTime002", time) : time, league->position().y - league->height(), 18,
        kCardSand);
  addTeam(quiz->getHomeName(), quiz->getHomeRank(), true);
  addTeam(quiz->getVisitName(), quiz->getVisitRank(), false);
  addMiddle();
  write(kind == Open ? subtitleOf(*quiz) : texts::lottery("lottery_zhuweiRecord"), kTop - 125, 20, kCardSand);
  kind == Open ? addOdds() : addResult();
}

TextView* ActivityLotteryItem::write(const std::string& text, float y, float size, Color color) {
  return addText<TextView>(*board_, text, {0, y}, {.size = size, .color = color, .anchor = 0.5f});
}

void ActivityLotteryItem::addTeam(const std::string& name, int rank, bool home) {
  constexpr size_t kFewLetters = 8;
  constexpr float kMiddle = 203;
  const float x = home ? -kMiddle : kMiddle;
  board_->add(make<ImageView>(home ? "lottery_homeBg.png" : "lottery_keduiBg.png"), x, 107);
  board_->add(make<ImageView>(home ? "lottery_homeLa.png" : "lottery_keduiLa.png"), x, 112);
  const bool isLong = lettersIn(name) > kFewLetters;  // a long name is aligned with the outer edge of the card
  const float edge = kCard.width / 2 - 5;
  // A long home name starts at x = -295 and runs inwards, a long visitor name ends at 295; a short
  // one is centred at -203 or 203.
  keepClear(addText<TextView>(*board_, name, {isLong ? home ? -edge : edge : x, kTop - 85},
                              {.size = 22, .anchor = isLong ? home ? 0.0f : 1.0f : 0.5f}))
      ->setZ(1);
  if (rank > 0)
    addText<TextView>(*board_, formatted("[%d]", rank), {x, kTop - 110}, {.color = colors::yellow, .anchor = 0.5f})
        ->setZ(1);
}

void ActivityLotteryItem::addMiddle() {
  constexpr Vec kScore{-38, kTop - 105}, kVersus{0, kTop - 85};
  const int status = quiz_->getMatchStatus();
  if (kind_ == Ended && status >= 1 && status <= 6) {
    const std::string score = formatted("%d:%d", quiz_->getHomeScore(), quiz_->getVisitScore());
    auto* label = board_->add(make<PictureTextView>(score, "ls_main_score.png", 65.0f, 95.0f, '0'), kScore);
    label->setAnchor(0, 0);
    label->setScale(0.4f);
  } else if (kind_ == Ended || status <= 0) {
    board_->add(make<ImageView>("lottery_vs.png"), kVersus);
  }
}

// ---- an open match

void ActivityLotteryItem::addOdds() {
  constexpr float kBarY = kTop - 196, kButtonY = kTop - 246;
  board_->add(make<ImageView>("lottery_jindu1.png"), 0, kBarY);
  auto* bar = board_->add(make<ImageView>("lottery_jindu2.png"), 0, kBarY);
  const std::vector<int> widths = oddsWidths(*quiz_);
  const int count = static_cast<int>(widths.size());
  int end = 0;
  for (int i = 0; i < count; ++i) {
    const int width = widths[static_cast<size_t>(i)];
    // end is the running right edge counted from the bar's left; taking off half of 540 turns it
    // into a place from the centre. Widths 324, 162 and 54 put separators at 54 and 216, with the
    // middle label at 135.
    end += width;
    const bool isLast = i == count - 1;
    if (!isLast) bar->add(make<ImageView>("lottery_bkg3.png"), static_cast<float>(end) - kBar / 2, 0);
    const float middle = static_cast<float>(end - width / 2) - kBar / 2;
    addOdds(*bar, i + 1, i == 0 ? -260 : isLast ? 260 : middle);
  }
  const auto addButton = [&](const char* normal, const char* pressed, float x, const char* name) {
    auto* button = board_->add(make<Button>(normal, pressed, normal), x, kButtonY);
    button->setName(formatted("%s %d", name, quiz_->getId()));
    return button;
  };
  addButton("lottery_cheer01.png", "lottery_cheer02.png", -90, "record")
      ->onTap(this, &ActivityLotteryItem::recordTapped);
  addButton("lottery_come_on01.png", "lottery_come_on02.png", 90, "bet")->onTap(this, &ActivityLotteryItem::betTapped);
}

void ActivityLotteryItem::addOdds(Widget& bar, int outcome, float middle) {
  addText<TextView>(bar, LotteryBetPop::outcomeName(*quiz_, outcome), {middle, 40}, {.size = 16, .anchor = 0.5f});
  addText<TextView>(bar, formatted("%.2f", quiz_->outcome(outcome).odds), {middle, 20},
                    {.size = 16, .color = kCardSand, .anchor = 0.5f});
}

// ---- an ended match

void ActivityLotteryItem::addResult() {
  // For an ended match a status from 1 to 6 is also the number of the outcome that won.
  const int won = quiz_->getMatchStatus();
  if (won < 1 || won > 6) {
    write(texts::lottery("result001"), 100 - kTop, 20);
    return addClaimButton(false);
  }
  const ActivityLotteryVo::Outcome outcome = quiz_->outcome(won);
  const std::string name = texts::lottery(formatted("lotteryWin%d_%d", quiz_->getQuizType(), won), outcome.odds);
  write(texts::lottery("result002", name), 120 - kTop, 20);
  const int income = outcome.winnings();
  // A stake that won less than 1 gets no line here, only the locked button.
  if (outcome.stake <= 0)
    write(texts::lottery("result004"), 90 - kTop, 20);
  else if (income >= 1)
    write(texts::lottery("result003", income), 90 - kTop, 20);
  addClaimButton(income >= 1);
}

void ActivityLotteryItem::addClaimButton(bool won) {
  auto* button = board_->add(make<Button>(), 0, 40 - kTop);
  button->setName(formatted("claim %d", quiz_->getId()));
  button->onTap(this, &ActivityLotteryItem::claimTapped);
  const ClaimState state = ClaimNumbers().stateOf(quiz_->getAwardStatus());
  // A match without winnings, or with an award status that is not known, shows as locked.
  showClaimButton(*button, won && state != ClaimState::Unknown ? state : ClaimState::Locked, false, kWinnings);
}
