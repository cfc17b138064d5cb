#pragma once
#include "Data/Table.h"

// A club on the map of the legend review.
struct LRNodeInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, NodeId)
  FIELD(int, Level)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Image)  // picture "lr_club%d.jpg"
  FIELD(int, RobotId)
  FIELD(int, AfterId)  // the next node
  FIELD(int, Param)
  FIELD(int, Status)
  FIELD(int, State)  // 1: found in the table
};

struct LRNodeBuffInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, NodeId)
  FIELD(int, Level)
  FIELD(int, Type)
  FIELD(std::string, Desc)
  FIELD(int, Probability)
  FIELD(int, Advance)
  FIELD(int, NeedStar)
  FIELD(int, Status)
};

class LegendReviewData : public Reader<LegendReviewData> {
 public:
  void getLRNodeData(int id, LRNodeInfo& node);
  void getLRNodeBuffData(int id, LRNodeBuffInfo& buff);
};
