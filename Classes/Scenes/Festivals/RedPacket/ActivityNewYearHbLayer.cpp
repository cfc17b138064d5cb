// The new year's red packets: a page of them for each day.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Festivals/RedPacket/ActivityNewYearHbModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Events/NewYearHbOpenEffect.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/RedPacket/NewPropertyPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

namespace {

// Shows a page of packets for each listed day and lets the player open those that are ready. Each
// info response rebuilds all the pages and then selects the newest day or the one the player was
// on. Opening runs in steps: hbBtnCallback sends the request and keeps the image in opened_,
// onHbOpenCb starts the effect and hides the page, and the events "ShowRedPage" and "RefreshCurHb"
// bring the page back and mark the packet as opened. glowing_ counts the packets that are ready,
// and the festival tip is cleared when the last of them stops glowing.
class ActivityNewYearHbLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onEnter() override {
    ActivityPanel::onEnter();
    observe("ShowRedPage", &ActivityNewYearHbLayer::showPage);
    observe("RefreshCurHb", &ActivityNewYearHbLayer::refreshCurHb);
    // The page may still be hidden from an opening whose event never reached this panel. Before
    // the first response there is no page, and the call does nothing.
    showPage();
  }

 private:
  using Model = ActivityNewYearHbModel;
  using Packet = NewYearAwardListVo;
  static constexpr int kTitle = 1000, kPages = 1001, kPrevious = 1002, kNext = 1003, kGlow = 2000;

  void requestInfo() override {
    model_.ask(this, &ActivityNewYearHbLayer::onNewYearHbInfoCb, &Model::mainInfo, activityId());
  }
  void onNewYearHbInfoCb(Model& model);
  void updateDayLayout(Widget& image, Packet& packet);
  void glow(Widget& image, bool glows);
  void pageBtnCallback(Widget* button);
  void showDay(int day);
  void showPage();
  void hidePage();

  void guizeCallback() {
    constexpr int kRules = 29;
    CommonRulePop::show(kRules);
  }
  void hbBtnCallback(Widget* image);
  void onHbOpenCb(Model& model);
  void refreshCurHb();

  Pending<Model> model_;
  TextView* time_ = nullptr;
  Widget* panel_ = nullptr;
  PageView* pages_ = nullptr;
  // lastListed_ is the last day that has a page, and lastDay_ the last day of the whole event.
  int day_ = 0, newest_ = 0, lastListed_ = 0, lastDay_ = 0;  // days, counted from 0
  int glowing_ = 0;
  Ref<Widget> opened_;  // packet of the open request, or of the running animation
};

const Door newYearDoor{"ActivityNewYearHbLayer", [](int id) { return make<ActivityNewYearHbLayer>(id); }};

bool ActivityNewYearHbLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float upper = layout.getMidLayoutTop(), middle = width() / 2;
  addGround("new_year_bg.jpg");
  add(make<ImageView>("new_year_title2.png"), middle, upper - 132)->setAnchor(0.5f, 1);
  add(make<ImageView>("new_year_title1.png"), middle, areaBottom() + 50);
  add(make<ImageView>("new_year_title3.png"), middle, upper - 257);
  add(make<ImageView>("flip_time_board.png"), middle, upper - 222);
  time_ = add(make<TextView>("", 20.0f), middle, upper - 222);
  panel_ = addLayout("NewYearHbPanel.json", {middle, layout.getMidLayoutSize().height / 2 - 50});
  pages_ = panel_->get<PageView>(kPages);
  // Swiping is off because a change of page has to go through showDay, which keeps day_, the title
  // and the buttons in step.
  pages_->setScrolls(false);
  for (const int tag : {kPrevious, kNext}) panel_->get(tag)->onTap(this, &ActivityNewYearHbLayer::pageBtnCallback);
  auto* rules = add(GmControl::createImageUIButton("btn_text_sm.png"), inBar(560));
  rules->setName("rules");
  rules->onTap(this, &ActivityNewYearHbLayer::guizeCallback);
  return true;
}

void ActivityNewYearHbLayer::onNewYearHbInfoCb(Model& model) {
  time_->setText(model.getDateTime());
  lastDay_ = model.getDayCount() - 1;
  lastListed_ = model.days.count() - 1;
  pages_->removeAll();
  // The kept image and the count belong to the pages just removed. The count must be 0 before
  // updateDayLayout adds the new lights.
  opened_ = {};
  glowing_ = 0;
  for (auto [place, day] : model.days) {
    const Ref<Widget> page = loadLayout("NewYearHbPage.json");
    for (auto [number, packet] : day.awards)
      if (Widget* image = page->widgetByTag(static_cast<int>(number))) updateDayLayout(*image, packet);
    pages_->addPage(page);
  }
  // The model counts days from 1. With five days listed, new day 3 gives 2 and new day 9 gives 4;
  // with none listed the result is 0.
  const int newest = std::clamp(model.getNewDay() - 1, 0, std::max(lastListed_, 0));
  // exchange stores the new value but compares day_ with the old one. A player who was on the
  // newest day moves on with it, and one looking at an earlier day stays there. takeNewVisit() is
  // called in its own statement so that the || below can't skip it.
  const bool isAnew = takeNewVisit(), wasNewest = day_ == std::exchange(newest_, newest);
  const bool follows = isAnew || wasNewest || day_ > lastListed_;
  showDay(follows ? newest : day_);
  pages_->jumpToPage(day_);
}

