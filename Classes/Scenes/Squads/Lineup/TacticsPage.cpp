/*
 * Lets the player pick a preset or custom tactic, edit it on three panels and save it. infoCb()
 * fills sets_ and shows the saved set; from then on shown_ names the set on the panels and saved_
 * the one to compare a choice with. The panels report a tap as a wish, which onWish() applies to
 * the custom tactic, or offers to copy into it if a preset is shown. Custom edits live on the
 * panels until keepCustom() stores them, so this has to run before another set is shown or the
 * values are sent.
 */
#include "Scenes/Squads/Lineup/TacticsPage.h"

#include "Base/Texts.h"
#include "Control/TickOnly.h"
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// Height of one area's cell in the list. The tabs and the scroll position are converted into each
// other with it, so all cells must share it.
constexpr float kAreaHeight = 716;
// The custom tactic until the server sends one. Each area has the value of its pitch first, then
// its three levels, here the middle ones.
constexpr tactics::Values kFirstCustom{{{0, 2, 2, 2}, {3, 2, 2, 2}, {0, 2, 2, 2}}};

Ref<CheckBox> choiceBox(const std::string& stem) {
  const std::string off = stem + "_1t.png", on = stem + "_2t.png";
  auto box = make<CheckBox>();
  box->load(off, off, on, on, on);
  box->setName(stem);
  return box;
}

}  // namespace

bool TacticsPage::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop() - 65, height = top - layout.getMidLayoutBottom();
  auto* ground = add(make<ImageView>("bkg019.png"), width() / 2, top - height / 2);
  ground->setPart({0, 80, width(), height});
  addAreas(*ground, height - 80);
  addChoices(*ground, (height - 80) / 2 - 110);
  save_ = add(GmControl::createUIButton("baocun"), width() / 2, layout.getOffsetBottom() + 32);
  save_->onTap(this, &TacticsPage::save);
  // Needs save_, so it comes after the button has been made. Saving stays disabled until something
  // changes.
  setNeedSave(false);
  return true;
}

void TacticsPage::addChoices(Widget& ground, float y) {
  constexpr float kCell = 160;
  auto* list = ground.add(make<ListView>(), -width() / 2, y);
  list->setDirection(ScrollView::Direction::Horizontal);
  list->setSize(width(), kCell);
  list->onItem(this, &TacticsPage::keepTouch);
  // The tag of each box is the id of its set, which onChoice() and tickOnly() go by. The custom
  // tactic, id 0, comes first.
  for (int id = kCustom; id <= kPresets; ++id) {
    auto* cell = list->append(make<Panel>(kCell, kCell));
    cell->setTouchable(true);
    choices_.push_back(cell->add(choiceBox(formatted("nzs_icon%d", id)), Vec{80, 77}, 0, id));
    choices_.back()->onChange(this, &TacticsPage::onChoice);
  }
}

void TacticsPage::addAreas(Widget& ground, float height) {
  areas_ = ground.add(make<ListView>(), -width() / 2, -height / 2 - 40);
  areas_->setSize(width(), height - 130);
  areas_->setName("areas");
  auto* strip = ground.add(make<ImageView>("nzs_type_img.png"), 0, height / 2 - 135);
  for (const auto area : {tactics::kAttack, tactics::kDefence, tactics::kOrganisation}) {
    auto* cell = areas_->append(make<Panel>(width(), kAreaHeight));
    cell->setTouchable(true);
    panels_[area] = cell->add(make<TacticsPanel>(area, Call<const TacticsPanel::Wish&>(this, &TacticsPage::onWish)));
    // The tabs stand 213 apart around the middle: areas 0, 1 and 2 get x = -213, 0 and 213.
    areaTabs_.push_back(
        strip->add(choiceBox(formatted("nzs_type%d", area + 1)), Vec{213 * static_cast<float>(area - 1), 0}, 0, area));
    areaTabs_.back()->onChange(this, &TacticsPage::onAreaTab);
  }
  tickOnly(areaTabs_, tactics::kAttack);
  areas_->onScroll(this, &TacticsPage::followScroll);
}

void TacticsPage::onEnter() {
  ScreenPage::onEnter();
  // Even a page that loads once asks again at the next entry while no set has been shown, for
  // example after a failed request.
  if (!kind_.loadsOnce || shown_ == kNone) request_.ask(this, &TacticsPage::infoCb, kind_.load);
}

// ---- the areas

void TacticsPage::keepTouch() { TabHost::keepTouch(*this); }

void TacticsPage::onAreaTab(Widget* box) {
  // Height from the top of the tapped area to the end of the list. In a list 700 high, the first
  // of three areas gives 2148 and the position -1448, the last 716 and -16. The cap at 0 keeps the
  // list from moving past its end.
  const float below = kAreaHeight * static_cast<float>(tactics::kAreas - box->tag());
  // A scroll still under way would carry the list on from the position set next.
  areas_->stopScrolling();
  areas_->setInnerPosition({0, std::min(0.0f, areas_->height() - below)});
  tickOnly(areaTabs_, box->tag());
}

void TacticsPage::followScroll() {
  // Length of the content hidden below the view: 0 at the end of the list. The tab changes halfway
  // between two areas, at 358 and 1074.
  const float hidden = std::abs(areas_->innerPosition().y);
  tickOnly(areaTabs_, hidden < kAreaHeight / 2       ? tactics::kOrganisation
                      : hidden <= kAreaHeight * 1.5f ? tactics::kDefence
                                                     : tactics::kAttack);
}

// ---- the sets

TacticsPage::Set* TacticsPage::setOf(int id) {
  // Gives null for an id without a set, such as kNone before the first answer.
  const auto found = std::ranges::find(sets_, id, &Set::id);
  return found == sets_.end() ? nullptr : &*found;
}

