/*
 * Runs a list of facilities whose goods are finished by a timer. A derived class sends the
 * requests and turns the loaded facilities into items through takeList() and addItem(); the
 * responses come back to listCb() and operateCb(). Between responses the page counts on by itself:
 * updateTimer() ticks the items each second and repaints the rows. A tap goes through btnClicked()
 * to operate(), and sent_ keeps the order so that operateCb() knows how to read the response.
 */
#include "Scenes/Grounds/Facility/FacilityLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr float kFirstCountX = 79;

}  // namespace

bool FacilityLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop(), foot = layout.getMidLayoutBottom(),
              counts = layout.getOffsetBottom() + 95;
  auto* ground = add(make<ImageView>(kind_.background), width() / 2, height());
  ground->setAnchor(0.5f, 1);
  ground->setTouchable(true);
  rows_ = addRows("facilityRow.json", {this, &FacilityLayer::showItem});
  rows_->setName("facilities");
  rows_->setBounces(false);
  rows_->setPosition(0, foot + 45);
  // The list starts at foot + 45 and ends at head - 65, which leaves the space above it to the
  // title.
  rows_->setSize(640, head - foot - 65 - 45);
  rows_->onButton("action", this, &FacilityLayer::btnClicked);
  add(GmControl::createUITitle(kind_.title), 320, head - 30)->setTouchable(true);
  add(make<Sprite>("pc_mask.png"), width() / 2, foot + 13);
  add(make<TextView>(texts::infirmary("facilitytext3"), 18.0f), 30, counts)->setAnchor(0, 0.5f);
  // The labels all start at the same x; showCounts() below spreads them out, as it knows the width
  // of each number.
  for (const auto& goods : kind_.counted) {
    counts_.push_back(add(make<LabelCoin>("0", 18.0f, goods.icon), kFirstCountX, counts));
    counts_.back()->setName(formatted("held %d", goods.id));
    counts_.back()->setColor(colors::white);
  }
  showCounts();
  addBackBar(*this, 1);
  return true;
}

void FacilityLayer::onEnter() {
  SubLayer::onEnter();
  // The observer and the timer are set up before the early return, because they are needed at
  // every entry, also when nothing has to be loaded.
  observe("updatefacilitynum", &FacilityLayer::notifyUpdateFacNum);
  scheduleUntilExit(1, &FacilityLayer::updateTimer);
  // The numbers of all counted goods are asked for in one call, so the last one is tested for the
  // whole group. If either the list or the numbers are out of date, both are loaded again.
  if (!loadedState_.isOld() && held_.knows(kind_.counted.back().id)) return;
  std::vector<int> ids;
  for (const auto& goods : kind_.counted) ids.push_back(goods.id);
  held_.ask(ids, {this, &FacilityLayer::showCounts});
  requestList();
}

void FacilityLayer::listCb(FacilityModel& model) {
  // A failed load keeps the items already shown and does not renew the stamp.
  if (CommonTip::showFailure(model)) return;
  // takeList() appends through addItem(), so without this a reload would show each facility twice.
  items_.clear();
  takeList(model.facilities);
  rows_->setCount(items_.size());
  loadedState_.note();
}

// The facility brings the seconds that are left; the time passed here turns them into a finish
// time on the game clock.
void FacilityLayer::addItem(const InfimaryPkgVo& facility, const FacilityItem::Rate& rate) {
  items_.emplace_back(facility, rate, serverNow());
}

// With "roomtime%d", facility 3 gives "roomtime3". Creating and removing a countdown must both
// take the name from here, or the removal would miss it.
std::string FacilityLayer::eventOf(const InfimaryPkgVo& facility) const {
  return formatted(kind_.event, facility.getFacId());
}

void FacilityLayer::watch(const InfimaryPkgVo& facility) const {
  if (facility.getFacId() > 0) TipUtil::getInstance()->createTimeEvent(eventOf(facility), facility.getMakeTime());
}

void FacilityLayer::showItem(Widget& row, size_t index) {
  const FacilityItem& item = items_[index];
  const bool opened = item.getFacStatus() != FacilityItem::kLocked, tinted = !opened && kind_.closedIsTinted;
  row.get<ImageView>("frame")->load(opened ? "propertybkg000.png" : "cu_add.png");
  row.get<ImageView>("icon")->load(formatted("%d.png", kind_.counted.front().id));
  // Rows are repainted again and again, so the white is set explicitly; otherwise a tint would
  // stay after the facility has opened.
  for (const char* part : {"ground", "frame"}) row.get(part)->setColor(tinted ? Color{175, 175, 175} : colors::white);
  row.get("lock")->setVisible(tinted);
  row.get("closed")->setVisible(!opened && !tinted);
  row.get("open")->setVisible(opened);
  if (opened)
    showRun(*row.get("open"), item);
  else
    row.get<TextView>("opens")->setText(texts::infirmary("facilityopen", item.getOpenLevel()));
}

