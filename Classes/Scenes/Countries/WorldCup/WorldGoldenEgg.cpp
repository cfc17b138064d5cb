/*
 * Shows nine eggs, a luck bar and a list of winners, and sends the player's smashes to the server.
 * init() builds the whole page from an empty model, and each successful response then replaces
 * info_ and redraws it. Taps are accepted only while isOpen_ is set; otherwise refuse() explains
 * or loads again. A smash changes no counts or pictures here: after the awards are shown, the page
 * requests its data anew and takes the result from there.
 */
#include "Scenes/Countries/WorldCup/WorldGoldenEgg.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/Util.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"
#include "engine/scene/taps.h"

namespace {

constexpr int kEggRule = 82, kEggPicture = 8;
constexpr size_t kWinnersInView = 4;

const Door eggDoor{"WorldGoldenEgg", [](int) { return make<WorldGoldenEgg>(); }};

void eggTip(const char* key) { CommonTip::show(texts::worldcup2018(key)); }

}  // namespace

bool WorldGoldenEgg::init() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>("shouchong.jpg"), size().middle(), -1);
  form_ = addLayout("WorldGoldenEgg.json", {width() / 2, upper}, {0.5f, 1});
  // The panel moves 45 to the left and its background 45 back to the right, so the background
  // stays in place while the other contents shift.
  Widget* time = form_->get("Panel_time");
  time->setX(time->position().x - 45);
  auto* ground = time->get<ImageView>("timeBg");
  ground->setX(ground->position().x + 45);
  ground->load("cr_time_bg.png");
  auto* smashAll = form_->get<Button>("zaBtn");
  smashAll->load("ad_btn_4t.png", "ad_btn_4t.png", "ad_btn_4t.png");
  smashAll->onTap(this, &WorldGoldenEgg::zaBtnClick);
  form_->get("remainTxt")->setVisible(false);
  addEggs();

  // The list of the layout only lends its size, place and order to the ticker, and is then hidden.
  Widget& place = *form_->get("listview");
  winners_ = place.parent()->add(
      make<Ticker>(place.size(), TickerKind{.lines = kWinnersInView}, Ticker::Fill(this, &WorldGoldenEgg::createCell)),
      Vec{place.box().x, place.box().y}, place.z());
  place.setVisible(false);
  remaining_ = add(make<TextView>("", 22.0f, colors::yellow), 10, bottom());
  remaining_->setAnchor(0, 0);

  addBackBar(*this, 1);
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), 580, upper - 60);
  rules->setName("rules");
  rules->onTap(this, &WorldGoldenEgg::guizeBtnEvent);
  add(GmControl::createImageButton("btn_text_jl.png", {this, &WorldGoldenEgg::jiangliBtnClick}), Vec{560, barButtonY()},
      3);
  cover_ = add(make<TouchCover>());
  // Needs the form, the ticker and the label for remaining turns, so it comes after all of them.
  refreshView();
  return true;
}

// Adds the eggs row by row, from the upper left. The lower end of each egg is at its position.
void WorldGoldenEgg::addEggs() {
  Widget* board = form_->get("Panel_ge");
  // The board is cut into 6 half columns and 3 rows, and the eggs stand at the odd half columns.
  // On a board of 600 x 450, the first egg is at (100, 300), the fifth at (300, 150) and the ninth
  // at (500, 0).
  const int column = static_cast<int>(board->width()) / 6, row = static_cast<int>(board->height()) / 3;
  for (int i = 0; i < 9; ++i) {
    auto* holder = board->add(make<Panel>(), static_cast<float>(column * (2 * (i % 3) + 1)),
                              static_cast<float>(row * (2 - i / 3)));
    // Names run from 1 to 9, and refreshView() looks them up by the position in the egg's record.
    holder->setName(formatted("goldenEgg_%d", i + 1));
    auto* egg = holder->add(make<ImageView>("wg_img_egga.png"));
    egg->setName("egg");
    egg->setAnchor(0.5f, 0);
    egg->onTap(this, &WorldGoldenEgg::eggImgClick);
  }
}

void WorldGoldenEgg::onEnter() {
  SubLayer::onEnter();
  TipUtil::getInstance()->setWorldGoldenEggTip(1);
  requestEnter();
}

void WorldGoldenEgg::requestEnter() {
  request_.send(this, &WorldGoldenEgg::enterCb, &WorldGoldenEggModel::getMainInfo);
}

void WorldGoldenEgg::enterCb(WorldGoldenEggModel& model) {
  isOpen_ = !CommonTip::showFailure(model);
  // A failure with a positive code counts as over. After any other failure both flags are false,
  // and refuse() will try again. The data shown before stays in either case.
  isOver_ = model.getCode() > 0 && !isOpen_;
  if (!isOpen_) return;
  info_ = Ref(&model);
  // With negative counts raised to 0, eggImgClick() can test for exactly 0.
  remainCount_ = std::max(model.getRemainCount(), 0);
  const double most = model.getMaxPropNum();
  // Dividing by a double keeps the fraction until the end: 3 of 7 gives 42, and 199 of 200 gives
  // 99. So 100, which changes the eggs' pictures and stops the button for all eggs, is reached
  // only with a full count. A maximum of 0 gives 0.
  percent_ = most > 0 ? static_cast<int>(std::clamp(model.getPropNum() / most * 100, 0.0, 100.0)) : 0;
  refreshView();
}

