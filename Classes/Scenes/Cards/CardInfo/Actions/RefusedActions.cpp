/*
 * Builds the training row for a player who cannot be trained here. init() adds the switch and then
 * either the four honour buttons or the five usual ones, whose marks come from refusedOffers().
 * Taps on them lead to refuse(), which shows the reason given to the constructor.
 */
#include "Scenes/Cards/CardInfo/Actions/RefusedActions.h"

#include <limits>

#include "Scenes/Cards/CardInfo/Actions/ActionButton.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

bool RefusedActions::init() {
  using namespace cardTraining;
  addSwitch();
  if (screen_.isHonour()) {
    addGrey("levelUp", "hp_levelup_", 80);
    addGrey("starUp", "hp_starup_", 240);
    addGrey("advance", "hp_advup_", 400);
    addGrey("bind", "hp_bind_", 560);
    return true;
  }
  const PlayerInstanceVo* player = screen_.livePlayer();
  // The largest int passes any check for a minimum club level, so the marks depend on the player's
  // own values alone.
  const int level = byCardAlone_ ? std::numeric_limits<int>::max() : user().teamInfo.getLevel();
  const Offers offers = refusedOffers(player ? *player : screen_.card().playerVo, level);
  addGrey("levelUp", "newcard_info_qianghua", 80)->show(offers[LevelUp]);
  // Evolve and sublime share one place; refusedOffers() sets just one of them, depending on the
  // star.
  addGrey("evolve", "newcard_info_jinhua", 240)->show(offers[Evolve]);
  addGrey("sublime", "newcard_info_shenghua", 240)->show(offers[Sublime]);
  addGrey("promote", "newcard_info_jinjie", 400)->show(offers[Promote]);
  addGrey("develop", "newcard_info_texun", 560)->show(offers[Develop]);
  return true;
}

ActionButton* RefusedActions::addGrey(const char* name, const std::string& stem, float x) {
  ActionButton* button = add(make<ActionButton>(stem), x, 0);
  // The third picture serves for all button states, so a button stays grey even when show()
  // enables it to receive the tap.
  const std::string grey = stem + "3t.png";
  button->load(grey, grey, grey);
  button->setName(name);
  button->onTap(this, &RefusedActions::refuse);
  return button;
}

void RefusedActions::refuse() { CommonTip::show(reason_.text()); }
