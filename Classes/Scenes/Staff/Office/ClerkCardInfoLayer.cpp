/*
 * Builds the page of one clerk from top to bottom and promotes an owned clerk by one star. init
 * stacks the board, the description and the progress, each starting at the y where the part above
 * it ends, and showClerk then fills in the values. clerk_ is a copy, which onEnter and evolveCb
 * renew from the club's record. busy_ is set while the animation of a promotion plays, and holds
 * back the page's buttons until promotionShown clears it.
 */
#include "Scenes/Staff/Office/ClerkCardInfoLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Scenes/Staff/Office/ThreePartLabel.h"
#include "Scenes/Staff/Shared/StaffPage.h"
#include "Util/Team/UserData.h"

namespace {

// Passes no button choice, so a card opened through this door has neither the select nor the
// promote button.
const Door clerkCardDoor{"ClerkCardInfoLayer",
                         [](const ConfigClerkItem& item) { return make<ClerkCardInfoLayer>(item.clerkVo); }};

// The number is stored under the level to be reached: a clerk with 2 stars asks for level 3.
// Callers rule out the highest level first.
int cardsForNextLevel(const ClerkInstanceVo& clerk) {
  return ManagerData::getInstance()->getNeedNumByLevel(clerk.getStar() + 1);
}

// Adds a heading, and returns the height of its picture.
float addClerkHeading(Node& to, const char* picture, float top) {
  Sprite* heading = to.add(make<Sprite>(picture), 0, top);
  // Hangs the picture from its top left corner, so that "top" is its upper edge and "top" minus
  // the returned height its lower one.
  heading->setAnchor(0, 1);
  return heading->height();
}

}  // namespace

void ClerkCardInfoLayer::open(const ClerkInstanceVo& clerk, ClerkCardButtons buttons) {
  LayerController::getInstance()->pushSubLayer(make<ClerkCardInfoLayer>(clerk, buttons));
}

ClerkCardInfoLayer::ClerkCardInfoLayer(const ClerkInstanceVo& clerk, ClerkCardButtons buttons)
    : clerk_(clerk), buttons_(buttons) {}

bool ClerkCardInfoLayer::init() {
  setUp("info_bkg_new.jpg", "zyxq");
  const float y = addDescription(addBoard());
  // Without status 1 head_ stays null and the select and promote buttons are not made, even if
  // buttons_ asks for them.
  if (clerk_.getStatus() == 1) addProgress(y);
  showClerk();
  return true;
}

float ClerkCardInfoLayer::addBoard() {
  constexpr float kColumn = 260, kLine = 28;
  Sprite* board = add(make<Sprite>("info_bkg1.png"));
  board->setPosition(320, top() - board->height() / 2);
  card_ = board->add(make<ClerkBigItem>(), 135, 220);

  addFromLeft(*board, make<Sprite>("mana_clerk_info_title1.png"), {kColumn, board->height() - 40});
  float y = board->height() - 80;
  // Each level takes one line, 28 below the last: level 3 lies at the board's height minus 80
  // minus 56.
  for (int level = 1; level <= clerk_.getMaxLevel(); ++level, y -= kLine)
    board->add(make<ThreePartLabel>(16.0f, colors::green), kColumn, y)
        ->setTexts(texts::manager("clerkyewu2", level) + clerk_.getAddDesc1(), clerkBonusText(clerk_, level),
                   clerk_.getAddDesc2());
  addFromLeft(*board, make<Sprite>("mana_clerk_info_title4.png"), {kColumn, 120});
  addFromLeft(*board, make<Label>(clerk_.getAddCondition(), 16.0f), {kColumn, 80});
  addFromLeft(*board, make<Label>(texts::manager("clerkzhiwei") + clerk_.getPositionName(), 18.0f, colors::yellow),
              {20, 30});
  board
      ->add(GmControl::createButton("newcard_info_chanchu_1t.png", "newcard_info_chanchu_2t.png",
                                    {this, &ClerkCardInfoLayer::chanchuBtnCallback}),
            215, 30)
      ->setName("origin");
  return top() - board->height();
}

float ClerkCardInfoLayer::addDescription(float y) {
  constexpr Size kView{600, 110};
  // The 120 is the view's height of 110 plus a gap of 10. From y = 500, a heading 40 high leads to
  // 340.
  y -= addClerkHeading(*this, "mana_clerk_info_title2.png", y) + 120;
  auto* view = add(make<ListView>(), 10, y);
  view->setSize(kView);
  auto words = make<TextView>(clerk_.getDesc(), 20.0f);
  // The width is fixed and the height is left to the text. This must be set before height() is
  // read below, because the panel takes its size from it.
  words->setArea({kView.width, 0});
  words->setAnchor(0, 0);
  view->append(make<Panel>(kView.width, words->height()))->add(words);
  return y;
}