tactics::Values TacticsPage::onPanels() const {
  return {panels_[0]->getPanelData(), panels_[1]->getPanelData(), panels_[2]->getPanelData()};
}

// Changes to the custom tactic are only on the panels, so they are stored before the panels show another set.
void TacticsPage::keepCustom() {
  if (shown_ == kCustom) setOf(kCustom)->values = onPanels();
}

// Overwrites the panels, so custom edits must have been stored before.
void TacticsPage::showSet(int id) {
  shown_ = id;
  tickOnly(choices_, id);
  if (const Set* set = setOf(id))
    for (size_t area = 0; area < panels_.size(); ++area) panels_[area]->setData(set->values[area]);
}

void TacticsPage::setNeedSave(bool need) {
  needSave_ = need;
  save_->setEnabled(need);
}

void TacticsPage::infoCb(TacticsModel& model) {
  luaMatchStatus_ = model.getLuaMatchStatus();
  if (kind_.loaded) kind_.loaded(model);
  // The presets are read from the table only at the first answer. Later answers keep the sets, and
  // with them the custom values stored so far.
  if (sets_.empty()) {
    Dictionary<TacticsAttInfoTwoVo> presets;
    TacticsAttInfoTwo::getInstance()->getTacticsAttInfos(presets);
    // Id 0 is left out because the custom tactic is added under it below; two sets with one id
    // would make setOf() ambiguous.
    for (auto [id, preset] : presets)
      if (id != kCustom) sets_.push_back({preset.getId(), tactics::valuesOf(preset)});
    sets_.push_back({kCustom, kFirstCustom});
  }
  const int type = model.option.getType();
  const tactics::Values values = tactics::valuesOf(model.option);
  // The server's types 0 to 3 are used as ids directly. Type 100 is the custom tactic, so saved_
  // becomes 0 and its values are stored. Another type, say 7, is traced by its values: a set with
  // equal values becomes the saved one, and without a match it stays the custom one.
  saved_ = type >= kCustom && type <= kPresets ? type : kCustom;
  if (type == kCustomType) {
    setOf(kCustom)->values = values;
  } else if (type != saved_) {
    for (const Set& set : sets_)
      if (set.values == values) saved_ = set.id;
  }
  setNeedSave(false);
  showSet(saved_);
}

void TacticsPage::onChoice(Widget* box) {
  // Without sets there is nothing to show, so the tap asks for them again. No box has the tag
  // kNone, so the tick made by the tap is taken back.
  if (sets_.empty()) {
    request_.ask(this, &TacticsPage::infoCb, kind_.load);
    return tickOnly(choices_, kNone);
  }
  const int id = box->tag();
  keepCustom();
  // With preset 2 saved, choosing 1 enables saving and choosing 2 disables it. The custom tactic
  // needs saving even as the saved one if it has been edited.
  setNeedSave(id != saved_ || (id == kCustom && customChange_));
  showSet(id);
}

void TacticsPage::onWish(const TacticsPanel::Wish& wish) {
  if (shown_ == kNone) return;
  // A preset is not edited itself. The wish is bound to the pop's callback, and until that runs
  // the panels keep showing the preset.
  if (shown_ != kCustom)
    return void(CsCommonPop::show("", texts::lineup("tacticsnew1"), {this, &TacticsPage::makeCustom, wish}));
  tactics::AreaValues values = panels_[wish.area]->getPanelData();
  values[wish.item] = wish.value;
  panels_[wish.area]->setData(values);
  customChange_ = true;
  setNeedSave(true);
}

void TacticsPage::makeCustom(const TacticsPanel::Wish& wish) {
  if (!setOf(shown_)) return;
  tactics::Values& custom = setOf(kCustom)->values;
  // The panels still show the preset here, so their values are the copy. showSet() must come last,
  // as it draws the changed copy from sets_.
  custom = onPanels();
  custom[wish.area][wish.item] = wish.value;
  saved_ = kCustom;
  customChange_ = true;
  setNeedSave(true);
  showSet(kCustom);
}

// ---- saving

void TacticsPage::save() { saveAndLeave({}); }

void TacticsPage::saveAndLeave(const PopCallback& goOn) {
  const Set* set = setOf(shown_);
  if (!set) return;
  // "set" points into sets_, so the values stored here are the ones sent below. The custom tactic
  // goes out as type 100, not under its id 0.
  keepCustom();
  if (request_.ask(this, &TacticsPage::changeCb, kind_.save,
                   tactics::optionOf(shown_ == kCustom ? kCustomType : shown_, set->values), luaMatchStatus_))
    goOn_ = goOn;
}

Pop* TacticsPage::checkSave(const PopCallback& goOn, const PopCallback& stay) {
  if (!needSave_) return nullptr;
  // A "yes" passes goOn to saveAndLeave(), so it waits for the server's answer; the other button
  // gets goOn directly.
  auto* pop = CsCommonPop::show(texts::lineup("tacticstitle2"), texts::lineup("tacticstext2"),
                                {this, &TacticsPage::saveAndLeave, goOn}, goOn);
  if (pop) pop->onBackKey(stay);
  return pop;
}

void TacticsPage::changeCb(TacticsModel& model) {
  customChange_ = false;
  saved_ = shown_;
  // Comes before goOn_, so that a callback which asks checkSave() again finds nothing to save.
  setNeedSave(false);
  if (kind_.saved) kind_.saved(model);
  CommonTip::show(texts::lineup("saveOk3"));
  // goOn_ is emptied before the call, so a later save does not run it again. The call stays last
  // because the callback may leave this page.
  std::exchange(goOn_, {})();
}

void TacticsPage::restoreDefault() {
  if (!needSave_) return;
  customChange_ = false;
  setNeedSave(false);
  showSet(shown_);
}
