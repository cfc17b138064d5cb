/*
 * Hosts the training pages as tabs and carries the current player from one to the next. A player
 * handed over at opening goes once to the first page entered; later pages receive the one selected
 * last, if he suits them. Promotion is opened alone, without the other tabs.
 */
#include "Scenes/Cards/Reinforce/NewReinforceLayer.h"

#include "Control/Doors.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/Reinforce/EvolvePanel.h"
#include "Scenes/Cards/Reinforce/PromotePanel.h"
#include "Scenes/Cards/Reinforce/SublimePanel.h"
#include "Scenes/Cards/Reinforce/UpgreadePanel.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kEvolveLevel = 10, kSublimeLevel = 68;

const Door newReinforceDoor{"NewReinforceLayer", [](int tab) { return make<NewReinforceLayer>(tab); }};
const Door newReinforcePlayerDoor{"NewReinforceLayer",
                                  [](const PlayerWish& wish) { return make<NewReinforceLayer>(wish.tab, wish.id); }};

}  // namespace

template <class Page>
TabHost::Maker NewReinforceLayer::trainingPage() {
  return [this] {
    // The callbacks are bound before the host receives the page, so that the first player shown is
    // already reported.
    const auto made = make<Page>();
    made->playerShown = {this, &NewReinforceLayer::selectNewPlayer};
    made->materialsOpened = {this, &NewReinforceLayer::keepPage};
    return Ref<Node>(made);
  };
}

bool NewReinforceLayer::init() {
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  if (firstTab_ == kPromote)
    setTabs({{kPromote, "qyjj", trainingPage<PromotePanel>()}}, {.background = "rl_bkg.jpg"});
  else
    setTabs({{kLevelUp, "qysj", trainingPage<UpgreadePanel>()},
             {kEvolve, "qyjh", trainingPage<EvolvePanel>(), kEvolveLevel},
             {kSublime, "qysh", trainingPage<SublimePanel>(), kSublimeLevel}},
            {.background = "rl_bkg.jpg", .swipes = true}, firstTab_);
  // The player was meant for the wanted tab; if the host does not have it, he must not turn up on
  // another page.
  if (!hasTab(firstTab_)) handedOver_ = 0;
  return true;
}

void NewReinforceLayer::onEnter() {
  TabHost::onEnter();
  observe("NewReinforceLayer", &NewReinforceLayer::notificationCallback);
  NewbieHelper::getInstance()->checkSubHelpStep(lesson::kSublimation, 2,
                                                {533, LayoutHelp::getInstance()->getMidLayoutTop() - 31.5f});
}

void NewReinforceLayer::entered(int tag) {
  TrainingPage& shown = *page<TrainingPage>(tag);
  // exchange empties the field, so the handed-over player takes precedence only once.
  if (const long long id = std::exchange(handedOver_, 0)) return shown.showPlayer(id);
  // The flag stands first in the condition, so that an entry which gets this far uses it up
  // whatever the other parts say. If it was set, the page keeps its player and chosen materials.
  if (std::exchange(keepsPage_, false) || selectedUid_ == 0 || tag == kPromote) return;
  shown.clearAllInfo();
  // The selected player may have been used up on another page since, and then there is no record
  // of him. In that case, or if he does not suit the page, for instance with three stars on the
  // evolving page, it stays empty.
  const PlayerInstanceVo* player = user().playerDic.at(selectedUid_);
  if (player && shown.suits(*player)) shown.showPlayer(selectedUid_);
}

void NewReinforceLayer::notificationCallback(int lesson) {
  constexpr int kOpenSublime = 2602;
  if (lesson == kOpenSublime) jumpToTag(kSublime);
}
