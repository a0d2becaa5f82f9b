namespace Tembra.Games.Guided.Game617;

/// <summary>The demonstration answers the second option, and only the skip of challenge 3 has a section.</summary>
public sealed class Override_GP_Game_617_ChallengeController : GuidedController
{
    public const int ChallengeWithSkipSection = 3;

    public SceneObject? optionToWiggleInfinitely;
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 1,
            PressesInDemonstration = true,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
            PointingTime = Wiggler.ShakeTime,
            WiggleTime = Wiggler.ShakeTime,
        };

    protected override SceneObject? HintTarget => optionToWiggleInfinitely;
}
