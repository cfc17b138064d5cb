#include <gtest/gtest.h>

#include <array>
#include <cstdio>
#include <sstream>
#include <string>

#include "engine/base/files.h"

namespace {

#ifdef JNI_LIBRARY

std::string outputOf(const std::string& command) {
  FILE* run = popen(command.c_str(), "r");
  std::string output;
  std::array<char, 4096> block;
  while (const size_t count = run ? fread(block.data(), 1, block.size(), run) : 0) output.append(block.data(), count);
  EXPECT_TRUE(run && pclose(run) == 0) << command << "\n" << output.substr(0, 4000);
  return output;
}

void runJava(const std::string& mainClass, const std::string& library) {
  const std::string classes = files::writableDirectory() + "classes", data = files::writableDirectory() + mainClass;
  files::makeFolder(data);
  std::string command = "javac -encoding UTF-8 -d " + classes + " " JNI_SOURCES "/com/kestrom/goalmere/*.java 2>&1 && ";
#if __has_feature(address_sanitizer)
  // The virtual machine handles its own segmentation faults and never gives everything back.
  command += "ASAN_OPTIONS=handle_segv=0:detect_leaks=0 LD_PRELOAD=\"" ASAN_RUNTIME
             " $(clang++ -print-file-name=libstdc++.so)\" ";
#endif
  command += "java -Dfile.encoding=UTF-8 -cp " + classes + " com.kestrom.goalmere." + mainClass + " " + library + " " +
             data + " " SOURCE_FOLDER " 2>&1";
  const std::string output = outputOf(command);
  EXPECT_TRUE(output.ends_with("done\n")) << output.substr(0, 4000);
}

TEST(JavaHost, TheGameRunsInsideAJavaProgram) { runJava("BothWays", JNI_ECHO); }

TEST(JavaHost, TheLibraryStartsOnlyWithSettingsInItsResources) { runJava("Starts", JNI_LIBRARY); }

TEST(JavaHost, TheLibraryHoldsTheGameAndNothingElse) {
  std::istringstream exported(outputOf("nm -D --defined-only --format=just-symbols " JNI_LIBRARY));
  int entries = 0;
  for (std::string name; exported >> name; ++entries)
    ASSERT_TRUE(name.starts_with("Java_") || name == "JNI_OnLoad") << name;
  EXPECT_GT(entries, 1);
  const std::string needs = outputOf("readelf --dynamic " JNI_LIBRARY);
  for (const char* desktop : {"httplib", "rsvg", "cairo", "glib", "secret", "fontconfig"})
    EXPECT_EQ(needs.find(desktop), needs.npos) << desktop;
#if !__has_feature(address_sanitizer)  // its reports name the files
  EXPECT_EQ(files::readPath(JNI_LIBRARY).value().find(SOURCE_FOLDER "/Classes"), std::string::npos)
      << "a path of this machine";
#endif
}

#else
TEST(JavaHost, TheGameRunsInsideAJavaProgram) { GTEST_SKIP() << "built without a Java development kit"; }
#endif

}  // namespace
