using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game632;

/// <summary>
/// Several cards bear the word that is sought, and each one found lights a star. The first find of a challenge has a
/// section of its own, and the next ones pass in silence.
/// </summary>
public sealed class Override_GP_Game_632_ChallengeController : CardsController
{
    /// <summary>The options whose stars the demonstration lights, before it taps the last.</summary>
    public static readonly int[] DemoStars = [4, 2, 6];

    private const double QuickFade = 0.3;

    public required AudioClip sparkleClip;

    /// <summary>By option.</summary>
    public required SceneObject[] starObject;

    /// <summary>By challenge.</summary>
    public required OptionsSprites[] optionSprites;
    private int autoStarId;
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            Cheer = Cheer.Sound,
            StopsWiggles = StopsWiggles.None,
        };

    protected override int DemoHeadStart => DemoStars.Length;

    /// <summary>Rocks the cards that are still to be found.</summary>
    public new void RotateOptionContinuously()
    {
        foreach (var option in Options)
            if (option.IsCorrect && option.interactionObject.Require<Collider>().Enabled)
                Wiggles.Rock(option.interactionObject.Parent);
    }

    public void SparkleAndStarAppearanceForOpportunity1()
    {
        if (autoStarId == DemoStars.Length)
            return;
        var option = DemoStars[autoStarId++];
        FrameOf(Options[option]).Sprite = greenFrame;
        LightStar(option);
        audioManagerInstance.PlayAudioClip(sparkleClip);
    }

    public void FadeOutCorrectOption()
    {
        FadeOptions(option => option.IsCorrect, QuickFade, 0);
        FadeAllStar(QuickFade);
    }

    protected override void OnChallengeStarting(int challenge) => ChangeInteractionObjectWords();

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        if (ChallengeId == HintedChallenge)
            RotateOptionContinuously();
    }

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    /// <summary>A card that is found stops rocking, and the others go on.</summary>
    protected override void OnAnswer(Answer answer)
    {
        if (answer.IsCorrect)
            Wiggles.Stop(answer.Object.Parent!);
        else
            ResetRotation();
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        LightStar(answer.Index);
        base.ScoreCorrectTap(answer);
        if (HasAllCorrectAnswers)
            PlayRewardAt(answer.Object.Position);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        if (correctAnsGivenForCurrentChallenge == 1)
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
        else
            WaitForAnswer();
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => FadeAllStar(SkipFadeTime);

    private void ChangeInteractionObjectWords()
    {
        foreach (var (option, word) in Options.Zip(optionSprites[ChallengeId - 1].interactionObjectSprites))
            option.interactionObject.Parent!.Picture().Sprite = word;
    }

    private void LightStar(int option)
    {
        starObject[option].Picture().Color = Color.White;
        starObject[option].Play(Motions.PopIn);
    }

    private void FadeAllStar(double seconds) => FadeEach(starObject, 0, seconds);
}

/// <summary>The word of each option in one challenge.</summary>
public sealed record OptionsSprites(Sprite[] interactionObjectSprites);
