#pragma once
#include "Net/BaseModel.h"

// A question to the customer service, or its reply.
struct ContactVo : BaseObject {
  FIELD(int, Type)  // 1 to 5: a question; otherwise a reply
  FIELD(std::string, Question)
  FIELD(std::string, UpdateTime)  // text to show
};

class ContactModel : public BaseModel {
 public:
  Dictionary<ContactVo> questions;

  bool getAllQuestion(Call<> done) { return post(1571, &ContactModel::onAllQuestionCb, done, Asking); }
  bool sendQuestion(int type, const std::string& question, Call<> done) {
    return post(1570, {{"type", type}, {"question", question}}, done);
  }

 private:
  void onAllQuestionCb(const Json::Value& data) {
    static constexpr FieldOf<ContactVo> kQuestion[] = {FIELDS(ContactVo, Type, Question, UpdateTime)};
    readList(questions, member(data, "list"), kQuestion);
  }
};
