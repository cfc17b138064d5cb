#pragma once
#include <array>

#include "Net/BaseModel.h"

// A node of the old glory road. An answer gives its state and its texts; the rest is the map's.
struct GloryNodeVo : BaseObject {
  enum Status { Unreached = 0, Current = 1, Passed = 2 };
  enum Kind { Start = 1, BranchEnd = 2, Ordinary = 3, Final = 4 };

  FIELD(int, Id)
  FIELD(int, NodeStatus)
  FIELD(int, NodeType)
  FIELD(int, Star)
  FIELD(std::string, Name)  // its letter
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, LeftId)  // the nodes that follow; 0: none
  FIELD(int, RightId)
  FIELD(int, PosX)  // from the middle of the map
  FIELD(int, PosY)
};

// One of the two roads.
struct GloryInfoVo : BaseObject {
  struct Award {
    int status = 0;  // 0: not earned, 1: can be claimed, 2: claimed
    Dictionary<GoodsExVo> goods;
  };
  bool isOpen() const { return getOpenStatus() == 1; }

  FIELD(int, GloryType)
  FIELD(int, OpenStatus)
  std::array<Award, 3> awards;  // for the boss, the matches and the stars; claimed by this place
  Dictionary<GloryNodeVo> nodeDic;
};

// A way that a step could have taken.
struct GloryRoadVo : BaseObject {
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Choosed)  // 1: it has
};

// The old glory road, all but its matches. "type" is the road, 0 or 1.
class GloryModel : public BaseModel {
 public:
  bool gloryInfo(Call<> done) { return post(1361, &GloryModel::onGloryInfoCb, done, Asking); }
  bool gloryStart(int type, Call<> done) { return post(1362, {{"type", type}}, done); }
  // Writes the stamina that is left into team state.
  bool gloryForward(int type, Call<> done) { return post(1363, {{"type", type}}, &GloryModel::onGloryForwardCb, done); }
  bool gloryFangqi(int type, Call<> done) { return post(1364, {{"type", type}}, done); }
  bool gloryLingqu(int type, int awardType, Call<> done) {
    return post(1366, {{"type", type}, {"awardType", awardType}}, &GloryModel::onGloryLingquCb, done);
  }
  bool getNodeInfo(int nodeId, int type, Call<> done) {
    return post(1509, {{"nodeId", nodeId}, {"type", type}}, &GloryModel::onGetGloryNodeInfoCb, done, Asking);
  }

  FIELD(int, Huoli)        // what a step costs
  FIELD(int, GloryStatus)  // 1: a road is under way
  FIELD(int, GloryType)
  FIELD(int, NextNodeId)
  FIELD(int, DramaId)
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(std::string, NodeTitle)
  FIELD(std::string, NodeInProbability)
  FIELD(std::string, NodeCondition)

  Dictionary<GloryInfoVo> gloryInfoDic;  // by their place in the answer, which stands for the road
  Dictionary<GloryRoadVo> roadDic;
  Dictionary<GoodsExVo> lingquDic, nodeAwardDic;

 private:
  void onGloryInfoCb(const Json::Value& data);
  void onGloryForwardCb(const Json::Value& data);
  void onGloryLingquCb(const Json::Value& data);
  void onGetGloryNodeInfoCb(const Json::Value& data);
};
