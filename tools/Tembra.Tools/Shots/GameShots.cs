/*
 * Plays games to chosen moments and photographs them there. Each shot creates its own Playtester
 * when rendered, so shots do not depend on one another's progress. The helpers play up to a
 * moment, and those for wrong answers return false where a game has none, which makes the render
 * null. GalleryShots and the drawing shots reuse Take with their own way of playing.
 */
using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Games.Kit.Moves;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>
/// Each game at the child's first question, at a right answer, at its last question, just after a wrong answer, and
/// while a round that the child cannot do is given up.
/// </summary>
public sealed class GameShots() : ShotSource("games", isShared: true)
{
    private const double LookTime = 0.6;

    /// <summary>Three for each of the boxes that some games fill one by one.</summary>
    private const int MostMistakes = 9;

    /// <summary>
    /// Entry and exit games get no "given-up" shot.
    /// </summary>
    public override IEnumerable<Shot> Shots() =>
        Playtester.Games.SelectMany(game =>
            (Shot[])
                [
                    Take(game, "1-first", ToFirstQuestion),
                    Take(game, "2-right", ToRightAnswer),
                    Take(game, "3-last", tester => tester.PlayToTurn(game.Rounds.Count)),
                    Take(game, "4-wrong", ToWrongAnswer),
                    .. game.Kind == ExperianceGroup.EntryExit ? [] : new[] { Take(game, "5-given-up", ToGivingUp) },
                ]
        );

    internal static void ToFirstQuestion(Playtester tester) => tester.PlayToTurn(1);

    /// <summary>
    /// Wraps a way of playing that cannot miss its moment, so it reports success.
    /// </summary>
    internal static Shot Take(GameRecipe game, string moment, Action<Playtester> playThere) =>
        Take(
            game,
            moment,
            tester =>
            {
                playThere(tester);
                return true;
            }
        );

    /// <param name="playThere">Returns false where the game has no such moment.</param>
    private static Shot Take(GameRecipe game, string moment, Func<Playtester, bool> playThere) =>
        new(moment == "" ? game.Name : $"{game.Name}-{moment}", () => Render(game, playThere));

    private static SKImage? Render(GameRecipe game, Func<Playtester, bool> playThere)
    {
        using var tester = new Playtester(game);
        // Switches on the first toggle found, if the scene has one, before play starts.
        World.Find<SwitchToggle>()?.OnSwitch(true);
        return playThere(tester) ? tester.Host.Screenshot() : null;
    }

    private static void ToRightAnswer(Playtester tester)
    {
        ToFirstQuestion(tester);
        var round = tester.Course.ChallengeId;
        // A right answer can close the challenge, move on to another or use up the turns; waiting
        // for only one of these could miss the moment.
        tester.PlayUntil(() =>
            tester.Course.IsChallengeOver || tester.Course.ChallengeId != round || !tester.HasTurnsLeft
        );
        tester.Host.Run(0.5);
    }

    private static bool ToWrongAnswer(Playtester tester)
    {
        if (ToTurnWithWrong(tester) is not { } turn)
            return false;
        Err(tester, turn);
        tester.Host.Run(0.5);
        return true;
    }

    private static bool ToGivingUp(Playtester tester)
    {
        // A turn that a single wrong answer ends cannot show a round being given up, so it counts
        // as having no such moment.
        if (ToTurnWithWrong(tester) is not { WrongEndsIt: false } turn)
            return false;
        var round = tester.Course.ChallengeId;
        // Repeats the same wrong move until the round is over, with nine tries as the limit so
        // that a game that never gives up cannot loop forever.
        for (var mistakes = 0; mistakes < MostMistakes && !IsOver(); mistakes++)
        {
            Err(tester, turn);
            tester.PlayUntil(() => IsOver() || tester.OpenTurn is not null);
        }
        tester.Host.Run(2);
        return true;

        // Compares with the remembered challenge because the game may already have moved on to the
        // next one.
        bool IsOver() => tester.IsOver || tester.Course.IsChallengeOver || tester.Course.ChallengeId != round;
    }

    /// <summary>
    /// Plays on until a turn offers a wrong move, then lets the scene settle. Null means that the
    /// game reached its ending first.
    /// </summary>
    private static Turn? ToTurnWithWrong(Playtester tester)
    {
        tester.PlayUntil(() => tester.OpenTurn?.Wrong is not null || tester.IsEnding);
        tester.Host.Run(LookTime);
        return tester.IsEnding ? null : tester.OpenTurn;
    }

    /// <summary>
    /// Needs a turn with a wrong move. Where answers are handed in separately, it waits until the
    /// course awaits one, then hands it in; otherwise the move itself is the answer.
    /// </summary>
    private static void Err(Playtester tester, Turn turn)
    {
        tester.Perform(turn.Wrong!);
        if (turn.HandIn is not { } handIn)
            return;
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Host.Run(LookTime);
        tester.Perform(handIn);
    }
}

/// <summary>Every English game once, to be looked at side by side.</summary>
public sealed class GalleryShots() : ShotSource("gallery", isShared: true)
{
    public override IEnumerable<Shot> Shots() =>
        Playtester
            .Games.Where(game => game.Language == Language.English)
            .Select(game => GameShots.Take(game, "", GameShots.ToFirstQuestion));
}
