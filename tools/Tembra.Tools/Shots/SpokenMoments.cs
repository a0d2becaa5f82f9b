using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>What a child sees while something is said. The picture is drawn only if it is wanted.</summary>
/// <param name="Things">What the child plays with, as far as it is in view.</param>
/// <param name="Round">0 until the first one has begun.</param>
internal sealed record SpokenMoment(string Words, string Things, int Round, bool IsEnding, SKPicture Stage);

/// <summary>Keeps a moment for each sentence of a game that is being played, from when three quarters of it have been spoken.</summary>
internal sealed class SpokenMoments : List<SpokenMoment>
{
    private const double HowFar = 0.75;

    private readonly Playtester tester;

    /// <summary>A sentence that is cut off before it is due is left out.</summary>
    private readonly List<(AudioSource Source, string Words, double Due)> spoken = [];

    public SpokenMoments(Playtester tester)
    {
        this.tester = tester;
        AudioMixer.Current.Started += Listen;
        tester.Host.Stepped += _ => Look();
    }

    public bool IsSilent => spoken.Count == 0;

    public void Keep(string words)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Screen.Width, Screen.Height));
        tester.Host.Loop.Draw(canvas, Screen.Width, Screen.Height);
        Add(new(words, Sight.Things(), tester.Course.ChallengeId, tester.IsEnding, recorder.EndRecording()));
    }

    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is not VoiceClip voice)
            return;
        spoken.RemoveAll(sentence => sentence.Source == source);
        foreach (var sentence in voice.Caption)
            spoken.Add((source, sentence.Text.Trim(), Clock.RealTime + Within(sentence)));
    }

    private static double Within(CaptionPhrase sentence) => sentence.Start + HowFar * (sentence.End - sentence.Start);

    private void Look()
    {
        spoken.RemoveAll(sentence => !sentence.Source.IsAlive() || !sentence.Source.IsPlaying);
        while (spoken.FindIndex(sentence => sentence.Due <= Clock.RealTime) is var next and >= 0)
        {
            Keep(spoken[next].Words);
            spoken.RemoveAt(next);
        }
    }
}
