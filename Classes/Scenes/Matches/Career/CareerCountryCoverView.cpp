/*
 * Shows countries in a ring and keeps their status in step with its position. setCountries()
 * builds a new carousel each time; its moves go to showFront(), which makes the country in front
 * playable and lets the other open ones wait. A tap reaches onEnterCountry only for a playable
 * country.
 */
#include "Scenes/Matches/Career/CareerCountryCoverView.h"

#include "Scenes/Common/Pages/Carousel.h"
#include "engine/base/text.h"

CareerCountryItem::CareerCountryItem(int countryId, std::string name)
    : countryName_(std::move(name)),
      button_(add(GmControl::createButton(formatted("%d_1t.png", countryId), formatted("%d_2t.png", countryId),
                                          formatted("%d_3t.png", countryId)))),
      lock_(add(make<Sprite>("lock.png"))) {
  setTag(countryId);
  setSize(button_->size());
  setAnchor(0.5f, 0.5f);
  button_->setPosition(size().middle());
  button_->setName(formatted("country %d", countryId));
  lock_->setPosition(size().middle());
  setStatus(Locked);
}

void CareerCountryItem::setStatus(Status status) {
  status_ = status;
  button_->setEnabled(status == Playable);
  // A waiting country is disabled yet highlighted, which sets it apart from a locked one.
  button_->setHighlighted(status == Waiting);
  lock_->setVisible(status == Locked);
}

CareerCountryCoverView::CareerCountryCoverView() : window_(add(make<Panel>())), name_(add(make<Label>("", 20.0f))) {
  window_->setClipping(true);
  name_->setAnchor(0.5f, 1);
  name_->setName("country name");
}

void CareerCountryCoverView::setCountries(const std::vector<Ref<CareerCountryItem>>& countries, size_t front) {
  constexpr float kSmallest = 0.6f, kInView = 5;
  if (ring_) std::exchange(ring_, nullptr)->remove();
  name_->setText("");
  if (countries.empty()) return;
  // For a country 200 wide the step is 120, the view 600 and the reach 240. The lower bound keeps
  // the step above zero when the picture has no width.
  const float step = std::max(kSmallest * countries.front()->width(), 1.0f);
  const Size view{kInView * step, countries.front()->height()};
  window_->setSize(view);
  name_->setX(view.width / 2);
  ring_ = window_->add(make<Carousel>(CarouselKind{.track = CarouselKind::Ring,
                                                   .area = view,
                                                   .step = step,
                                                   .smallest = kSmallest,
                                                   .reach = 2 * step,
                                                   .balanced = true}),
                       view.middle());
  ring_->setName("countries");
  // Set before the items, so that a move reported while they are placed already reaches
  // showFront().
  ring_->onMove = {this, &CareerCountryCoverView::showFront};
  ring_->onTap = {this, &CareerCountryCoverView::tap};
  ring_->setItems({countries.begin(), countries.end()}, front);
}

CareerCountryItem& CareerCountryCoverView::country(size_t index) const {
  // The cast holds because setCountries() is what fills the ring, and it accepts nothing but
  // CareerCountryItem.
  return static_cast<CareerCountryItem&>(ring_->item(index));
}

void CareerCountryCoverView::showFront(size_t front) {
  // Locked countries are left alone, even in front. With 2 in front and 3 locked out of 0 to 4,
  // country 2 becomes Playable, 3 stays Locked and the rest are Waiting. The name is shown for a
  // locked one too.
  for (size_t index = 0; index < ring_->count(); ++index)
    if (country(index).status() != CareerCountryItem::Locked)
      country(index).setStatus(index == front ? CareerCountryItem::Playable : CareerCountryItem::Waiting);
  name_->setText(country(front).countryName());
}

void CareerCountryCoverView::tap(size_t index) {
  if (country(index).status() == CareerCountryItem::Playable) onEnterCountry(country(index).countryId());
}
