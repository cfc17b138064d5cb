/*
 * Gives the story's screens their picture lookup and the strip with attempts and stars. addFoot()
 * has to run before a count is shown, because it makes the label that showLeft() writes to.
 * showCounts() draws from place_, and a fresh load of the attempts ends there too.
 */
#include "Scenes/Matches/Story/StoryPage.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/FileIntactManager.h"

std::string storyPicture(const std::string& name, const std::string& otherwise) {
  return AuditUtil::getInstance()->getResFlag() && FileIntactManager::getInstance()->isFileExist(name) ? name
                                                                                                       : otherwise;
}

void StoryPage::addFoot() {
  addBackBar(*this);
  add(make<ImageView>("affichebkg.png"), 0, bottom())->setAnchor(0, 0);
  left_ = add(make<TextView>(), 10, bottom() + 17);
  left_->setName("attempts");
  left_->setAnchor(0, 0.5f);
  showLeft(0);
}

void StoryPage::showLeft(int attempts) { left_->setText(texts::story("left_count", attempts)); }

void StoryPage::followTheDay() {
  if (loadedState_.isOld()) attempts_.ask(this, &StoryPage::takeLeft, &LegendStoryModel::mainInfo);
}

void StoryPage::takeLeft(LegendStoryModel& model) {
  loadedState_.note();
  // Only the attempts are taken over; the stars in place_ belong to one story.
  place_.leftNum = model.mainInfoVo->getMatchCount();
  showCounts();
}

void StoryPage::showCounts() {
  showLeft(place_.leftNum);
  if (!stars_) stars_ = add(make<RioGoldItem>("story_star2.png"));
  stars_->setName("stars");
  stars_->setNum2(place_.starNum, place_.allNum);
  // Keeps at least 80 free for the item: one 120 wide starts at 520, one 60 wide at 560.
  stars_->setPosition(640 - std::max(80.0f, stars_->itemWidth()), bottom() + 15);
}
