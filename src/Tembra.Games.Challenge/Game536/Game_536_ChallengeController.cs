namespace Tembra.Games.Challenge.Game536;

/// <summary>Each challenge has a page of a book. The timeline gives the reward, and nothing times out.</summary>
public sealed class Game_536_ChallengeController : ChallengeTapController
{
    private const double RewardTime = 2;
    private const double BookInTime = 0.1;
    private const double BookOutTime = 0.5;

    /// <summary>By challenge.</summary>
    public required Sprite[] booksSprite;
    public required SpriteRenderer bookObject;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            TimesOut = false,
            ChallengeEndDelay = RewardTime,
            CelebrationTrigger = "S_Celebration",
        };

    public void playRewardAnimations()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            PlayRewardAt(option.interactionObject.Position);
        After(RewardTime, () => audioManagerInstance.sfxAudioSource?.Stop());
    }

    protected override void OnChallengeStarting(int challenge)
    {
        bookObject.Sprite = booksSprite[challenge - 1];
        Fade(bookObject, 1, BookInTime);
    }

    protected override void OnAnswerSeen(int challenge) => Fade(bookObject, 0, BookOutTime);
}
