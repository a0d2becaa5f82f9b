using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>Each game at the child's first question, at a right answer and at its last question.</summary>
public sealed class GameShots() : ShotSource("games")
{
    public override IEnumerable<Shot> Shots() =>
        Playtester.Games.SelectMany(game =>
            (Shot[])
                [
                    Take(game, "1-first", ToFirstQuestion),
                    Take(game, "2-right", ToRightAnswer),
                    Take(game, "3-last", tester => tester.PlayToTurn(game.Rounds.Count)),
                ]
        );

    internal static void ToFirstQuestion(Playtester tester) => tester.PlayToTurn(1);

    internal static Shot Take(GameRecipe game, string moment, Action<Playtester> playThere) =>
        new(moment == "" ? game.Name : $"{game.Name}-{moment}", () => Render(game, playThere));

    private static SKImage Render(GameRecipe game, Action<Playtester> playThere)
    {
        using var tester = new Playtester(game);
        World.Find<SwitchToggle>()?.OnSwitch(true);
        playThere(tester);
        return tester.Host.Screenshot();
    }

    private static void ToRightAnswer(Playtester tester)
    {
        ToFirstQuestion(tester);
        var round = tester.Course.ChallengeId;
        tester.PlayUntil(() =>
            tester.Course.IsChallengeOver || tester.Course.ChallengeId != round || !tester.HasTurnsLeft
        );
        tester.Host.Run(0.5);
    }
}

/// <summary>Every English game once, to be looked at side by side.</summary>
public sealed class GalleryShots() : ShotSource("gallery")
{
    public override IEnumerable<Shot> Shots() =>
        Playtester
            .Games.Where(game => game.Language == Language.English)
            .Select(game => GameShots.Take(game, "", GameShots.ToFirstQuestion));
}

/// <summary>What a game shows by itself: its intro, its first round as the question ends, and its ending.</summary>
public sealed class StoryShots() : ShotSource("stories")
{
    public override IEnumerable<Shot> Shots() =>
        Playtester.Games.SelectMany(game =>
            (Shot[])
                [
                    GameShots.Take(game, "1-intro", tester => tester.Host.Run(2.5)),
                    GameShots.Take(
                        game,
                        "2-opening",
                        tester =>
                            PlayInto(
                                tester,
                                () =>
                                    tester.Course is ChallengeController { correctAnsGivenForCurrentChallenge: > 0 }
                                    || tester.OpenTurn is not null
                                    || tester.Course.ChallengeId > 1,
                                0
                            )
                    ),
                    GameShots.Take(game, "3-ending", tester => PlayInto(tester, () => tester.IsEnding, 2)),
                ]
        );

    private static void PlayInto(Playtester tester, Func<bool> moment, double seconds)
    {
        tester.PlayUntil(moment);
        tester.Host.Run(seconds);
    }
}
