/*
 * Runs the tourism screen, where the player turns through areas on a map and spends tickets to
 * raise them. The main response goes through handMainData, which completes the list of areas, and
 * updateView, which builds the pages. From then on area_ is the selected area, and choose keeps
 * the map, the details and the costs in line with it. A journey goes from travel to travelCb,
 * which updates the local copy and, if the level rose, the user's bonuses.
 */
#include "Scenes/Grounds/CulturalTourism/CulturalTourismLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismAddPop.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismStoriesLayer.h"
#include "Scenes/Grounds/CulturalTourism/TourismItems.h"
#include "Scenes/Grounds/TrainHub/TrainingPower.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kAreas = 7, kTourismRule = 149;

const Door tourismDoor{"CulturalTourismLayer", [](int) { return make<CulturalTourismLayer>(); }};

// The last number marks the selection: an area with image 4 uses "ct_grap_4_2.png" when chosen and
// "ct_grap_4_1.png" otherwise.
std::string mapPicture(const CulturalTourismGrapVo& area, bool chosen) {
  return formatted("ct_grap_%d_%d.png", area.getImg(), chosen ? 2 : 1);
}

// The texts hold a line break as a backslash and an "n", which are turned into a real one here.
std::string withLines(const std::string& text) { return Util::replace(text, "\\n", "\n"); }

}  // namespace

bool CulturalTourismLayer::init() {
  constexpr SheetRoom kRoom{.foot = 84, .lowest = 8};  // the tickets are the lowest widget
  setUp("ct_bg.png", "whly");
  root_ = addSheetWith(*this, "CulturalTourismLayer.json", {width() / 2, top()}, kRoom);
  map_ = root_->get("bg1");
  guide_ = root_->get<ImageView>("bg2");
  // Both calls make or find widgets that the response handlers use without a check, such as tip_,
  // pages_ and tickets_, so they belong in init, before onEnter sends the request.
  addButtons();
  dress();
  return true;
}

void CulturalTourismLayer::addButtons() {
  auto* button =
      add(GmControl::createTextButton("jw", {this, &CulturalTourismLayer::stories}), Vec{320, barButtonY()}, 2);
  tip_ = button->add(make<TipItem>(), button->width() - 13, button->height() - 13);
  add(GmControl::createImageButton("btn_text_jc.png", {this, &CulturalTourismLayer::additions}), Vec{560, barButtonY()},
      2);
}

void CulturalTourismLayer::dress() {
  for (const auto& [bar, title] : {std::pair{"title_bg1", "mdddt"}, std::pair{"title_bg2", "mddjs"}}) {
    auto* strip = root_->get<ImageView>(bar);
    strip->load("fs_tite_bg.png");
    addAnchored(*strip, make<PictureTextView>(texts::title(title), "title_font.fnt"), {10, 3}, 0)->setScale(0.65f);
  }
  auto* rules = root_->get("title_bg1")->get<Button>("btn");
  rules->load("coach_shm_1t.png", "coach_shm_2t.png");
  rules->onTap(this, &CulturalTourismLayer::showRules);
  guide_->load("fs_item_bg2.png");
  guide_->get<ImageView>("line")->load("breach_line.png");
  for (const char* arrow : {"leftBtn", "rightBtn"})
    guide_->get<Button>(arrow)->load("fierce_arrow1.png", "fierce_arrow2.png");
  guide_->get("leftBtn")->onTap(this, &CulturalTourismLayer::turnBack);
  guide_->get("rightBtn")->onTap(this, &CulturalTourismLayer::turnOn);
  for (const char* icon : {"icon1", "icon2", "icon3"}) guide_->get<ImageView>(icon)->load("1556.png");
  guide_->get("btn1")->onTap(this, &CulturalTourismLayer::travelOnce);
  guide_->get("btn2")->onTap(this, &CulturalTourismLayer::travelTen);
  pages_ = guide_->get<PageView>("pageView");
  pages_->onTurn(this, &CulturalTourismLayer::pageScrollCallback);
  tickets_ = guide_->addNode(make<LabelCoin>("0", 20.0f, Currency::AirTicket), -218, -198);
  tickets_->setColor(colors::white);
  tickets_->setName("tickets");
}

void CulturalTourismLayer::showRules() { CommonRulePop::show(kTourismRule); }

void CulturalTourismLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &CulturalTourismLayer::enterCb, &CulturalTourismModle::getMainInfo);
}

void CulturalTourismLayer::enterCb(CulturalTourismModle& model) {
  const int last = model.tourismVo.getSpace();
  // Only the first response selects an area. Later the player's choice stays.
  if (tourism_.grapDic.empty()) area_ = last >= 1 && last <= kAreas ? last : 1;
  handMainData(model.tourismVo);
  updateView();
}

