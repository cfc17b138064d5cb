/*
 * Shows the world map with its continents and, below it, the countries of the chosen one. On each
 * entry the layer asks for the furthest country reached; a new answer unlocks the continents up to
 * that country's area and chooses the last of them, or shows the tutorial's countries. Choosing a
 * continent moves the marker and the map and refills the ring of countries. A continent's area
 * number is both its place in the table, from 1, and its button's tag, so the two must stay in
 * step.
 */
#include "Scenes/Matches/Career/NewCareerWorldLayer.h"

#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Data/Campaigns/PveCategory.h"
#include "Scenes/Matches/Career/CareerCountryLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

const Door careerWorldDoor{"NewCareerWorldLayer", [](int) { return Ref<Layer>(make<NewCareerWorldLayer>()); }};

// In the order of their areas, from 1.
constexpr struct {
  const char* name;
  Vec place;
  bool isNamed = true;  // its name is shown in the bar below the map
} kContinents[] = {{"Europe", {145.5f, 366.5f}}, {"Asian", {395.5f, 344.5f}}, {"Africa", {123, 200.5f}},
                   {"North", {864.5f, 362.5f}},  {"South", {956, 144}},       {"Australia", {495.5f, 99}, false}};
constexpr int kTutorialArea = 7, kFirstTutorialCountry = 899, kSecondTutorialCountry = 900;

// A blinking dot with a cross-hair, whose lines are long enough to cross the whole map from any position.
class NewTouchPoint : public DrawNode {
 public:
  explicit NewTouchPoint(Size map) {
    constexpr Color kGreen{0, 255, 152};
    segment({-1.5f * map.width, 0}, {1.5f * map.width, 0}, 0.5f, kGreen);
    segment({0, -1.5f * map.height}, {0, 1.5f * map.height}, 0.5f, kGreen);
    dots_[0] = add(make<Sprite>("point00_1t.png"));
    dots_[1] = add(make<Sprite>("point00_2t.png"));
  }
  void onEnter() override {
    constexpr float kFade = 0.5f;
    DrawNode::onEnter();
    // Old actions go first, so that a repeated entry does not stack fades. The two dots run in
    // opposite phase: one appears while the other goes.
    for (Sprite* dot : dots_) dot->stopActions();
    dots_[0]->run(act::forEver(act::sequence({act::fadeIn(kFade), act::fadeOut(kFade)})));
    dots_[1]->run(act::forEver(act::sequence({act::fadeOut(kFade), act::fadeIn(kFade)})));
  }

 private:
  Sprite* dots_[2];
};

std::vector<PveCategoryVo> countriesOf(int area) {
  std::vector<PveCategoryVo> countries;
  PveCategory::getInstance()->getPveCategoryByState(area, countries);
  return countries;
}

}  // namespace

bool NewCareerWorldLayer::init() {
  const Ref<Node> map = makeMap();
  float y = LayoutHelp::getInstance()->getMidCenterPoint().y - map->height() / 2 + 120;
  view_ = add(make<OffsetScroll>(Size{width(), map->height()}, map), 0, y);
  view_->setDirection(ScrollDirection::Horizontal);
  view_->setName("map");
  Sprite* bar = add(make<Sprite>("bar001.png"));
  bar->setPosition(width() / 2, y - bar->height() / 2);
  name_ = bar->add(make<Label>("", 24.0f), bar->size().middle());
  name_->setAnchor(0.5f, 0.5f);
  name_->setName("continent");
  y -= bar->height() + 170;
  countries_ = add(make<CareerCountryCoverView>(), 54.5f, y);
  countries_->onEnterCountry = {this, &NewCareerWorldLayer::enter};
  firstSteps_ = add(make<Node>(), 0, y);
  return true;
}

// The map's own picture is transparent; it only sets the size.
Ref<Node> NewCareerWorldLayer::makeMap() {
  const auto map = make<Sprite>("worldmap.png");
  map->setOpacity(0);
  for (const auto& [name, place, isNamed] : kContinents) {
    // The tag is worked out before this continent joins the vector, so the first one gets 1.
    ControlButton* button =
        map->add(GmControl::createButton(formatted("worldmap_%s_1t.png", name), formatted("worldmap_%s_2t.png", name),
                                         {this, &NewCareerWorldLayer::tapContinent}),
                 place, 0, static_cast<int>(continents_.size()) + 1);
    button->setEnabled(false);
    continents_.push_back({button, map->add(make<Sprite>("lock.png"), place, 1)});
  }
  marker_ = map->add(make<NewTouchPoint>(map->size()), pointedAt_, 2);
  marker_->setName("marker");
  return map;
}

