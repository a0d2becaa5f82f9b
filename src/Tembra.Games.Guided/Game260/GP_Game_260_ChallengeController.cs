namespace Tembra.Games.Guided.Game260;

/// <summary>A right answer sparkles at the question mark that it replaces.</summary>
public sealed class GP_Game_260_ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public required SceneObject[] questionMark;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    protected override void SparkleFor(Answer answer) => SparkleAt(questionMark[ChallengeId - 1].Position);
}
