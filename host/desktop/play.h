#pragma once

class GlWindow;
class Program;

// Runs the program in its window until it ends. The mouse is the finger, its wheel is a finger that drags, and Escape
// is the phone's back key.
void play(Program& program, GlWindow& window);
