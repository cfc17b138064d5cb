/*
 * Shows an opponent in one centred row: a caption, the name, the honours and a button to view
 * them. The constructor creates the parts with empty texts and lays them out, and setOpponent
 * fills them and does so again.
 */
#include "Scenes/Matches/Haomen/HaomenChakan.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Matches/Haomen/HaomenTexts.h"

HaomenChakan::HaomenChakan(float fontSize, const Tap& view)
    : prefix_(add(make<Label>(texts::match("haomenchakan"), fontSize))),
      name_(add(make<Label>("", fontSize))),
      honours_(add(make<NewPrivilegeLabel>("", fontSize))),
      view_(add(GmControl::createButton("hm_chakan_1t.png", "hm_chakan_2t.png", view))) {
  name_->setName("opponent");
  honours_->setName("opponent's honours");
  view_->setName("view");
  layOut();
}

void HaomenChakan::setOpponent(const std::string& name, const Dictionary<HonourInfoVo>& honours) {
  constexpr float kNameRoom = 240;
  putName(*name_, name, kNameRoom);
  honours_->setHonourInfo(honours);
  // Has to come last, as the new name and honours change the widths.
  layOut();
}

// Takes the total width first and then places the parts from the left edge. Widths of 60, 100, 30
// and 50 with the gap of 5 make 245, so the row starts at -122.5 and the button at 72.5.
void HaomenChakan::layOut() {
  constexpr float kGap = 5;
  setSize(prefix_->width() + name_->width() + honours_->width() + kGap + view_->width(),
          std::max(name_->fontSize(), view_->height()));
  float x = -width() / 2;
  for (Node* part : std::initializer_list<Node*>{prefix_, name_, honours_, view_}) {
    if (part == view_) x += kGap;
    part->setAnchor(0, 0.5f);
    part->setPosition(x, 0);
    x += part->width();
  }
}
