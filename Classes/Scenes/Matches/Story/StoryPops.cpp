/*
 * Fills three small pops from their layouts: a story's star awards, a section's description and a
 * picture with a caption. Only the first talks to the server: a tap on a claim button sends the
 * award's id, and the answer marks that button as claimed, adds the goods and posts the new award
 * status. The other two just show what they are given.
 */
#include "Scenes/Matches/Story/StoryPops.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"

namespace {

// Tags in "storyAwardPanel.json". The rows have the tags from 1 up to that of the close button.
namespace awardPanel {
constexpr int kClose = 4;
enum { Stars = 1, Claim = 2 };  // tags in a row
}  // namespace awardPanel

// One picture serves all three states, so the disabled button looks the same.
void showClaimed(Button& button) {
  button.load("story_detail_get.png", "story_detail_get.png", "story_detail_get.png");
  button.setEnabled(false);
}

}  // namespace

StoryAwardPop::StoryAwardPop(const Dictionary<StoryAwardVo>& awards) {
  setUp({.board = ""});
  Widget* root = addLayout("storyAwardPanel.json");
  // Tags 1 to 3 take the awards 0 to 2; a missing award leaves its row as the layout has it.
  for (int tag = 1; tag < awardPanel::kClose; ++tag)
    if (StoryAwardVo* award = awards.at(tag - 1)) addAward(*root->get(tag), Ref(award));
  root->get(awardPanel::kClose)->onTap(this, &StoryAwardPop::close);
}

void StoryAwardPop::addAward(Widget& row, const Ref<StoryAwardVo>& award) {
  row.get<TextView>(awardPanel::Stars)->setText(award->getStar());
  auto* button = row.get<Button>(awardPanel::Claim);
  button->setUserObject(award);
  button->onTap(this, &StoryAwardPop::lingquBtnCallback);
  button->setEnabled(award->getAwardStatus() == StoryAwardVo::Ready);
  if (award->getAwardStatus() == StoryAwardVo::Claimed) showClaimed(*button);
  showGoods(row, award->propList, {.first = {125, 36}, .width = 71, .step = 80, .origin = "9-1"});
}

void StoryAwardPop::lingquBtnCallback(Widget* button) {
  const int id = as<StoryAwardVo>(button->userObject())->getId();
  // claiming_ changes only when the request is taken, so a tap while another claim is waiting
  // cannot move the mark to the wrong button.
  if (request_.ask(this, &StoryAwardPop::onAwardCb, &LegendStoryModel::awardLingqu, id)) claiming_ = as<Button>(button);
}

void StoryAwardPop::onAwardCb(LegendStoryModel& model) {
  showClaimed(*claiming_);
  gainGoods(model.awardDic);
  PropertyPop::show(model.awardDic);
  notifications::post("RefreshAwardStatus", model.getAwardStatus());
}

StoryDescPop::StoryDescPop(const std::string& text) {
  constexpr const char* kFile = "storyDescPanel.json";
  setUp({.board = "", .closesAnywhere = true});
  Widget* root = addLayout(kFile);
  root->get(1)->get<TextView>(1)->setText(text);
  playLayoutAnimation(kFile, *root, "anim");
}

StoryPicPop::StoryPicPop(const std::string& picture, const std::string& caption) {
  constexpr const char* kFile = "storyPicPanel.json";
  setUp({.board = "", .closesAnywhere = true});
  Widget* root = addLayout(kFile);
  root->get(1)->get<ImageView>(1)->load(picture);
  root->get(1)->get<TextView>(2)->setText(caption);
  playLayoutAnimation(kFile, *root, "anim");
}
