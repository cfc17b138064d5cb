/*
 * Keeps one button per Deed and shows the few that fit the building's state. Each button carries
 * its Deed as its tag, which onButton() casts back and hands to the chosen_ callback.
 */
#include "Scenes/Grounds/Stadium/BuildingPanel.h"

bool BuildingPanel::init() {
  // The captions follow the order of the Deed enum; a new deed needs its caption at the same
  // index.
  static constexpr const char* kCaptions[kDeeds] = {"jianzao", "chakan", "shengji", "lingqu", "jinru", "quxiao"};
  for (int deed = 0; deed < kDeeds; ++deed) {
    const std::string picture = deed == Build ? "sd_lbt" : "sd_bt";
    buttons_[deed] = add(GmControl::createCaptionButton(kCaptions[deed], picture + "1.png", picture + "2.png",
                                                        picture + "3.png", {this, &BuildingPanel::onButton}),
                         Vec{}, 0, deed);
  }
  // Collect starts disabled. This needs the loop above, since setCollects() dereferences the
  // button.
  setCollects(false);
  setVisible(false);
  return true;
}

void BuildingPanel::put(Deed deed, float x) {
  buttons_[deed]->setPosition(x, kind_.look.buttons->y);
  buttons_[deed]->setVisible(true);
}

void BuildingPanel::show(BuildingNode::State state, int level) {
  using State = BuildingNode::State;
  if (state == State::Locked || state == State::Finishing) return;
  const PanelPlaces& at = *kind_.look.buttons;
  const Deed use = kind_.type == Building::Stadium ? Collect : Enter;
  for (Node* button : buttons_) button->setVisible(false);
  if (state == State::Offered) {
    put(Build, at.build);
  } else if (state == State::Built) {
    put(Upgrade, at.built[0]);
    put(use, at.built[1]);
  } else if (state == State::Top) {
    put(View, at.top[0]);
    put(use, at.top[1]);
  } else if (use == Enter && level > 0) {
    put(View, at.upgrading[0]);
    put(Enter, at.upgrading[1]);
    put(Cancel, at.upgrading[2]);
  } else {
    put(View, at.firstBuild[0]);
    put(Cancel, at.firstBuild[1]);
  }
  setVisible(true);
}
