/*
 * Requests the awards of an activity and shows them in a list with one row for each batch. show
 * opens the pop and sends the request; the response goes to requestEnterCb, which sorts the awards
 * into batches_ and then creates the list. The list calls showBatch with the index of a row, so
 * batches_ must be filled before the rows are set and must not shrink while the list is in use.
 */
#include "Scenes/Festivals/Lantern/ValentineDayAwardPop.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/MixedRowList.h"

namespace {

constexpr Size kBatchRow{490, 230};

}  // namespace

ValentineDayAwardPop* ValentineDayAwardPop::show(int activityId) {
  auto* pop = Pop::show<ValentineDayAwardPop>();
  // The pop may be null, and then there is nobody to receive the response.
  if (pop)
    pop->model_.ask(pop, &ValentineDayAwardPop::requestEnterCb, &ActivityValentineDayModle::getAwardList, activityId);
  return pop;
}

bool ValentineDayAwardPop::init() {
  setUp({.board = "awaed_pop1.png"});
  const Size size = board()->size();
  board()->add(make<Sprite>("fierce_awardTitle.png"), size.width / 2, size.height - 35);
  inner_ = board()->add(make<Sprite>("awaed_pop2.png"), size.middle());
  addButton("close01_1t.png", "close01_2t.png", size.width / 2, 35, {this, &ValentineDayAwardPop::close})
      ->setName("close");
  return true;
}

// Adds a row for each batch that has awards, in the order of the batches' numbers.
void ValentineDayAwardPop::requestEnterCb(ActivityValentineDayModle& model) {
  constexpr Size kView{470, 560};
  Dictionary<Box<int>> numbers;
  // Serves as a set: awards with the same number share a key, so the count is that of the
  // different batches.
  for (auto [place, award] : model.awardListDic) numbers.set(award.getNumber(), make<Box<int>>(0));
  batches_.assign(static_cast<size_t>(numbers.count()), {});
  // Batch numbers start at 1 and are expected to have no gaps. With the numbers 1, 2 and 3 there
  // are three rows, and number 3 goes to index 2. A number outside this range gets no row.
  for (auto [place, award] : model.awardListDic)
    if (award.getNumber() >= 1 && award.getNumber() <= numbers.count())
      batches_[static_cast<size_t>(award.getNumber() - 1)].emplace_back(&award);
  auto* list = addWidgets(*inner_)->add(
      make<MixedRowList>(kView, MixedRowList::Fill(this, &ValentineDayAwardPop::showBatch)), 5, 2);
  list->setName("awards");
  list->setRows(batches_.size(), kBatchRow.height);
}

void ValentineDayAwardPop::showBatch(Widget& row, size_t index) {
  constexpr int kAcross = 5;
  constexpr float kIcon = 72, kMask = 70;
  row.add(make<ImageView>(formatted("poem_title_%d.png", static_cast<int>(index) + 1)), 5, 214)->setAnchor(0, 0.5f);
  int shown = 0;
  for (const auto& award : batches_[index]) {
    GoodsExVo* goods = award->propDic.at(0);
    if (!goods) continue;
    // Five goods stand side by side, and the sixth starts a new line. For shown = 6 the place is x
    // = 1 * 90 + 52 = 142 and y = 155 - 94 = 61.
    const Vec place{static_cast<float>(shown % kAcross * 90 + 52), static_cast<float>(155 - shown / kAcross * 94)};
    auto* slot = row.add(make<Widget>(), place);
    // If nothing could be shown, the slot is removed and shown isn't raised, so the next award
    // takes the place without a gap.
    if (showGoods(*slot, Ref(goods), {.width = kIcon, .tappable = false, .origin = "2"}).empty()) {
      slot->remove();
      continue;
    }
    ++shown;
    if (award->getStatus() != ValentineDayAwardVo::kReceived) continue;
    scaleToWidth(*slot->add(make<ImageView>("signinmask2.png"), Vec{}, 1), kMask);
    slot->add(make<ImageView>("signinok.png"), Vec{}, 2);
  }
  row.add(make<ImageView>("fa_cup_line.png"), 245, 10);
}
