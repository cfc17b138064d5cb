/*
 * Runs a tour from city to city, with a map, pages of the current city's sights and a package for
 * sale. A response is first checked for failure and for the end of the tour; takeCity() then
 * copies the city's data, and refresh() redraws the parts from the members. If the city has
 * changed, flyOrRefresh() starts the flight under a touch cover, and the redraw waits for
 * flyEnded(). Browsing swaps the map for the pages, which then turn by themselves.
 */
#include "Scenes/Countries/WorldTour/WorldCupTourMainLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/WorldTour/WorldCupTourMapPanel.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"

namespace {

constexpr int kTourRule = 80;
constexpr float kTourHeight = 975, kTurnAfter = 15;

const Door tourDoor{"WorldCupTourMainLayer", [](int) { return make<WorldCupTourMainLayer>(); }};

// Returns a position in the panel. "down" is the distance from its upper edge.
Vec below(float x, float down) { return {x, kTourHeight - down}; }

}  // namespace

bool WorldCupTourMainLayer::init() {
  auto* ground = add(make<ImageView>("wc_tour_bkg.jpg"), Vec{320, bottom()}, -2);
  ground->setAnchor(0.5f, 0);
  add(make<ImageView>("wc_tour_title.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() - 40);
  add(GmControl::createImageButton("btn_text_gz.png", {this, &WorldCupTourMainLayer::guizeBtnCb}), 560, barButtonY());
  addBackBar(*this);
  cover_ = add(make<TouchCover>());
  return true;
}

void WorldCupTourMainLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void WorldCupTourMainLayer::onExit() {
  // refresh() starts the timer again after the next onEnter(), once the information has arrived,
  // if the sights are still open.
  unschedule(&WorldCupTourMainLayer::autoSwitchPage);
  SubLayer::onExit();
}

// ---- the requests

void WorldCupTourMainLayer::closeIfOver(const WorldCupTourModel& model) {
  if (model.getCode() != WorldCupTourModel::kClosed || !panel_) return;
  unschedule(&WorldCupTourMainLayer::autoSwitchPage);
  panel_->remove();
  panel_ = nullptr;
}

// Returns true on failure, and the callers then leave their members as they were. The panel is
// closed before the tip is shown.
bool WorldCupTourMainLayer::isRefused(const WorldCupTourModel& model) {
  closeIfOver(model);
  return CommonTip::showFailure(model);
}

// Copies what the three responses with a city have in common. cityDic_ is not among it: infoCb()
// and startCb() take it over themselves, and switchCityCb() keeps the present one.
void WorldCupTourMainLayer::takeCity(const WorldCupTourModel& model) {
  curCityId_ = model.getCurCityId();
  pkgName_ = model.getPkgName();
  pkgPrice_ = model.getPkgPrice();
  propDic_ = model.propDic;
  spotDic_.clear();
  WorldCupTourSpot::getInstance()->getCitySpotDic(curCityId_, spotDic_);
}

void WorldCupTourMainLayer::requestInfo() {
  request_.send(this, &WorldCupTourMainLayer::infoCb, &WorldCupTourModel::getTourInfo);
}

void WorldCupTourMainLayer::infoCb(WorldCupTourModel& model) {
  if (isRefused(model)) return;
  TipUtil::getInstance()->setWorldCupTourTip(1);
  takeCity(model);
  // Equal ids mean that there is no flight on entry.
  oldCityId_ = curCityId_;
  cityDic_ = model.cityDic;
  isFirstEnter_ = model.getFirstEnterStatus() > 0;
  createMainLayer();
}

void WorldCupTourMainLayer::startBtnCallback() {
  // Returns to the map first, since the flight takes place there.
  if (isBrowsing_) setBrowsing(false);
  request_.send(this, &WorldCupTourMainLayer::startCb, &WorldCupTourModel::startTour);
}

void WorldCupTourMainLayer::startCb(WorldCupTourModel& model) {
  if (isRefused(model)) return;
  takeCity(model);
  cityDic_ = model.cityDic;
  // Tells the status of the city before this step. hasLine is true only if the city was neither
  // reached nor bought until now; a plain switch of city passes false.
  const int before = model.getCurCityOldStatus();
  flyOrRefresh(before != WorldCupTourCityVo::kReached && before != WorldCupTourCityVo::kBought);
}

void WorldCupTourMainLayer::requestSwitchCity(int cityId) {
  request_.send(this, &WorldCupTourMainLayer::switchCityCb, &WorldCupTourModel::switchCity, cityId);
}

void WorldCupTourMainLayer::switchCityCb(WorldCupTourModel& model) {
  if (isRefused(model)) return;
  takeCity(model);
  flyOrRefresh(false);
}

void WorldCupTourMainLayer::flyOrRefresh(bool hasLine) {
  isFirstEnter_ = false;
  // Stores the new city and yields the former one in one step. With 3 stored and 4 current, from
  // is 3 and oldCityId_ becomes 4, so a further response for city 4 starts no flight.
  const int from = std::exchange(oldCityId_, curCityId_);
  // If showPlaneAnim() returns false, the view is redrawn at once; otherwise flyEnded() does it
  // and lifts the cover.
  if (from != curCityId_ && map_->showPlaneAnim(from, curCityId_, hasLine))
    cover_->show();
  else
    refresh();
}

void WorldCupTourMainLayer::flyEnded() {
  cover_->hide();
  refresh();
}

void WorldCupTourMainLayer::buyBtnCallback() {
  if (request_.send(this, &WorldCupTourMainLayer::buyPkgCb, &WorldCupTourModel::buyPackage, curCityId_))
    boughtCityId_ = curCityId_;
}

void WorldCupTourMainLayer::buyPkgCb(WorldCupTourModel& model) {
  // isRefused() is not used here, because OutOfMoneyPop handles the failures of a purchase.
  closeIfOver(model);
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Elsewhere)) return;
  // The status is changed in the local record, as cityDic_ is not taken from this response. The
  // button and the map read it right afterwards.
  if (WorldCupTourCityVo* city = cityDic_.at(boughtCityId_)) city->setStatus(WorldCupTourCityVo::kBought);
  gainAndShow(model.propDic);
  updateBuyBtnStatus();
  updateMapPanel();
}

