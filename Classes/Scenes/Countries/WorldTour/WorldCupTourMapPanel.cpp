/*
 * Draws the tour map: a button for each city, dotted lines along the route, a jumping flag at the
 * current city and a plane that flies between two cities. The constructor builds all places and
 * lines once, and updateInfo() later only changes pictures, visibility and the city records that
 * the taps read. showPlaneAnim() starts a flight that runs by itself and reports through onEnd to
 * flyEnded(), which passes it on as onFlyEnd.
 */
#include "Scenes/Countries/WorldTour/WorldCupTourMapPanel.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/scene/actions.h"

namespace {

// In the order of the route, since each place is joined to the next one. City n is entry n - 1,
// and the number of entries has to match kPlaces. The points count from a corner of the map
// picture; the constructor shifts them to its middle.
constexpr Vec kTourPlaces[] = {{463, 263}, {364, 233}, {320, 248}, {340, 198}, {384, 190}, {349, 122},
                               {300, 100}, {302, 58},  {78, 189},  {182, 273}, {261, 224}};

float lengthOf(Vec delta) { return std::hypot(delta.x, delta.y); }
float degreesOf(Vec delta) { return std::atan2(delta.y, delta.x) * 180 / std::numbers::pi_v<float>; }
// A distance of 0 still gives one dot, and 40 points give 40 / 16 + 1 = 3.5, cut to 3.
int dotsOn(float distance) { return static_cast<int>(distance / 16 + 1); }  // one every 16 points

}  // namespace

WorldCupTourLine::WorldCupTourLine(Vec from, Vec to) {
  // Offsets run from -0.5 of the way upwards because the node sits in the middle. Four dots lie at
  // -0.5, -0.25, 0 and 0.25, so the far end stays free for the next line's first dot.
  const Vec delta = to - from;
  const int dots = dotsOn(lengthOf(delta));
  for (int i = 0; i < dots; ++i)
    add(make<ImageView>("wc_tour_line.png"), delta * (static_cast<float>(i) / static_cast<float>(dots) - 0.5f))
        ->setRotation(-degreesOf(delta));
}

// ---- the plane

WorldCupTourFlyAnim::WorldCupTourFlyAnim(Vec from, Vec to, bool hasLine)
    : start_(from),
      delta_(to - from),
      hasLine_(hasLine),
      distance_(lengthOf(delta_)),
      segments_(dotsOn(distance_)),
      plane_(add(make<ImageView>("wc_tour_plane.png"), from, 1)) {
  plane_->setRotation(-degreesOf(delta_));
  schedule(&WorldCupTourFlyAnim::update);
}

// At 80 points a second, a way of 200 points takes 2.5 seconds. Two cities at the same point end
// the flight at the first update, before anything is divided by a distance of 0.
void WorldCupTourFlyAnim::update(float seconds) {
  constexpr float kSpeed = 80;
  elapsed_ += seconds;
  const float travelled = elapsed_ * kSpeed;
  if (travelled < distance_) {
    plane_->setPosition(start_ + delta_ * (travelled / distance_));
    if (hasLine_) addDots(travelled);
    return;
  }
  // The callback is copied first because remove() can destroy this object together with its
  // members. Nothing after remove() may touch a member.
  const Call<> end = onEnd;
  remove();
  end();
}

void WorldCupTourFlyAnim::addDots(float travelled) {
  // Catches up after a slow frame: at 50 points four dots are due, so with two present it adds
  // two. Dots are at most 16 points apart, so a new one never lies ahead of the plane. They fall
  // on the same spots as those of WorldCupTourLine.
  for (const int due = std::min(dotsOn(travelled), segments_); dots_ < due; ++dots_)
    add(make<ImageView>("wc_tour_line.png"),
        start_ + delta_ * (static_cast<float>(dots_) / static_cast<float>(segments_)))
        ->setRotation(plane_->rotation());
}

// ---- the map

