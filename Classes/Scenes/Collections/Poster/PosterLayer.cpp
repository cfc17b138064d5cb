/*
 * Loads the piece counts first and the poster list second, then builds the rows from both.
 * gatherRows sorts posters into headings and rows of cards, updateList hands the heights to the
 * list widget, and showRow fills a row by its index, so rows_ has to match the heights given last.
 * The same replies decide the red dots, here and in the dressing room. Taps push the details or
 * the recruit layer.
 */
#include "Scenes/Collections/Poster/PosterLayer.h"

#include <algorithm>
#include <optional>
#include <utility>

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Scenes/Collections/Poster/PosterDetailsLayer.h"
#include "Scenes/Collections/Poster/PosterRecruitLayer.h"
#include "Scenes/Collections/Poster/PosterState.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// gatherRows counts from quality 1 up to this one. Posters above it get no row and cannot cause a
// red dot.
constexpr int kListedQualities = 4;
constexpr size_t kPostersAcross = 3;
constexpr float kHeadingHeight = 72, kPostersHeight = 280;
constexpr int kRecruitDot = 0x10, kPosterDot = 0x20;  // bits for red dots in the dressing room

const Door posterDoor{"PosterLayer", [](int) { return make<PosterLayer>(); }};

// Changes one bit and keeps the others: with a status of 0x10, turning on 0x20 gives 0x30, and
// turning off 0x10 afterwards leaves 0x20.
void setDressingDot(int bit, bool on) {
  TipUtil& tips = *TipUtil::getInstance();
  tips.setNewDebrisStatus(on ? tips.getNewDebrisStatus() | bit : tips.getNewDebrisStatus() & ~bit);
}

}  // namespace

bool PosterLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  setUp("", "zchb");
  const Size view{640, layout.getMidLayoutTop() - layout.getMidLayoutBottom() - 65};
  list_ =
      add(make<MixedRowList>(view, MixedRowList::Fill(this, &PosterLayer::showRow)), 0, layout.getMidLayoutBottom());
  list_->setName("posters");
  list_->setHasCards(true);
  Control* recruit = add(GmControl::createImageButton("btn_text_hb.png", {this, &PosterLayer::recruitCallback}), 560,
                         layout.getOffsetBottom() + 32);
  recruit->setName("recruit");
  recruitTip_ = recruit->add(make<TipItem>(1), Vec{100, 80}, 2);
  return true;
}

void PosterLayer::onEnter() {
  SubLayer::onEnter();
  counts_.ask(this, &PosterLayer::onPropsCb, &PropertyModel::getSomePropertyNum,
              PosterData::getInstance()->getPropIds());
}

void PosterLayer::onPropsCb(PropertyModel& model) {
  PosterData::getInstance()->getPropDic() = model.propNumDic;
  // The list is requested only now because the part states computed in onListCb need the counts
  // stored above.
  request_.ask(this, &PosterLayer::onListCb, &PosterModel::getPosterList);
}

void PosterLayer::onListCb(PosterModel& model) {
  // A reply without recruit data keeps the values known before.
  home_ = model.recruitHomeVo.value_or(home_);
  // A free draw is enough for the dot, and so is either kind of ticket alone: 3 of one and 20 of
  // the other turn it on.
  const bool invites =
      home_.getRemainingTime() < 1 || std::max(home_.getPropNum1(), home_.getPropNum2()) >= kPosterTicketsForDot;
  recruitTip_->setShown(invites);
  setDressingDot(kRecruitDot, invites);
  updateList();
  user().calePosterAddZhanli();
  clubChanged();
}

void PosterLayer::gatherRows() {
  rows_.clear();
  for (int quality = 1; quality <= kListedQualities; ++quality) {
    rows_.push_back({quality});
    for (auto [id, poster] : PosterData::getInstance()->getAllData()) {
      if (poster.getQuality() != quality) continue;
      const auto item = make<ConfigPosterItem>();
      item->poster = Ref(&poster);
      item->own = Ref(user().posterDic.at(id));
      const PosterState state(poster, item->own.get());
      item->setActiveNum(state.count(PosterState::kActive));
      item->setShowTip(state.deservesDot(home_.getMaxStage()));
      // Opens a new row after a heading or a full row, so seven posters of one quality make rows
      // of 3, 3 and 1. A quality without posters keeps just its heading.
      if (rows_.back().heading || rows_.back().posters.size() == kPostersAcross) rows_.emplace_back();
      rows_.back().posters.push_back(item);
    }
  }
}

void PosterLayer::updateList() {
  gatherRows();
  std::vector<float> heights;
  float total = 0;
  std::optional<float> aboveFirstDot;
  for (const Row& row : rows_) {
    // total is still the sum of the rows above this one, so it is the distance from the top of the
    // list to the first row with a dot.
    if (!aboveFirstDot && std::ranges::any_of(row.posters, [](const auto& item) { return item->getShowTip(); }))
      aboveFirstDot = total;
    total += heights.emplace_back(row.heading ? kHeadingHeight : kPostersHeight);
  }
  setDressingDot(kPosterDot, bool(aboveFirstDot));
  list_->setRows(heights);
  const float hidden = total - list_->height();
  // The flag is cleared even if the whole list fits, so one request to seek is used up by one
  // update. The target stays a heading's height below the upper edge: for a dot in the second row
  // of posters, at 72 + 280 = 352, with 1120 hidden, the list scrolls to 100 * 280 / 1120 = 25
  // percent. Without a dot the result is 0, the top; rows near the end are capped at 100.
  if (std::exchange(seeksDot_, false) && hidden > 0)
    list_->scrollTo(std::min(100.0f, 100 * (aboveFirstDot.value_or(kHeadingHeight) - kHeadingHeight) / hidden));
}

void PosterLayer::showRow(Widget& row, size_t index) {
  if (const int quality = rows_[index].heading)
    row.add(make<Sprite>("PosterBase_floor3.png"), 320, 36)->add(make<Sprite>(posterQualityPicture(quality)), 128, 31);
  float x = 120;
  for (const Ref<ConfigPosterItem>& poster : rows_[index].posters) {
    // exchange yields the old x and moves it on, which puts the cards at 120, 320 and 520. A
    // heading row has no posters, so the loop does nothing for it.
    PosterItem* item = row.add(make<PosterItem>(), std::exchange(x, x + 200), 140);
    item->setName(formatted("poster %d", poster->poster->getId()));
    item->setConfigData(poster);
    item->onTap(this, &PosterLayer::itemClickCallback);
  }
}

void PosterLayer::itemClickCallback(Node* item) {
  LayerController::getInstance()->pushSubLayer(
      make<PosterDetailsLayer>(*as<PosterItem>(item)->item()->poster, home_.getMaxStage()));
}

void PosterLayer::recruitCallback() {
  // Draws can change which posters have a dot, so the list seeks the first one again after the
  // recruit layer. Opening a poster's details does not set this.
  seeksDot_ = true;
  LayerController::getInstance()->pushSubLayer(make<PosterRecruitLayer>());
}
