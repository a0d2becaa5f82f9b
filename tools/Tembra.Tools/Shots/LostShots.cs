using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>
/// Each round of each game as a child sees it end who has erred until it is given up, and after the last one the
/// farewell.
/// </summary>
public sealed class LostShots() : ShotSource("lost", isShared: true)
{
    private const double LongestExplanation = 30;

    /// <summary>After so long without a word, the next picture is of the silence.</summary>
    private const double Silence = 2;

    /// <summary>What was said before, such as the answer to the last mistake.</summary>
    private const int MomentsBefore = 2;

    private const int FarewellPictures = 2;

    public override bool IsPage => true;

    public override IEnumerable<Shot> Shots() =>
        from game in Playtester.Games
        where game.Language == Language.English && game.Kind != ExperianceGroup.EntryExit
        from round in Enumerable.Range(1, game.Rounds.Count)
        select PictureStory.Shot($"{game.Name}-{round}", () => Tell(game, round));

    private static PictureStory? Tell(GameRecipe game, int round)
    {
        using var tester = new Playtester(game) { LooksClosely = false };
        var heard = new SpokenMoments(tester);
        if (tester.Course is not ChallengeController || !tester.Lose(round))
            return null;
        var before = heard.Count;
        var (end, lastWord) = (Clock.RealTime + LongestExplanation, Clock.RealTime);
        while (!tester.IsOver && !tester.IsEnding && tester.Course.ChallengeId == round && Clock.RealTime < end)
        {
            tester.Host.Step();
            if (!heard.IsSilent)
                lastWord = Clock.RealTime;
            if (Clock.RealTime - lastWord < Silence)
                continue;
            heard.Keep("(nothing is said)");
            lastWord = Clock.RealTime;
        }
        if (!tester.IsEnding)
            return new(heard, heard[Math.Max(0, before - MomentsBefore)..]);

        tester.PlayUntil(() => tester.IsOver);
        var farewell = heard.FindAll(moment => moment.IsEnding);
        return new(
            heard,
            heard[Math.Max(0, before - MomentsBefore)..]
                .Except(farewell)
                .Take(StorySheet.MostPictures - FarewellPictures)
                .Concat(farewell.TakeLast(FarewellPictures))
        );
    }
}
