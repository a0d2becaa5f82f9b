using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game557;

/// <summary>In challenge 2 an object of the scene's choice rocks after the question, and again after every mistake.</summary>
public class Override_GP_Game_557_ChallengeController : FramedHintController
{
    public SceneObject? optionToWiggleInfinitely;

    protected static readonly PlayRules GPGame557Rules = PlayRules.FramedHint with { DemoOption = 0 };

    public override PlayRules PlayRules => GPGame557Rules;
    protected override bool PressesInDemonstration => true;
    protected override double PointingTime => Wiggler.ShakeTime;
    protected override double WrongWiggleTime => Wiggler.ShakeTime;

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
