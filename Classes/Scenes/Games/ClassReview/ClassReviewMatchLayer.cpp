/*
 * Shows the three matches of the chosen category, lets the player take a side and starts the
 * match. onEnter() loads the info or reuses what it has; updateMatchInfo() fills the slots and
 * picks a match, and showCurrentMatch() draws what depends on the selection. btnEvent() and
 * selectCountryCb() change the side in the match entry itself, so it survives a switch to another
 * slot.
 */
#include "Scenes/Games/ClassReview/ClassReviewMatchLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Games/ClassReview/ClassReviewLayer.h"
#include "Scenes/Games/ClassReview/ClassReviewMatch.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

using Match = CRMatchListVo;

// The sides double as button tags and as the user status, where 0 stands for no side.
constexpr int kSlots = 3, kHome = 1, kVisiting = 2;

const std::string& sideName(const Match& match, int side) {
  static const std::string none;
  return side == kHome ? match.getHomeName() : side == kVisiting ? match.getVisitingName() : none;
}

}  // namespace

bool ClassReviewMatchLayer::init() {
  ReviewPage::init();
  const Vec upper{width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()};
  Widget* form = addLayout("ClassReviewMatchLayer.json", upper, {0.5f, 1});
  title_ = form->get<ImageView>("img_title");
  ground_ = form->get("img_groud");
  board_ = form->get("img_info_bg");
  board_->get<ImageView>("img_vs")->load("hm_vs.png");
  rewards_ = form->get<ImageView>("img_reward_bg");
  rewards_->load("awaed_pop1.png");
  icons_ = rewards_->add(makeFrame({580, 100}), 0, -24)->add(make<Panel>());
  for (const auto& [name, side] : {std::pair("btn_left", kHome), std::pair("btn_right", kVisiting)}) {
    auto* button = rewards_->get<Button>(name);
    button->load("ad_btn_1t.png", "ad_btn_2t.png", "ad_btn_3t.png");
    button->setTag(side);
    button->onTap(this, &ClassReviewMatchLayer::btnEvent);
  }
  addCorner("btn_text_gz.png", {this, &ClassReviewMatchLayer::guizeCallback})->setName("rules");
  return true;
}

void ClassReviewMatchLayer::onEnter() {
  ReviewPage::onEnter();
  // After a match the info is fetched even if it is not old, because the result may have changed
  // it. The flag is cleared in the same step, so a later entrance can reuse the info.
  if (std::exchange(enterMatch_, false) || loadedState_.isOld())
    requestEnter();
  else
    updateMatchInfo();
}

void ClassReviewMatchLayer::leftItemCb(Object* sender) {
  if (pasParent_) return ReviewPage::leftItemCb(sender);
  // Without pasParent_ the pages are built anew, with back set so that they do not lead straight
  // back here.
  LayerController::getInstance()->replaceSubLayer(make<ClassReviewLayer>(true));
}

void ClassReviewMatchLayer::enterCb(ClassReviewModel& model) {
  constexpr int kEventsClosed = 4259;
  // Must stand before showFailure(), since a reported failure ends the method there.
  if (model.getCode() == kEventsClosed) user().setAllWayAlongStatus(0);
  if (CommonTip::showFailure(model)) return;
  loadedState_.note();
  info_ = model.categoryInfo;
  currentSelect_ = -1;  // the selected match may have been played
  if (info_->getMatchCategoryId() < 1) return leftItemCb(nullptr);
  updateMatchInfo();
}

void ClassReviewMatchLayer::guizeCallback() {
  constexpr int kReviewRule = 78;
  CommonRulePop::show(kReviewRule);
}

void ClassReviewMatchLayer::updateMatchInfo() {
  constexpr float kOpen[] = {23, 0, -1}, kClosed[] = {24, 23, 23};  // rotation of the photographs in degrees
  // Read once before the loop, because the loop sets currentSelect_ itself and a later slot must
  // still be able to take over.
  const bool isChosen = selected();
  title_->load(formatted("cr_name2_%d.png", info_->getMatchCategoryId()));
  for (auto [key, match] : info_->matchDic) {
    const int place = static_cast<int>(key);
    if (place >= kSlots) break;
    Widget& slot = *slotAt(place);
    for (const char* mark : {"img_light", "img_pin"}) slot.get(mark)->setVisible(false);
    const bool open = match.getMatchStatus() != Match::kClosed;
    auto* picture = slot.get<ImageView>("img_match");
    picture->load(open ? formatted("worldCup_%d_%d.png", match.getCategoryId(), match.getIcon())
                       : std::string("cr_match_not_open.png"));
    picture->setRotation((open ? kOpen : kClosed)[place]);
    picture->setTag(place);
    picture->onTap(this, &ClassReviewMatchLayer::imgMatchCallback);
    if (isChosen) continue;
    const bool last = place == kSlots - 1;
    // Selects the match to play. The last slot also counts with a status above kToPlay, so a
    // category whose three matches are all past that status still shows slot 2.
    if (match.getMatchStatus() == Match::kToPlay || (last && match.getMatchStatus() > Match::kToPlay))
      currentSelect_ = place;
  }
  if (selected()) showCurrentMatch(currentSelect_);
  showRewards();
  showCount();
}

