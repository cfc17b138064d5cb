/*
 * Lets the player choose which of his titles are displayed. Entering requests the list, from which
 * honorInfoCb() builds the rows; the ok button sends the ticked ids, and setHonorCb() puts the
 * choice into user() once the answer is there. The tag of a check box is the id of its title,
 * which leads from a tick back to titles_.
 */
#include "Scenes/Home/Manager/HonourInfoPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

// The number of titles that may be ticked at once, enforced by selectedStateEvent().
constexpr size_t kShown = 2;
enum Status { Gained = 2, Displayed = 3 };

}  // namespace

bool HonourInfoPop::init() {
  if (!setUp({.board = "rongyu_pop.png", .closesOutside = true})) return false;
  const Vec middle = board()->size().middle();
  addText(texts::home("honourTip1"), 20, middle.x, middle.y + 255, 480);
  auto* host = addWidgets(*board());
  list_ = host->add(make<ListView>(), middle.x - 253.5f, middle.y - 201);
  list_->setSize(507, 422);
  addButton("quding001_1t.png", "quding001_2t.png", middle.x, middle.y - 278, {this, &HonourInfoPop::okBtnCallback})
      ->setName("ok");
  return true;
}

void HonourInfoPop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &HonourInfoPop::honorInfoCb, &TeamInfoModel::getHonorInfoList);
}

// Sort key for the displayed titles, highest first. Type 2 with minor type 3 gives 1030, type 3
// with 5 gives 550, and type 1 with 5 gives 150. Other types get no bonus.
int HonourInfoPop::getHonorInfoScore(const HonourInfoExVo& title) {
  const int type = title.getType();
  return title.getMinType() * 10 + (type == 1 ? 100 : type == 2 ? 1000 : type == 3 ? 500 : 0);
}

void HonourInfoPop::showTitles(const std::vector<const HonourInfoExVo*>& titles) {
  auto& shown = user().honourDic;
  shown.clear();
  for (const HonourInfoExVo* title : titles) {
    HonourInfoVo& record = shown.need(title->getId());
    record = *title;
    // A title that was ticked just now still has its earlier status in titles_, so the copy in
    // user() is marked here.
    record.setStatus(Displayed);
  }
  // Both announcements come after the loop, so that whoever reads honourDic in response finds it
  // complete.
  changed_();
  notifications::post("teaminfo");
}

void HonourInfoPop::honorInfoCb(TeamInfoModel& model) {
  titles_ = model.honourInfoDic;
  // The boxes are children of the rows and boxes_ holds plain pointers to them, so it is emptied
  // together with the list.
  boxes_.clear();
  list_->removeAll();
  std::vector<const HonourInfoExVo*> displayed;
  for (auto [id, title] : titles_) {
    createHonourItem(title);
    if (title.getStatus() == Displayed) displayed.push_back(&title);
  }
  showTitles(displayed);
}

void HonourInfoPop::createHonourItem(const HonourInfoExVo& title) {
  constexpr int kAccumulating = 8;
  auto* row = list_->append(make<Panel>(507.0f, 104.0f));
  row->add(make<ImageView>(formatted("honr_img_%d_%d.png", title.getType(), title.getMinType())), 63, 52);
  auto* desc = row->add(make<TextView>(title.getDesc(), 20.0f), 253, 52);
  desc->setArea({288, 0});
  if (title.getType() == kAccumulating && title.getNextNum() > 0)
    row->add(make<TextView>(formatted("(%d/%d)", title.getCurNum(), title.getNextNum()), 16.0f), 63, 16);
  row->add(make<ImageView>("honr_info_line.png"), 253, 1);
  const int status = title.getStatus();
  // A title that is not gained gets a picture instead of a box, and so can never be among the
  // chosen ones.
  if (status != Gained && status != Displayed) return void(row->add(make<ImageView>("honr_nongain.png"), 460, 52));
  auto* box = row->add(make<CheckBox>("honr_check_1t.png", "honr_check_2t.png"), 460, 52);
  box->setTag(title.getId());
  box->setName(formatted("title %d", title.getId()));
  box->setSelected(status == Displayed);
  box->onChange(this, &HonourInfoPop::selectedStateEvent);
  boxes_.push_back(box);
}

std::vector<CheckBox*> HonourInfoPop::chosen() const {
  std::vector<CheckBox*> ticked;
  std::copy_if(boxes_.begin(), boxes_.end(), std::back_inserter(ticked), [](CheckBox* b) { return b->isSelected(); });
  return ticked;
}

void HonourInfoPop::selectedStateEvent(Widget* box) {
  // The box that was just ticked is already counted: a third tick gives 3, which is more than 2,
  // and is taken back.
  if (chosen().size() <= kShown) return;
  static_cast<CheckBox*>(box)->setSelected(false);
  CommonTip::show(texts::home("honourTip2"));
}

void HonourInfoPop::okBtnCallback() {
  // Without boxes there is nothing to choose, so the pop closes without a request.
  if (boxes_.empty()) return close();
  std::string ids;
  // Ticked titles 7 and 12 give "7-12". With no tick the string stays empty and is still sent.
  for (const CheckBox* box : chosen()) ids += (ids.empty() ? "" : "-") + std::to_string(box->tag());
  model_.ask(this, &HonourInfoPop::setHonorCb, &TeamInfoModel::setHonorInfo, ids);
}

void HonourInfoPop::setHonorCb() {
  std::vector<const HonourInfoExVo*> titles;
  for (const CheckBox* box : chosen()) titles.push_back(titles_.at(box->tag()));
  // Titles with equal scores keep the order of their rows.
  std::stable_sort(titles.begin(), titles.end(),
                   [](const auto* a, const auto* b) { return getHonorInfoScore(*a) > getHonorInfoScore(*b); });
  showTitles(titles);
  close();
}
