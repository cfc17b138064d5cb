/*
 * Holds three widgets that get their data through calls from outside: a list of news with a
 * countdown, a line that presents clubs one after the other, and the table of a group. The news
 * list can be given the same data repeatedly, since addLine skips what it has shown. The line of
 * clubs works off a queue with a timer, so clubs can be added faster than they are shown.
 */
#include "Scenes/Countries/Fuzion/CsFuzionInfo.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

// Keys for lines_. A second of the countdown is its own key and a club has 200 plus its place, so
// place 3 gives 203. The ranges stay apart as long as a countdown starts below 100.
constexpr int kStartLine = 100, kFirstClub = 200;
constexpr Color kTimeLine{0, 255, 255};

}  // namespace

CsFuzionWaitInfo::CsFuzionWaitInfo() {
  auto* panel = add(make<ImageView>("cseu_fuz_img9.png"));
  panel->add(make<TextView>(texts::cseurocup("waitinfo1"), 18.0f), 0, 59);
  list_ = panel->add(make<ListView>(), -290, -70);
  list_->setSize(Size{580, 113});
  list_->setName("news");
}

void CsFuzionWaitInfo::onExit() {
  unschedule(&CsFuzionWaitInfo::updateTimer);
  Widget::onExit();
}

void CsFuzionWaitInfo::addLine(int key, const std::string& text, Color color) {
  // insert reports whether the key is new, so a line that is already there is not added again.
  if (!lines_.insert(key).second) return;
  auto* line = list_->append(make<Panel>(580.0f, 24.0f));
  addText<TextView>(*line, text, {0, 12}, {.size = 18, .color = color});
  list_->scrollToEnd();
}

void CsFuzionWaitInfo::updateInfo(const Dictionary<CseuWaitVo>& before, const Dictionary<CseuWaitVo>& now) {
  // News comes from a growing room alone. After that the whole of now can be passed on, because
  // addLine drops the places it knows.
  if (now.count() <= before.count()) return;
  for (auto [place, club] : now)
    addLine(kFirstClub + static_cast<int>(place), club.getTeamName() + texts::cseurocup("waitinfo2"), colors::white);
}

void CsFuzionWaitInfo::updateTime(int seconds) {
  if (seconds < 1) return;
  addLine(kStartLine, texts::cseurocup("waitinfo3"), kTimeLine);
  secondsLeft_ = seconds;
  // A further call sets the seconds anew and starts the timer again, while the seconds already
  // listed are not repeated.
  unschedule(&CsFuzionWaitInfo::updateTimer);
  schedule(&CsFuzionWaitInfo::updateTimer, 1);
}

void CsFuzionWaitInfo::updateTimer() {
  addLine(secondsLeft_, std::to_string(secondsLeft_) + "...", kTimeLine);
  // Tested before it is lowered: from 3 the ticks write 3, 2, 1 and 0, and the fourth also stops
  // the timer and posts the notification.
  if (secondsLeft_-- > 0) return;
  unschedule(&CsFuzionWaitInfo::updateTimer);
  notifications::post("CsFuzionMatchPop");
}

void CsFuzionInspireInfo::onEnter() {
  Widget::onEnter();
  // A line lasts 0.2 + 1.6 = 1.8 seconds, so it is gone before the next one comes after 2.
  scheduleUntilExit(2, &CsFuzionInspireInfo::updateTimer);
}

void CsFuzionInspireInfo::onExit() {
  // Removes a line that is still showing. The queue is kept and goes on after the next onEnter.
  removeAll();
  Widget::onExit();
}

void CsFuzionInspireInfo::addInfo(const Dictionary<CseuWaitVo>& clubs) {
  for (auto [place, club] : clubs) queue_.emplace_back(&club);
}

void CsFuzionInspireInfo::updateTimer() {
  if (queue_.empty()) return;
  // The reference is copied before pop_front, which destroys the one in the queue.
  const Ref<CseuWaitVo> club = queue_.front();
  queue_.pop_front();
  auto* line = add(make<Widget>(), 0, -5);
  constexpr float kLine = 600;
  auto* name = addText<TextView>(*line, "", {}, {.color = colors::yellow});
  auto* inspires = addText<TextView>(*line, texts::cseurocup("waitinfo6"), {});
  // The name gets what the fixed text leaves of the line: beside a text of 180 it may be 420 wide.
  putName(*name, club->getTeamName() + serverMark(club->getChannel(), club->getSid()), kLine - inspires->width());
  // Centres the pair on 0: a name of 200 and a text of 100 start at -150.
  name->setX(-(name->width() + inspires->width()) / 2);
  putBehind(*inspires, *name);
  line->run(act::sequence({act::moveTo(0.2f, {}), act::delay(1.6f), act::removeSelf()}));
}

CsFuzionGroupItem::CsFuzionGroupItem() : card_(add(loadLayout("fuzionGroup.json"))) {}

void CsFuzionGroupItem::setType(int group) {
  // Turns the group's number into the code of its letter: 1 gives 'A', 2 gives 'B'.
  constexpr int kBeforeA = 'A' - 1;
  card_->get<TextView>("title")->setText(texts::cseurocup("fuzionMatch5", kBeforeA + group));
}

void CsFuzionGroupItem::updateInfo(const Dictionary<CseuMatchRankVo>& rows) {
  constexpr int kClubs = 4;
  for (int place = 1; place <= kClubs; ++place) {
    const CseuMatchRankVo* club = rows.at(place);
    // A place without a club leaves its row as it was.
    if (!club) continue;
    Widget* row = card_->get(formatted("row%d", place));
    row->get<ImageView>("flag")->load(AuditUtil::getInstance()->getCountryImage(club->getCountryIcon(), "zx_un.png"));
    putName(*row->get<TextView>("name"), club->getTeamName() + serverMark(club->getChannel(), club->getTeamSid()));
    row->get<TextView>("games")->setText(
        texts::cseurocup("fuzionMatch6", club->getWin(), club->getDraw(), club->getFail()));
    row->get<TextView>("score")->setText(texts::cseurocup("fuzionMatch7", club->getScore()));
    // Both colours are set, so a row that held the player's club before turns white again for
    // another one.
    for (const char* name : {"name", "games", "score"})
      row->get(name)->setColor(club->getMine() == 1 ? Color{255, 127, 0} : colors::white);
  }
}
