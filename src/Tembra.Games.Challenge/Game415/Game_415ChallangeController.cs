/*
 * Keeps the options hidden at the start of each challenge until FadeInAllOptions is signalled, and
 * switches the speaking mouth as the game goes on. The second mouth takes over after the intro,
 * and the first one speaks again when the ending starts.
 */
namespace Tembra.Games.Challenge.Game415;

/// <summary>The options wait unseen for a signal, and a right one shows its highlight.</summary>
public sealed class Game_415ChallangeController : ChallengeTapController
{
    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver secondMoutResolver;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongWiggle = WiggleMoment.Never,
        };

    public void SwitchTOFirstMouthResolver() => this.SpeakWith(firstMoutResolver);

    public void SwitchTOSecondMouthResolver() => this.SpeakWith(secondMoutResolver);

    public void FadeInAllOptions() => FadeInAllOptionSprites();

    public void FadeOutAllOptions() => FadeAllOptions(FadeSpeed);

    public override void IntroFinished()
    {
        base.IntroFinished();
        SwitchTOSecondMouthResolver();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        SwitchTOFirstMouthResolver();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Options and marks of the previous challenge are cleared here, so the next question
        // starts without them.
        FadeOutAllOptions();
        HideMarks(_ => true);
    }
}
