/*
 * Shows the four cheerleaders with their grades and a summary of their bonuses, and opens the
 * detail page of the one touched. Each time it is entered it asks for the overview data; the
 * answer stores the chosen pictures and then redraws everything. The drawing reads grades and
 * bonuses from the shared user data.
 */
#include "Scenes/Grounds/Cheerleaders/CheerleadersLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Grounds/Cheerleaders/Cheerleader.h"
#include "Scenes/Grounds/Cheerleaders/CheerleadersInfoLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

const Door door{"CheerleadersLayer", [](int) { return Ref<Layer>(make<CheerleadersLayer>()); }};

constexpr int kGirls = 4;
// Indexed by the cheerleader's number, so the first entry is a filler.
constexpr float kFigureY[] = {0, 270, 305, 305, 280};

}  // namespace

bool CheerleadersLayer::init() {
  setUp("", "lld");
  add(make<ColorLayer>(Color{0, 0, 0, 180}), Vec{}, -2);
  root_ = addLayout("CheerleadersLayer.json", {width() / 2, height() / 2 + 480}, {0.5f, 1});
  for (int number = 1; number <= kGirls; ++number) {
    Widget* girl = root_->get<ImageView>(formatted("girl%d", number));
    // The tag carries the number to girlBtnCallback(), which builds the detail page from it.
    girl->get("touch")->setTag(number);
    girl->get("touch")->onTap(this, &CheerleadersLayer::girlBtnCallback);
    if (number == 1) tip_ = girl->add(make<TipItem>(1), girl->width() / 2 - 20, girl->height() / 2 - 20);
  }
  return true;
}

void CheerleadersLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void CheerleadersLayer::requestEnter() {
  request_.ask(this, &CheerleadersLayer::enterCb, &StadiumCheerModle::cheerleadingMianInfo);
}

void CheerleadersLayer::enterCb(StadiumCheerModle& model) {
  // Must precede updateUI(), since Cheerleader::picture() reads the choice from this dictionary.
  CommonCheerleadingData::getInstance()->cheerDic = model.imgDic;
  updateUI();
  updateTip();
}

void CheerleadersLayer::updateUI() {
  std::string lines, bonuses;
  for (int number = 1; number <= kGirls; ++number) {
    const Cheerleader girl(number);
    updateGirl(girl);
    int add = 0, per = 0;
    user().getCheerleadingAllAdd(girl.place, add, per);
    // A cheerleader who is not won, or adds nothing, gets no row in either column.
    if (girl.grade() <= 0 || (add <= 0 && per <= 0)) continue;
    // Names and values are two separate texts, so each must get exactly one line break per
    // cheerleader to stay side by side.
    lines += texts::stadium("lld_add_3", girl.lineName()) + "\n";
    if (add > 0) bonuses += formatted("+%d", add);
    // The share is kept in hundredths of a percent and cut to whole ones: add 30 and per 250 give
    // "+30 +2%".
    if (per > 0) bonuses += formatted(" +%d%%", per / 100);
    bonuses += "\n";
  }
  auto *names = root_->get<TextView>("add1"), *values = root_->get<TextView>("add2");
  names->setText(lines);
  values->setText(bonuses);
  // Follows the names' width, so it has to be set after their text.
  values->setX(names->position().x + names->width() + 1);
}

void CheerleadersLayer::updateGirl(const Cheerleader& girl) {
  ImageView& view = *root_->get<ImageView>(formatted("girl%d", girl.number));
  const int grade = girl.grade();
  const bool won = grade > 0;
  view.get("lv_bg")->setVisible(won);
  view.get("lock")->setVisible(!won);
  view.get("lock_txt")->setVisible(!won);
  auto *figure = view.get<ImageView>("img"), *title = view.get<ImageView>("lld");
  if (!won) {
    figure->load("laladui_floor_01.png");
    figure->setPosition(60, 221);
    title->load("laladui_text_01.png");
    // The rest needs a stage, and the level parts are hidden for a cheerleader who is not won.
    return;
  }
  // Frame and title follow the stage she has reached, while the figure follows the player's choice
  // and may be from another stage.
  const int stage = girl.stage().getPic();
  figure->load(girl.figure(girl.picture()));
  figure->setPosition(54, kFigureY[girl.number]);
  title->load(formatted("laladui_text_0%d.png", stage));
  view.get<ImageView>("lv_bg")->load(formatted("laladui_bg_di_0%d.png", stage));
  view.load(formatted("laladui_bg_0%d.png", stage));

  auto* number = view.get<PictureTextView>("num");
  number->setText(grade);
  // Three digits are squeezed sideways to fit. The "lv" sign is then placed from the number's
  // width: with the number at x 200 and 40 wide, it goes to 157, or to 175 at grade 100.
  const bool wide = grade == 100;
  number->setScale(wide ? 0.8f : 1, 1);
  view.get("lv")->setX(number->position().x - number->width() + (wide ? 15 : -3));
}

void CheerleadersLayer::updateTip() { tip_->setShown(TipUtil::getInstance()->getCheerleadersTip() == 1); }

void CheerleadersLayer::girlBtnCallback(Widget* touched) {
  LayerController::getInstance()->pushSubLayer(make<CheerleadersInfoLayer>(touched->tag()));
}
