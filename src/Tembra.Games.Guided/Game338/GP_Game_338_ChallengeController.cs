/*
 * Fades the picture rows of challenges 2 and 3, either whole or from the first missing picture on.
 * The scene's signals show the missing part at half strength as a hint. The controller notes
 * whether a prompt or a wrong answer has come since the question, and in challenge 2 a right
 * answer after such help first clears the hint.
 */
namespace Tembra.Games.Guided.Game338;

/// <summary>
/// Challenges 2 and 3 each have a row of pictures, whose missing part signals show faintly as a hint.
/// </summary>
public sealed class GP_Game_338_ChallengeController : GuidedController
{
    /// <summary>
    /// The scene uses these same numbers to lay its rows, so that the hint begins at the first
    /// missing picture.
    /// </summary>
    public const int GivenInSecond = 1;
    public const int GivenInThird = 3;
    private const float Half = 0.5f;
    private const double RowFadeTime = 0.3;
    private const double DemonstrationWait = 1.1;
    private const double HintClearingTime = 0.5;

    public required SceneObject[] opp2QueObj;
    public required SceneObject[] opp3QueObj;

    /// <summary>A prompt or a wrong answer has come since the question.</summary>
    private bool hasHadHelp;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = int.MaxValue,
        };

    /// <summary>
    /// Other challenges get an empty row, so the fades may be signalled there and do nothing.
    /// </summary>
    private (SceneObject[] Pictures, int Given) Row =>
        ChallengeId switch
        {
            2 => (opp2QueObj, GivenInSecond),
            3 => (opp3QueObj, GivenInThird),
            _ => ([], 0),
        };

    /// <summary>
    /// In challenge 3 this skips the 3 given pictures, and of a row of ten it fades in the other 7.
    /// </summary>
    public void HalfFadeIn() => FadeRow(from: Row.Given, Half);

    public void HallfFadeOut() => FadeRow(from: Row.Given, 0);

    public void FadeInAllQuesObj() => FadeRow(from: 0, 1);

    public void FadeOutAllQuesObj() => FadeRow(from: 0, 0);

    public override void PlayMessagePrompt()
    {
        hasHadHelp = true;
        base.PlayMessagePrompt();
    }

    /// <summary>
    /// Help counts for one question only, so it must be forgotten when the next is asked.
    /// </summary>
    protected override void OnQuestionAsked(int challenge) => hasHadHelp = false;

    protected override void OnWrong(Answer answer) => hasHadHelp = true;

    /// <summary>
    /// A demonstration is checked first, so it gets its 1.1 seconds in challenge 2 as well and
    /// never clears the hint here.
    /// </summary>
    protected override async Task AfterTapScored(Answer answer)
    {
        if (answer.IsCorrect && IsDemonstrating)
            await WaitForSecondAsync(DemonstrationWait);
        else if (answer.IsCorrect && ChallengeId == 2 && hasHadHelp)
        {
            // The timeline is held while the hint fades. The wait of 0.5 seconds outlasts the
            // 0.3-second fade, so the faint pictures are gone before this method completes.
            timeLineControllerInstance.Pause();
            HallfFadeOut();
            await WaitForSecondAsync(HintClearingTime);
        }
    }

    protected override void OnChallengeEnding(int challenge) => FadeOutAllQuesObj();

    private void FadeRow(int from, float alpha)
    {
        foreach (var picture in Row.Pictures.Skip(from))
            Fade(picture, alpha, RowFadeTime);
    }
}
