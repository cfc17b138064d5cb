#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// One of the stories.
struct CategoryListVo : BaseObject {
  FIELD(int, CategoryId)
  FIELD(int, MatchNumber)  // number of the section that the user has reached; 0: not begun
  FIELD(int, AwardStatus)  // above 0: an award for stars can be claimed
  FIELD(int, Star)
  FIELD(int, SumStar)
  FIELD(int, OpenStatus)  // 0: locked
  FIELD(int, Number)      // number in the names of the story's pictures
};

struct LegendStoryMainVo : BaseObject {
  FIELD(int, MatchCount)  // attempts left
  Dictionary<CategoryListVo> categoryList;
};

// A section of a story, with its match.
struct StorySectionVo : BaseObject {
  enum Status { Locked, Open, Passed };
  static constexpr int kStars = 3;
  FIELD(int, MatchNumber)  // from 1
  FIELD(int, Star)
  FIELD(int, MatchStatus)
};

struct StoryDetailVo : BaseObject {
  FIELD(int, Star)
  FIELD(std::string, MatchName)
  FIELD(std::string, MatchIcon)
  FIELD(std::string, Desc)
  FIELD(std::string, MatchCondition1)  // "": there is no such condition
  FIELD(std::string, MatchCondition2)
  FIELD(int, Step)  // the user's step in the plot; 0: not begun
  FIELD(int, PlotId)
  FIELD(int, BuyCount)    // attempts that can still be bought
  FIELD(int, BuyProp)     // price of an attempt, in diamonds
  FIELD(int, Condition1)  // not 0: fulfilled
  FIELD(int, Condition2)
  Ref<GoodsExVo> awardVo = make<GoodsExVo>(), addAwardVo = make<GoodsExVo>(), oneAwardVo = make<GoodsExVo>();
};

struct StoryAwardVo : BaseObject {
  enum Status { NotReached, Ready, Claimed };
  FIELD(int, Id)
  FIELD(int, Star)  // number of stars that are needed
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propList;
};

// The requests of the legend story, except its match. All lists are indexed from 0.
class LegendStoryModel : public BaseModel {
 public:
  static constexpr int kPlotOver = 100;  // value of Step after the end of the plot

  bool mainInfo(Call<> done) { return post(1573, &LegendStoryModel::onMainInfoCb, done); }
  bool categoryInfo(int categoryId, Call<> done) {
    return post(1574, {{"categoryId", categoryId}}, &LegendStoryModel::onCategoryInfoCb, done, Asking);
  }
  bool sectionInfo(int categoryId, int matchNumber, Call<> done) {
    return post(1575, {{"categoryId", categoryId}, {"matchNumber", matchNumber}}, &LegendStoryModel::onSectionInfoCb,
                done, Asking);
  }
  bool updateStep(int categoryId, int matchNumber, int step, Call<> done) {
    return post(1576, {{"categoryId", categoryId}, {"matchNumber", matchNumber}, {"step", step}},
                &LegendStoryModel::onUpdateStepCb, done, step == kPlotOver ? Ordered : Quiet);
  }
  bool buyCount(Call<> done) { return post(1578, &LegendStoryModel::onBuyCountCb, done); }
  bool awardInfo(int categoryId, Call<> done) {
    return post(1579, {{"categoryId", categoryId}}, &LegendStoryModel::onAwardInfoCb, done, Asking);
  }
  bool awardLingqu(int id, Call<> done) { return post(1580, {{"Id", id}}, &LegendStoryModel::onAwardLingquCb, done); }
  bool sweepSection(int categoryId, int matchNumber, Call<> done) {
    return post(1600, {{"categoryId", categoryId}, {"matchNumber", matchNumber}}, &LegendStoryModel::onSweepCb, done,
                Ordered);
  }

  FIELD(int, Step)
  FIELD(int, AwardStatus)
  FIELD(int, OpenImgLogStatus)  // 1: the server wants to be told which pictures the user looks at
  FIELD(int, BuyProp)
  FIELD(int, BuyCount)
  Ref<LegendStoryMainVo> mainInfoVo;
  Ref<StoryDetailVo> sectionDetailVo;
  Dictionary<StorySectionVo> sectionList;
  Dictionary<StoryAwardVo> awardList;
  Dictionary<GoodsExVo> awardDic;

 private:
  void onMainInfoCb(const Json::Value& data);
  void onCategoryInfoCb(const Json::Value& data);
  void onSectionInfoCb(const Json::Value& data);
  void onUpdateStepCb(const Json::Value& data) { setStep(integer(data, "step")); }
  void onBuyCountCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
  void onAwardInfoCb(const Json::Value& data);
  void onAwardLingquCb(const Json::Value& data);
  void onSweepCb(const Json::Value& data);
};
