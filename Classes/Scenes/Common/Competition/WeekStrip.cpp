/*
 * Shows a row of week tabs that scrolls sideways. choose() is for the owner and scrolls without a
 * call back; a tap marks the week and reports it, but leaves the strip where it is.
 */
#include "Scenes/Common/Competition/WeekStrip.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/GroupPage.h"

WeekStrip::WeekStrip(int weeks, const char* picture, float left) : ImageView("ls_main_panel.png") {
  strip_ = add(make<ListView>(), left, -24);
  strip_->setName("weeks");
  strip_->setDirection(ScrollView::Direction::Horizontal);
  strip_->setBounces(false);
  strip_->setSize(568, 52);
  for (int week = 1; week <= weeks; ++week) {
    const auto tab = make<ImageView>(picture);
    tab->setName(formatted("week %d", week));
    tab->setTag(week);
    tab->onTap(this, &WeekStrip::tapped);
    labels_.push_back(tab->add(make<TextView>(texts::match("lun", week), 16.0f)));
    strip_->append(tab);
  }
}

void WeekStrip::choose(int week) {
  constexpr int kInView = 7;
  mark(week);
  const int weeks = strip_->count();
  // The position is a percentage. Long strips scroll in proportion: week 20 of 39 gives 19 * 100 /
  // 38 = 50. With up to 14 weeks the two ends are enough, so weeks 1 to 7 show the start and later
  // ones the end.
  if (weeks > 2 * kInView)
    strip_->scrollTo((static_cast<float>(week) - 1) * 100 / static_cast<float>(weeks - 1));
  else
    strip_->scrollTo(week > kInView ? 100 : 0);
}

void WeekStrip::mark(int week) {
  for (int at = 0; TextView * label : labels_) label->setColor(++at == week ? kChosenColor : colors::white);
}

void WeekStrip::tapped(Widget* tab) {
  mark(tab->tag());
  onChoose(tab->tag());
}