WorldCupTourMapPanel::WorldCupTourMapPanel() : Panel(640, 340) {
  map_ = add(make<ImageView>("wc_tour_map_bkg.png"), size().middle());
  map_->setTouchable(true);
  const Vec middle = map_->size().middle();
  for (int i = 0; i < kPlaces; ++i) {
    const Vec place = kTourPlaces[i] - middle;
    // The last place has no successor, so there is one line fewer than places.
    if (i < kPlaces - 1) {
      const Vec next = kTourPlaces[i + 1] - middle;
      lines_[i] = map_->add(make<WorldCupTourLine>(place, next), (place + next) * 0.5f);
      lines_[i]->setVisible(false);
    }
    places_[i] = map_->add(make<Button>("wc_tour_place_3t.png", "wc_tour_place_3t.png", "wc_tour_place_3t.png"), place);
    places_[i]->setName(formatted("city %d", i + 1));
    places_[i]->onTap(this, &WorldCupTourMapPanel::playceImgTouch);
  }
  flag_ = map_->add(make<ImageView>("wc_tour_flag.png"), Vec{});
  flag_->setVisible(false);
}

void WorldCupTourMapPanel::onEnter() {
  Panel::onEnter();
  startFlagAnim();
}

// A flight that is cut short here never calls onEnd, so onFlyEnd does not come for it. The weak
// pointer is null if the flight is already over.
void WorldCupTourMapPanel::onExit() {
  flag_->stopActions();
  if (Node* flight = flight_.get()) flight->remove();
  Panel::onExit();
}

void WorldCupTourMapPanel::updateInfo(const Dictionary<WorldCupTourCityVo>& cities, int curCityId) {
  curCityId_ = curCityId;
  for (int i = 0; i < kPlaces; ++i) {
    WorldCupTourCityVo* city = cities.at(i + 1);
    // A city without a record keeps its present picture, line and user object.
    if (!city) continue;
    const bool isBought = city->getStatus() == WorldCupTourCityVo::kBought;
    // Picture 1 is for a bought package, 2 for a city that is reached, 3 for the rest.
    const std::string picture = formatted("wc_tour_place_%dt.png", isBought ? 1 : city->isReached() ? 2 : 3);
    places_[i]->load(picture, picture, picture);
    places_[i]->setUserObject(Ref(city));
    // Line i - 1 leads to place i, so it shows once its far end is reached.
    if (i > 0) lines_[i - 1]->setVisible(city->isReached());
  }
  startFlagAnim();
}

void WorldCupTourMapPanel::startFlagAnim() {
  const Button* place = placeOf(curCityId_);
  if (!place) return;
  // This runs both on entering and after each update, so the old endless jump has to stop before a
  // new one starts.
  flag_->stopActions();
  flag_->setPosition(place->position() + Vec{20, 28});
  flag_->setVisible(true);
  flag_->run(act::forEver(act::jumpBy(4, {}, 18, 2)));
}

void WorldCupTourMapPanel::playceImgTouch(Widget* place) {
  const auto* city = as<WorldCupTourCityVo>(place->userObject());
  // Before the first updateInfo() the places carry no record, and a tap does nothing.
  if (!city) return;
  if (city->isReached())
    onCity(city->getCityId());
  else
    CommonTip::show(texts::worldcup2018("wc_tour_tip2"));
}

// When this returns false no flight exists and onFlyEnd will not follow, so the caller has to
// carry on by itself.
bool WorldCupTourMapPanel::showPlaneAnim(int fromCityId, int toCityId, bool hasLine) {
  const Button *from = placeOf(fromCityId), *to = placeOf(toCityId);
  if (!from || !to) return false;
  const auto flight = make<WorldCupTourFlyAnim>(from->position(), to->position(), hasLine);
  flight->onEnd = {this, &WorldCupTourMapPanel::flyEnded};
  flight_ = flight.get();
  // The map lies at the same point of the panel, so the places' positions on the map also hold
  // inside the flight.
  add(flight, size().middle());
  return true;
}
