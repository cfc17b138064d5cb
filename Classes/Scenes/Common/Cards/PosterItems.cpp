/*
 * Draws collection posters, pieces won in a draw, and skills as small board items. Each setter
 * swaps the pictures of sprites made earlier or puts a new one, and reports through setFilled()
 * whether the item has content. A poster is drawn in one of two states, whole or still being
 * collected, and the club's record decides which. A won piece goes through show(), which looks up
 * its poster to find the quality.
 */
#include "Scenes/Common/Cards/PosterItems.h"

#include "Control/GmControl.h"

PosterItem::PosterItem() : BoardItem("PosterFrameSmall_frame.png", {.needsHandler = true}) {
  picture_ = putAt(make<Sprite>("posterBig_1.png"), {90, 119});
  picture_->setScale(0.483f);
  frame_ = putAt(make<Sprite>("PosterFrameSmall_0.png"), {90, 132});
  name_ = putAt(make<Label>("", 18.0f), {90, 247});
  progress_ = putAt(make<BitmapLabel>("0/4", "number_big.fnt"), {90, 119});
  progress_->setScale(0.8f);
  tip_ = putAt(make<TipItem>(1), {165, 247});
}

void PosterItem::setConfigData(const Ref<ConfigPosterItem>& item) {
  // An item without a poster counts as null, so the code below can use the poster unchecked and
  // item() returns null as well.
  item_ = item && item->poster ? item : Ref<ConfigPosterItem>();
  setFilled(bool(item_));
  if (!item_) return;
  const PosterDataVo& poster = *item_->poster;
  const PosterUserVo* own = item_->own.get();
  // Until the poster is composed it has frame 0, a plain name and a count such as "3/4". Once
  // whole, it has the frame of its quality, and a stage of 2 adds " +2" to the name. The test also
  // covers a null record, so the later reads of own need no check.
  const bool isWhole = own && own->getCompose() > 0;
  picture_->load(formatted("posterBig_%s.png", poster.getPic()));
  frame_->load(formatted("PosterFrameSmall_%d.png", isWhole ? own->getQuality() : 0));
  name_->setText(isWhole && own->getStage() > 0 ? formatted("%s +%d", poster.getName(), own->getStage())
                                                : poster.getName());
  progress_->setVisible(!isWhole);
  progress_->setText(formatted("%d/4", item_->getActiveNum()));
  tip_->setShown(item_->getShowTip());
}

void PosterItem::setGrayEnabled(bool grey) {
  // Only the two picture layers turn grey; the name, the progress and the tip keep their colours.
  for (Sprite* layer : {picture_, frame_}) layer->setGrey(grey);
}

PosterRecruitItem::PosterRecruitItem() : BoardItem("PosterFrameDebris_0.png") {
  icon_ = putAt(make<Sprite>("1564.png"), {82, 98});
  icon_->setScale(0.77f);
  frame_ = putAt(make<Sprite>("PosterFrameDebris_0.png"), {82, 112});
  new_ = putAt(make<Sprite>("PosterBase_newTips.png"), {140, 205});
  // Starts in the same state as after a null piece: not filled, no "new" mark, quality 0.
  clear();
}

void PosterRecruitItem::clear() {
  setFilled(false);
  setNew(false);
  setQuality(0);
}

void PosterRecruitItem::setGoodsVo(const GoodsVo* goods) {
  goods ? show(goods->getGoodsId(), goods->getGoodsId()) : clear();
}

void PosterRecruitItem::show(int picture, int piece) {
  icon_->load(formatted("%d.png", picture));
  const PosterDataVo* poster = PosterData::getInstance()->getPosterDataByPartId(piece);
  const int quality = poster ? poster->getQuality() : 0;
  if (poster) frame_->load(formatted("PosterFrameDebris_%d.png", quality));
  // The animation of a draw has other numbers for these qualities.
  setQuality(quality == 3 || quality == 4 ? quality + 1 : quality);
  setFilled();
}

void PosterRecruitItem::setGrayEnabled(bool grey) {
  for (Sprite* layer : {icon_, frame_}) layer->setGrey(grey);
}

void SkillItem::setConfigData(const Ref<SkillVo>& skill) {
  // When hold() returns false, the skill must not be read.
  if (!hold(skill)) return;
  put(GmControl::getImageNameOrDefault(formatted("%d.png", skill->getIcon()), "700.png"), 100);
  setFilled();
}
