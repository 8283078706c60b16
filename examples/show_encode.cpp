// Reads a device's reply to the command "Encode", prints the main streams of each channel, and writes the JSON that
// halves their bit rates.
#include <quorin/client.h>
#include <quorin/config/media/encode.h>

#include <cstdio>
#include <fstream>
#include <iostream>
#include <sstream>
#include <vector>

int main(int argc, char** argv) {
  if (argc != 2) {
    std::fprintf(stderr, "usage: show_encode REPLY.json\n");
    return 2;
  }
  std::stringstream reply;
  reply << std::ifstream(argv[1]).rdbuf();

  std::vector<Quorin::EncodeConfig> channels(32);
  const uint32_t size = uint32_t(channels.size() * sizeof channels[0]);
  int32_t length = 0;
  if (!CLIENT_ParseData("Encode", reply.str().c_str(), channels.data(), size, &length)) {
    std::fprintf(stderr, "%s isn't a reply to \"Encode\"\n", argv[1]);
    return 1;
  }
  // `length` is in bytes, so dividing it by the size of a record leaves just the channels that
  // were read.
  channels.resize(size_t(length) / sizeof channels[0]);

  for (Quorin::EncodeConfig& channel : channels) {
    std::printf("Channel %d\n", channel.Channel);
    // The limit of 4 keeps the index within MainFormat even if MainFormatNum is larger.
    for (uint32_t i = 0; i < channel.MainFormatNum && i < 4; ++i) {
      Quorin::StreamFormat& main = channel.MainFormat[i];
      std::printf("  main stream %u: %s, %d x %d, %g pictures and %d kbit a second, sound %s\n", i,
                  main.VideoEnable ? "on" : "off", main.Width, main.Height, main.FPS, main.BitRate,
                  main.AudioEnable ? "on" : "off");
      // `main` is a reference, so this changes the record that is written below. The division
      // drops a remainder: 2049 becomes 1024.
      main.BitRate /= 2;
    }
  }

  std::vector<char> text(1 << 20);
  // `length` is still the size of the records that were read, so it fits the shortened vector.
  if (!CLIENT_PacketData("Encode", channels.data(), uint32_t(length), text.data(), uint32_t(text.size()))) return 1;
  std::cout << "\nWith half the bit rate:\n" << text.data();
}
