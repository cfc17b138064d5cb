/*
 * Reveals rows by a chain of timed steps: showNext() adds a row, followList() scrolls, and goOn()
 * either repeats this or ends with the title. shown_ and count_ carry the progress between the
 * steps.
 */
#include "Scenes/Matches/Shared/SweepList.h"

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kSweepScrollSeconds = 0.2f;

}  // namespace

void SweepList::restart(size_t count) {
  // Otherwise the steps of an earlier reveal would go on and add rows to the new list.
  stopActions();
  list_->removeAll();
  shown_ = 0;
  count_ = count;
}

void SweepList::reveal(size_t count) {
  restart(count);
  showNext();
}

void SweepList::showAtOnce(size_t count) {
  restart(count);
  while (shown_ < count_) makeRow_(shown_++);
}

void SweepList::showNext() {
  // With a count of 0 no row is made, but the steps still run and change the title.
  if (shown_ < count_) makeRow_(shown_++);
  run(act::sequence({act::delay(0.5f), act::call(this, &SweepList::followList), act::delay(kSweepScrollSeconds),
                     act::call(this, &SweepList::goOn)}));
}

void SweepList::followList() {
  constexpr size_t kInView = 2;
  if (shown_ > kInView) list_->scrollToEnd(kSweepScrollSeconds);
}

void SweepList::goOn() {
  if (shown_ < count_) return showNext();
  title_->load("img_title3.png");
  list_->scrollToEnd(kSweepScrollSeconds);
}

Widget* SweepList::appendRow(Size size, float headingY, const char* headingKey, long long number) {
  Widget* row = list_->append(make<Panel>(size.width, size.height));
  row->setName(formatted("sweep %d", list_->count()));
  const float middle = size.width / 2;
  row->add(make<ImageView>("cp_line.png"), middle, 5);
  row->add(make<TextView>(texts::matchresult(headingKey), 20.0f), middle, headingY);
  row->add(make<TextView>(std::to_string(number), 20.0f, colors::yellow), middle, headingY);
  return row;
}

void SweepList::addIcons(Widget& row, const std::vector<const GoodsVo*>& goods) {
  constexpr float kApart = 80, kLine = 50;
  const float middle = row.width() / 2;
  if (goods.empty()) row.add(make<TextView>(texts::matchresult("not_reward"), 20.0f), middle, kLine);
  // Centres the icons: three goods around a middle of 240 stand at 160, 240 and 320.
  float x = middle - (static_cast<float>(goods.size()) - 1) * kApart / 2;
  for (const GoodsVo* one : goods) {
    const Ref<TapItem> icon = goodsIcon(*one, {.counts = true});
    // Goods without an icon take no place, so the next icon moves up.
    if (!icon) continue;
    row.addNode(icon, x, kLine)->setScale(0.6f);
    x += kApart;
  }
}
