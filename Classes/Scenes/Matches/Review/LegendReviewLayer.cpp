/*
 * Builds the screen once in init() and fills it again from a reply each time it is entered.
 * onEnter() asks for the main record, and mainInfoCb() keeps it in info_, from which the prices,
 * counts, badges and remaining time are shown. A tap on one of the two entry buttons leads, after
 * a question if the other run is under way, to a second request whose reply opens the run's map.
 * On leaving, the panel is shrunk to nothing, so that it can grow again with new data.
 */
#include "Scenes/Matches/Review/LegendReviewLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Items/BadgeInfo.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Review/ReviewSectionLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

const Door reviewDoor{"LegendReviewLayer", [](int) { return make<LegendReviewLayer>(); }};

// The place of a badge is added to both tags: place 2 has its slot at 302 and its name at 402.
constexpr int kBadgeSlots = 3, kFirstSlot = 300, kFirstBadgeName = 400;  // tags of widgets
constexpr Color kReviewYellow{255, 255, 0};

}  // namespace

bool LegendReviewLayer::init() {
  const Vec middle = size().middle();
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom();
  add(make<Sprite>("legendreview_bg.jpg"), middle, -2);
  addBackBar(*this);
  add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &LegendReviewLayer::guizeBtnCallback}),
      Vec{581, middle.y + 400}, 2);
  add(GmControl::createImageButton("btn_text_znqsc.png", {this, &LegendReviewLayer::storeBtnCallback}),
      Vec{560, bottom() - 48}, 2);
  panel_ = addLayout("reviewEntries.json", {middle.x, foot + 240});
  primary_ = addEntry("primary", "chuji", 250);
  senior_ = addEntry("senior", "gaoji", 520);

  add(make<ImageView>("legendreview_line.png"), middle.x, middle.y + 400);
  timer_ = add(make<CommonTimer>(), middle.x, middle.y + 415);
  timer_->setColor(kReviewYellow);
  timer_->setTimeFontSize(20);
  timer_->setCustomFormat(texts::activity("huodongtime"), CommonTimer::Days);
  left_ = add(make<TextView>("", 20.0f, kReviewYellow), middle.x, foot + 90);
  // addOwned() creates the items that showOwned() fills and places, so this order matters. Until
  // the first reply, the counts come from the empty record that info_ starts with.
  addOwned();
  showOwned();
  return true;
}

// Both labels stand on the same spot, since showEntry() makes at most one of them visible.
LegendReviewLayer::Entry LegendReviewLayer::addEntry(const char* name, const char* word, float priceX) {
  const Entry entry{word, panel_->get<Button>(name),
                    panel_->addNode(make<LabelCoin>("", 20.0f, Currency::ReviewTicket), priceX, 55),
                    panel_->addNode(make<LabelCoin>("", 20.0f, Currency::Diamond), priceX, 55)};
  entry.button->onTap(this, &LegendReviewLayer::gotoBtnCallback);
  entry.tickets->setName(formatted("%s tickets", name));
  entry.diamonds->setName(formatted("%s diamonds", name));
  return entry;
}

void LegendReviewLayer::addOwned() {
  const float y = bottom() + 15;
  add(make<TextView>(texts::activity("legend_review_curhas"), 20.0f, kReviewYellow), 10, y)->setAnchor(0, 0.5f);
  tickets_ = add(make<RioGoldItem>("stars_ticket1.png"), 120, y);
  // The 0 is provisional: showOwned() moves this item and the next one behind the tickets.
  diamonds_ = add(make<RioGoldItem>("diamond.png"), 0, y);
  coins_ = add(make<RioGoldItem>("stars_zncoin.png"), 0, y);
}

void LegendReviewLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &LegendReviewLayer::mainInfoCb, &LegendReviewModel::mainInfo);
}

void LegendReviewLayer::onExit() {
  // Keeps the old prices and badges out of sight on the next entry: the panel stays at scale 0
  // until mainInfoCb() lets it grow.
  panel_->setScale(0);
  SubLayer::onExit();
}

void LegendReviewLayer::mainInfoCb(LegendReviewModel& model) {
  // Must be set first, because showEntry() and showOwned() read their counts from it.
  info_ = model.mainInfoVo;
  panel_->get<TextView>("bonus")->setText(texts::activity("legend_review_add", info_->getAwardAdd(), "%"));
  showEntry(primary_, info_->getPriCouNum(), info_->getPriDiaNum(), info_->getPriContin() != 0);
  showEntry(senior_, info_->getSenCouNum(), info_->getSenDiaNum(), info_->getSenContin() != 0);
  timer_->setLeftTime(info_->getRemaining());
  showOwned();
  for (int place = 0; place < kBadgeSlots; ++place)
    if (LRBadgeVo* badge = info_->badgeList.at(place)) showBadge(place, *badge);
  panel_->run(act::scaleTo(0.3f, 1));
}

