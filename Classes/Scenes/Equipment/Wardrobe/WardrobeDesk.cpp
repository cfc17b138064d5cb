/*
 * Carries out one change to the saved sets at a time. A public function passes begin(), which
 * stores the index and the callback, then sends its request at once or after a pop. The response
 * handler applies the change to the local sets using the stored index, outfit and name, and
 * finish() ends it with a message and the callback. Since begin() refuses while a request is
 * waiting, these stored values still belong to that request when its response arrives.
 */
#include "Scenes/Equipment/Wardrobe/WardrobeDesk.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/SetNamePop.h"
#include "Scenes/Equipment/Wardrobe/WardrobeSurePop.h"

bool WardrobeDesk::refusesTwin(const Outfit& board) {
  const bool twin = wardrobe::hasOutfit(board);
  if (twin) CommonTip::show(texts::cardinfo("wardrobe_hadSome"));
  return twin;
}

CsCommonPop* WardrobeDesk::ask(const std::string& title, const char* textKey, const PopCallback& ok,
                               const PopCallback& cancel) {
  auto* pop = CsCommonPop::show(title, texts::cardinfo(textKey), ok, cancel);
  if (pop) pop->setDescLabelOffset({0, 30});
  return pop;
}

bool WardrobeDesk::begin(int index, Call<> done) {
  // An index without a set is refused, except kNew, which stands for a set that is yet to be made.
  if (request_.waiting() || (index != kNew && !wardrobe::at(index))) return false;
  index_ = index;
  done_ = done;
  return true;
}

int WardrobeDesk::setId() const {
  const WardrobeVo* set = wardrobe::at(index_);
  return set ? set->getWardrobeId() : 0;
}

void WardrobeDesk::finish(const char* tipKey) {
  // The name pop is still open if the change came from askName(); for other changes there may be
  // none.
  if (namePop_) namePop_->remove();
  if (tipKey) CommonTip::show(texts::cardinfo(tipKey));
  done_();
}

void WardrobeDesk::saveNew(const Outfit& board, Call<> done) {
  if (wardrobe::count() >= wardrobe::kMostSets) return void(CommonTip::show(texts::cardinfo("wardrobe_maxTip")));
  // begin() comes last, so a refused outfit doesn't overwrite the stored index and callback.
  if (refusesTwin(board) || !begin(kNew, done)) return;
  board_ = board;
  askName();
}

void WardrobeDesk::saveOver(int index, const Outfit& board, Call<> done) {
  if (!begin(index, done)) return;
  // Kept until the response, when onSaved() copies it into the local set. The caller does the
  // check for twins, unlike in saveNew().
  board_ = board;
  request_.ask(this, &WardrobeDesk::onSaved, &WardrobeModel::saveWardrobe, "", setId(), wardrobe::eqStr(board_));
}

void WardrobeDesk::rename(int index, Call<> done) {
  if (begin(index, done)) askName();
}

void WardrobeDesk::askName() {
  namePop_ = SetNamePop::show(texts::cardinfo("wardrobe_setNameTitle"), "", {this, &WardrobeDesk::named});
}

void WardrobeDesk::named(const std::string& name) {
  if (request_.waiting()) return;
  // Returns without finish(), so the change stays open and another name can be given.
  if (wardrobe::hasName(name)) return void(CommonTip::show(texts::cardinfo("wardrobe_hadSomeName")));
  name_ = name;
  // The same pop serves new sets and renaming; index_ tells which. A new set is sent with id 0 and
  // its pieces, a renaming with the set's id alone.
  if (index_ == kNew)
    request_.ask(this, &WardrobeDesk::onSaved, &WardrobeModel::saveWardrobe, name_, 0, wardrobe::eqStr(board_));
  else
    request_.ask(this, &WardrobeDesk::onRenamed, &WardrobeModel::modifyName, name_, setId());
}

void WardrobeDesk::onSaved(WardrobeModel& model) {
  if (WardrobeVo* set = wardrobe::at(index_))
    wardrobe::store(*set, board_);
  else
    wardrobe::append(name_, model.getPlanId(), board_);
  finish("wardrobe_keepOk");
}

void WardrobeDesk::onRenamed() {
  if (WardrobeVo* set = wardrobe::at(index_)) set->setPresetName(name_);
  finish(nullptr);
}

void WardrobeDesk::remove(int index, Call<> done) {
  if (index != kNew && begin(index, done))
    request_.ask(this, &WardrobeDesk::onRemoved, &WardrobeModel::deleteWardrobe, setId());
}

void WardrobeDesk::onRemoved() {
  // Done after the response, so a failed request leaves the local list as it was.
  wardrobe::remove(index_);
  finish("wardrobe_deleteOk");
}

void WardrobeDesk::apply(int index, const Outfit& listed, Node& screen, Call<> done) {
  if (index == kNew || !begin(index, done)) return;
  // Collects the listed pieces that a player has on, that is, whose pid is above 0. Ids without a
  // piece in the store, such as the 0 of an empty slot, are skipped.
  Outfit worn;
  for (const long long id : listed)
    if (const EquipmentInstanceVo* piece = mode_.store().pieces.at(id); piece && piece->getPid() > 0)
      worn.push_back(id);
  if (worn.empty())
    sendApply();
  else
    Pop::overScreen(&screen, make<WardrobeSurePop>(mode_, worn, Call<>(this, &WardrobeDesk::sendApply)));
}

void WardrobeDesk::sendApply() { request_.ask(this, &WardrobeDesk::onApplied, mode_.applySet, setId(), playerId_); }

void WardrobeDesk::onApplied() {
  // The request names the set by id, so the local state follows the saved set and not the "listed"
  // pieces.
  if (const WardrobeVo* set = wardrobe::at(index_)) mode_.store().wearSet(playerId_, wardrobe::outfitOf(*set));
  finish("wardrobe_applyOk");
}
