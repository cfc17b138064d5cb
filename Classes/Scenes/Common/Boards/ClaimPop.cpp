/*
 * Sets up a pop whose list of claims stands in for a placeholder of the layout, and fills the
 * numbered gift buttons of a layout. layout() and list() dereference pointers that are null until
 * init() has succeeded, so a subclass may use them only after that. A tap in the list ends in the
 * subclass's claim(), while a tap on a gift reports its number through onGift.
 */
#include "Scenes/Common/Boards/ClaimPop.h"

#include "engine/base/text.h"

bool ClaimPop::init() {
  if (!setUp({.board = ""})) return false;
  layout_ = addLayout(kind_.layout);
  for (const auto& [widget, picture] : {std::pair{"img_bg", "awaed_pop1.png"},
                                        {kind_.light, "awaed_popTitle1.png"},
                                        {"img_listTitle", "awaed_popTitle.png"},
                                        {"img_list_bg", kind_.well}})
    layout_->get<ImageView>(widget)->load(picture);
  auto* close = layout_->get<Button>(kind_.close);
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(this, &Pop::close);
  Widget& place = *layout_->get("listView");
  // The placeholder is hidden and only lends its size, corner and z to the list.
  place.setVisible(false);
  list_ = place.parent()->add(make<ClaimList>(kind_.rows, place.size()), Vec{place.box().x, place.box().y}, place.z());
  list_->onClaim = {this, &ClaimPop::claim};
  return true;
}

GiftBar::GiftBar(Widget& layout, const Kind& kind) : layout_(layout), kind_(kind) {}

void GiftBar::show(std::span<const Chest> gifts, float percent) {
  for (const Chest& gift : gifts) {
    // Widget names are formed from the number, so gifts outside 1 to count are skipped.
    if (gift.number < 1 || gift.number > kind_.count) continue;
    const bool ready = gift.state == ClaimState::Ready, taken = gift.state == ClaimState::Taken;
    // Pictures count from 0: gift 1 uses "cr_award0_1t.png", "cr_award0_2t.png" when ready and
    // "cr_award0_3t.png" when taken.
    const auto picture = [&](int state) { return formatted("cr_award%d_%dt.png", gift.number - 1, state); };
    const std::string shown = picture(taken ? 3 : ready ? 2 : 1);
    auto* button = layout_.get<Button>(formatted("btn_gift%d", gift.number));
    button->load(shown, picture(taken ? 3 : 2), shown);
    button->setTag(gift.number);
    button->onTap(this, &GiftBar::tapped);
    // A locked gift stays enabled too, so the handler of onGift has to tell the states apart.
    button->setEnabled(!taken || kind_.takenOpens);
    // With firstLabel 0, gift 3 has the label "lab2"; with 1 it has "lab3".
    layout_.get<TextView>(formatted("lab%d", gift.number - 1 + kind_.firstLabel))
        ->setText(gift.label.empty() ? std::to_string(gift.need) : gift.label);
  }
  layout_.get<LoadingBar>("progressBar")->setPercent(percent);
}