void ActivityNewYearHbLayer::updateDayLayout(Widget& image, Packet& packet) {
  const int status = packet.getAwardStatus(), vip = packet.getVipLevel();
  image.setName(formatted("packet %d", packet.getId()));
  // The packet travels with its image, so hbBtnCallback and refreshCurHb can get it back from the
  // widget alone.
  image.setUserObject(Ref(&packet));
  image.onTap(this, &ActivityNewYearHbLayer::hbBtnCallback);

  auto* kind = image.get<ImageView>(1001);
  Widget* level = image.get(1003);
  level->setVisible(packet.getAwardType() == 1 && vip > 0);
  if (auto* digits = dynamic_cast<TextTarget*>(level)) digits->setText(std::to_string(vip));
  if (packet.getAwardType() == 1) kind->load(vip > 0 ? "new_year_img3.png" : "new_year_img1.png");
  if (packet.getAwardType() == 2) kind->load("new_year_img2.png");

  if (status >= Packet::ToCome && status <= Packet::Missed) {
    // A status below Ready takes the picture of Ready and can be tapped too. Only the glow tells
    // them apart, as it tests the real status.
    const int look = std::max(status, static_cast<int>(Packet::Ready));
    if (auto* picture = as<ImageView>(&image)) picture->load(formatted("new_year_hb%d.png", look));
    image.get<ImageView>(1002)->load(formatted("new_year_state%d.png", look));
    image.setTouchable(look == Packet::Ready);
  }
  glow(image, status == Packet::Ready);
}

void ActivityNewYearHbLayer::glow(Widget& image, bool glows) {
  Node* light = image.child(kGlow);
  // Acts only on a change, so repeated calls for the same packet don't distort glowing_.
  if (glows == (light != nullptr)) return;
  if (glows) {
    const Ref<Armature> armature = freshArmature("newHbAnim");
    armature->setScale(1.1f);
    armature->play("anim", true);
    image.addNode(armature, 0, 0, 0, kGlow);
    ++glowing_;
    return;
  }
  light->remove();
  // With two packets glowing, the first one opened leaves 1 and the tip stays; the second leaves 0
  // and the tip is cleared.
  if (--glowing_ > 0) return;
  TipUtil::getInstance()->setFestStatus(0);
}

// ---- days

void ActivityNewYearHbLayer::pageBtnCallback(Widget* button) {
  const int day = day_ + (button->tag() == kNext ? 1 : -1);
  if (day > lastListed_) return void(CommonTip::show(texts::activity("new_year_hb_tip")));
  if (day < 0) return;
  showDay(day);
  pages_->scrollToPage(day);
}

// Future days are not listed yet. The button for the next day then shows a message.
void ActivityNewYearHbLayer::showDay(int day) {
  // Only the title and the buttons change here; the callers move the pages. With seven days, three
  // of them listed, day 2 leaves the next button dark but tappable, and day 6 turns it off
  // entirely.
  day_ = day;
  panel_->get<ImageView>(kTitle)->load(formatted("new_year_day%d.png", day + 1));
  panel_->get(kPrevious)->setEnabled(day > 0);
  panel_->get(kNext)->setTouchable(day < lastDay_);
  panel_->get(kNext)->setBright(day < lastDay_ && day < lastListed_);
}

void ActivityNewYearHbLayer::showPage() {
  if (Widget* page = pages_->page(day_)) page->setVisible(true);
}
void ActivityNewYearHbLayer::hidePage() {
  if (Widget* page = pages_->page(day_)) page->setVisible(false);
}

// ---- packets

void ActivityNewYearHbLayer::hbBtnCallback(Widget* image) {
  const auto* packet = as<Packet>(image->userObject());
  if (!packet) return;
  if (user().teamInfo.getVip() < packet->getVipLevel())
    return void(Pop::show<NewPropertyPop>(texts::activity("new_year_hb_tip1", packet->getVipLevel()), packet->propDic,
                                          NewPropertyPop::RechargeAndOk,
                                          PopCallback(this, &ActivityNewYearHbLayer::goToRecharge)));
  // opened_ changes only if ask() returns true, so a refused tap can't replace the packet of an
  // open request.
  if (model_.ask(this, &ActivityNewYearHbLayer::onHbOpenCb, &Model::hbOpen, activityId(), packet->getId()))
    opened_ = Ref(image);
}

void ActivityNewYearHbLayer::onHbOpenCb(Model& model) {
  gainGoods(model.awardDic);
  // opened_ stays set after this, because refreshCurHb still needs it.
  NewYearHbOpenEffect::showOpenEffect(model.awardDic, opened_->toWorld(opened_->size().middle()));
  hidePage();
}

void ActivityNewYearHbLayer::refreshCurHb() {
  // Moving the image out empties opened_, so a repeated event, or one that comes after the pages
  // were rebuilt, does nothing.
  const Ref<Widget> image = std::move(opened_);
  auto* packet = image ? as<Packet>(image->userObject()) : nullptr;
  if (!packet) return;
  // The status is changed in the packet itself, so the redraw removes the glow and the tap without
  // a new request.
  packet->setAwardStatus(Packet::Opened);
  updateDayLayout(*image, *packet);
}

}  // namespace
