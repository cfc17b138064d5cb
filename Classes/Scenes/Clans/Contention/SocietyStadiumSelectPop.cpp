/*
 * Offers the stadiums that a command can be given for, and sends the command. choicesOf filters
 * and sorts them once, at construction. A press on a stadium sends the target at once, asks for
 * confirmation to activate, or for a focus opens a second page with that stadium's positions.
 * Successful commands meet in commandCb, which tells the command pop's listener to reload and then
 * closes this pop.
 */
#include "Scenes/Clans/Contention/SocietyStadiumSelectPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Clans/Contention/ContentionParts.h"
#include "Scenes/Clans/Contention/SocietyStadiumCommandPop.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

namespace {

// Indexed by the numeric value of BlockType, so a new block type needs an entry at its place.
constexpr float kBlockScales[] = {1, 0.4f, 0.6f, 0.5f, 0.3f};  // by BlockType
constexpr int kUnlisted = -1;

// Gives the sort key, lowest first. The order of the tests matters: a club's ground goes to group
// 1 whatever its level, and a nest that is not of level 3 is sorted by level like the others. A
// level 3 stadium that is neither nest nor club is left out.
int groupOf(const SocietyStadiumSelectPop::Choice& choice) {
  const int level = choice.stadium->getStadiumLevel();
  if (choice.stadium->getMyStatus() != 0) return kUnlisted;
  if (choice.block == BlockType::Nest && level == 3) return 0;
  if (choice.block == BlockType::Club) return 1;
  return level == 2 ? 2 : level == 1 ? 3 : kUnlisted;
}

}  // namespace

auto SocietyStadiumSelectPop::choicesOf(const Dictionary<SocietyStadiumInfoVo>& stadiums, int mapType)
    -> std::vector<Choice> {
  std::vector<Choice> choices;
  for (auto [index, stadium] : stadiums) {
    // Blocks are counted from 1 but the dictionary's indexes from 0, hence the added 1.
    Choice choice{Ref<SocietyStadiumInfoVo>(&stadium), getBlockType(mapType, static_cast<int>(index) + 1)};
    if (groupOf(choice) != kUnlisted) choices.push_back(std::move(choice));
  }
  // A stable sort keeps the dictionary's order within a group.
  std::ranges::stable_sort(choices, {}, groupOf);
  return choices;
}

bool SocietyStadiumSelectPop::init() {
  setUp({.board = ""});
  setOpacity(0);  // the pop below has a shade already
  Widget* root = addLayout("contentionSelect.json");
  root->get("close")->onTap(this, &SocietyStadiumSelectPop::closeBtnCallback);
  stadiumList_ = addPage(*root, "soStadiumCell.json", {this, &SocietyStadiumSelectPop::showStadium});
  stadiumList_->setName("stadiums");
  stadiumList_->onButton("btn", this, &SocietyStadiumSelectPop::itemTouchEvent);
  stadiumList_->setCount(choices_.size());
  targetList_ = addPage(*root, "contentionGuard.json", {this, &SocietyStadiumSelectPop::showPosition});
  targetList_->onButton("choose", this, &SocietyStadiumSelectPop::selectBtnCb);
  enableTargetView(false);
  return true;
}

// Both pages get the same place and size, so exactly one of them may be visible; enableTargetView
// sees to that.
RowList* SocietyStadiumSelectPop::addPage(Widget& root, const char* row, const RowList::Fill& fill) {
  auto* page = root.add(make<RowList>(row, fill), -237, -336);
  page->setSize(475, 625);
  return page;
}

void SocietyStadiumSelectPop::enableTargetView(bool on) {
  targetList_->setVisible(on);
  stadiumList_->setVisible(!on);
}