void FacilityLayer::showRun(Widget& open, const FacilityItem& item) {
  // Independent of the status: a ready facility may already count its next run. It then shows the
  // timer together with the claim button, but no price.
  const bool counting = item.finishTime && item.getMakeTime() >= 0;
  const bool producing = item.getFacStatus() == FacilityItem::kProducing,
             ready = item.getFacStatus() == FacilityItem::kReady;
  open.get<TextView>("title")->setText(texts::infirmary(kind_.goodsName));
  open.get<TextView>("count")->setText(
      texts::infirmary("facilitytext2", std::max(0, item.getCurNum()), item.getMaxNum()));

  auto* button = open.get<Button>("action");
  if (producing)
    button->load("fc_getnow_1t.png", "fc_getnow_2t.png");
  else if (ready)
    button->load("lingqu001_1t.png", "lingqu001_2t.png");
  else
    button->load("cu_start_1t.png", "cu_start_2t.png", "cu_start_3t.png");
  button->setEnabled((producing || ready) && item.getFacId() > 0);

  auto* caption = open.get<TextView>("caption");
  auto* timer = open.get<PictureTextView>("timer");
  const long long left = item.getMakeTime();
  caption->setText(texts::infirmary("facilitytext4"));
  caption->setVisible(counting);
  timer->setVisible(counting);
  // Depends on the width of the caption's current text, so it follows setText().
  timer->setX(caption->position().x + caption->width() + 2);
  if (counting) timer->setText(clockText(left));

  auto* price = open.find<LabelCoin>("price");
  // The price label is not part of the layout. It is added at the row's first showing and found by
  // its name afterwards, so that repaints don't pile up labels.
  if (!price) (price = open.addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond)))->setName("price");
  price->setColor(colors::white);
  price->setText(std::to_string(item.price()));
  // Keeps the price centred on x 230: a label 60 wide is put at 200. The text must be set before
  // its width is read.
  price->setPosition(230 - price->width() / 2, -40);
  price->setVisible(counting && producing);
}

// The page's own count ends the run, so the facility's countdown is dropped and the dot set
// directly. The rows are repainted even when no run has ended, because the seconds left have
// changed.
void FacilityLayer::updateTimer() {
  for (FacilityItem& item : items_) {
    if (!item.tick(serverNow())) continue;
    TipUtil::getInstance()->removeTimeEvent(eventOf(item));
    kind_.setDot(1);
  }
  rows_->refresh();
}

void FacilityLayer::btnClicked(size_t index) {
  const FacilityItem& item = items_[index];
  const auto operation = item.getFacStatus() == FacilityItem::kReady       ? FacilityModel::kClaim
                         : item.getFacStatus() == FacilityItem::kProducing ? FacilityModel::kSpeedUp
                                                                           : FacilityModel::kStart;
  // Kept only if the request went out. A tap that sends nothing must not change the order by which
  // operateCb() reads a response still under way.
  if (operate(operation, item.getFacId())) sent_ = operation;
}

void FacilityLayer::operateCb(FacilityModel& model) {
  // The server may have carried out the order, so the list is loaded again at the next entry.
  if (CommonTip::showFailure(model)) return loadedState_.doubt();
  // The response names its facility by id, not by row, so the item is looked up by that id.
  FacilityItem& item = *std::ranges::find(items_, model.getFacilityId(), &FacilityItem::mFacId);
  // The start of a run only needs its length. Speeding up and claiming share the other branch,
  // since both hand over the goods.
  if (sent_ == FacilityModel::kStart) {
    item.setCurNum(0);
    item.startRun(model.getMakeTime(), serverNow());
    watch(item);
  } else {
    lingquHandle(item, model);
  }
  rows_->refresh();
}

// Empties the facility and, if the response brings a time for the next run, starts it, which also
// turns the status from ready back to producing.
void FacilityLayer::lingquHandle(FacilityItem& item, const FacilityModel& model) {
  item.setCurNum(0);
  TipUtil::getInstance()->removeTimeEvent(eventOf(item));
  if (model.getMakeTime() > 0) item.startRun(model.getMakeTime(), serverNow());
  // Sent only if the response has the new number. This page observes the notice itself, so
  // notifyUpdateFacNum() updates the count below the list.
  if (model.propNum) notifications::post("updatefacilitynum", *model.propNum);
  // Takes the number of ready facilities from the response, so the dot can stay while others still
  // wait to be claimed.
  kind_.setDot(model.getReadyCount());
  CommonTip::show(texts::infirmary("lingqu_tip"));
}

// The notice carries a number without an id; it belongs to the first counted goods, those that the
// facilities make.
void FacilityLayer::notifyUpdateFacNum(int held) {
  held_.set(kind_.counted.front().id, held);
  showCounts();
}

void FacilityLayer::showCounts() {
  float x = kFirstCountX;
  // Each label starts 10 after the end of the one before: with a first number 50 wide at x 79, the
  // second is at 139. A longer number thus pushes the next label on.
  for (size_t index = 0; index < counts_.size(); ++index) {
    counts_[index]->setText(std::to_string(held_[kind_.counted[index].id]));
    counts_[index]->setX(x);
    x += counts_[index]->width() + 10;
  }
}
