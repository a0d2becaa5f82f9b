namespace Tembra.Games.Kit;

public static class CheckUpStaging
{
    /// <summary>Whether the right answer is on the left, round by round.</summary>
    private static readonly bool[] RightIsFirst = [false, true, true, false, true];

    /// <summary>Offers the round's right answer and its first wrong one on two things of the scene's own.</summary>
    public static void OfferSides(this StagedRound round, SceneObject left, SceneObject right)
    {
        var isFirst = RightIsFirst[round.Index % RightIsFirst.Length];
        var (correct, wrong) = (round.Lesson.Right[0], round.Lesson.Wrong[0]);
        round.Offer(left, isFirst ? correct : wrong, isFirst);
        round.Offer(right, isFirst ? wrong : correct, !isFirst);
        round.Turns.Add(new Turn(Move.Tap(isFirst ? left : right), Move.Tap(isFirst ? right : left)));
    }

    /// <summary>The objects of options that all rounds share.</summary>
    public static SceneObject[] OptionObjects(this Stage stage) =>
        [.. stage.Rounds[0].Options.Select(option => option.Object)];
}
