/*
 * Shows notices in a scrolling list and leads from them to other screens. init() builds the frame
 * and passes each notice to the virtual addNotice(), so that a derived class can lay it out
 * differently with the same helpers. A notice's jump number travels as the tag of its button to
 * goBtnCallback(), and goTo() turns it into a screen or a main tab. The two arrows depend on the
 * list's content and position, so showArrows() must run after either has changed.
 */
#include "Scenes/Start/Notices/NewAffichePop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "engine/ui/scroll.h"

namespace {

const Door newAffichePopDoor{"NewAffichePop", [](int) { return Ref<Layer>(make<NewAffichePop>()); }};

void goTo(int jump) {
  // By the number of the jump, from 1. Without a screen, the argument is a main tab.
  constexpr struct {
    const char* screen;
    int argument;
  } kPlaces[] = {{"", 2},
                 {"", 3},
                 {"NewReinforceLayer", 0},
                 {"EquipReinforceLayer", 0},
                 {"FriendLayer", 100},
                 {"", 29},
                 {"ActivityZanzhushangLayer", 0},
                 {"StoreGoodsPanel", 0},
                 {"ActivityShootingGameTwo", 0},
                 {"ActivityBashenLayer1", 0},
                 {"NewReinforceLayer", 1}};
  // Keeps the index inside the table of 11 places, so the upper limit must grow with it. Other
  // numbers do nothing.
  if (jump < 1 || jump > 11) return;
  // This place belongs to an activity, so it opens only while that activity runs.
  if (jump == 10 && !ActivityUtil::getInstance()->isOpen(1)) return void(CommonTip::show(texts::activity("notOpen")));
  // Jump 1 reads entry 0, which has no screen and leads to tab 2. Jumps 3 and 11 open the same
  // screen with the arguments 0 and 1.
  const auto& [screen, argument] = kPlaces[jump - 1];
  if (*screen)
    openScreen(screen, argument);
  else
    goToTab(argument);
}

}  // namespace

NewAffichePop::NewAffichePop() : NewAffichePop(user().noticeListDic) {}

NewAffichePop::NewAffichePop(const Dictionary<LoginNoticeVo>& notices) : notices_(notices) {}

bool NewAffichePop::init() {
  if (!setUp({.board = "affichepop.png"})) return false;
  Node& pop = *board();
  const float middle = pop.width() / 2;
  auto* host = addWidgets(pop);
  list_ = host->add(make<ListView>(), middle - 244.5f, 15);
  list_->setSize(489, 676);
  list_->setMargin(6);
  list_->onScroll(this, &NewAffichePop::showArrows);
  upper_ = pop.add(make<Sprite>("affichetop.png"), middle, 15 + 676 + 10);
  lower_ = pop.add(make<Sprite>("affichetop.png"), middle, 5);
  lower_->setFlip(false, true);
  addButton("signinclose.png", "signinclose.png", pop.width() - 14, pop.height() - 8,
            {this, &NewAffichePop::cancelCallback})
      ->setName("close");
  // Done here and not in the constructor, where a virtual call wouldn't reach the addNotice() of a
  // derived class.
  for (auto [id, notice] : notices_) addNotice(notice);
  showArrows();
  return true;
}

void NewAffichePop::addNotice(const LoginNoticeVo& notice) {
  auto text = make<Label>(notice.getDesc(), 20.0f, Size{489, 0}, Align::Left);
  // The title takes 55 above the text and 10 stay free below it, with 55 more for a button. A text
  // 100 high with a button makes an item of 220.
  const float height = text->height() + 65 + (notice.getJump() ? 55.0f : 0.0f);
  auto* item = addItem(notice, height);
  item->addNode(text, 0, height - 55)->setAnchor(0, 1);
  if (notice.getJump()) addGoButton(*item, notice.getJump(), 30);
}

Panel* NewAffichePop::addItem(const LoginNoticeVo& notice, float height) {
  auto* item = list_->append(make<Panel>(489.0f, height));
  item->addNode(make<Label>(notice.getTitle(), 30.0f, Color{255, 205, 0}), 244.5f, height - 33)->setAnchor(0.5f, 0.5f);
  item->addNode(make<Sprite>("affiche_line.png"), 244.5f, height - 3);
  return item;
}

void NewAffichePop::addGoButton(Panel& on, int jump, float y) {
  auto* button = on.addNode(GmControl::createButton("qukan000_1t.png", "qukan000_2t.png", "",
                                                    {this, &NewAffichePop::goBtnCallback}, buttonPriority() - 1),
                            244.5f, y);
  button->setTag(jump);
  button->setName(formatted("go %d", jump));
}

void NewAffichePop::showArrows() {
  const float percent = list_->percent();
  // The half unit absorbs rounding, so that content which just fills the list doesn't count as
  // longer. The half percent below does the same for both ends.
  const bool longer = list_->innerSize().height > list_->height() + 0.5f;
  upper_->setVisible(longer && percent > 0.5f);
  lower_->setVisible(longer && percent < 99.5f);
}

void NewAffichePop::goBtnCallback(Control* button) {
  // The pop closes afterwards in any case, even if the number leads nowhere or the activity isn't
  // open.
  goTo(button->tag());
  close();
}

void NewAffichePop::cancelCallback() {
  // Posted only by the close button. Leaving through a notice's button doesn't send it.
  notifications::post("HomeNotifyClanOpen");
  close();
}
