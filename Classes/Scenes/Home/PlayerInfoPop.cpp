/*
 * Shows the manager's sheet from a ready layout and refreshes it while it is open. init loads the
 * layout and connects its buttons, and onEnter copies stamina and energy into tili_ and jingli_,
 * subscribes to events and draws everything through showTeam. After that the timer events count
 * the two copies upwards and rewrite only their own labels. showTeam also serves as the callback
 * of the name and title pops, so a change made there appears at once.
 */
#include "Scenes/Home/PlayerInfoPop.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Data/UserLevel.h"
#include "Data/UserVip.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Common/NewZongHeItem.h"
#include "Scenes/Home/ExpCards.h"
#include "Scenes/Home/HonourInfoPop.h"
#include "Scenes/Home/ModifyNamePop.h"
#include "Util/AuditUtil.h"
#include "Util/SystemUtil.h"
#include "Util/UserData.h"
#include "Util/Util.h"

namespace {

const Door door{"PlayerInfoPop", [](int) { return Ref<Layer>(make<PlayerInfoPop>()); }};

constexpr int kPriority = -129;

// Hours aren't wrapped at a day: 3725 gives 01:02:05 and 90000 gives 25:00:00.
std::string clock(int seconds) { return format("%02d:%02d:%02d", seconds / 3600, seconds / 60 % 60, seconds % 60); }

// Shows when the next point and all of them are back; true when one comes just now.
bool showTimers(Widget& sheet, const std::string& name, Object* remaining, int secondsAPoint) {
  // The event carries its seconds in a boxed int; with anything else the labels stay as they are
  // and no point is reported.
  const auto* left = as<Box<int>>(remaining);
  if (!left) return false;
  sheet.get<TextView>(name + "All")->setText(clock(left->value));
  // What remains of the current step is the time to the next point. With 7500 seconds left and 360
  // a point, the full time reads 02:05:00 and this one 00:05:00.
  sheet.get<TextView>(name + "Next")->setText(clock(left->value % secondsAPoint));
  // Zero is also a multiple, so it is excluded; 720 reports a point at 360 a point.
  return left->value > 0 && left->value % secondsAPoint == 0;
}

}  // namespace

bool PlayerInfoPop::init() {
  if (!setUp({.board = "playerpop.png", .priority = kPriority})) return false;
  Node& pop = *board();
  auto* host = pop.add(make<WidgetLayer>(kPriority - 1, false));
  // The view is 500 wide and centred. It starts at 10 and is 120 lower than the board, which
  // leaves 110 free above it.
  auto* view = host->add(make<ScrollView>(), pop.width() / 2 - 250, 10);
  view->setSize(500, pop.height() - 120);
  sheet_ = view->add(loadLayout("managerInfo.json"));
  view->setInnerSize(sheet_->size());
  addButton("signinclose.png", "signinclose.png", pop.width() - 70, pop.height() - 95,
            {static_cast<Pop*>(this), &Pop::close})
      ->setName("close");
  sheet_->get("copy")->onTap(this, &PlayerInfoPop::copyCallback);
  sheet_->get("rename")->onTap(this, &PlayerInfoPop::modifyNameCallback);
  sheet_->get("titles")->onTap(this, &PlayerInfoPop::rongyuBtnCallback);
  sheet_->get("addCard")->onTap(this, &PlayerInfoPop::addExpCardCallback);
  return true;
}

void PlayerInfoPop::onEnter() {
  Pop::onEnter();
  // Both copies must be set before showTeam, which shows them and not the team's own values.
  tili_ = UserData::getInstance()->teamInfo.getTili();
  jingli_ = UserData::getInstance()->teamInfo.getJingli();
  observe("recoverytilitimer", &PlayerInfoPop::updateTiliTimer);
  observe("recoveryjinglitimer", &PlayerInfoPop::updateJingliTimer);
  observe("teaminfo", &PlayerInfoPop::showTeam);
  showTeam();
}

