/*
 * Lays out the grounds: a scrolling picture with the buildings and entrances on it, and above it
 * the money bar, the news and the season's weather. Entering either asks the server for the state
 * of everything or just redraws what is known. An answer is handed to each site and entrance,
 * which read their own parts, and then all are redrawn. The sites call back here to close each
 * other's panels, to renew the common event for ending upgrades and to leave for another screen.
 */
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"

#include <algorithm>
#include <optional>
#include <utility>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/Stadium/Entrances.h"
#include "Scenes/Grounds/Stadium/FacilitySites.h"
#include "Scenes/Grounds/Stadium/GroundsBar.h"
#include "Scenes/Grounds/Stadium/NewsCenter.h"
#include "Scenes/Grounds/Stadium/StadiumSite.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

enum GroundsZ { kNewsZ = 3, kWeatherZ = 10, kPanelsZ = 10, kBarsZ = 20, kAboveNoticesZ = 101 };

// Ties the screen's name to the function that makes it; the int is not used.
const Door groundsDoor{"StadiumSceneModify", [](int) { return make<StadiumSceneModify>(); }};

}  // namespace

bool StadiumSceneModify::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  setZ(kAboveNoticesZ);  // covers the notices at the top, since the grounds have a bar of their own there
  addBuildings(addLand());
  addBarAndNews();
  addBackBar(*this, kBarsZ);
  weather_ = add(freshArmature("stadium"), Vec{320, layout.getMidLayoutTop()}, kWeatherZ);
  gains_ = add(make<Node>(), Vec{}, kWeatherZ);
  observe(kMoneyChanged, &StadiumSceneModify::keepOnReturn);
  return true;
}

Widget& StadiumSceneModify::addLand() {
  constexpr float kCutOff = 55, kFirstOffset = -211;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  view_ = add(make<ScrollView>(), 0, layout.getMidLayoutBottom());
  view_->setName("grounds");
  view_->setBounces(false);
  view_->setSize(width(), height() - layout.getOffsetBottom());
  ImageView& land = *view_->add(make<ImageView>("sd_bg1.jpg"));
  // The picture is moved down by 55, so its lowest strip lies outside the inner area, whose height
  // is reduced by the same amount.
  land.setPosition(width() / 2, land.height() / 2 - kCutOff);
  land.onTap(this, &StadiumSceneModify::hidePanels);
  view_->setInnerSize({width(), land.height() - kCutOff});

  // The distance the grounds can scroll. With a travel of 422 the start is at (1 - 211 / 422) *
  // 100 = 50 percent.
  const float travel = land.height() - kCutOff - view_->height();
  if (layout.getNotchFlag() || travel == 0) {
    view_->setY(layout.getMidLayoutBottom() - kCutOff);
  } else if (travel > 0) {
    // The arrow is made only if there is something to scroll. turnArrow() uses it without a check,
    // so the scroll callback is set in this branch too.
    arrow_ = add(make<Sprite>("fierce_arrow1.png"), Vec{width() - 40, 0}, kBarsZ);
    arrow_->setScale(0.45f);
    view_->scrollTo((1 + kFirstOffset / travel) * 100);
    view_->onScroll(this, &StadiumSceneModify::turnArrow);
    turnArrow();
  }
  return land;
}

// Points the arrow to the hidden part of the grounds.
void StadiumSceneModify::turnArrow() {
  const bool down = view_->percent() < 50;
  arrow_->setRotation(down ? 90 : -90);
  arrow_->setY(LayoutHelp::getInstance()->getOffsetBottom() + (down ? 120 : 110));
}

void StadiumSceneModify::addBuildings(Widget& land) {
  // Both places are in the land's coordinates, since the panel is added to the land and not to its
  // site.
  const auto place = [&](const Ref<Site>& site) {
    const BuildingKind::Look& look = site->kind().look;
    sites_.push_back(land.add(site, look.place, look.z));
    land.addNode(site->panel(), look.panel.x, look.panel.y, kPanelsZ);
  };
  const auto stadium = make<StadiumSite>(*this);
  place(stadium);
  land.add(stadium->bubble(), Vec{140, 155}, 2);
  for (const Ref<Entrance>& entrance : Entrance::makeAll(*this)) entrances_.push_back(land.add(entrance));
  for (const Ref<Site>& site : makeFacilitySites(*this)) place(site);
}

