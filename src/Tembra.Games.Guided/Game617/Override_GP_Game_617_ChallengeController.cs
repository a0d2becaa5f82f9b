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
            PointingTime = Wiggler.ShakeTime,
            WiggleTime = Wiggler.ShakeTime,
        };

    protected override bool PlaysSkipSection => ChallengeId == ChallengeWithSkipSection;

    protected override void OnIncorrectAnswerFinished()
    {
        Hint();
        base.OnIncorrectAnswerFinished();
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        Hint();
    }

    private void Hint()
    {
        if (ChallengeId == HintedChallenge && optionToWiggleInfinitely is not null)
            WiggleOptionInfinite(optionToWiggleInfinitely);
    }
}
