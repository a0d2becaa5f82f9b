using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>Speaks one language.</summary>
public interface ISpeechEngine
{
    /// <summary>Says words, which may hold marks for letter names and respellings, and gives a start for each.</summary>
    Take Say(string[] words, Speaker speaker);

    /// <summary>Says phonemes written in the engine's own alphabet.</summary>
    Take Pronounce(string phonemes, Speaker speaker);
}
