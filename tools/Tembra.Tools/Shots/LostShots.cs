using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>
/// Each round of each game as a child sees it end who has erred until it is given up: six moments in one picture, with
/// the words that are said meanwhile.
/// </summary>
public sealed class LostShots() : ShotSource("lost", isShared: true)
{
    private const int Columns = 2;
    private const int Width = 960;
    private const int Height = 600;

    /// <summary>Seconds after the last mistake.</summary>
    private static readonly double[] Moments = [0.3, 1.5, 3, 5, 7.5, 10.5];

    public override IEnumerable<Shot> Shots() =>
        from game in Playtester.Games
        where game.Language == Language.English && game.Kind != ExperianceGroup.EntryExit
        from round in Enumerable.Range(1, game.Rounds.Count)
        select Take(game, round);

    private static Shot Take(GameRecipe game, int round)
    {
        List<string> words = [];
        return new($"{game.Name}-{round}", () => Render(game, round, words)) { Words = () => string.Join('\n', words) };
    }

    private static SKImage? Render(GameRecipe game, int round, List<string> words)
    {
        using var tester = new Playtester(game);
        double? lost = null;
        AudioMixer.Current.Started += (_, clip) =>
        {
            if (clip is VoiceClip && tester.Course.ChallengeId >= round)
                words.Add($"{(lost is { } start ? $"{Clock.RealTime - start:0.0} s" : "before")}: {clip.Name}");
        };
        if (tester.Course is not ChallengeController || !tester.Lose(round))
            return null;
        lost = Clock.RealTime;

        using var sheet = SKSurface.Create(new SKImageInfo(Columns * Width, Moments.Length / Columns * Height));
        foreach (var (index, moment) in Moments.Index())
        {
            tester.Host.Run(Math.Max(0, lost.Value + moment - Clock.RealTime));
            using var picture = tester.Host.Screenshot(Width, Height);
            sheet.Canvas.DrawImage(
                picture,
                index % Columns * Width,
                index / Columns * Height,
                SKSamplingOptions.Default
            );
        }
        return sheet.Snapshot();
    }
}