void NewCareerWorldLayer::onEnter() {
  constexpr int kCareerBackground = 2;
  Layer::onEnter();
  BackfroundController::getInstance()->switchByTag(kCareerBackground);
  observe("careerworld", &NewCareerWorldLayer::onLesson);
  pointAt(pointedAt_);
  progress_.send(this, &NewCareerWorldLayer::onGetCareerCountryIdCb, &CareerModel::getCareerCountryId);
}

void NewCareerWorldLayer::pointAt(Vec place) {
  pointedAt_ = place;
  // Stops just the marker's own move; its dots are child nodes and blink on.
  marker_->stopActions();
  marker_->run(act::moveTo(0.1f, place));
  // Brings the place to the middle, but not past the map's left edge: with a width of 640, x =
  // 864.5 gives -544.5, and x = 145.5 gives 0.
  view_->setOffset({std::min(0.0f, width() / 2 - place.x), 0}, 0.15f);
}

// After a failed request the id is 0, and no message is shown.
void NewCareerWorldLayer::onGetCareerCountryIdCb(CareerModel& model) {
  // If the country is the same as before, the continent that the player has chosen stays.
  if (model.getCountryId() == 0 || model.getCountryId() == furthestCountry_) return;
  furthestCountry_ = model.getCountryId();
  const int area = PveCategory::getInstance()->getAreaIdByCategoryId(furthestCountry_);
  firstSteps_->removeAll();
  // Area 7 has no continent, so it has to be handled before the range check, which would drop it.
  if (area == kTutorialArea) return showFirstSteps();
  if (area < 1 || area > std::ssize(continents_)) return;
  for (const Continent& reached : std::span(continents_).first(static_cast<size_t>(area))) {
    reached.button->setEnabled(true);
    reached.lock->setVisible(false);
  }
  choose(area);
}

void NewCareerWorldLayer::choose(int area) {
  for (const Continent& continent : continents_) {
    const int own = continent.button->tag();
    // Just the new and the former continent change, as the others may be locked. From 2 to 4,
    // button 4 is disabled and highlighted, and button 2 can be tapped again; chosenArea_ must
    // still be the old one here.
    if (own != area && own != chosenArea_) continue;
    continent.button->setEnabled(own != area);
    continent.button->setHighlighted(own == area);
  }
  chosenArea_ = area;
  const auto& [name, place, isNamed] = kContinents[area - 1];
  if (isNamed) name_->setText(name);
  pointAt(place);
  showCountries(area);
}

void NewCareerWorldLayer::showCountries(int area) {
  std::vector<Ref<CareerCountryItem>> items;
  size_t front = 0;
  for (const PveCategoryVo& country : countriesOf(area)) {
    // The size before the item is added is its index: with countries 4, 5 and 6 and 5 as the
    // furthest, front is 1, and 4 and 5 are set to Waiting.
    if (country.getId() == furthestCountry_) front = items.size();
    items.push_back(make<CareerCountryItem>(country.getId(), country.getName()));
    if (country.getId() <= furthestCountry_) items.back()->setStatus(CareerCountryItem::Waiting);
  }
  countries_->setCountries(items, front);
}

// The tutorial's countries are shown side by side instead of in the ring.
void NewCareerWorldLayer::showFirstSteps() {
  float x = 160;
  for (const PveCategoryVo& country : countriesOf(kTutorialArea)) {
    auto* item = firstSteps_->add(make<CareerCountryItem>(country.getId(), country.getName()));
    item->setPosition(x, item->height() / 2);
    item->setScale(0.6f);
    item->setStatus(CareerCountryItem::Playable);
    // tapFirstStep() takes the country's id from the tag of the button's parent.
    item->onTap({this, &NewCareerWorldLayer::tapFirstStep});
    x += 320;
  }
}

void NewCareerWorldLayer::enter(int countryId) { CareerCountryLayer::open(countryId); }

// Lets a lesson enter a country without a tap on its item; other numbers do nothing.
void NewCareerWorldLayer::onLesson(int click) {
  if (click == 303 || click == 603) enter(kFirstTutorialCountry);
  if (click == 803) enter(kSecondTutorialCountry);
}
