/*
 * Keeps the options shut while a guest is asking, and opens them when the scene signals
 * AcceptAnswers. A challenge's start gives the lip sync that guest's mouth; its end resets the
 * keyboard and fades the middle clock if the challenge used it. The scene turns the clock on while
 * preparing those rounds.
 */
namespace Tembra.Games.Challenge.Game602;

/// <summary>
/// A different guest asks about the time in each challenge, three of them about the clock in the middle.
/// </summary>
public sealed class Game_602_ChallengeController : ChallengeTapController
{
    private const int LastClockChallenge = 4;

    public required SceneObject middleClock;
    public required CharacterAnimator characterAnimator;

    /// <summary>By challenge, the mouth of whoever asks.</summary>
    public required SpriteResolver[] mouthSpriteResolvers;
    public required Game_602_KeyboardAccessibility game_602_KeyboardAccessibility;

    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip with { CorrectHold = PlayRules.UsualHold };

    public static bool ShowsMiddleClock(int challenge) => challenge is > 1 and <= LastClockChallenge;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        // Comes after the base call, so that the colliders are off once the options are updated
        // and stay so until AcceptAnswers.
        ManageOptionColliderActivation(false);
    }

    public override void Celebrate() => ShowFrontAvatar();

    public void AcceptAnswers()
    {
        AcceptOptionInput();
        ManageOptionColliderActivation(true);
    }

    public void FadeInOptions() => FadeInAllOptionSprites();

    /// <summary>
    /// Showing takes 0 seconds, so the clock is there at once, while hiding takes FadeSpeed.
    /// </summary>
    public void MiddleClockOnOff(bool onoff) => FadeEach(middleClock.Children, onoff ? 1 : 0, onoff ? 0 : FadeSpeed);

    protected override void OnChallengeStarting(int challenge)
    {
        characterAnimator.ChangeMouthSprite(mouthSpriteResolvers[challenge - 1]);
        characterAnimator.IsHandGestureRequired = false;
        CloseOptions();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        game_602_KeyboardAccessibility.ResetAccessibility();
        if (ShowsMiddleClock(challenge))
            MiddleClockOnOff(false);
    }
}
