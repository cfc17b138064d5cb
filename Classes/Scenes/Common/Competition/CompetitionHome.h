#pragma once
#include <optional>

#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pages/SubLayer.h"

class BaseModel;

// Base of the screens that ask for one group of a competition and feed its pages. A group that is picked while a
// request is out is asked for after it, and after a failure the pages go back to the group that they show.
//   bool Home::init() {
//     setUp();
//     addClock(20);
//     addAwardButton({this, &Home::openAwards});
//     table_->onGroup = {this, &Home::groupChangeCb};
//   }
//   bool Home::request(int group) { return model_.send(this, &Home::onInfo, &Model::getInfo, group); }
//   void Home::onInfo(Model& model) {
//     if (!accepts(model)) return;
//     rows_ = model.rankDic;
//     feed();
//   }
//   void Home::feed() { table_->setParam(group(), rows_); }
class CompetitionHome : public SubLayer {
 public:
  void onEnter() override;  // asks, until an answer has been shown
  int group() const { return shown_; }
  void groupChangeCb(int group);
  void refresh();  // asks again, unless a request is out

 protected:
  explicit CompetitionHome(int group = 0) : picked_(group), asked_(group), shown_(group) {}
  void setUp(const char* background = "bkg005.jpg");       // and the back bar; "": the screen brings its own background
  void addClock(const NewsHours& news, float depth = 85);  // below the top of the middle area; then it asks again
  void addAwardButton(const Tap& tap);

  virtual bool request(int group) = 0;  // whether it was sent
  virtual void feed() = 0;              // the pages get what is kept, and group()
  // A failure is told. "shown": the group that the answer is about, where the server may have chosen it.
  bool accepts(const BaseModel& answer, std::optional<int> shown = {});
  bool isAnswered() const { return answered_; }

 private:
  int picked_, asked_, shown_;
  bool answered_ = false;
};

// The frame that the screens of the season share: the ground stands on the window's foot, the bar over the content.
void addSeasonFrame(SubLayer& screen, const char* background = "bkg005.jpg");
inline constexpr int kOverBackBar = 101;  // z of the buttons that stand on it

Node* addSettlingPicture(Node& screen);  // for the time in which a season is being settled; it is called "settling"