void ClassReviewMatchLayer::showRewards() {
  // Filled once, as each refresh comes through here and would add the icons again.
  if (icons_->widgets().empty())
    showGoods(*icons_, info_->awardDic, {.width = 80, .step = 120, .centred = true, .counts = false, .origin = "2"});
}

// ---- a match

void ClassReviewMatchLayer::imgMatchCallback(Widget* picture) {
  const Match* match = info_->matchDic.at(picture->tag());
  if (!match || picture->tag() == currentSelect_) return;
  if (match->getMatchStatus() == Match::kClosed)
    return void(CommonTip::show(texts::worldcup2018("wp_review_not_open")));
  showCurrentMatch(picture->tag());
}

// The place must have a match, as selected() is dereferenced at once; the callers check this
// before they come here.
void ClassReviewMatchLayer::showCurrentMatch(int place) {
  currentSelect_ = place;
  const Match& match = *selected();
  for (int i = 0; i < kSlots; ++i) {
    slotAt(i)->get("img_light")->setVisible(i == place);
    slotAt(i)->get("img_pin")->setVisible(i == place && match.getMatchStatus() != Match::kClosed);
  }
  const bool open = match.getMatchStatus() == Match::kToPlay;
  review_->setEnabled(open);
  for (const char* side : {"btn_left", "btn_right"}) rewards_->get(side)->setEnabled(open);
  showNames(match);
  showSide(match);
}

void ClassReviewMatchLayer::showNames(const Match& match) {
  const auto show = [&](const char* label, const std::string& name, int country) {
    // Only an entry for the same category counts, so a country completed in another category stays
    // white here.
    bool complete = false;
    for (auto [place, done] : info_->completeDic)
      complete |= done.getCategoryId() == match.getCategoryId() && done.getCountryId() == country;
    auto* view = board_->get<TextView>(label);
    view->setText(name);
    view->setColor(complete ? Color{255, 127, 0} : colors::white);
  };
  show("lab_name1", match.getHomeName(), match.getHomeCountryId());
  show("lab_name2", match.getVisitingName(), match.getVisitingCountryId());
  board_->get<TextView>("lab_des")->setText(match.getDesc());
}

// Shows the percentage only for a chosen side in a match still to play. Otherwise one text stands
// alone, centred on 0.
void ClassReviewMatchLayer::showSide(const Match& match) {
  constexpr float kDigits = 0.2f;  // scale of the digits in the layout
  auto* text = rewards_->get<TextView>("lab_des");
  auto* sign = rewards_->get<ImageView>("img_add");
  auto* number = rewards_->get<PictureTextView>("img_num");
  auto* percent = rewards_->get<ImageView>("img_per");
  const int side = match.getUserStatus();
  const bool gains = side != 0 && match.getMatchStatus() == Match::kToPlay;
  for (Widget* part : std::initializer_list<Widget*>{sign, number, percent}) part->setVisible(gains);
  if (!gains) {
    const bool lost = match.getMatchStatus() == Match::kLost;
    // After a loss the other side is named: for a player who took the home team, 1 + 2 - 1 = 2
    // gives the visitors.
    text->setText(
        side == 0 ? texts::worldcup2018("wp_review_param1")
                  : texts::worldcup2018("wp_review_param3", sideName(match, lost ? kHome + kVisiting - side : side)));
    return text->setX(-text->width() / 2);
  }
  const bool less = match.getParam() < 0;
  text->setText(texts::worldcup2018("wp_review_param2", sideName(match, side)));
  sign->load(less ? "cr_sub.png" : "cr_add.png");
  number->setText(match.getParam());
  const float digits = kDigits * number->width();
  // Centres the four parts as one line, moved 3 to the right. Widths of 200, 20, 60 and 20 make
  // 300, so the text starts at 3 - 150 = -147.
  text->setX(3 - (text->width() + sign->width() + digits + percent->width()) / 2);
  putBehind(*sign, *text);
  putBehind(*number, *sign, less ? -22 : 2);
  percent->setX(number->position().x + digits);
}

// ---- taking a side, and the match

void ClassReviewMatchLayer::btnEvent(Widget* button) {
  if (selected() &&
      request_.ask(this, &ClassReviewMatchLayer::selectCountryCb, &ClassReviewModel::selectCountry, button->tag())) {
    // Kept for the answer, since another match may be selected before it arrives.
    sentMatch_ = Ref(selected());
    sentSide_ = button->tag();
  }
}

// A second request for the chosen side takes the choice back.
void ClassReviewMatchLayer::selectCountryCb(ClassReviewModel& model) {
  sentMatch_->setParam(model.getParam());
  // With side 2 chosen, a request for 2 gives 0 and a request for 1 gives 1.
  sentMatch_->setUserStatus(sentMatch_->getUserStatus() == sentSide_ ? 0 : sentSide_);
  // If another match is on show by now, the stored change is enough; it is drawn when this one is
  // selected again.
  if (selected() == sentMatch_.get()) showCurrentMatch(currentSelect_);
}

void ClassReviewMatchLayer::reviewBtnCb() {
  const Match* match = selected();
  if (!match) return;
  if (match->getUserStatus() == 0) return void(CommonTip::show(texts::worldcup2018("wp_review_select_tip")));
  // The start gets an empty callback, so this flag is what makes the next onEnter() fetch the
  // result.
  enterMatch_ = true;
  startWorldCupReviewMatch(this, {});
}
