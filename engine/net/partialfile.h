#pragma once
#include <cstdio>
#include <string>
#include <vector>

// A file on its way in. When the way breaks off, what has come stays, with a note beside it that tells whose half it
// is: the next request of the same address goes on with it. Halves of two versions never meet.
class PartialFile {
 public:
  // What an answer says before its first byte.
  struct Head {
    int status = 0;
    std::string tag, modified, date;  // "ETag", "Last-Modified", "Date"
    std::string range;                // "Content-Range"
    long long size = -1;              // bytes that follow; -1: not told
  };

  PartialFile(std::string path, std::string address) : path_(std::move(path)), address_(std::move(address)) {}
  ~PartialFile() { close(); }
  PartialFile(const PartialFile&) = delete;

  std::vector<std::string> ask();  // begins an attempt: the headers that ask for what is missing
  bool accept(const Head& head);   // false: the answer does not go with what is there
  bool write(const char* bytes, size_t count);
  bool close();  // false: not all of it could be written

  bool isWhole() const { return all_ < 0 || there_ == all_; }
  bool hasRoom() const;  // on the disk, for what is to come
  bool canGoOn() const;  // what is there is worth to be kept
  long long size() const { return there_; }
  int percent() const { return all_ > 0 ? static_cast<int>(at_ * 100 / all_) : 0; }

  static void remove(const std::string& path);  // with its note

 private:
  std::string path_, address_;
  std::string version_;           // the server's own sign for it; "": it gives none, or none to be relied on
  FILE* file_ = nullptr;          // during an answer
  long long there_ = 0, at_ = 0;  // bytes on the disk; where the next ones go
  long long from_ = -1;           // what was asked for begins here; -1: all of it
  long long all_ = -1;            // bytes of the whole file; -1: not told
};
