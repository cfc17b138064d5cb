/*
 * Shows the officers' names in a panel and, below it, the members with contribution and ratings.
 * The answer to load() reaches managerCb, which fills both. A row's button asks the server to
 * appoint or dismiss its member; once that is accepted, onPostChanged updates the member held here
 * and redraws, without loading the list again.
 */
#include "Scenes/Clans/Society/SocietyMemberManager.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr Color kOfficeColor{250, 135, 5};

bool isVice(const SocietyMemberVo& member) { return member.getType() == SocietyMemberVo::kViceChairman; }

}  // namespace

bool SocietyMemberManager::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float high = layout.getMidLayoutTop() - 65;
  addOfficers(high - 162);
  add(make<Label>(texts::society("lishihui"), 22.0f, kOfficeColor), 20, high - 324)->setAnchor(0, 0.5f);
  addMembers(layout.getMidLayoutBottom(), layout.getMidLayoutSize().height - 409);
  return true;
}

void SocietyMemberManager::addOfficers(float y) {
  auto* panel = add(make<Sprite>("so_member_panel.png"), width() / 2, y);
  float line = panel->height() - 49;
  // Place 0 is the chairman, 1 to 3 are the vice-chairmen, each 29 lower: a panel 200 high has
  // lines at 151, 122, 93 and 64.
  for (size_t place = 0; place < officers_.size(); ++place, line -= 29) {
    const bool isChair = place == 0;
    const float size = isChair ? 24 : 22;
    const Color color = isChair ? kOfficeColor : colors::white;
    panel->add(make<Label>(texts::society(isChair ? "huizhang" : "fuhuizhang"), size, color), 76.5f, line)
        ->setAnchor(0.5f, 0.5f);
    officers_[place] = panel->add(make<Label>("", size, color), 189, line);
    officers_[place]->setAnchor(0, 0.5f);
    officers_[place]->setName(formatted("officer %d", place + 1));
  }
  panel->add(make<Label>(texts::society("membertext3"), 20.0f, Size{590, 0}, Align::Left), 320, 18)->setAnchor(0.5f, 0);
}

void SocietyMemberManager::finishRow(Widget& row, const SocietyMemberVo& member, int index) {
  auto* contribution = row.get<TextView>("contribution");
  contribution->setPosition(245, 34);
  contribution->setText(texts::society("membertext4", member.getCon()));
  row.addNode(make<CommonZonghe>(), 366, 68)->updateZonghe(member.getFront(), member.getMiddle(), member.getBack());
  // The chairman's row gets no button, so this page offers no way to change that post.
  if (mayAppoint_ && member.getType() != SocietyMemberVo::kChairman)
    addRowButton(row, isVice(member) ? "so_removal" : "so_appoint", 45, index)
        ->onTap(this, &SocietyMemberManager::changePost);
}

void SocietyMemberManager::managerCb(SocietyMemberModel& model) {
  // Set before showMembers, because finishRow reads it to decide on the buttons.
  mayAppoint_ = model.getAppointStatus() == 1;
  showMembers(model);
  updateViceChairman();
}

void SocietyMemberManager::changePost(Widget* button) {
  const auto member = memberOf(*button);
  // The request is for the opposite of the member's present post. The member is kept only if the
  // request was taken, since onPostChanged gets no argument that says whom it concerns.
  if (member && model_.ask(this, &SocietyMemberManager::onPostChanged, &SocietyMemberModel::appoint, member->getUid(),
                           isVice(*member) ? SocietyMemberModel::kDismiss : SocietyMemberModel::kAppoint))
    selected_ = member;
}

void SocietyMemberManager::onPostChanged() {
  // selected_ is the reference that members_ handed out, so the redrawn row and the panel see the
  // new type.
  selected_->setType(isVice(*selected_) ? SocietyMemberVo::kMember : SocietyMemberVo::kViceChairman);
  refreshRows();
  updateViceChairman();
}

void SocietyMemberManager::updateViceChairman() {
  // All names are cleared first, or a dismissed vice-chairman would remain in the panel.
  for (Label* name : officers_) name->setText("");
  size_t next = 1;
  for (const Ref<SocietyMemberVo>& member : members_) {
    if (member->getType() == SocietyMemberVo::kChairman) putName(*officers_.front(), member->getTeamName());
    // Vice-chairmen take places 1 to 3 in the order of the list; a fourth has a row but no place
    // in the panel.
    if (isVice(*member) && next < officers_.size()) putName(*officers_[next++], member->getTeamName());
  }
}
