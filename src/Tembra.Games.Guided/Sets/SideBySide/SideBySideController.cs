namespace Tembra.Games.Guided.Sets.SideBySide;

/// <summary>Two options side by side, of which a signal sets the one on the right rocking.</summary>
public abstract class SideBySideController : GuidedController
{
    public const int RightHandOption = 1;

    public override PlayRules PlayRules => PlayRules.Rocking;

    /// <summary>Begins anew after a prompt, which has wiggled the options for a moment.</summary>
    public void RotateRightOption()
    {
        StopInfiniteWiggle();
        WiggleOptionInfinite(OptionObject(RightHandOption));
    }
}
