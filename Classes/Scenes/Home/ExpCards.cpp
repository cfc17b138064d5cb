/*
 * Lets the player choose how many experience cards to use at once. The static show() works out the
 * limit and opens the pop-up only if at least one card can be used. change() then moves count_
 * within that limit, use() sends it, and the response updates UserData before other screens are
 * told.
 */
#include "Scenes/Home/ExpCards.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Scenes/Common/CommonTip.h"
#include "Util/UserData.h"
#include "Util/Util.h"

namespace {

constexpr int kMostDays = 99;
std::string word(const char* key) { return StringHelp::get("reinforce.xml", key); }

}  // namespace

void ExpCardPop::show() {
  const UserData& user = *UserData::getInstance();
  const std::string& end = user.getExpCardTime();
  const int days = Util::checkTimeStatus(end) ? 0 : Util::getDayCount(end);
  // The days still running and the new cards may not exceed 99 together: with 95 days left and 10
  // cards, 4 can be used.
  const int most = std::min(kMostDays - days, user.getExpCardNum());
  if (most < 1)
    CommonTip::show(word(user.getExpCardNum() < 1 ? "notEnoughProperty" : "expCardMax"));
  else
    Pop::show<ExpCardPop>(most);
}

bool ExpCardPop::init() {
  if (!setUp({.board = "emailpop001.png", .priority = -140})) return false;
  const Size size = board()->size();
  addText(word("expCardUse"), 22, size.width / 2, size.height - 76, 380);
  number_ = addText("1", 34, size.width / 2, size.height / 2 + 6);
  const char* pictures[] = {"count_less.png", "count_more.png"};
  // The buttons carry -1 and 1 as tags, which change() adds to the count.
  for (int i = 0; i < 2; ++i)
    addButton(pictures[i], pictures[i], size.width / 2 + (i ? 90.0f : -90.0f), size.height / 2 + 6,
              {this, &ExpCardPop::change})
        ->setTag(i ? 1 : -1);
  addOkAndCancel({this, &ExpCardPop::use}, {static_cast<Pop*>(this), &Pop::close});
  return true;
}

void ExpCardPop::change(Control* button) {
  count_ = std::clamp(count_ + button->tag(), 1, most_);
  number_->setText(std::to_string(count_));
}

void ExpCardPop::use() { model_.send(this, &ExpCardPop::onUseExpCardCb, &LineupListModel::useExpUpCard, count_); }

void ExpCardPop::onUseExpCardCb(LineupListModel& model) {
  // After a failure the pop-up stays open with the chosen number.
  if (CommonTip::showFailure(model)) return;
  UserData& user = *UserData::getInstance();
  user.setExpCardTime(model.getCardTime());
  user.setExpCardNum(user.getExpCardNum() - count_);
  notifications::post("teaminfo");
  close();
}
