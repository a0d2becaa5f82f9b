namespace Tembra.Games.Challenge.Game074;

/// <summary>Options that the last challenge has faded are fully there again just after the next one starts.</summary>
public sealed class Game74_ChallengeController : ChallengeController
{
    protected override void OnOptionsShown(int challenge)
    {
        foreach (var option in Options)
            FadeInOption(option);
    }

    private void FadeInOption(OptionDataContainer option)
    {
        if (!Rules.optionHasMultipleSprites)
            option.interactionObject.Picture().Color = Color.White;
    }
}
