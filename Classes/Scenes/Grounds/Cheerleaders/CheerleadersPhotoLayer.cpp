/*
 * Shows a cheerleader's album: a large photo, a text for each stage and a list of photos to choose
 * from. Entering draws it all from the shared tables, her grade and the mask of unseen photos;
 * leaving clears that mask. A tap on an unlocked photo sends the choice, which is stored and shown
 * only once the answer arrives. A tap on the large photo opens it in a pop-up.
 */
#include "Scenes/Grounds/Cheerleaders/CheerleadersPhotoLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "engine/ui/scroll.h"

namespace {

// There is one stage more than photos, so the last stage has a text but no row in the list.
constexpr int kPhotos = 5, kStages = 6;
constexpr int kMark = 100;

}  // namespace

bool CheerleadersPhotoLayer::init() {
  setUp("laladui_xiangce_bg.png", "xc", {.z = 1});
  const Vec middle = size().middle();
  add(make<Sprite>("laladui_xiangce_zhuangshi_01.png"), Vec{57, middle.y + 373}, -2);
  add(make<Sprite>("laladui_xiangce_zhuangshi_02.png"), Vec{middle.x + 256, middle.y - 435}, -2);
  root_ = addLayout("CheerleadersPhotoLayer.json", {middle.x, middle.y + 508}, {0.5f, 1});
  root_->get("girl")->get("img")->onTap(this, &CheerleadersPhotoLayer::showBigCardCallback);
  Widget* texts = root_->get("bg2");
  // The tips are tagged 1 to 6, which is how updateStage() finds them again.
  for (int place = 1; place <= kStages; ++place)
    texts->add(make<TipItem>(1), Vec{-134, texts->get(formatted("lab%d", place))->position().y + 20}, 0, place);
  list_ = root_->get<ListView>("listView");
  for (int picture = 1; picture <= kPhotos; ++picture) {
    Widget* item = list_->append(loadLayout("CheerleadersPhotoItem.json"));
    // The tag is the picture number that girlBtnCallback() sends as the choice.
    item->setTag(picture);
    item->setName(formatted("photo%d", picture));
    item->onTap(this, &CheerleadersPhotoLayer::girlBtnCallback);
    item->add(make<TipItem>(1), Vec{item->width() - 20, item->height() - 10}, 1, kMark);
  }
  return true;
}

void CheerleadersPhotoLayer::onEnter() {
  SubLayer::onEnter();
  updateUI();
}

void CheerleadersPhotoLayer::onExit() {
  // Waits until leaving because updateStage() still needs the bits to mark the new photos.
  girl_.setNewPhotos(0);
  SubLayer::onExit();
}

void CheerleadersPhotoLayer::showPicture(int picture) {
  curSelectIdx_ = picture;
  root_->get("girl")->get<ImageView>("img")->load(girl_.photo(picture));
}

void CheerleadersPhotoLayer::updateUI() {
  // A picture number of 0 falls back to the first photo.
  showPicture(std::max(girl_.picture(), 1));
  // Counts only this line's stages, so the dictionary's order decides which text, row and bit a
  // stage gets; the limit keeps it within the six labels.
  int place = 0;
  for (auto [key, stage] : CommonCheerleadingData::getInstance()->getAllUnlockDic())
    if (stage.getType() == girl_.line && place < kStages) updateStage(place++, stage);
}

void CheerleadersPhotoLayer::updateStage(int place, const CheerleaderUnlockVo& stage) {
  // The shift binds before the mask: with bits 5, places 0 and 2 are new and place 1 is not.
  const bool locked = girl_.grade() < stage.getMinGrade(), isNew = (girl_.newPhotos() >> place & 1) != 0;
  const std::string unlock = texts::stadium("lld_lock_tip", stage.getMinGrade());
  Widget* texts = root_->get("bg2");
  texts->get<TextView>(formatted("lab%d", place + 1))->setText(locked ? unlock : stage.getIntroduce());
  texts->child<TipItem>(place + 1)->setShown(isNew);

  Widget* item = list_->row(place);
  // Place 5 has no photo row, so only its text and tip are updated.
  if (!item) return;
  item->get<ImageView>("girl")->load(girl_.photo(stage.getPic()));
  item->get("dark")->setVisible(locked);
  item->get<TextView>("lab")->setText(unlock);
  // Locked photos take no touch, so girlBtnCallback() need not check the grade.
  item->setTouchable(!locked);
  item->child<TipItem>(kMark)->setShown(isNew);
}

void CheerleadersPhotoLayer::girlBtnCallback(Widget* touched) {
  const int chosen = numberIn(CommonCheerleadingData::getInstance()->cheerDic.at(girl_.line));
  // Ignoring taps while a request is pending keeps tmpIdx_ equal to the picture that selectCb()
  // will store.
  if (touched->tag() == chosen || request_.waiting()) return;
  tmpIdx_ = touched->tag();
  request_.ask(this, &CheerleadersPhotoLayer::selectCb, &StadiumCheerModle::cheerleadingSelectImg, girl_.line, tmpIdx_);
}

void CheerleadersPhotoLayer::selectCb() {
  girl_.choose(tmpIdx_);
  showPicture(tmpIdx_);
}

// Opens the photo shown last, which showPicture() recorded in curSelectIdx_.
void CheerleadersPhotoLayer::showBigCardCallback() {
  Pop::over(this, make<CheerleadersPhotoPop>(girl_.photo(curSelectIdx_)), 10);
}

bool CheerleadersPhotoPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  addLayout("CheerleadersPhotoPop.json")->get<ImageView>("img")->load(photo_);
  return true;
}