void SocietyStadiumSelectPop::showStadium(Widget& row, size_t index) {
  const auto& [stadium, block] = choices_[index];
  if (block != BlockType::None) {
    auto* picture = row.get<ImageView>("img");
    picture->load(fieldPicture(block, stadium->getClubIcon(), FieldLook::Neutral));
    picture->setScale(kBlockScales[static_cast<int>(block)]);
  }
  const int holder = stadium->getFiledClub();
  showHolderEmblem(*row.get<ImageView>("icon"), holder);
  auto *name = row.get<TextView>("name"), *channel = row.get<TextView>("channel");
  name->setText(stadium->getStadiumName());
  // Without a holder the channel line is hidden, and the name moves from 53 to 40.
  name->setY(holder ? 53 : 40);
  channel->setVisible(holder != 0);
  if (holder) putName(*channel, societyName(holder, stadium->getChannel(), stadium->getSid()));
  showDurability(row, "pro", stadium->getNaijiu());
  // The present target shows a tick box instead of its button, but just while a target is being
  // chosen. For the other commands it can still be pressed.
  const bool chosen = stadium->getTargetStatus() == 1 && command_ == SocietyTypeVo::kTarget;
  row.get("box")->setVisible(chosen);
  row.get("btn")->setVisible(!chosen);
}

void SocietyStadiumSelectPop::showPosition(Widget& row, size_t index) {
  const StadiumContentionVo& position = *positions_.at(index);
  auto* defender = row.get<TextView>("defender");
  putName(*defender, position.getDefendName());
  defender->setX(20 + row.get("caption")->width() + 5);
  row.get<TextView>("durability")
      ->setText(texts::stadium("naijiu", position.getCurDurable(), position.getDurableMax()));
  // Greyed outside the attack window and for a fallen position.
  row.get("choose")->setEnabled(attacking_ && position.getCurDurable() >= 1);
}

void SocietyStadiumSelectPop::itemTouchEvent(size_t index) {
  const SocietyStadiumInfoVo& stadium = *choices_[index].stadium;
  const int id = stadium.getStadiumId();
  // Comes first because a stadium without durability is refused for every command.
  if (stadium.getNaijiu() < 1)
    CommonTip::show(texts::stadium("yigongpo"));
  else if (command_ == SocietyTypeVo::kActivate)
    CsCommonPop::show({}, texts::stadium("active", stadium.getStadiumName()),
                      {this, &SocietyStadiumSelectPop::order, id});
  else if (command_ == SocietyTypeVo::kFocus)
    requestDefend(id);
  else if (stadium.getTargetStatus() == 1)
    CommonTip::show(texts::stadium("xiangtong"));
  else
    request_.ask(this, &SocietyStadiumSelectPop::commandCb, &SocietyStadiumModel::stadium, id);
}

// Clears the page at once, so that it never shows the positions of another stadium.
void SocietyStadiumSelectPop::requestDefend(int stadiumId) {
  // If the request is not taken, the stadium page stays. The reply must arrive after this method
  // has returned, or the clearing below would wipe the new positions.
  if (!request_.ask(this, &SocietyStadiumSelectPop::defendCb, &SocietyStadiumModel::getStadiumDefendInfo, stadiumId,
                    false))
    return;
  targetList_->setCount(0);
  enableTargetView(true);
}

void SocietyStadiumSelectPop::defendCb(SocietyStadiumModel& model) {
  // Set together with positions_ before setCount, because showPosition reads both.
  attacking_ = ContentionStateVo::isAttackWindow(model.defence.getTimeStatus());
  positions_ = model.positionDic;
  targetList_->setCount(positions_.count());
}

void SocietyStadiumSelectPop::selectBtnCb(size_t index) {
  if (const StadiumContentionVo* position = positions_.at(index))
    CsCommonPop::show({}, texts::stadium("focus", focusDiamond_),
                      {this, &SocietyStadiumSelectPop::order, position->getId()});
}

// The id is a position's for kFocus and a stadium's for kActivate. Choosing a target does not pass
// through here.
void SocietyStadiumSelectPop::order(int id) {
  const auto operation = command_ == SocietyTypeVo::kFocus ? &SocietyStadiumModel::focus : &SocietyStadiumModel::active;
  request_.ask(this, &SocietyStadiumSelectPop::commandCb, operation, id);
}

void SocietyStadiumSelectPop::commandCb() {
  SocietyStadiumCommandPop::tell(SocietyStadiumCommandPop::kReload);
  // The short delay lets the reply's callback finish before the pop goes away.
  closeAfter(0.01f);
}

void SocietyStadiumSelectPop::closeBtnCallback() {
  // On the positions page the button leads back to the stadiums; a second press closes the pop.
  if (targetList_->isVisible())
    enableTargetView(false);
  else
    close();
}
