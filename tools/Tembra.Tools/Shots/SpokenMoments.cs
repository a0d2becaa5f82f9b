using SkiaSharp;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>What a child sees while something is said. The picture is drawn only if it is wanted.</summary>
/// <param name="Things">What the child plays with, as far as it is in view.</param>
/// <param name="Round">0 until the first one has begun.</param>
internal sealed record SpokenMoment(string Words, string Things, int Round, bool IsEnding, SKPicture Stage);

/// <summary>Keeps a moment for each sentence of a game that is being played.</summary>
internal sealed class SpokenMoments : List<SpokenMoment>
{
    private readonly Playtester tester;
    private readonly Listener listener;

    public SpokenMoments(Playtester tester) =>
        (this.tester, listener) = (tester, new Listener(tester.Host, (_, words) => Keep(words)));

    public bool IsSilent => listener.IsSilent;

    public void Keep(string words)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Screen.Width, Screen.Height));
        tester.Host.Loop.Draw(canvas, Screen.Width, Screen.Height);
        Add(new(words, Sight.Things(), tester.Course.ChallengeId, tester.IsEnding, recorder.EndRecording()));
    }
}
