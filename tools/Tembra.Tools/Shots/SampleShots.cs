using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>
/// Rounds of random English games, each as the child's turn comes, with the words of the intro, which may tell a story,
/// and those spoken since the round began. A seed always picks the same rounds, so that somebody can judge them from
/// picture and words before and after a change.
/// </summary>
public sealed class SampleShots(int count, int seed) : ShotSource("sample", isShared: true)
{
    public override IEnumerable<Shot> Shots()
    {
        var dice = new Random(seed);
        GameRecipe[] games =
        [
            .. Playtester
                .Games.Where(game => game.Language == Language.English)
                .OrderBy(game => game.Name, StringComparer.Ordinal),
        ];
        dice.Shuffle(games);
        return [.. games.Take(count).Select(game => Take(game, dice.NextDouble()))];
    }

    private static Shot Take(GameRecipe game, double howFar)
    {
        List<string> words = [];
        return new(game.Name, () => Render(game, howFar, words)) { Words = () => string.Join('\n', words) };
    }

    private static SKImage Render(GameRecipe game, double howFar, List<string> words)
    {
        using var tester = new Playtester(game);
        var (round, told) = (0, 0);
        AudioMixer.Current.Started += (_, clip) =>
        {
            if (round == 0)
                told = words.Count;
            if (round != tester.Course.ChallengeId)
                words.RemoveRange(told, words.Count - told);
            round = tester.Course.ChallengeId;
            if (clip is VoiceClip && words.LastOrDefault() != clip.Name)
                words.Add(clip.Name);
        };
        tester.PlayToTurn(1 + (int)(howFar * game.Rounds.Count));
        return tester.Host.Screenshot();
    }
}
