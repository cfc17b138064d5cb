/*
 * Shows the recruit events of the team, for the leading coach or for a member, depending on kind_.
 * Each entry to the page requests the events, and the reply refills the rows, the count and the
 * empty picture. From a row the coach cancels an event or views its offers, while a member offers
 * a card of his own; these lists and the page behind the main button open as sub-layers on top.
 */
#include "Scenes/Squads/EuroRecruit/RecruitEventsPage.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Squads/EuroRecruit/CsPrePareList.h"
#include "Scenes/Squads/EuroRecruit/CsPrepareCoachRecruitGuide.h"
#include "Scenes/Squads/EuroRecruit/LentLists.h"
#include "Util/Team/UserData.h"

// Each kind gives, in order, whether the user leads, the stem of the main button's pictures, the
// picture for no events, and the height of the count line above the foot.
const RecruitEventsKind kCoachEvents{true, "cseu_pre_btn10", "cseu_pre_img2.png", 14},
    kMemberEvents{false, "cseu_pre_btn11", "cseu_pre_img5.png", 15};

bool RecruitEventsPage::init() {
  constexpr float kTabs = 64, kCountLine = 30;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float foot = layout.getMidLayoutBottom();
  list_ = addRows("recruitEvent.json", {this, &RecruitEventsPage::showEvent});
  list_->setName("events");
  list_->setPosition(10, foot + kCountLine);
  // Leaves room for the tabs above and the count line below. With a layout from 100 to 900, the
  // list starts at 130 and is 900 - 100 - 64 - 30 = 706 high, so it ends at 836, just 64 below the
  // top.
  list_->setSize(width() - 10, layout.getMidLayoutTop() - foot - kTabs - kCountLine);
  list_->onButton("cancel", this, &RecruitEventsPage::cancel);
  list_->onButton("provide", this, &RecruitEventsPage::provide);
  list_->onButton("view", this, &RecruitEventsPage::view);
  count_ = addText(*this, texts::cseurocup("prepare5", 0), {14, foot + kind_.countDepth}, {.color = {255, 255, 0}});
  empty_ = add(make<Sprite>(kind_.empty), width() / 2, height() / 2);
  empty_->setVisible(false);
  const std::string stem = kind_.main;
  // The stem becomes two picture names, such as "cseu_pre_btn10_1t.png" and
  // "cseu_pre_btn10_2t.png".
  add(GmControl::createButton(stem + "_1t.png", stem + "_2t.png", {this, &RecruitEventsPage::openMain}), width() / 2,
      barButtonY())
      ->setName(kind_.leads ? "recruit" : "recruited");
  return true;
}

void RecruitEventsPage::onEnter() {
  ScreenPage::onEnter();
  // Requested again on each entry, because the sub-layers opened from here can add events or
  // offers and so change what the rows show.
  getRecruitEventList();
}

// Also serves as the callback of cancel, so that a cancelled event disappears through a fresh list
// rather than by removing its row here.
void RecruitEventsPage::getRecruitEventList() {
  request_.ask(this, &RecruitEventsPage::onRecruitEventList, &CseuRecruitModel::getRecruitEventList);
}

void RecruitEventsPage::onRecruitEventList(CseuRecruitModel& model) {
  events_.clear();
  for (auto [id, event] : model.recruitEventDic) events_.emplace_back(&event);
  list_->setCount(events_.size());
  empty_->setVisible(events_.empty());
  count_->setText(texts::cseurocup("prepare5", model.getRecruitNum()));
}

void RecruitEventsPage::showEvent(Widget& row, size_t index) {
  const CseuPrepareRecruitVo& event = *events_[index];
  const auto card = make<ConfigCardItem>();
  // An event carries just the footballer's id and a count; his name and the data for the head come
  // from the local player table.
  PlayerData::getInstance()->getPlayerInfoById(event.getPlayerId(), card->playerVo);
  card->playerVo.setLevel(1);
  row.get<TextView>("name")->setText(texts::cseurocup("prepare3", card->playerVo.getName()));
  row.get<TextView>("count")->setText(texts::cseurocup("prepare4", event.getCount()));
  // The two buttons exclude each other: the coach can cancel an event, a member can provide a card
  // for it.
  row.get("cancel")->setVisible(kind_.leads);
  row.get("provide")->setVisible(!kind_.leads);
  CardSmallItem& head = headOf<CardSmallItem>(row);
  head.setConfigData(card, false);
  head.setPositionEnabled(true);
}

void RecruitEventsPage::cancel(size_t index) {
  request_.ask(this, &RecruitEventsPage::getRecruitEventList, &CseuRecruitModel::cancelRecruitEvent,
               events_[index]->getEventId());
}

void RecruitEventsPage::provide(size_t index) {
  const CseuPrepareRecruitVo& event = *events_[index];
  // Both ids go into the next page and its request, so an event lacking either one is ignored.
  if (event.getEventId() <= 0 || event.getPlayerId() <= 0) return;
  // Checked before opening, so that a member without a good enough card in his lineup gets a
  // message instead of the list.
  if (CsPrePareList::hasPlayer(event.getPlayerId()))
    LayerController::getInstance()->pushSubLayer(make<CsPrePareList>(event.getEventId(), event.getPlayerId()));
  else
    CommonTip::show(texts::cseurocup("prepare7"));
}

void RecruitEventsPage::view(size_t index) {
  const CseuPrepareRecruitVo& event = *events_[index];
  if (event.getEventId() <= 0) return;
  // The count is the one from the last reply. With no offers a message appears, which spares the
  // user an empty page.
  if (event.getCount() < 1)
    CommonTip::show(texts::cseurocup("prepare8"));
  else
    LayerController::getInstance()->pushSubLayer(make<CsPrePareProvideList>(event.getEventId()));
}

void RecruitEventsPage::openMain() {
  LayerController& layers = *LayerController::getInstance();
  // The coach goes on to the catalogue to look for more footballers, a member to the list of those
  // already lent.
  if (kind_.leads)
    layers.pushSubLayer(make<CsPrepareCoachRecruitGuide>());
  else
    layers.pushSubLayer(make<CsPrepareRecruitList>());
}
