#pragma once
#include "Net/BaseModel.h"

struct NewsInfoVo : BaseObject {
  FIELD(int, Id)  // below 1000: it cannot be liked
  FIELD(int, Icon)
  FIELD(std::string, Desc)  // in the mark-up of RichStringParser
  FIELD(int, LikeCount)
  FIELD(int, LikeStatus)  // not 0: the player likes it
};

// The news about the club, and liking one of them.
class NewsCenterModel : public BaseModel {
 public:
  FIELD(int, HeadStatus)  // 1: the head news is new
  FIELD(int, LikeCount)   // the likes that the player has left; only the news screen's list tells
  FIELD(int, PraseId)     // after a like: of which, how many it has now, and how many the player has left
  FIELD(int, PraseLikeCount)
  FIELD(int, RemainCount)
  NewsInfoVo headNews;
  Dictionary<NewsInfoVo> newsDic;  // 0, 1, 2 ...
  Dictionary<GoodsExVo> awardDic;

  bool getStadiumNewsList(Call<> done) { return post(1367, &NewsCenterModel::readNews, done, Unseen); }
  bool getNewsCenterList(Call<> done) { return post(1368, &NewsCenterModel::onCenterList, done); }
  bool praiseNewsInfo(int id, Call<> done) { return post(1369, {{"id", id}}, &NewsCenterModel::onPraise, done); }

 private:
  void readNews(const Json::Value& data);
  void onCenterList(const Json::Value& data);
  void onPraise(const Json::Value& data);
};
