#pragma once
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class RioGoldItem;

// The picture when it is installed and real pictures are chosen.
std::string storyPicture(const std::string& name, const std::string& otherwise = "");

// Where the player is in a story. Each screen hands it on to the next.
struct StoryPlace {
  int categoryId = 0;
  int categoryIndex = 0;  // in the names of pictures
  int matchNumber = 0;
  int starNum = 0, allNum = 0;  // earned and possible
  int leftNum = 0;              // attempts, for all stories together
};

// What the story's screens share: the back bar, and above it the strip with the attempts left and the stars.
class StoryPage : public SubLayer {
 protected:
  explicit StoryPage(const StoryPlace& place = {}) : place_(place) {}
  void addFoot();
  void showLeft(int attempts);
  void showCounts();                               // of the place
  void followTheDay();                             // on entering: each day brings new attempts
  void doubtLeft() { told_.doubt(); }              // the next entry asks how many there are
  float barLine() const { return bottom() - 48; }  // of the buttons in the back bar

  StoryPlace place_;              // in a story, its match is the section that was touched last
  RioGoldItem* stars_ = nullptr;  // from the first showCounts() on

 private:
  void takeLeft(LegendStoryModel& model);

  ServerStamp told_ = ServerStamp::now();  // of the attempts
  Pending<LegendStoryModel> attempts_;
  TextView* left_ = nullptr;
};
