using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Guided.Game165;

/// <summary>
/// One side of the book. A child may do with it what the host speaks of, by a swipe: open it, turn its pages or turn it
/// over. That is an answer only if it leads to the right side.
/// </summary>
public sealed class TurnedBook : InteractionManager
{
    /// <summary>As they come when pages are turned to the left.</summary>
    private static readonly string[] Sides = ["the front cover", "the inside of the book", "the back cover"];

    private bool isSwiped;

    public static void Allow(Stage stage, StagedRound round) =>
        round.Group.Add(ShownAnswer.Of(stage, round, () => IsTurnedTo(round)));

    public override void Press()
    {
        isSwiped = false;
        base.Press();
    }

    public override void Release()
    {
        isSwiped = !Pointer.IsTap;
        base.Release();
    }

    protected override void SubmitTap()
    {
        if (isSwiped && Option is { IsCorrect: false })
            ((IGameCourse)challengeControllerInstance).AskAgain();
        else
            base.SubmitTap();
        isSwiped = false;
    }

    private static bool IsTurnedTo(StagedRound round)
    {
        var way = Pointer.Position - Pointer.PressedAt;
        if (
            Pointer.IsTap
            || Math.Abs(way.X) < Math.Abs(way.Y)
            || round.Options.Find(option => option.Object == Pointer.LastTarget) is not { } turned
            || (PlaceOf(turned), PlaceOf(round.Right)) is not (>= 0 and var from, >= 0 and var to)
        )
            return false;
        // A closed book can be turned over either way.
        return Math.Abs(to - from) == Sides.Length - 1 || (to - from) * way.X < 0;
    }

    private static int PlaceOf(StagedOption option) => Array.IndexOf(Sides, ((Line)option.Choice.Value).English);
}
