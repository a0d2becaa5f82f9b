namespace Tembra.Games.Guided.Game282;

/// <summary>A right answer swells, and a wrong one wiggles.</summary>
public sealed class GP_Game_282_ChallengeController : GuidedController
{
    private const float targetScale = 1.1f;
    private const double timeToLerp = 0.4;

    /// <summary>The size at which the options start a challenge.</summary>
    public Vector2 Scale = Vector2.One;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongWiggle = WiggleMoment.AfterJump,
        };

    protected override int DemoHeadStart => Rules.totalCorrectOptionsInEachChallenge - 1;

    public override void Enlarge(SceneObject objectToScale) => objectToScale.ScaleTo(Scale * targetScale, timeToLerp);

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Scale;
    }

    protected override void OnCorrect(Answer answer)
    {
        // Where there are several right answers, one must not count twice.
        answer.Object.Require<Collider>().Enabled = false;
        Enlarge(answer.Object);
    }
}
