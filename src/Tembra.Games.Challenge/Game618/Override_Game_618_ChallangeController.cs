namespace Tembra.Games.Challenge.Game618;

/// <summary>
/// Each challenge shows a question picture and readies an answer picture: from the fourth on, in a second place.
/// </summary>
public sealed class Override_Game_618_ChallangeController : ChallengeTapController
{
    public const int FirstOfSecondPair = 4;

    /// <summary>By challenge.</summary>
    public required OppData[] data;

    // Where the reward plays.
    public required SceneObject answerBox1;
    public required SceneObject answerBox2;

    public required SpriteRenderer questionSpriteRenderer;
    public required SpriteRenderer answerSpriteRenderer;
    public required SpriteRenderer opp4QuestionSpriteRenderer;
    public required SpriteRenderer opp4AnswerSpriteRenderer;

    /// <summary>The section in which the host comes out of the hat.</summary>
    public required double qaroOutTime;

    /// <summary>The section in which the frog leaps.</summary>
    public required double frogTime;

    public required AudioClip FrogJump { get; init; }

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            CelebrationTrigger = "S_Celebration",
            CorrectHold = PlayRules.UsualHold,
            WrongWiggle = WiggleMoment.AfterFollowUp,
            ThirdWrongAnswer = new() { Record = GiveUpRecord.UnderQuestion },
        };

    private bool UsesFirstPair => ChallengeId < FirstOfSecondPair;
    private SpriteRenderer Question => UsesFirstPair ? questionSpriteRenderer : opp4QuestionSpriteRenderer;
    private SpriteRenderer Solution => UsesFirstPair ? answerSpriteRenderer : opp4AnswerSpriteRenderer;

    public void PlayCelebration() => PlayRewardAt((UsesFirstPair ? answerBox1 : answerBox2).Position);

    public void QaroOut() => JumpToSpecificTime(qaroOutTime);

    public void FollowFrog() => JumpToSpecificTime(frogTime);

    protected override void OnChallengeStarting(int challenge)
    {
        (Question.Sprite, Solution.Sprite) = data[challenge - 1];
        Question.Alpha = 1;
    }

    /// <summary>The word is mended.</summary>
    protected override Task ShowAnswer()
    {
        Fade(Solution, 1, SkipFadeTime);
        return base.ShowAnswer();
    }

    protected override void OnChallengeEnding(int challenge) => FadeEach([Question, Solution], 0, SkipFadeTime);

    public sealed record OppData(Sprite questionSprite, Sprite answerSprite);
}
