namespace Tembra.Games.Sets.SideBySide;

/// <summary>Two options side by side, of which a signal sets the one on the right rocking.</summary>
public abstract class SideBySideController : GuidedController
{
    public const int RightHandOption = 1;

    /// <summary>The frame of a right answer, and then that of each challenge.</summary>
    public required Sprite[] optionsFrame;

    public override PlayRules PlayRules => PlayRules.Rocking;

    protected override Sprite RightFrame => optionsFrame[0];

    /// <summary>Begins anew after a prompt, which has wiggled the options for a moment.</summary>
    public void RotateRightOption()
    {
        StopInfiniteWiggle();
        WiggleOptionInfinite(OptionObject(RightHandOption));
    }

    public void ChangeOptionBorder() => SwitchFrames(optionsFrame[ChallengeId]);

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        ChangeOptionBorder();
    }
}