// Starts from the table, so that areas missing from the response are present too, and copies level
// and experience over for those it contains. Each area is a new object, which keeps the player's
// progress out of the shared table rows.
void CulturalTourismLayer::handMainData(const CulturalTourismVo& own) {
  tourism_ = own;
  for (auto [type, row] : CulturalTourismData::getInstance()->getAllCulturalTourismData()) {
    const auto area = make<CulturalTourismGrapVo>(row);
    if (const CulturalTourismGrapVo* reached = own.grapDic.at(type)) {
      area->setLevel(reached->getLevel());
      area->setExper(reached->getExper());
    }
    tourism_.grapDic.set(type, area);
  }
}

// A copy of the last area comes before the first one, and a copy of the first area after the last, so that the player
// can turn on without end.
void CulturalTourismLayer::updateView() {
  // A later response builds the pages again, so the old ones must go first.
  pages_->removeAll();
  // With this copy at index 0, the index of a page equals its area number: 1 to 7 are the areas
  // themselves, and 8 is the copy of area 1.
  addPage(kAreas);
  for (int area = 1; area <= kAreas; ++area) {
    addPage(area);
    if (const CulturalTourismGrapVo* record = areaAt(area)) showLevelOnMap(*record);
  }
  addPage(1);
  pages_->jumpToPage(area_);
  choose(area_);
  updateTip();
}

// A page is added even if the area has no record. Leaving it out would shift the pages behind it
// away from their area numbers.
void CulturalTourismLayer::addPage(int type) {
  const Ref<Widget> page = loadLayout("CulturalTourismItem.json");
  if (const CulturalTourismGrapVo* area = areaAt(type)) {
    page->get<TextView>("name")->setText(area->getName());
    auto about = make<TextView>(area->getDesc(), 20.0f);
    about->setArea({420, 0});
    page->get<ListView>("listView")->append(about);
  }
  pages_->addPage(page);
}

// Takes the picture from area_, so area_ must hold the new selection before this is called.
void CulturalTourismLayer::showLevelOnMap(const CulturalTourismGrapVo& area) {
  const int type = area.getType();
  for (const char* label : {"name%d", "name%d_1"})
    map_->get<TextView>(formatted(label, type))->setText(texts::stadium("ct_name_lv", area.getLevel()));
  map_->get<ImageView>(formatted("grap%d", type))->load(mapPicture(area, type == area_));
}

void CulturalTourismLayer::pageScrollCallback() {
  const int page = turnedTo(*pages_);
  // turn has already chosen the area it scrolls to, so the report of that page changes nothing
  // here. Only a page reached in another way leads to choose.
  if (page > 0 && page != area_) choose(page);
}

// Does nothing before the first response, when there are no pages. Inside the range it scrolls and
// chooses at once. From area 7 onwards it jumps to page 1, and from area 1 backwards to page 7;
// area_ then stays as it is until pageScrollCallback picks up the new page.
void CulturalTourismLayer::turn(int direction) {
  if (pages_->count() == 0) return;
  const int area = area_ + direction;
  if (area < 1 || area > kAreas) return pages_->jumpToPage(area < 1 ? kAreas : 1);
  pages_->scrollToPage(area);
  choose(area);
}

void CulturalTourismLayer::choose(int area) {
  // area_ changes before the old area is redrawn, since showLevelOnMap compares with it. Going
  // from 3 to 5, area 3 gets its plain picture here and area 5 its chosen one in updateGrap.
  const int before = std::exchange(area_, area);
  if (const CulturalTourismGrapVo* left = areaAt(before)) showLevelOnMap(*left);
  updateGrap();
  updateCost();
}

void CulturalTourismLayer::updateGrap() {
  const CulturalTourismGrapVo* area = areaAt(area_);
  if (!area) return;
  showLevelOnMap(*area);
  map_->get("pos")->setPosition(map_->get(formatted("name%d", area_))->position() + Vec{0, 5});
  root_->get<TextView>("lab_name")->setText(area->getName());
  root_->get<TextView>("lab_lv")->setText(texts::stadium("ct_lv", area->getLevel()));
  int attribute = 0;
  root_->get<TextView>("lab_add_value")
      ->setText(area->getLevel() < 1
                    ? texts::stadium("ct_null")
                    : CulturalTourismData::getInstance()->getAddDesc(area->getLevel(), area_, 0, attribute));
  showNextLevel(*area);
}