// ---- the panel

void WorldCupTourMainLayer::createMainLayer() {
  constexpr float kStrip = 30;
  // The panel is built once; later entries only redraw it, unless closeIfOver() has removed it.
  if (!panel_) {
    const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
    panel_ = add(make<Panel>(640.0f, kTourHeight), 320, upper);
    panel_->setAnchor(0.5f, 1);
    // With 800 between the edges the scale is (800 - 30) / 975, about 0.79. From 1005 upwards it
    // stays at 1.
    panel_->setScale(std::min(1.0f, (upper - bottom() - kStrip) / kTourHeight));  // smaller in a low window
    addMap();
    addInfo();
    addPackage();
    addFoot();
  }
  refresh();
}

void WorldCupTourMainLayer::addMap() {
  map_ = panel_->add(make<WorldCupTourMapPanel>(), below(0, 440));
  map_->onCity = {this, &WorldCupTourMainLayer::requestSwitchCity};
  map_->onFlyEnd = {this, &WorldCupTourMainLayer::flyEnded};
  // The pages lie in the same place as the map, and updatePanelStatus() shows one of the two.
  pages_ = panel_->add(make<PageView>(), below(0, 440));
  pages_->setName("sights");
  pages_->setSize(640, 340);
  pages_->onTurn(this, &WorldCupTourMainLayer::pageScrollCallback);
  for (int side = 0; side < 2; ++side) {
    // The side is also the tag, 0 for back and 1 for forward, which pagePtnTouchCb() reads. The
    // left arrow is the right one mirrored by a scale of -1.
    arrows_[side] = panel_->add(make<Button>("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png"),
                                below(side ? 600 : 40, 270), 0, side);
    arrows_[side]->setName(side ? "next sight" : "last sight");
    arrows_[side]->setScale(side ? 1 : -1, 1);
    arrows_[side]->onTap(this, &WorldCupTourMainLayer::pagePtnTouchCb);
  }
}

