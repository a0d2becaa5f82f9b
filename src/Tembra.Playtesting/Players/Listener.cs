using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Reports each sentence once three quarters of it have been spoken, by when a child looks for what it is about. One
/// that is cut off before that is left out.
/// </summary>
public sealed class Listener
{
    private const double HowFar = 0.75;

    private readonly Action<VoiceClip, string> hear;
    private readonly List<(AudioSource Source, VoiceClip Clip, string Words, double Due)> spoken = [];

    public Listener(TestHost host, Action<VoiceClip, string> hear)
    {
        this.hear = hear;
        AudioMixer.Current.Started += Listen;
        host.Stepped += _ => Report();
    }

    public bool IsSilent => spoken.Count == 0;

    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is not VoiceClip voice)
            return;
        spoken.RemoveAll(sentence => sentence.Source == source);
        foreach (var sentence in voice.Caption)
            spoken.Add(
                (
                    source,
                    voice,
                    sentence.Text.Trim(),
                    Clock.RealTime + sentence.Start + HowFar * (sentence.End - sentence.Start)
                )
            );
    }

    private void Report()
    {
        spoken.RemoveAll(sentence => !sentence.Source.IsAlive() || !sentence.Source.IsPlaying);
        while (spoken.FindIndex(sentence => sentence.Due <= Clock.RealTime) is var next and >= 0)
        {
            var (_, clip, words, _) = spoken[next];
            spoken.RemoveAt(next);
            hear(clip, words);
        }
    }
}
