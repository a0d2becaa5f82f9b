/*
 * Controls when a tap on the book replays the story page. The flag CanInteractWithBook shuts as a
 * challenge starts and opens once its question has been asked or a mistake explained; the book's
 * tap arrives through a static event and is dropped while the flag is shut. The inactivity
 * delegate is called with false for a replay, and with true when the prompt ends or an answer
 * comes.
 */
namespace Tembra.Games.Challenge.Game623;

/// <summary>The child answers questions about a story, and may tap the book to hear the page again.</summary>
public sealed class Override_Game_623_ChallengeController : ChallengeTapController
{
    /// <summary>The view of the avatar that celebrates.</summary>
    public required SceneObject avatar;

    public bool CanInteractWithBook { get; private set; }

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            ThirdWrongAnswer = null,
        };

    protected override void OnQuestionAsked(int challenge) => CanInteractWithBook = true;

    protected override void OnMistakeExplained(int challenge) => CanInteractWithBook = true;

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        ResetInactivity();
    }

    public override void Celebrate()
    {
        ShowFrontAvatar();
        avatar.Require<AvatarController>().PlayAnimation("AvatarSittingCleb");
    }

    public void BookInteractionDone()
    {
        if (!CanInteractWithBook)
            return;
        GameController.CallOnInactivityStartDelegate(false);
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    public void FadeInAllOptions() => FadeInAllOptionSprites();

    protected override void OnEnable()
    {
        base.OnEnable();
        // The event is static and outlives this controller, so the subscription needs its removal
        // in OnDisable, or a tap would be handled twice after a second enabling.
        Game_623_BookInteraction.bookInteractionDone += BookInteractionDone;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Game_623_BookInteraction.bookInteractionDone -= BookInteractionDone;
    }

    protected override void OnChallengeStarting(int challenge) => CanInteractWithBook = false;

    protected override void OnAnswer(Answer answer)
    {
        ResetInactivity();
        Wiggles.StopAll();
    }

    private static void ResetInactivity() => GameController.CallOnInactivityStartDelegate(true);
}