void StadiumSceneModify::addBarAndNews() {
  constexpr float kNotices = 35, kNews = 48;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const bool inReview = isUnderReview();
  // With a layout top of 900 and a bar 40 high, top is 935, the bar's centre 915 and the news at
  // 847. Under review the bar is hidden and its height not deducted: top is 900 and the news at
  // 852. The bar is created even then, because the sites call countMoney() on it.
  const float top = layout.getMidLayoutTop() + (inReview || layout.getNotchFlag() ? 0 : kNotices);
  bar_ = add(make<GroundsBar>(), Vec{}, kBarsZ);
  bar_->setPosition(width() / 2, top - bar_->height() / 2);
  bar_->setVisible(!inReview);
  add(make<NewsCenter>(), Vec{0, top - (inReview ? 0 : bar_->height()) - kNews}, kNewsZ);
}

void StadiumSceneModify::onEnter() {
  SubLayer::onEnter();
  // Labels from showGain() may still be there if the player left during their animation.
  gains_->removeAll();
  showSeason();
  // The exchange stands first so that the flag is cleared even if the loaded state is too old; it
  // counts for one return only.
  const bool keeps = std::exchange(keeps_, false) && !loadedState_.isOld();
  if (keeps || user().teamInfo.getLevel() < kGroundsTeamLevel)
    redraw();
  else
    model_.ask(this, &StadiumSceneModify::enterCb, &StadiumModel::enter);
}

void StadiumSceneModify::showSeason() {
  static constexpr const char* kLaterSeasons[] = {"summer", "autumn", "winter"};
  constexpr int kSummer = 2, kWinter = 4;
  const int season = TipUtil::getInstance()->getFiledNum();
  // season_ is updated in any case, but the animation is left alone if the season is the same and
  // a movement is already set.
  if (std::exchange(season_, season) == season && !weather_->movement().empty()) return;
  // Seasons 2 to 4 map to indexes 0 to 2, so 3 plays autumn; any other number plays spring.
  if (season >= kSummer && season <= kWinter)
    weather_->play(kLaterSeasons[season - kSummer], 0);
  else
    weather_->play("spring");
}

void StadiumSceneModify::enterCb(StadiumModel& model) {
  loadedState_.note();
  for (Site* site : sites_) site->takeGrounds(model);
  for (Entrance* entrance : entrances_) entrance->takeGrounds(model);
  // All sites must have read their levels first, since whether one can be built depends on the
  // level of another. A countdown started while reading has already redrawn its site and renewed
  // the event, but with some sites still unread, so both are done again here.
  redraw();
  renewWorksEvent();
}

void StadiumSceneModify::renewWorksEvent() {
  std::optional<long long> first;
  for (const Site* site : sites_)
    if (site->isUpgrading()) first = std::min(first.value_or(site->secondsLeft()), site->secondsLeft());
  TipUtil& tips = *TipUtil::getInstance();
  first ? tips.createTimeEvent(Site::kWorksEvent, *first) : tips.removeTimeEvent(Site::kWorksEvent);
}

void StadiumSceneModify::redraw() {
  for (Site* site : sites_) site->redraw();
  for (Entrance* entrance : entrances_) entrance->redraw();
}

void StadiumSceneModify::hidePanels() {
  for (Site* site : sites_) site->panel()->setVisible(false);
}

void StadiumSceneModify::leaveFor(const char* door, bool coversNotices) {
  // If the screen does not open, nothing is marked for the next return.
  if (!openScreen(door)) return;
  keepOnReturn();
  if (Layer* screen = LayerController::getInstance()->getCurLayer(); screen && coversNotices)
    screen->setZ(kAboveNoticesZ);
}

void StadiumSceneModify::showGain(Gain gain, long long amount) {
  // The gain's number is the index, so the rows must stay in the order of the Gain enum.
  const struct {
    Currency icon;
    Vec place;
    float scale;
  } looks[] = {{Currency::Coin, size().middle() + Vec{0, 100}, 1},
               {Currency::Medicine, {width() / 2 - 30, height() - 750}, 1},
               {Currency::TrainingCard, {width() - 100, height() - 700}, 1.4f}};
  const auto& look = looks[static_cast<int>(gain)];
  LabelCoin* label = gains_->add(make<LabelCoin>(formatted("+%lld", amount), 20.0f, look.icon), look.place);
  label->setName("gain");
  label->setScale(look.scale);
  if (gain != Gain::Coins) label->setColor(colors::white);
  label->run(act::sequence({act::moveBy(1.5f, {0, 100}), act::removeSelf()}));
}
