using Tembra.Games.Mechanics.Books;

namespace Tembra.Games.Challenge.Game624;

/// <summary>Also captions the prompts and corrections that the controller speaks by itself.</summary>
public sealed class Game_624_SRT_Extractor : ReadingCaptions
{
    /// <summary>Shows the caption that is named like the clip, if there is one.</summary>
    public void Show(AudioClip clip, AudioSource voice)
    {
        if (Array.FindIndex(extraAudiosText, file => file.Name == clip.Name) is var entry and >= 0)
            Show(entry, clip, voice);
    }
}
