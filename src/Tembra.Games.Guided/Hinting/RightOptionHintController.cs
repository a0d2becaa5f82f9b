namespace Tembra.Games.Guided.Hinting;

/// <summary>A hand-led game that rocks the parent of the right option, wherever it lies, after the question of challenge 2.</summary>
public abstract class RightOptionHintController : DemoSignalController
{
    protected static readonly PlayRules RightOptionHintRules = PlayRules.DemoBySignal with
    {
        Demonstration = Demonstration.None,
        DemoOption = null,
    };

    public override PlayRules PlayRules => RightOptionHintRules;
    public override int? HintedOption => null;

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == HintedChallenge)
            WiggleOptionInfinite(Options.Last(option => option.IsCorrect).interactionObject.Parent!);
    }

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
