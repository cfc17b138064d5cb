/*
 * Fills a row with one check box for each formation of LineupHelp and keeps at most one of them
 * selected. A press runs through choose() to update the boxes and the name, and then passes the id
 * to the receiver; a direct call of choose() takes the same path without the report.
 */
#include "Scenes/Common/Pitch/FormationStrip.h"

#include "Base/Texts.h"
#include "Data/Lineup/LineupHelp.h"
#include "Scenes/Common/Pages/TabHost.h"

bool FormationStrip::init() {
  panel_ = add(make<Sprite>("lineuppanel2.png"));
  panel_->setAnchor(0, 1);
  list_ = add(make<ListView>(), 0, -125);
  list_->setDirection(ScrollView::Direction::Horizontal);
  list_->setBounces(false);
  list_->onItem(this, &FormationStrip::keepTouch);
  list_->setSize(640, 150);
  name_ = add(make<TextView>("", 20.0f), 0, -108);
  name_->setAnchor(0, 0.5f);
  for (auto [id, formation] : LineupHelp::getInstance()->formationDic) {
    const std::string off = formation.getDescription() + "_1t.png", on = formation.getDescription() + "_2t.png";
    auto box = make<CheckBox>();
    box->load(off, off, on, on, on);
    box->setName(formation.getDescription());
    box->setTag(static_cast<int>(id));
    box->onChange(this, &FormationStrip::pressed);
    auto* cell = list_->append(make<Panel>(142.0f, 150.0f));
    cell->setTouchable(true);  // so that a drag on the chosen formation scrolls, too
    boxes_[static_cast<int>(id)] = cell->add(box, 71, 75);
  }
  setShown(false);
  return true;
}

// Visibility and touches change together, so that a hidden strip takes no touches from what is
// shown in its place.
void FormationStrip::setShown(bool shown) {
  setVisible(shown);
  shown ? takeTouches(-3) : refuseTouches();
}

// The chosen box refuses touches, so a second press can't deselect it. An id without a box
// deselects all and clears the name.
void FormationStrip::choose(int formationId) {
  for (const auto& [id, box] : boxes_) {
    box->setSelected(id == formationId);
    box->setTouchable(id != formationId);
  }
  formationId_ = formationId;
  const bool known = boxes_.contains(formationId);
  name_->setText(known ? texts::lineup("lineup" + std::to_string(formationId)) : "");
}

void FormationStrip::keepTouch() { TabHost::keepTouch(*this); }

void FormationStrip::pressed(Widget* box) {
  choose(box->tag());
  chosen_(formationId_);
}
