/*
 * Runs the find-all rules for the bubbles and keeps the middle picture in step with the challenge.
 * Showing the options resets their size and swaps the picture, and the scene fades it in through
 * fadeInObj.
 */
namespace Tembra.Games.Challenge.Game582;

/// <summary>
/// Right answers are marked only while more are to be found, and a middle picture shows what to look for.
/// </summary>
public sealed class Game_582_ChallenegController : ChallengeTapController
{
    /// <summary>
    /// Challenges 1 and 2 enlarge a right answer; from challenge 3 on its size stays as it was.
    /// </summary>
    private const int LastEnlargingChallenge = 2;
    private const double RevealTime = 0.1;
    private const double MiddleFadeTime = 0.2;

    public required SceneObject middleObj;
    public required Sprite[] midlSprite;

    public override PlayRules PlayRules => PlayRules.FindAll;

    public void FadeInOptions() => FadeOptions(_ => true, RevealTime, 1);

    public void fadeInObj(SceneObject obj) => Fade(obj, 1, MiddleFadeTime);

    public void ChangeTheMiddleImg() => middleObj.Picture().Sprite = midlSprite[ChallengeId - 1];

    protected override void OnOptionsShown(int challenge)
    {
        // Undoes at once the growth that OnCorrect gave to earlier finds.
        ResizeOptions(1, seconds: 0);
        ChangeTheMiddleImg();
    }

    protected override void OnCorrect(Answer answer)
    {
        if (ChallengeId <= LastEnlargingChallenge)
            answer.Object.Scale = new Vector2(Grown);
    }

    protected override async Task FollowUp(Answer answer)
    {
        // The base step comes first, and the mark follows only if answers are still to be found.
        await base.FollowUp(answer);
        if (answer.IsCorrect && !HasAllCorrectAnswers)
            ShowMark(answer.Option);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            HideMarks(_ => true);
        return base.PlayFeedback(answer);
    }

    protected override void OnLost(int challenge) => HideMarks(_ => true);

    protected override void OnChallengeEnding(int challenge)
    {
        HideMarks(_ => true);
        Fade(middleObj, 0, SkipFadeTime);
    }
}