void WorldGoldenEgg::refreshView() {
  const bool isLucky = percent_ == 100;
  Widget* luck = form_->get("Panel_pro");
  luck->get<LoadingBar>("pro")->setPercent(static_cast<float>(percent_));
  luck->get<TextView>("pencent")->setText(formatted("%d%%", percent_));
  for (auto [place, egg] : info_->eggDic) {
    auto* holder = form_->find<Widget>(formatted("goldenEgg_%d", egg.getPosition()));
    // A record whose position matches no egg on the board is skipped.
    if (!holder) continue;
    auto* picture = holder->get<ImageView>("egg");
    const bool isSmashed = egg.getAwardStatus() != 0;
    // The tap handlers read the record from the picture, so it must be attached anew with each
    // response. An egg without a record ignores taps.
    picture->setUserObject(Ref(&egg));
    picture->load(isLucky ? (isSmashed ? "wg_img_eggd.png" : "wg_img_eggc.png")
                          : (isSmashed ? "wg_img_eggb.png" : "wg_img_egga.png"));
  }
  form_->get("Panel_time")->get<TextView>("timeTxt")->setText(info_->getActivityTime());
  form_->get("Panel_des")->get<TextView>("money")->setText(texts::worldcup2018("sendMoney", info_->getAmount()));
  remaining_->setText(texts::worldcup2018("remainTimes", remainCount_));
  form_->get("noAward")->setVisible(info_->luckDic.empty());
  winners_->setCount(static_cast<size_t>(info_->luckDic.count()));
}

void WorldGoldenEgg::createCell(Widget& line, size_t index) {
  const WorldGoldenEggLuckVo* win = info_->luckDic.at(static_cast<long long>(index));
  // With no winner at this index the line is left empty.
  if (!win) return;
  const float middle = line.height() / 2;
  const std::string club = Util::getStrBySid(win->getTeamName(), win->getChannelId(), win->getServerId());
  constexpr float kNameRoom = 200;
  auto* name = addFromLeft(line, make<TextView>("", 22.0f, Color{255, 180, 1}), {10, middle});
  // The name must be put in before the next labels are placed, because they are measured from its
  // width. With a name of 120 and words of 80, the words start at 130 and the award at 223.
  putName(*name, club, kNameRoom);
  const char* key = win->getAwardType() == 2 ? "smashEgg_awardList_info2" : "smashEgg_awardList_info";
  auto* words = addFromLeft(line, make<TextView>(texts::worldcup2018(key), 22.0f), {name->width() + 10, middle});
  addFromLeft(line, make<TextView>(win->getAwardName(), 22.0f, colors::green),
              {name->width() + 20 + words->width() + 3, middle});
}

// ---- smashing

// If the event is not known to be over, the data is loaded again: it may have opened.
void WorldGoldenEgg::refuse() {
  if (isOver_) return eggTip("smashEgg_closeacv_tip");
  // The tap that led here is not repeated after loading; the player has to tap again.
  requestEnter();
}

void WorldGoldenEgg::eggImgClick(Widget* egg) {
  if (!isOpen_) return refuse();
  const auto* record = as<WorldGoldenEggVo>(egg->userObject());
  if (!record) return;
  if (record->getAwardStatus() == 1) return eggTip("smashEgg_tip");
  if (remainCount_ == 0) return eggTip("smashEgg_notimes_tip");
  // Blocks further taps during the shake of 4 x 0.2 = 0.8 s, since the request is sent only at its
  // end.
  cover_->show();
  egg->stopActions();
  egg->run(act::sequence({act::rotateTo(0.2f, 5), act::rotateTo(0.2f, -5), act::rotateTo(0.2f, 5),
                          act::rotateTo(0.2f, 0), act::call(this, &WorldGoldenEgg::animationCallback)}));
}

void WorldGoldenEgg::animationCallback(Node* egg) {
  cover_->hide();
  const taps::CausedByTap byTap(true);  // a tap on the egg has caused this request, so it counts as an order
  // The record is read from the picture again, as a response during the shake may have attached a
  // newer one.
  if (const auto* record = as<WorldGoldenEggVo>(egg->userObject())) smash(record->getPosition());
}

void WorldGoldenEgg::zaBtnClick() {
  if (!isOpen_) return refuse();
  // With full luck the eggs can only be smashed one by one.
  if (percent_ == 100) return eggTip("smashEgg_luck_tip");
  smash(0);
}

// Position 0 comes from the button for all eggs; a single egg sends the position in its record.
void WorldGoldenEgg::smash(int position) {
  request_.ask(this, &WorldGoldenEgg::eggImgClickCB, &WorldGoldenEggModel::sendSmashEggs, position);
}

void WorldGoldenEgg::eggImgClickCB(WorldGoldenEggModel& model) {
  // Loading again is handed over as the follow-up to the award display, and brings the new counts
  // and egg states.
  gainAndShow(model.awardDic, {this, &WorldGoldenEgg::requestEnter});
}

void WorldGoldenEgg::jiangliBtnClick() { DescriptionScrollPop::show(kEggPicture); }
void WorldGoldenEgg::guizeBtnEvent() { CommonRulePop::show(kEggRule); }
