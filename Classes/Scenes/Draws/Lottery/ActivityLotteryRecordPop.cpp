/*
 * Lists each outcome of one match with the player's stake and the winnings it would bring. init()
 * puts a list into an award frame and appends one row for each outcome, numbered from 1 up to
 * outcomeCount(). A row shows the outcome's name, or a number of goals for one quiz type, above
 * the two amounts.
 */
#include "Scenes/Draws/Lottery/ActivityLotteryRecordPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/AwardFrame.h"
#include "Scenes/Draws/Lottery/LotteryBetPop.h"

bool ActivityLotteryRecordPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget& root = *Pop::addLayout("TeensTutor.json");
  ListView* list = dressAwardFrame(*this, root);
  list->setName("stakes");
  root.get<ImageView>("sp")->load("lottery_Rtitle.png");
  for (int outcome = 1; outcome <= quiz_->outcomeCount(); ++outcome) addRow(*list, outcome);
  return true;
}

void ActivityLotteryRecordPop::addRow(ListView& list, int outcome) {
  constexpr float kFirst = 55, kSecond = 315, kLow = 35;
  auto* row = list.append(make<Panel>(512.0f, 140.0f));
  addOutcome(*row, outcome);
  // Puts a caption at x and the amount right behind it, so the amount moves with the caption's
  // length.
  const auto addAmount = [&](const char* caption, const std::string& amount, float x) {
    const auto* before = addText<TextView>(*row, texts::lottery(caption), {x, kLow}, {.size = 24});
    addText<TextView>(*row, amount, behind(*before), {.size = 24, .color = colors::green});
  };
  const ActivityLotteryVo::Outcome bet = quiz_->outcome(outcome);
  addAmount("lottery_Hadzhuwei", texts::lottery("lottery_zhuweiNum", bet.stake), kFirst);
  addAmount("currentChips", texts::lottery("lottery_shiqiNum", bet.winnings()), kSecond);
  row->add(make<ImageView>("t_cell_line.png"), 256, 0);
}

void ActivityLotteryRecordPop::addOutcome(Node& row, int outcome) {
  constexpr int kGoals = 2, kMostGoals = 5;  // the last outcome includes all higher numbers of goals
  constexpr Vec kPlace{55, 83};
  if (quiz_->getQuizType() != kGoals)
    return void(addText<TextView>(row, LotteryBetPop::outcomeName(*quiz_, outcome), kPlace, {.size = 28}));
  constexpr float kBallWidth = 31;
  const auto* caption = addText<TextView>(row, texts::lottery("lottery_Goal"), kPlace, {.size = 28});
  // Outcome 1 stands for 0 goals and outcome 5 for 4; outcome 6 uses the text for the open end,
  // with 5.
  const std::string goals =
      outcome > kMostGoals ? texts::lottery("lottery_dayuFive", kMostGoals) : std::to_string(outcome - 1);
  const auto* number = addText<TextView>(row, goals, behind(*caption), {.size = 28, .color = colors::orange});
  auto* ball = addFromLeft(row, make<ImageView>("lottery_bkg3.png"), behind(*number, 20));
  // The picture is scaled to a width of 31; a width of 0 would mean a division by zero.
  if (ball->width() > 0) ball->setScale(kBallWidth / ball->width());
}