// A run that is under way gets the "jixu" picture and no price. Otherwise the price is in tickets
// if the user has enough of them, and in diamonds if not: with 3 tickets owned, a price of 2 shows
// the ticket label, a price of 5 the diamond label.
void LegendReviewLayer::showEntry(const Entry& entry, int tickets, int diamonds, bool underWay) {
  const std::string picture = formatted("legendreview_%s_bt", underWay ? "jixu" : entry.word);
  entry.button->load(picture + "1.png", picture + "2.png", picture + "1.png");
  const bool hasTickets = info_->getCouponNum() >= tickets;
  entry.tickets->setText(std::to_string(tickets));
  entry.tickets->setVisible(!underWay && hasTickets);
  entry.diamonds->setText(std::to_string(diamonds));
  entry.diamonds->setVisible(!underWay && !hasTickets);
}

void LegendReviewLayer::showOwned() {
  left_->setText(texts::activity("legend_review_leftcount", info_->getFightNum()));
  // The tickets keep their position and the others follow, each after the width of the one before,
  // but at least 80, plus 10. With the tickets at 120, a width of 60 puts the diamonds at 210, and
  // a width of 95 puts them at 225.
  float x = tickets_->position().x;
  for (const auto& [item, count] : {std::pair(tickets_, info_->getCouponNum()),
                                    {diamonds_, user().teamInfo.getDiamond()},
                                    {coins_, info_->getZnb()}}) {
    // The number goes in first, so that itemWidth() measures the item with its new count.
    item->setNum(count);
    item->setX(x);
    x += std::max(80.0f, item->itemWidth()) + 10;
  }
}

void LegendReviewLayer::showBadge(int place, LRBadgeVo& entry) {
  const auto badge = make<BadgeVo>();
  BadgeInfo::getInstance()->getBadgeInfoById(entry.getId(), *badge);
  // With a status other than 1 the slot stays as it is, without a tap handler.
  if (badge->getStatus() != 1) return;
  Widget* slot = panel_->get(kFirstSlot + place);
  // The slot keeps the badge for badgeTouchedCallback(), which reads the name and the description
  // from it.
  slot->setUserObject(badge);
  slot->onTap(this, &LegendReviewLayer::badgeTouchedCallback);
  auto* icon = slot->get<ImageView>("icon");
  icon->load(formatted("ho_badge%d.png", badge->getId()));
  icon->setGrey(entry.getStatus() == 1);
  panel_->get<TextView>(kFirstBadgeName + place)->setText(badge->getName());
  if (entry.getIsFirst() == 1)
    slot->get("shine")->run(act::sequence(
        {act::delay(0.4f), act::moveTo(0.5f, {112, 112}), act::delay(0.2f), act::moveTo(0.5f, {-10, -10})}));
}

// ---- touches

void LegendReviewLayer::gotoBtnCallback(Widget* button) {
  // Both entry buttons share this handler. The 0 or 1 found here is also the argument of the
  // request.
  const int isSenior = button == senior_.button;
  // Looks only at the run that was not tapped. If the senior button is tapped while the primary
  // run is under way, the user is asked first; if the primary run is not under way, the request
  // goes out at once.
  const bool endsTheOther = (isSenior ? info_->getPriContin() : info_->getSenContin()) == 1;
  if (!endsTheOther) return requestSectionInfo(isSenior);
  CsCommonPop::show({}, texts::activity("legend_review_change_tip"),
                    {this, &LegendReviewLayer::requestSectionInfo, isSenior});
}

void LegendReviewLayer::requestSectionInfo(int isSenior) {
  request_.send(this, &LegendReviewLayer::sectionInfoCb, &LegendReviewModel::sectionInfo, isSenior);
}

void LegendReviewLayer::sectionInfoCb(LegendReviewModel& model) {
  // A failure has been shown by then, and there is no run to open.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Elsewhere)) return;
  LayerController::getInstance()->pushSubLayer(make<ReviewSectionLayer>(model.sectionVo));
}

void LegendReviewLayer::badgeTouchedCallback(Widget* slot) {
  const auto* badge = as<BadgeVo>(slot->userObject());
  CardPackageInfo::show(badge->getName(), badge->getDesc(), 3);
}

void LegendReviewLayer::guizeBtnCallback() { CsImagePop::show("legendreview_guize.png"); }
void LegendReviewLayer::storeBtnCallback() { openScreen("StarsStoreLayer"); }
