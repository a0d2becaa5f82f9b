namespace Tembra.Games.Guided.Framed;

/// <summary>Two options side by side, of which a signal sets the one on the right rocking.</summary>
public abstract class SideBySideController : RockingOptionController
{
    public const int RightHandOption = 1;

    /// <summary>The frame of a right answer, and then that of each challenge.</summary>
    public required Sprite[] optionsFrame;

    protected override Sprite RightFrame => optionsFrame[0];

    protected virtual double RockTime => Wiggler.RockTime;

    public void RotateRightOption() => Wiggles.Rock(OptionObject(RightHandOption), RockTime);

    public void ChangeOptionBorder() => SwitchFrames(optionsFrame[ChallengeId]);

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        ChangeOptionBorder();
    }
}