void ClerkCardInfoLayer::addProgress(float y) {
  // Takes off just half the heading's height, so the offsets below count from the middle of the
  // picture.
  y -= addClerkHeading(*this, "mana_clerk_info_title3.png", y) / 2;
  head_ = add(make<ClerkSmallItem>(), 96, y - 90);
  level_ = add(make<ThreePartLabel>(18.0f, colors::white), 160, y - 50);
  bonus_ = add(make<ThreePartLabel>(18.0f, colors::green), 160, y - 78);
  cards_ = add(make<ThreePartLabel>(18.0f, colors::yellow), 160, y - 106);
  nextBonus_ = add(make<ThreePartLabel>(18.0f, colors::green), 160, y - 134);
  if (buttons_.select)
    addBarButton(*this, GmControl::createImageButton("btn_text_xuanze.png", {this, &ClerkCardInfoLayer::okBtnCallback}),
                 560)
        ->setName("select");
  if (buttons_.promote)
    addBarButton(*this, GmControl::createTextButton("jinjie", {this, &ClerkCardInfoLayer::jinjieBtnCallback}), 320);
}

void ClerkCardInfoLayer::showClerk() {
  card_->setConfigData(clerkItemOf(clerk_));
  // The four labels are made together with head_, so this one test covers them too.
  if (!head_) return;
  const int star = clerk_.getStar();
  head_->setConfigData(clerkItemOf(clerk_), true, true);
  level_->setTexts(texts::manager("clerkinfotip1"), texts::manager("clerklevel", star));
  bonus_->setTexts(texts::manager("clerkinfotip2") + clerk_.getAddDesc1(), clerkBonusText(clerk_, star),
                   clerk_.getAddDesc2());
  // Returns before the next level is looked up, since there is no level beyond the highest. Below
  // it, 3 cards held and 5 needed are shown as "3/5".
  if (star >= clerk_.getMaxLevel()) {
    cards_->setTexts(texts::manager("clerkinfotip3"), "max/max");
    return nextBonus_->setTexts(texts::manager("clerkinfotip4") + texts::manager("clerkinfotip5"), "");
  }
  cards_->setTexts(texts::manager("clerkinfotip3"), formatted("%d/%d", clerk_.getCurNum(), cardsForNextLevel(clerk_)));
  nextBonus_->setTexts(texts::manager("clerkinfotip4") + clerk_.getAddDesc1(), clerkBonusText(clerk_, star + 1),
                       clerk_.getAddDesc2());
}

void ClerkCardInfoLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
  // Stars and cards may have changed while another page was on top. Without the promote button, or
  // if the club has no such clerk, the data given to the constructor stays.
  const ClerkInstanceVo* own = buttons_.promote ? user().managerDic.at(clerk_.getClerkId()) : nullptr;
  if (!own) return;
  clerk_ = *own;
  showClerk();
}

void ClerkCardInfoLayer::leftItemCb(Object* sender) {
  if (!busy_) SubLayer::leftItemCb(sender);
}

void ClerkCardInfoLayer::jinjieBtnCallback() {
  const ClerkInstanceVo* own = user().managerDic.at(clerk_.getClerkId());
  if (busy_ || !own) return;
  // Judged by the club's record and not by the copy in clerk_. The highest level has to be ruled
  // out before cardsForNextLevel is asked.
  if (own->getStar() >= own->getMaxLevel())
    CommonTip::show(texts::manager("clerktip4"));
  else if (own->getCurNum() < cardsForNextLevel(*own))
    CommonTip::show(texts::manager("clerktip3"));
  else
    promotion_.ask(this, &ClerkCardInfoLayer::evolveCb, &ManagerModel::upgradeClerk, clerk_.getClerkId());
}

void ClerkCardInfoLayer::evolveCb(ManagerModel& model) {
  ClerkInstanceVo* own = user().managerDic.at(clerk_.getClerkId());
  if (!own) return;
  // The answer supplies the cards that are left, while the star is counted up here.
  own->setCurNum(model.getCurNum());
  own->setStar(own->getStar() + 1);
  clerk_ = *own;
  showClerk();
  // A clerk without a position is skipped. The star is already raised at this point, so the
  // department is applied with the new level.
  if (own->getCurPosition() > 0) applyDepartment(own->getDepartment());
  // Set before the animation starts, because its end clears the flag; set afterwards, it could
  // stay true and block the page.
  busy_ = true;
  AnimateCommon::show({"promote_jin.png", "promote_jie.png", "promote_cheng.png", "promote_gong.png"},
                      {this, &ClerkCardInfoLayer::promotionShown});
}

void ClerkCardInfoLayer::okBtnCallback() {
  if (busy_) return;
  LayerController::getInstance()->popSubLayer();
  // The notification carries no clerk, so the receiver has to know whose card was open.
  notifications::post(kClerkSelectNotify);
}

void ClerkCardInfoLayer::chanchuBtnCallback() {
  if (!busy_) PlayerOutPutPop::show(texts::card("chanchu"), clerk_.getRoad());
}