// Describes level + 1 and the experience it needs. At the top level, "ct_full" replaces both texts
// and the bar is full.
void CulturalTourismLayer::showNextLevel(const CulturalTourismGrapVo& area) {
  CulturalTourismData& data = *CulturalTourismData::getInstance();
  const int level = area.getLevel(), need = data.getNeedExp(area_, level + 1);
  const bool full = level >= data.maxLevel();
  int attribute = 0;
  auto *next = root_->get<TextView>("lab_add_next_value"), *caption = root_->get<TextView>("lab_add_next_desc");
  next->setText(full ? texts::stadium("ct_full") : data.getAddDesc(level + 1, area_, 0, attribute));
  for (const char* label : {"bar_num", "bar_num1"})
    root_->get<TextView>(label)->setText(full ? texts::stadium("ct_full") : formatted("%d/%d", area.getExper(), need));
  // 30 of 120 points give 0.25. A need of 0 gives an empty bar instead of a division by zero, and
  // the clamp below keeps the bar in its frame if the experience exceeds the need.
  const float share = full ? 1 : need > 0 ? static_cast<float>(area.getExper()) / static_cast<float>(need) : 0;
  Widget* bar = root_->get("bar2");
  bar->setScale(std::clamp(share, 0.0f, 1.0f), bar->scaleY());
  const bool twoLines = area_ == kAreas && level > 0;  // the last area adds to two attributes
  // Both labels shift by the same 23 units, which keeps their distance while making room for the
  // second line of the present bonus.
  caption->setY(twoLines ? 690 : 713);
  next->setY(twoLines ? 672 : 695);
}

// Only the level decides whether the buttons are enabled. A lack of tickets just turns the number
// red, so that a tap still reaches travel, which then offers to buy some.
void CulturalTourismLayer::updateCost() {
  const CulturalTourismGrapVo* area = areaAt(area_);
  const bool rises = area && area->getLevel() < CulturalTourismData::getInstance()->maxLevel();
  const auto show = [&](const char* button, const char* number, int times) {
    guide_->get(button)->setEnabled(rises);
    guide_->get(number)->setColor(tourism_.getTicket() >= times ? colors::green : colors::red);
  };
  show("btn1", "num1", 1);
  show("btn2", "num2", 10);
  tickets_->setText(std::to_string(tourism_.getTicket()));
}

void CulturalTourismLayer::updateTip() {
  // The mark needs points in hand, enough of them for the cost, and a story that is still left.
  // The first test keeps it hidden at 0 points even if the cost is 0 as well.
  tip_->setShown(tourism_.getStories() > 0 && tourism_.getStories() >= tourism_.getCostStories() &&
                 tourism::isStoryLeft());
}

void CulturalTourismLayer::travel(int times) {
  stopPages(*pages_, area_);
  if (tourism_.getTicket() < times)
    CsCommonPop::show(texts::stadium("ct_travel_tip_title"),
                      withLines(texts::stadium("ct_travel_buy_Desc", tourism_.getBuyNum(), tourism_.getTotleBuyNum())),
                      {this, &CulturalTourismLayer::buyProCb});
  else if (request_.ask(this, &CulturalTourismLayer::travelCb, &CulturalTourismModle::getTravel, area_, times))
    travelled_ = area_;
}

void CulturalTourismLayer::travelCb(CulturalTourismModle& model) {
  const CulturalTourismLevelUpVo& journey = model.levelUpVo;
  tourism_.setStories(journey.getStories());
  tourism_.setTicket(journey.getTicket());
  if (CulturalTourismGrapVo* area = tourism_.grapDic.at(travelled_)) {
    area->setExper(journey.getSumExper());
    area->setLevel(journey.getGrade());
    showLevelOnMap(*area);
  }
  // Compares with the user's bonuses and not with the record changed above, so the gain is still
  // found after that record has its new level.
  const int gained = raise(travelled_, journey.getGrade());
  updateGrap();
  updateCost();
  updateTip();
  CsCommonPop::tell(texts::stadium("ct_travel_title"),
                    withLines(texts::stadium("ct_travel_result", journey.getAttExper(), gained, journey.getAttack())),
                    {this, &CulturalTourismLayer::showAddCb, journey.getAddStories()}, Align::Left);
  if (gained > 0) trainingRaised();
}

// Returns the number of levels gained and stores the new level as a bonus. With 3 known and 5
// reported it stores 5 and returns 2. An unknown area counts as 0, and a level that is not higher
// changes nothing, so a bonus cannot fall here.
int CulturalTourismLayer::raise(int type, int level) {
  const long long key = pairKey(tourism::kAreaBonus, type);
  const CulturalTourismGrapVo* known = user().culturalTourismDic.at(key);
  const int before = known ? known->getLevel() : 0;
  if (level <= before) return 0;
  tourism::setBonus(tourism::kAreaBonus, type, level);
  return level - before;
}

void CulturalTourismLayer::buyProCb() {
  // Once the purchases are used up, a tip takes the place of the store.
  if (tourism_.getBuyNum() >= tourism_.getTotleBuyNum())
    return void(CommonTip::show(texts::stadium("ct_travel_no_count")));
  openScreen("StoreGoodsPanel", 0, true);
}

void CulturalTourismLayer::showAddCb(int points) {
  // A journey can bring no story points, and then no popup appears.
  if (points > 0) PropertyPop::show(make<GoodsVo>(goods::kItem, tourism::kStoryPoint, points));
}

void CulturalTourismLayer::stories() {
  LayerController::getInstance()->pushSubLayer(make<CulturalTourismStoriesLayer>());
}

void CulturalTourismLayer::additions() { Pop::show<CulturalTourismAddPop>(); }
