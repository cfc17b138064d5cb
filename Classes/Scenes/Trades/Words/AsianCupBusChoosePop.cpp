/*
 * Lists words in cells and reports the one that the player confirms. The two constructors fill
 * words_ either from the club's tradable words with their counts or from all words without counts,
 * and init() builds the cells from it. A tap moves the mark through pick(), and the confirm button
 * passes the marked cell's id to onChosen.
 */
#include "Scenes/Trades/Words/AsianCupBusChoosePop.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Scenes/Common/Pops/CommonTip.h"

AsianCupBusChoosePop::AsianCupBusChoosePop(const WordList& own, int chosen)
    : isOwn_(true), isEmpty_(own.words.empty()), chosen_(chosen) {
  for (const auto& word : own.tradable()) words_.push_back({word->getGoodsId(), word->getGoodsNum()});
}

AsianCupBusChoosePop::AsianCupBusChoosePop(const std::vector<Ref<PropertyVo>>& all, int chosen, int refused)
    : isOwn_(false), isEmpty_(false), chosen_(chosen), refused_(refused) {
  // The entry kAnyWord is left out of the list. The count of 0 is never seen, because init() hides
  // the numbers in this mode.
  for (const auto& word : all)
    if (word->getPropId() != WordList::kAnyWord) words_.push_back({word->getPropId(), 0});
}

bool AsianCupBusChoosePop::init() {
  if (!build(isOwn_ ? "wp_img_title_1.png" : "wp_img_title_2.png", chosen_ == kNone ? "abus_text6" : "abus_text5",
             isEmpty_))
    return false;
  auto* sure = layout().get<Button>("sureBtn");
  sure->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  sure->onTap(this, &AsianCupBusChoosePop::sureBtnClick);
  sure->setBright(false);
  sure_ = sure;
  for (const auto& [id, count] : words_) {
    Widget* cell = addWord(id);
    cell->setTag(id);
    cell->onTap(this, &AsianCupBusChoosePop::cellItemClick);
    cell->get("num")->setVisible(isOwn_);
    cell->get("numBg")->setVisible(isOwn_);
    cell->get<TextView>("num")->setText(count);
    // The earlier choice is marked again. pick() uses sure_, so the button has to be set up before
    // this loop.
    if (id == chosen_) pick(cell);
  }
  return true;
}

void AsianCupBusChoosePop::pick(Widget* cell) {
  if (picked_) picked_->get("selectImg")->setVisible(false);
  picked_ = cell;
  picked_->get("selectImg")->setVisible(true);
  sure_->setBright(true);
}

void AsianCupBusChoosePop::cellItemClick(Widget* cell) {
  // The refused word can't be picked from the list of all words. The cell that was marked before
  // stays marked.
  if (!isOwn_ && cell->tag() == refused_) return void(CommonTip::show(texts::activity("abus_text4")));
  pick(cell);
}

void AsianCupBusChoosePop::sureBtnClick() {
  // The callback and the id are copied first, because close() may end the pop that holds them.
  // Without a marked cell the id is 0 and the pop just closes.
  const Call<int> chosen = onChosen;
  const int id = picked_ ? picked_->tag() : 0;
  close();
  if (id) chosen(id);
}
