namespace Tembra.Games.Challenge.Game246;

/// <summary>
/// A right answer shows its marker until the next challenge, and the avatar always cheers in the same way.
/// </summary>
public sealed class Game246_ChallengeConOverrideScript : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Marked with { CelebrationTrigger = "S_Celebration" };

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        ShowMark(option, false);
    }
}
