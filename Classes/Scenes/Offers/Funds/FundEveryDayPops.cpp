/*
 * Shows the goods of a daily fund in a pop-up, runs messages through a strip and puts a short
 * titled text on a small board. The kind given to the award pop decides its title and whether its
 * goods can be claimed; a claim goes through take to the model and comes back in onLingquCb. The
 * strip asks for messages when it enters the stage and at intervals after that, and keeps the last
 * good list. Whenever it runs idle it pushes that list again, so messages repeat between two
 * answers and also after stopFund.
 */
#include "Scenes/Offers/Funds/FundEveryDayPops.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Util/Helpers/Util.h"

namespace {

constexpr Size kStrip{640, 45};
constexpr float kLineY = 15;
// Limits the strip and the stored list alike, so that one full list fits into the strip.
constexpr size_t kMostLines = 30;

const char* titleOf(ActivityFundEveryDayAwardPop::Kind kind) {
  return kind == ActivityFundEveryDayAwardPop::Claim      ? "awardpop1"
         : kind == ActivityFundEveryDayAwardPop::Invested ? "fund_everyDay_invest_des"
                                                          : "awardpop7";
}

}  // namespace

// Only Claim opens the pop ready for taking; the other kinds just show the goods. The fund's id is
// copied because take needs it later.
ActivityFundEveryDayAwardPop::ActivityFundEveryDayAwardPop(const ActiveFundVo& fund, Kind kind)
    : AwardPop(fund.propDic, texts::activity(titleOf(kind)), kind == Claim ? Ready : Closed), id_(fund.getId()) {}

// The base class has to be set up first, since the icons are placed by the size of the board.
bool ActivityFundEveryDayAwardPop::init() {
  if (!AwardPop::init()) return false;
  showGoods(*board(), goods(),
            {.first = {board()->width() / 2, board()->height() - 160},
             .width = 69,
             .step = 130,
             .centred = true,
             .tappable = false});
  return true;
}

void ActivityFundEveryDayAwardPop::take() {
  model_.send(this, &ActivityFundEveryDayAwardPop::onLingquCb, &ActivityFundEveryDayModel::getReward, id_);
}

void ActivityFundEveryDayAwardPop::onLingquCb(ActivityFundEveryDayModel& model) {
  taken(model, model.awardDic, "FundEveryDayLayer");
}

ActivityFundEveryDayTime::ActivityFundEveryDayTime()
    : TickerStrip(kStrip, {.pause = 0.5f, .seconds = 6, .most = kMostLines, .y = kLineY}) {
  add(make<ImageView>("fe_text_bg2.png"))->setAnchor(0, 0);
  waiting_ = addNode(make<Label>(texts::activity("fund_everyday_wait_for_invest"), 20.0f), 320, kLineY);
  waiting_->setAnchor(0.5f, 0.5f);
  waiting_->setVisible(false);
  onIdle = {this, &ActivityFundEveryDayTime::showAll};
}

// Asks at once, so the strip doesn't wait 30 seconds for its first messages. The schedule ends
// when the strip leaves the stage and is therefore set up on each entry.
void ActivityFundEveryDayTime::onEnter() {
  constexpr float kBetweenPolls = 30;
  TickerStrip::onEnter();
  getAffich();
  scheduleUntilExit(kBetweenPolls, &ActivityFundEveryDayTime::getAffich);
}

void ActivityFundEveryDayTime::stopFund() { unschedule(&ActivityFundEveryDayTime::getAffich); }

void ActivityFundEveryDayTime::getAffich() {
  model_.send(this, &ActivityFundEveryDayTime::onGetAfficheListCb, &ActivityFundEveryDayModel::getMarquee);
}

void ActivityFundEveryDayTime::onGetAfficheListCb(ActivityFundEveryDayModel& model) {
  // After a failed request the old messages go on running.
  if (model.getCode() != code::kSuccess) return;
  last_ = model.marquee;
  if (last_.size() > kMostLines) last_.resize(kMostLines);
  waiting_->setVisible(last_.empty() && isIdle());
  showAll();
}

void ActivityFundEveryDayTime::showAll() {
  for (const Ref<ActiveFundMarqueeVo>& news : last_)
    push(noticeOf({{news->getTeamName(), colors::orange}, {news->getFundName()}, {news->getColorName(), colors::green}},
                  20));
  // Checked after the pushes, so the waiting text appears only if the strip still has nothing to
  // run.
  waiting_->setVisible(isIdle());
}

// Returns null if the pop could not be shown, so callers must check the result before using it.
ActivityFundEveryDayTipPop* ActivityFundEveryDayTipPop::show(const std::string& title, const std::string& text) {
  auto* pop = Pop::show<ActivityFundEveryDayTipPop>();
  if (!pop) return nullptr;
  const Size size = pop->board()->size();
  constexpr float kWidth = 250;
  // Both texts hang from their upper edge, so longer ones grow downwards.
  pop->addText(title, 22, size.width / 2, size.height - 20, kWidth)->setAnchor(0.5f, 1);
  pop->addText(text, 22, size.width / 2, size.height / 2, kWidth)->setAnchor(0.5f, 1);
  return pop;
}

bool ActivityFundEveryDayTipPop::init() {
  if (!setUp({.board = "cpinfo.png", .closesOutside = true})) return false;
  setOpacity(0);
  return true;
}

std::string ActivityFundEveryDayTipPop::convert_string(const std::string& text, const std::string& separator,
                                                       const std::string& ending) {
  std::string lines;
  int number = 0;
  // The number goes up before it is used, so counting starts at 1: "a|b" with the separator "|"
  // and the ending ";" gives "1.a;2.b;".
  for (const std::string& piece : Util::split(text, separator)) lines += formatted("%d.%s%s", ++number, piece, ending);
  return lines;
}