void WorldCupTourMainLayer::addInfo() {
  constexpr float kWidth = 410;
  panel_->add(make<ImageView>("wc_tour_info_bkg.png"), below(320, 540));
  picture_ = panel_->add(make<ImageView>("wc_tour_img_tag1.png"), below(563, 502));
  spotText_ = panel_->add(make<TextView>("", 18.0f), below(45, 464));
  spotText_->setName("sight");
  spotText_->setAnchor(0, 1);
  tourText_ = panel_->add(make<TextView>("", 18.0f), below(45, 520));
  tourText_->setName("tour text");
  tourText_->setAnchor(0, 0.5f);
  for (TextView* text : {spotText_, tourText_}) {
    text->setArea({kWidth, 0});
    text->setAlign(Align::Left);
  }
  auto* start = panel_->add(make<Button>("wc_tour_start_1t.png", "wc_tour_start_2t.png", "wc_tour_start_1t.png"),
                            below(400, 610));
  start->setName("start");
  start->onTap(this, &WorldCupTourMainLayer::startBtnCallback);
  browse_ = panel_->add(make<Button>(), below(240, 610));
  browse_->setName("browse");
  browse_->onTap(this, &WorldCupTourMainLayer::browseBtnCallback);
}

void WorldCupTourMainLayer::addPackage() {
  auto* board = panel_->add(makeFrame({602, 310}), below(320, 820));
  board->add(make<ImageView>("wc_tour_title2.png"), 0, 125);
  auto* content = panel_->add(makeFrame({570, 148}), below(320, 798));
  package_ = content->add(make<TextView>("", 24.0f), 0, 54);
  package_->setName("package");
  content->add(make<ImageView>("scout_line1.png"), 0, 34);
  goods_ = content->add(make<Widget>(), 0, -24);
  buy_ = board->addNode(GmControl::createButton("rl_btn_1t.png", "rl_btn_2t.png", "rl_btn_3t.png",
                                                {this, &WorldCupTourMainLayer::buyBtnCallback}),
                        0, -108);
  buy_->setName("buy");
  // Stays disabled until updateBuyBtnStatus() finds the city reached.
  buy_->setEnabled(false);
  buyCaption_ = buy_->add(make<Label>(texts::worldcup2018("wc_tour_buy"), 25.0f), buy_->size().middle() + Vec{0, 2});
  buyCaption_->setAnchor(0.5f, 0.5f);
  price_ = board->addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond), 105, -102);
  price_->setColor(colors::orange);
}

// The widgets of this line stay at the window's lower edge, whatever the panel's scale is.
void WorldCupTourMainLayer::addFoot() {
  // Reads the panel's scale and position, so it has to run after createMainLayer() has set both.
  const float line = LayoutHelp::getInstance()->getMidLayoutBottom() + 14, scale = 1 / panel_->scaleX();
  const auto place = [&](float x) {
    // Distances from the panel's middle and upper edge are divided by its scale, which cancels it
    // out. At a scale of 0.8 the factor is 1.25: x = 20 becomes 320 - 300 * 1.25 = -55 in the
    // panel and appears at 320 - 375 * 0.8 = 20.
    return Vec{320 + (x - 320) * scale, kTourHeight - (panel_->position().y - line) * scale};
  };
  panel_->add(make<ImageView>("cx_bottom.png"), place(320), 1)->setScale(scale);
  auto* diamonds = panel_->addNode(make<BalanceLabel>(texts::worldcup2018("wc_diamond"), 20.0f, Currency::Diamond),
                                   place(20).x, place(20).y, 1);
  diamonds->setScale(scale);
  diamonds->setColor(colors::orange);
  diamonds->setName("diamonds");
}

// The pages must be rebuilt before the steps that depend on them: updatePanelStatus() counts them
// for the arrows, and updateTourInfoLabel() reads pageIndex_, which the rebuild sets back to 1.
void WorldCupTourMainLayer::refresh() {
  updateMapPanel();
  updateBrowsePageView();
  updatePanelStatus();
  updateAutoSwitchSchedule();
  updateTourImg();
  updateTourInfoLabel();
  updatePkgInfo();
}

void WorldCupTourMainLayer::updateMapPanel() { map_->updateInfo(cityDic_, curCityId_); }

void WorldCupTourMainLayer::updatePanelStatus() {
  map_->setVisible(!isBrowsing_);
  pages_->setVisible(isBrowsing_);
  for (Button* arrow : arrows_) arrow->setEnabled(isBrowsing_ && pages_->count() >= 2);
  const char* kind = isBrowsing_ ? "gather" : "browse";
  const std::string normal = formatted("wc_tour_%s_1t.png", kind);
  browse_->load(normal, formatted("wc_tour_%s_2t.png", kind), normal);
}

