namespace Tembra.Games.Challenge.Game084;

/// <summary>
/// Every challenge starts by fading its options in from nothing, and a skip leaves only the right ones.
/// </summary>
public sealed class Game84_OverrideScript : ChallengeController
{
    public override void StartChallenge()
    {
        JumpToSpecificTime(Times.challangeStartTime);
        ResetInteractionOptionTapValue();
        uniChallengeViewInstance.SetOptionVisibilityState();
        FadeInOutOptions();
    }

    protected override void ClearMistakes() => FadeWrongOptions(wasCorrect: true);

    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    private void FadeInOutOptions()
    {
        foreach (var option in Options)
        {
            (option.interactionObject.Picture().Color, option.interactionObject.Active) = (
                Color.White.WithAlpha(0),
                true
            );
            FadeInOptionSprites(option);
        }
    }
}
