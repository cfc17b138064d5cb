#pragma once
#include <jni.h>

#include <string>
#include <vector>

// Converts texts between Java and the game. They go through UTF-16, since Java's form of UTF-8 differs from the
// standard.
namespace java {

JNIEnv* environment();  // for the calling thread, which is attached to the virtual machine if necessary

std::string text(JNIEnv* env, jstring string);         // "" for null
jstring string(JNIEnv* env, const std::string& text);  // a local reference

}  // namespace java

// Conversions between texts and byte arrays. Nothing calls them.
std::string ConvertJByteaArrayToChars(JNIEnv* env, jbyteArray array);
std::vector<char> byteArrayToCharX(JNIEnv* env, jbyteArray array);
jbyteArray charXToByteArray(JNIEnv* env, const char* text);