void WorldCupTourMainLayer::updateTourImg() { picture_->load(formatted("wc_tour_img_tag%d.png", 1 + randomNumber(3))); }

void WorldCupTourMainLayer::updateTourInfoLabel() {
  spotText_->setVisible(isBrowsing_);
  tourText_->setVisible(!isBrowsing_);
  if (isBrowsing_) {
    // pageIndex_ counts from 1 and serves as the key of the sight. If there is no such record, the
    // former text remains.
    if (const auto* spot = spotDic_.at(pageIndex_)) spotText_->setText(spot->getDesc());
    return;
  }
  const WorldCupTourCityVo* city = cityDic_.at(curCityId_);
  if (!city) return;
  // The welcome text lasts until the first flight or redraw through flyOrRefresh(), which clears
  // the flag.
  if (isFirstEnter_) return tourText_->setText(texts::worldcup2018("wp_tour_text_first"));
  const std::string key =
      city->getNextCityId() < 1 ? "wp_tour_text_end" : formatted("wp_tour_text_rand%d", 1 + randomNumber(4));
  tourText_->setText(texts::worldcup2018(key, city->getName()));
}

void WorldCupTourMainLayer::updatePkgInfo() {
  package_->setText(pkgName_);
  showGoods(*goods_, propDic_, {.width = 80, .step = 110, .centred = true});
  updateBuyBtnStatus();
  price_->setText(std::to_string(pkgPrice_));
}

// Only a reached city can be bought from. A bought one disables the button and changes its
// caption; with any other status the button is disabled under the usual caption.
void WorldCupTourMainLayer::updateBuyBtnStatus() {
  const WorldCupTourCityVo* city = cityDic_.at(curCityId_);
  if (!city) return;
  buy_->setEnabled(city->getStatus() == WorldCupTourCityVo::kReached);
  buyCaption_->setText(
      texts::worldcup2018(city->getStatus() == WorldCupTourCityVo::kBought ? "wc_tour_buy2" : "wc_tour_buy"));
}

// ---- the sights

void WorldCupTourMainLayer::setBrowsing(bool browsing) {
  // Updates just the parts that depend on the mode. The pages are kept, so browsing resumes at the
  // sight that was shown last.
  isBrowsing_ = browsing;
  updatePanelStatus();
  updateTourInfoLabel();
  updateAutoSwitchSchedule();
}

void WorldCupTourMainLayer::updateBrowsePageView() {
  pages_->removeAll();
  pageIndex_ = 1;
  const int count = spotDic_.count();
  if (count < 1) return;
  // Puts a copy of the last sight before the first and a copy of the first behind the last, so
  // that turning can go round. Three sights give the pages 3, 1, 2, 3, 1 at the indexes 0 to 4.
  for (int i = 0; i <= count + 1; ++i) {
    const int sight = i == 0 ? count : i > count ? 1 : i;
    const auto page = make<Panel>(640.0f, 340.0f);
    page->add(make<ImageView>(formatted("wc_tour_city%d_%d.png", curCityId_, sight)), 320, 170);
    pages_->addPage(page);
  }
  // Index 0 holds the copy of the last sight, so the first sight is at 1.
  pages_->jumpToPage(1);
}

void WorldCupTourMainLayer::pageScrollCallback() {
  const int page = turnedTo(*pages_);
  // With 0 the sight and its text stay as they are.
  if (page == 0) return;
  pageIndex_ = page;
  updateTourInfoLabel();
}

void WorldCupTourMainLayer::updateAutoSwitchSchedule() {
  // Stopping first restarts the interval. After a tap on an arrow, the next page thus stays for
  // the full 15 seconds before it turns by itself.
  unschedule(&WorldCupTourMainLayer::autoSwitchPage);
  if (isBrowsing_) schedule(&WorldCupTourMainLayer::autoSwitchPage, kTurnAfter);
}

void WorldCupTourMainLayer::autoSwitchPage() { heading_.turn(*pages_, 1); }

void WorldCupTourMainLayer::pagePtnTouchCb(Widget* arrow) {
  updateAutoSwitchSchedule();
  heading_.turn(*pages_, arrow->tag() == 0 ? -1 : 1);
}

void WorldCupTourMainLayer::guizeBtnCb() { CommonRulePop::show(kTourRule); }