void PlayerInfoPop::showTeam() {
  const UserData& user = *UserData::getInstance();
  const TeamInfoVo& team = user.teamInfo;
  const auto text = [&](const char* name, const std::string& shown) { sheet_->get<TextView>(name)->setText(shown); };
  // A club outside 1 to 12 falls back to the icon of club 1.
  const int club = team.getClub() >= 1 && team.getClub() <= 12 ? team.getClub() : 1;
  sheet_->get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(club));
  text("name", team.getTeamName());
  text("level", format("Lv%d", team.getLevel()));
  text("vip", format("VIP %d", team.getVip()));
  text("uid", "Uid:" + user.getUid());
  text("coin", std::to_string(team.getCoin()));
  text("diamond", std::to_string(team.getDiamond()));
  text("worth", std::to_string(NewZongHeItem::worth(user.honorRoom, user.getTotalZonghe())));
  const std::string& end = user.getExpCardTime();
  // The end time is tested first, so that a card that has run out shows 0 instead of a day count.
  text("cards", format(StringHelp::get("activity.xml", "exp_card_tips3"),
                       Util::checkTimeStatus(end) ? 0 : Util::getDayCount(end)));
  text("tili", std::to_string(std::clamp(tili_, 0, 999)));
  text("jingli", std::to_string(std::clamp(jingli_, 0, 99)));
  text("vipTitle", format("VIP %d", team.getVip()));
  // The upper bound of the VIP level less what the team already has: 500 - 320 leaves 180 to go.
  // At 0 or below the line is emptied.
  const int next = UserVip::getInstance()->getMaxDiamondWithLevel(team.getVip()) - team.getVipDiamond();
  text("vipNext", next > 0 ? format(StringHelp::get("home.xml", "vipnext"), next) : "");
  showExperience();
}

// Shows the progress within the level, not the total. With a level from 1000 to 1500 and 1200
// gained, the text is 200/500 and the bar is at 40.
void PlayerInfoPop::showExperience() {
  const TeamInfoVo& team = UserData::getInstance()->teamInfo;
  const long long least = UserLevel::getInstance()->getLevelMinExp(team.getLevel()),
                  most = UserLevel::getInstance()->getLevelMaxExp(team.getLevel()), now = team.getExperience();
  // The upper bound belongs to the next level, so 1500 itself doesn't count here. Being known also
  // means most is above least, so the division below can't be by zero. Otherwise the bar is empty
  // and the text is 0/0.
  const bool known = now >= least && now < most;
  sheet_->get<LoadingBar>("exp")->setPercent(
      known ? static_cast<float>(now - least) * 100 / static_cast<float>(most - least) : 0);
  sheet_->get<TextView>("expText")->setText(known ? format("%lld/%lld", now - least, most - least) : "0/0");
}

void PlayerInfoPop::updateTiliTimer(Object* seconds) {
  // showTimers rewrites the times on each event, and the amount goes up only when it reports a
  // point. The limit of 999 applies to the shown number.
  if (showTimers(*sheet_, "tili", seconds, 360)) sheet_->get<TextView>("tili")->setText(std::min(++tili_, 999));
}
void PlayerInfoPop::updateJingliTimer(Object* seconds) {
  if (showTimers(*sheet_, "jingli", seconds, 3600)) sheet_->get<TextView>("jingli")->setText(std::min(++jingli_, 99));
}

// Copies the bare Uid, without the "Uid:" that stands before it on the sheet.
void PlayerInfoPop::copyCallback() {
  SystemUtil::getInstance()->copyText(UserData::getInstance()->getUid());
  CommonTip::show(StringHelp::get("activity.xml", "copysuccess"));
}
void PlayerInfoPop::modifyNameCallback() { ModifyNamePop::show({this, &PlayerInfoPop::showTeam}); }
void PlayerInfoPop::rongyuBtnCallback() { HonourInfoPop::show({this, &PlayerInfoPop::showTeam}); }
void PlayerInfoPop::addExpCardCallback() { ExpCardPop::show(); }
