/*
 * Rocks a chosen object from two overrides: after the base has opened a challenge, and before the
 * base finishes a wrong answer. Both go through Hint, which acts only while ChallengeId equals
 * HintedChallenge.
 */
namespace Tembra.Games.Guided.Game557;

/// <summary>In challenge 2 an object of the scene's choice rocks after the question, and again after every mistake.</summary>
public sealed class Override_GP_Game_557_ChallengeController : GuidedController
{
    /// <summary>
    /// While this is null, Hint does nothing in any challenge.
    /// </summary>
    public SceneObject? optionToWiggleInfinitely;
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 0,
            PressesInDemonstration = true,
            PointingTime = Wiggler.ShakeTime,
            WiggleTime = Wiggler.ShakeTime,
        };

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
