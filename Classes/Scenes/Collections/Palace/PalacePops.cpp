/*
 * Two pops that ask for a decision and report it through the call they were given, leaving it to
 * the caller to act on it. The first confirms a home team. The second loads the cards offered for
 * a slot, sorts them and lets the user tick at most one. There, placed_ is the card now in the
 * slot and ticked_ the present choice, both as indexes into the sorted offers_, and the OK button
 * reports only a difference between them.
 */
#include "Scenes/Collections/Palace/PalacePops.h"

#include <algorithm>

#include "Scenes/Collections/Palace/PalaceParts.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"

namespace {

constexpr Pop::Kind kPalacePop{.board = ""};

// Derives the pictures from one stem: "quding001" gives "quding001_1t.png" and, for the pressed
// state, "quding001_2t.png". The normal picture also serves as the third one.
Button* dressedButton(Widget& root, const char* name, const char* picture) {
  auto* button = root.get<Button>(name);
  const std::string normal = formatted("%s_1t.png", picture);
  button->load(normal, formatted("%s_2t.png", picture), normal);
  return button;
}

// The 1000 puts honour cards ahead as long as stars stay below it: an honour card with star 2
// scores 1002, an ordinary one with star 5 scores 5.
int offerScore(const Ref<GuideGloryFormVo>& offer) {
  return offer->player.getStar() + (offer->player.getHonourStaus() != 0 ? 1000 : 0);
}

}  // namespace

bool GuideGloryHomeTeamPop::init() {
  if (!setUp(kPalacePop)) return false;
  Widget& root = *addLayout("HomeTeam.json");
  auto* plate = root.get<ImageView>("bg");
  plate->load("awaed_pop1.png");
  ImageView* well = plate->add(make<ImageView>("awaed_pop2.png"), 0, 12);
  well->setNineSlice({20, 20, 400, 400});
  well->setSize(530, 215);
  root.get<ImageView>("title")->load("awaed_popTitle.png");
  root.get("content")->setVisible(false);
  dressedButton(root, "sureBtn", "quding001")->onTap(this, &GuideGloryHomeTeamPop::sureBtnCallback);
  dressedButton(root, "cancelBtn", "quxiao001")->onTap(this, &Pop::close);
  // 20890 ticks box 2 and 21000 box 3. Any other id is taken as the user's own club, box 1.
  const int chosen = clubId_ == palace::kSecondHomeClub ? 2 : clubId_ == palace::kThirdHomeClub ? 3 : 1;
  for (int number = 1; number <= 3; ++number) {
    auto* box = root.get<CheckBox>(formatted("CheckBox_%d", number));
    box->setSelected(number == chosen);
    // The boxes only display the choice that was made on the carousel, so they don't react to
    // taps.
    box->setTouchable(false);
  }
  return true;
}

void GuideGloryHomeTeamPop::sureBtnCallback() {
  // Reported before closing, while the pop and its stored call surely still exist.
  confirmed_(clubId_);
  close();
}

bool GuideGloryChoosePop::init() {
  constexpr float kInset = 35;
  if (!setUp(kPalacePop)) return false;
  root_ = addLayout("ChoosePlayerPop.json");
  root_->get<ImageView>("bg")->load("awaed_pop1.png");
  root_->get<ImageView>("titleBg")->load("awaed_popTitle.png");
  root_->get<ImageView>("content")->load("awaed_pop2.png");
  dressedButton(*root_, "sureBtn", "quding001")->onTap(this, &GuideGloryChoosePop::sureBtnCallback);
  Button* cancel = dressedButton(*root_, "cencelBtn", "quxiao001");
  cancel->onTap(this, &Pop::close);
  cancel->setName("cancel");  // the back key taps the button of this name
  cells_ = palace::rowsInPlaceOf(*root_->get("ListView"), "palaceOffer.json", {this, &GuideGloryChoosePop::showOffer});
  cells_->setX(cells_->position().x + kInset);
  cells_->setAcross(3);
  cells_->onButton("head", this, &GuideGloryChoosePop::clickBtnCallback);
  return true;
}

void GuideGloryChoosePop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &GuideGloryChoosePop::onGetMainInfoCb, &GuideGloryPalaceModel::getFormPlayerList, clubId_, slot_);
}

void GuideGloryChoosePop::onGetMainInfoCb(GuideGloryPalaceModel& model) {
  offers_.clear();
  for (auto [place, offer] : model.formPlayerDic) offers_.emplace_back(&offer);
  // Offers with equal scores keep the dictionary's order.
  std::ranges::stable_sort(offers_, std::greater(), offerScore);
  placed_.reset();
  // Searched only after sorting, since placed_ is an index. An id of 0 means an empty slot and
  // matches no offer. If two offers share the id, the last one is taken.
  for (size_t index = 0; index < offers_.size(); ++index)
    if (placedId_ != 0 && offers_[index]->player.getId() == placedId_) placed_ = index;
  // The placed card starts out ticked, so pressing OK at once changes nothing.
  ticked_ = placed_;
  cells_->setCount(offers_.size());
  root_->get("noPlayerLa")->setVisible(offers_.empty());
}

void GuideGloryChoosePop::showOffer(Widget& cell, size_t index) {
  const GuideGloryFormVo& offer = *offers_[index];
  palace::showHead(cell, offer.player, true).setGrayEnabled(index == ticked_);
  cell.get("mark")->setVisible(index == ticked_);
  cell.get<TextView>("quality")->setText(palace::qualityText(offer.player));
  putName(*cell.get<TextView>("owner"),
          Util::getStrBySid(offer.getUserName(), offer.getUserChannel(), offer.getUserSid()));
}

void GuideGloryChoosePop::clickBtnCallback(size_t index) {
  // A second tap on the ticked card clears the tick; a tap on another card moves it, so there is
  // never more than one.
  ticked_ = index == ticked_ ? std::nullopt : std::optional(index);
  // Both the old and the new cell change their look, so the visible cells are drawn again.
  cells_->refresh();
}

// With card 7 in the slot, clearing its tick reports 7, ticking 9 reports 9, and leaving 7 ticked
// reports nothing. With an empty slot and no tick, nothing is reported either.
void GuideGloryChoosePop::sureBtnCallback() {
  // Compare ids, since two offers can have the same one: the caller understands the placed id as a request to empty the
  // slot.
  if (!ticked_ && placed_)
    chosen_(*offers_[*placed_]);
  else if (ticked_ && offers_[*ticked_]->player.getId() != placedId_)
    chosen_(*offers_[*ticked_]);
  close();
}
